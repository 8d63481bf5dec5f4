/** @jsxImportSource @uikit */
// The restaurant's level: what the next one asks for and brings, and the moment it is reached.
import {
  Arrow,
  Card,
  edge,
  enough,
  font,
  groove,
  ink,
  LevelBadge,
  Moment,
  onward,
  Popup,
  PrimaryButton,
  paper,
  rest,
  SecondaryButton,
  sand,
  Tick,
} from '@theme';
import { component, emoji, type ObjectProps, pages, type Source } from '@uikit';

/**
 * With `maxLevel` this picks what stands at the foot of the window. While `maxLevel` is 'no',
 * 'ready' shows the button, 'waiting' the same button in grey, and 'passed' a line of text. Once
 * it is 'yes', its own line shows whatever this state says, because the other two also ask for
 * 'no'.
 */
const upgrade = pages('UpgradeCtrl', 'ready', 'waiting', 'passed');
/**
 * On 'yes' there is no next level to show, so the current one moves to the middle: (812 - 180) / 2
 * = 316 for the badge and (812 - 280) / 2 = 266 for the name. On 'no' the two levels have their
 * centres at 226 and 586, equally far from the edges. The trophy also takes the place of the
 * lists.
 */
const top = pages('TopCtrl', 'no', 'yes');
/**
 * Affects only the foot of the window, while `top` rules the badges and the lists. They are
 * separate states, and setting one does not set the other.
 */
const maxLevel = pages('maxLevelCtrl', 'no', 'yes');

/** A function that a level opens. */
export const OpenedFunction = component(
  <panel width={190} height={186}>
    <box width={190} height={186} radius={30} fill={paper} border={edge} borderWidth={4} shadow={rest} />
    <image name="icon" at={[43, 14, 104, 104]} />
    <text name="lbName" at={[10, 122, 170, 56]} size={font.label} align="center" color={ink.dark} />
  </panel>,
);

/** A dish or a piece of furniture that a level brings. */
export const Novelty = component(
  <panel width={190} height={186}>
    <box width={190} height={186} radius={30} fill={paper} border={edge} borderWidth={4} shadow={rest} />
    <image name="icon" at={[19, 17, 152, 152]} />
  </panel>,
);

/** One of the three scores, and the way to raise it. */
const Condition = (p: { name: string; text: string; icon: Source; button: string }) => (
  <panel name={p.name} width={812} height={88} pages={[enough]}>
    <box width={812} height={88} radius={34} fill={sand} />
    <image src={p.icon} at={[18, 10, 68, 68]} />
    <text at={[100, 0, 212, 86]} text={p.text} size={font.label} color={ink.dark} />
    <text
      name="score"
      at={[314, 0, 126, 86]}
      text="0"
      size={font.heading}
      align="right"
      color={enough.pick(ink.good, ink.bad)}
    />
    <text name="maxScore" at={[442, 0, 150, 86]} text="/0" size={font.heading} color={ink.dark} />
    <Tick x={674} y={12} size={64} when={enough.is('yes')} />
    <panel when={enough.is('no')}>
      <SecondaryButton name={p.button} text="提升" x={614} y={8} width={182} height={76} />
    </panel>
  </panel>
);

/**
 * Two of these share a card, to the left and right of the line at 404. The panel has no name of
 * its own, so the three names passed in have to differ between the two. The texts start empty and
 * are filled through those names. The current value ends at 218 and the increase starts at 222, so
 * long numbers have little room.
 */
const Gain = (p: { x: number; name: string; current: string; more: string }) => (
  <panel x={p.x}>
    <text name={p.name} at={[28, 12, 350, 40]} size={font.label} color={ink.soft} />
    <text name={p.current} at={[28, 52, 190, 50]} size={font.heading} color={ink.dark} />
    <text name={p.more} at={[222, 52, 144, 50]} size={font.body} align="right" color={ink.good} />
  </panel>
);

/** Tasks ask for a level by its number. */
const LevelName = (p: { number: string; name: string; x: ObjectProps['x'] }) => (
  <panel x={p.x} y={198}>
    <text name={p.number} width={280} height={40} size={font.heading} align="center" color={ink.soft} />
    <text name={p.name} at={[0, 40, 280, 76]} size={font.label} align="center" color={ink.dark} />
  </panel>
);

/**
 * Below the trophy's page, `funcLIst`, `lbNoFunction` and `novelties` all fill the same rectangle,
 * and no page chooses between them: showing one at a time is up to the code that fills them. Four
 * novelties take 4 × 190 + 3 × 14 = 802 of its 812. The three conditions are 3 × 88 + 2 × 16 = 296
 * high, and the hidden `guideRect` frames them with 12 to spare on every side, so it has to grow
 * with any row that is added.
 */
