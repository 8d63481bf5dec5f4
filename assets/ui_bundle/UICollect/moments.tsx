/** @jsxImportSource @uikit */
// A collectible is found, put on show, and becomes finer.
import { Farewell, font, Hero, ink, Moment, PrimaryButton } from '@theme';
import { component, pages } from '@uikit';
import { LitStars } from './parts';

/**
 * One set serves all four windows. Each hands it to Moment twice, in `pages` so that the window
 * has these pages and in `by` for Moment to read.
 */
const quality = pages('Quality', 6);

/**
 * The line under the name that tells what was gained. It has no text of its own, so it stays blank
 * until something is written to it by `name`.
 */
const Effect = ({ name }: { name: string }) => (
  <text name={name} width={720} height={64} size={font.heading} align="center" color={ink.good} />
);

/**
 * Unlike the three below, it is not `readOnly` and has no effect line.
 */
export const New = component(
  <Moment
    title="新收藏品"
    pages={[quality]}
    by={quality}
    hero={<Hero name="icon" of="thing" />}
    name="lbName"
    says="摆出来，餐厅就能多一份加成。"
  >
    <PrimaryButton name="BtnGo" text="前往激活" width={420} height={130} />
  </Moment>,
);

export const Active = component(
  <Moment
    title="激活成功"
    pages={[quality]}
    by={quality}
    hero={<Hero name="icon" of="thing" />}
    name="lbName"
    says="已经摆出来了，谁都看得见。"
    lines={<Effect name="lbDesc" />}
    readOnly
  >
    <Farewell text="确 定" />
  </Moment>,
);

/**
 * LitStars brings its own page set Lv, so the star count is turned on ItemStarLv and not on the
 * window.
 */
export const UpgradeUp = component(
  <Moment
    title="升星成功"
    pages={[quality]}
    by={quality}
    hero={<Hero name="icon" of="thing" />}
    name="lbName"
    stars={<LitStars name="ItemStarLv" size={72} />}
    lines={<Effect name="lbDesc" />}
    readOnly
  >
    <PrimaryButton name="BtnClose" text="太棒了" width={420} height={130} />
  </Moment>,
);

export const AscendUp = component(
  <Moment
    title="升品成功"
    pages={[quality]}
    by={quality}
    hero={<Hero name="icon" of="thing" />}
    name="lbName"
    lines={<Effect name="lbDesc" />}
    readOnly
  >
    <PrimaryButton name="BtnClose" text="太棒了" width={420} height={130} />
  </Moment>,
);
