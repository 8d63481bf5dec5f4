/** @jsxImportSource @uikit */
// A program gets better with practice.
import { Card, Cost, font, ink, Moment, onward, Popup, PrimaryButton, quality, Status, Tick } from '@theme';
import { component, pages } from '@uikit';
import { ItemStarLv, LevelStars, level, MoreLevels, Rank, Scene, Styles } from './programs';

/**
 * 'more' while there is a next level to show and pay for, 'most' at the last one. It decides about
 * the arrow, the next level, the cost and the button together.
 */
const most = pages('LevelCtrl', 'more', 'most');
/**
 * Belongs to a single row of the list, where it sets the colour of the text and the tick.
 */
const reached = pages('StateCtrl', 'reached', 'ahead');

/** What a level brings. */
export const Addition = component(
  <panel width={812} height={72} pages={[level, reached]}>
    <Card width={812} height={72} />
    <panel x={20} y={16}>
      <LevelStars size={40} />
      <MoreLevels x={220} size={40} />
    </panel>
    <text
      name="lbDesc"
      at={[290, 0, 430, 70]}
      size={font.body}
      align="right"
      color={reached.pick(ink.good, ink.soft)}
    />
    <panel when={reached.is('reached')}>
      <Tick size={50} x={742} y={11} />
    </panel>
  </panel>,
);

/**
 * As wide as ItemStarLv at its default size, 6 × 48 = 288, so the text is centred below the stars.
 * These end at 8 + 48 = 56, and the text starts at 60.
 */
const Gain = (p: { name: string; color: string }) => (
  <text {...p} y={60} width={288} height={56} size={font.body} align="center" />
);

/**
 * At the last level the current stars move to 262, which centres their 288 in 812. The conditions
 * sit on inner panels, so the rows around them keep their size when the content goes. The 150 of
 * spare equals the button row of 130 plus one gap of 20. The list shows five additions at once: 5
 * × 72 + 4 × 10 = 400.
 */
export const ProgramUpgrade = component(
  <Popup title="排练节目" pages={[quality, most]} gap={20} spare={most.pick(0, 150)}>
    <panel width={812} height={300}>
      <Scene width={360} />
      <text name="lbProgramName" at={[390, 0, 422, 110]} size={font.heading} color={ink.dark} />
      <Rank x={390} y={118} />
      <Styles x={390} y={186} width={422} />
    </panel>
    <panel width={812} height={116}>
      <panel x={most.pick(0, 262)}>
        <ItemStarLv name="curItemStarLv" y={8} />
        <Gain name="lbGain" color={ink.dark} />
      </panel>
      <panel when={most.is('more')}>
        <image src={onward} at={[372, 30, 64, 56]} />
        <panel x={500}>
          <ItemStarLv name="nextItemStarLv" y={8} />
          <Gain name="lbNextGain" color={ink.good} />
        </panel>
      </panel>
    </panel>
    <list name="additionList" item={Addition} width={812} height={400} gap={10} />
    <panel width={812} height={72}>
      <panel when={most.is('more')}>
        <Cost name="compUpgradeRes" x={226} />
      </panel>
      <panel when={most.is('most')}>
        <Status is="used" text="已经炉火纯青" x={290} y={12} />
      </panel>
    </panel>
    <panel width={440} height={130}>
      <panel when={most.is('more')}>
        <PrimaryButton name="BtnUpgrade" text="升级" width={440} height={130} />
      </panel>
    </panel>
  </Popup>,
);

/**
 * Changes nothing but the title: a program got better or is new.
 */
const news = pages('NewCtrl', 'better', 'new');

/**
 * Serves both occasions with the same names, so code fills it in one way and then sets the page.
 * The scene is 660 by 550, and the stars at size 64 take 384.
 */
export const ProgramUpgradeUp = component(
  <Moment
    title={news.pick('节目更精彩', '学会新节目')}
    hero={<Scene width={660} />}
    by={quality}
    name="lbProgramName"
    note="lbProgramDesc"
    pages={[quality, news]}
    stars={<ItemStarLv name="ItemStarLv" size={64} />}
    lines={
      <column width={480} gap={14}>
        <Rank />
        <Styles width={323} center />
      </column>
    }
  >
    <PrimaryButton name="BtnClose" text="太好了" width={420} height={130} />
  </Moment>,
);
