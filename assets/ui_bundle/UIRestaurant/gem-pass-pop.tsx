/** @jsxImportSource @uikit */
// Whom the newest gem pass brings, and what else is in it.
import { font, ground, ink, Popup, PrimaryButton, rest, rim } from '@theme';
import { component, emoji, pages } from '@uikit';
import { TodayNoTip } from '../UIPrompt/dialog';

/**
 * The order decides which picture a page shows. `Star` in gem-pass.tsx lists the same three for
 * "staff", so a new picture has to go into both.
 */
const pass = pages('TypeCtrl', 'first', 'second', 'third');
/** Who has her on the team gets gems in her place. */
const prize = pages('PrizeCtrl', 'itself', 'gems');
/**
 * Each bubble has this state for itself. The page names the side the bubble stands on, not where
 * its tail points: on 'left' the tail runs from 254 to 290, 10 past the right edge of 280. The
 * bubble is drawn after the tail and covers its inner part.
 */
const arrow = pages('Arrow', 'left', 'right');

/** Its tail points at the one it tells of. */
const Bubble = (p: { name: string; x: number; y: number }) => (
  <panel name={p.name} at={[p.x, p.y, 280, 196]} pages={[arrow]}>
    <box at={[arrow.pick(254, -10), 80, 36, 36]} angle={45} radius={8} fill={ink.white} />
    <box width={280} height={196} radius={44} fill={ink.white} shadow={rest} />
    <image name="icon" at={[95, 14, 90, 90]} />
    <text name="text" at={[12, 106, 256, 78]} size={font.label} align="center" color={ink.dark} />
  </panel>
);

/**
 * The figure spans 228 to 708, and bubbles on either side reach 68 into it, so they have to come
 * after it. `prize` changes only the small icon beside `lbAttribute`; the figure follows `pass`
 * alone.
 */
export const XingzuanTongxingzhengtishi = component(
  <Popup title="钻石通行证" width={1020} pages={[pass, prize]}>
    <panel width={936} height={860}>
      <box width={936} height={860} radius={40} fill={ground.violet} border={rim.violet} />
      <box at={[228, 690, 480, 90]} radius={45} fill={rim.violet} />
      <image
        src={pass.pick('ui://Icons/skin_201_full', 'ui://Icons/skin_10601_full', 'ui://Icons/skin_20201_full')}
        at={[228, 84, 480, 662]}
      />
      <Bubble name="bubble1" x={16} y={110} />
      <Bubble name="bubble2" x={640} y={300} />
      <Bubble name="bubble3" x={16} y={440} />
      <box at={[198, 752, 540, 84]} radius={42} fill={ground.gold} border={ink.white} shadow={rest} />
      <image src={prize.pick(emoji('bellhop-bell'), emoji('gem-stone'))} at={[220, 764, 58, 58]} />
      <text name="lbAttribute" at={[290, 752, 424, 82]} size={font.heading} align="center" color={ink.dark} />
    </panel>
    <PrimaryButton name="btnGo" text="去看看" width={460} height={130} />
    <TodayNoTip name="compTodayNoTip" />
  </Popup>,
);