export const Details = component(
  <Popup title="餐厅等级" width={940} pages={[upgrade, top, maxLevel]}>
    <panel width={812} height={314}>
      <Arrow name="btnLeftArrows" to="left" y={60} />
      <LevelBadge name="CurrentItemLv" x={top.pick(136, 316)} y={8} size={180} touchable={false} />
      <LevelName number="lbCurrentLevel" name="CurrentStarLv" x={top.pick(86, 266)} />
      <panel when={top.is('no')}>
        <image src={onward} at={[364, 64, 84, 76]} />
        <LevelBadge name="NextItemLv" x={496} y={8} size={180} touchable={false} />
        <LevelName number="lbNextLevel" name="NextStarLv" x={446} />
      </panel>
      <Arrow name="btnRightArrows" to="right" x={720} y={60} />
    </panel>
    <Card width={812} height={112}>
      <Gain x={8} name="Name" current="ClosingincomeCurrent" more="ClosingincomeAddNum" />
      <box at={[404, 22, 4, 68]} radius={2} fill={groove.fill} />
      <Gain x={410} name="Name2" current="OfflineProfitDurationCurrent" more="OfflineProfitDurationAddNum" />
    </Card>
    <panel width={812} height={296}>
      <column gap={16}>
        <Condition name="EnvironmentScore" text="环境" icon={emoji('potted-plant')} button="btnEnvironment" />
        <Condition name="ServiceScore" text="服务" icon={emoji('bellhop-bell')} button="btnService" />
        <Condition name="TasteScore" text="美味" icon={emoji('pot-of-food')} button="btnTaste" />
      </column>
      <panel name="guideRect" at={[-12, -12, 836, 320]} visible={false} />
    </panel>
    <panel width={812} height={246}>
      <image src={emoji('trophy')} at={[306, 36, 200, 200]} when={top.is('yes')} />
      <panel when={top.is('no')}>
        <text width={812} height={48} text="升级后开启" size={font.body} align="center" color={ink.soft} />
        <list name="funcLIst" item={OpenedFunction} horizontal at={[0, 56, 812, 186]} gap={16} margin={4} center />
        <text
          name="lbNoFunction"
          at={[0, 56, 812, 186]}
          text="更多家具、菜品和客人"
          size={font.heading}
          align="center"
          color={ink.dark}
        />
        <list
          name="novelties"
          item={Novelty}
          horizontal
          at={[0, 56, 812, 186]}
          gap={14}
          margin={4}
          center
          touchable={false}
        />
      </panel>
    </panel>
    <panel width={812} height={124}>
      <panel x={206} greyed={upgrade.pick(false, true)} when={[upgrade.is('ready', 'waiting'), maxLevel.is('no')]}>
        <PrimaryButton name="btnUpgrade" text="升级餐厅" />
      </panel>
      <text
        width={812}
        height={124}
        text="这一级已经达成"
        size={font.heading}
        align="center"
        color={ink.good}
        when={[upgrade.is('passed'), maxLevel.is('no')]}
      />
      <text
        width={812}
        height={124}
        text="已是最高等级"
        size={font.heading}
        align="center"
        color={ink.good}
        when={maxLevel.is('yes')}
      />
    </panel>
  </Popup>,
);

/**
 * Ten pages without names. Neither this state nor `stars` is asked for by the parts written below;
 * both are only handed on to `Moment`.
 */
const tier = pages('Lv', 10);
const stars = pages('StarLv', 'none', 'one', 'two', 'three');
/**
 * 'none' means that no function opens, not that there is nothing to show: the new dishes and
 * furniture then take the place.
 */
const news = pages('StateCtrl', 'functions', 'none');

/**
 * Both pages of `news` fill the same 832 × 256 panel, so the window keeps its shape whichever is
 * on. The items are those of the details window, so a change to `OpenedFunction` or `Novelty`
 * shows in both. Here the gaps are wider: four novelties take 4 × 190 + 3 × 18 = 814 of 832. The
 * badge of 520 is centred in its 560 by the x of 20.
 */
export const Upgrade = component(
  <Moment
    title="餐厅升级啦"
    pages={[tier, stars, news]}
    hero={
      <panel width={560} height={520}>
        <LevelBadge name="shopLv" x={20} size={520} touchable={false} />
      </panel>
    }
    lines={
      <panel width={832} height={256}>
        <panel when={news.is('functions')}>
          <text width={832} height={56} text="新功能开启" size={font.heading} align="center" color={ink.dark} />
          <list name="list" item={OpenedFunction} horizontal at={[0, 64, 832, 192]} gap={24} margin={4} center />
        </panel>
        <panel when={news.is('none')}>
          <text width={832} height={56} text="新菜品和新家具" size={font.heading} align="center" color={ink.dark} />
          <list
            name="novelties"
            item={Novelty}
            horizontal
            at={[0, 64, 832, 192]}
            gap={18}
            margin={4}
            center
            touchable={false}
          />
        </panel>
      </panel>
    }
  >
    <PrimaryButton name="BtnClose" text="太棒了" width={420} height={130} />
  </Moment>,
);
