/** @jsxImportSource @uikit */
// A card that brings privileges and something every day.
import { ButtonBody, Card, edge, font, ground, ink, PrimaryButton, rest, rim, sand, Tick } from '@theme';
import { type Children, component, emoji, type Paged, type PageTest, pages } from '@uikit';

/** In the order of their ids, from 4003 on. */
const cards = [
  ['钻石周卡', '每天都有钻石'],
  ['研究助手卡', '一键合成，一次研究十回'],
  ['花园卡', '一键浇水收花，插花赠礼双倍'],
  ['钻石月卡', '每天都有钻石'],
  ['浇灌卡', '一键浇水，一键收花'],
  ['花束卡', '插花心愿赠礼双倍'],
  ['扭蛋卡', '每天都有幸运币'],
  ['棋盘卡', '一键翻开研究棋盘'],
  ['小管家', '你不在时，他替你看店'],
  ['畅玩体验卡', '跳过5个视频，一键合成'],
  ['花园体验卡', '一键浇水，一键收花'],
  ['金币周卡', '每天都有金币'],
  ['免广告月卡', '视频奖励，直接领取'],
  ['永久免广告卡', '视频奖励，直接领取'],
  ['满月卡', '每天都有钻石，离线收益更久'],
  ['灵感卡', '灵感多一半'],
] as const;
/**
 * The page count follows the table, so a page number is a place in `cards`: page 0 is 钻石周卡, page
 * 15 is 灵感卡. A row added at the end keeps the other numbers. A row put in between shifts them, and
 * then `twofold`, `kind.is(8, 14)` and `kind.is(4, 11, 13)` point at other cards.
 */
const kind = pages('Type', cards.length);
/**
 * Values in `owned.pick` follow this order. The buy button shows on 'no' and 'running', so a
 * running card can be bought again, with the small badge over the button. On 'forever' the button
 * goes and the pill with the days left moves from 352 to 40, into the freed place.
 */
const owned = pages('PurchaseStatus', 'no', 'running', 'forever');
/**
 * Chooses what the right column holds: the button to collect, the tick, or on 'none' a card that
 * depends on `later` as well. With `today` on 'none' and `later` on 'none' the column stays empty.
 */
const today = pages('RewardStatus', 'ready', 'taken', 'none');
const weekly = pages('RewardCtrl', 'week', 'other');
/** What comes after the rewards of the purchase: the sum of all days, nothing, or the same every day. */
const later = pages('AcquireCtrl', 'sum', 'none', 'daily');
/**
 * On 'both' two shelves of 296 stand side by side, the second at 310, which leaves 14 between
 * them. On 'now' a single shelf of 880 reaches from 28 to 908, below the whole right column (656
 * to 908). It is seen in full only while that column is empty. Each layout has a list of its own,
 * so rewards must go into the one that shows.
 */
const shelf = pages('AcquireListCtrl', 'both', 'now');

/**
 * The item of all three reward lists. Its 104 and a margin of 2 on both sides make up their height
 * of 108. In a list 276 wide two items fit, 2 + 104 + 10 + 104 + 2 = 222, and a third does not.
 */
export const VipReward = component(
  <button width={104} height={104}>
    <box width={104} height={104} radius={22} fill={ink.white} border={edge} />
    <image name="icon" at={[16, 6, 72, 72]} />
    <text
      name="labNum"
      at={[4, 64, 94, 38]}
      text="x1"
      size={font.small}
      align="right"
      color={ink.white}
      outline={ink.dark}
    />
  </button>,
);

/**
 * A sand-coloured tray with a caption on top. It takes no `y`, so the trays of a row stand level.
 * Children are placed from the tray's own corner: a list at y 46 with height 108 ends at 154,
 * inside the 160 of the box.
 */
const Shelf = (p: {
  x: number;
  width: number;
  /**
   * May hold a variable with its default, as in `{day=30}天共得`, where the number can be set without
   * rewriting the sentence.
   */
  text: string;
  /**
   * Needed only where the caption must be found at run time. Here the tray for the sum passes
   * `lbDays`; the other captions are fixed.
   */
  textName?: string;
  center?: boolean;
  /**
   * Hides box, caption and children together. That is why `CumulativeList` lies beside its two
   * trays and not in one of them: 'sum' and 'daily' swap the tray, while the one list at 320, 10
   * inside the tray's edge at 310, serves both.
   */
  when?: PageTest;
  children?: Children;
}) => (
  <panel x={p.x} when={p.when}>
    <box width={p.width} height={160} radius={28} fill={sand} />
    <text
      name={p.textName}
      at={[14, 4, p.width - 28, 40]}
      text={p.text}
      size={font.small}
      align={p.center ? 'center' : 'left'}
      color={ink.soft}
    />
    {p.children}
  </panel>
);

/** What the card brings today. */
const Daily = (p: { icon: string; name: string; y: number }) => (
  <panel y={p.y}>
    <image name={p.icon} width={44} height={44} />
    <text name={p.name} at={[52, 0, 112, 44]} text="{nums=}" size={font.label} color={ink.dark} />
  </panel>
);

/** Places in `cards` of those that bring two things a day. */
const twofold = [1, 2];

/** What waits to be collected, of all days together. */
const DayReward = (p: { index: 1 | 2; x: number | Paged<number> }) => (
  <panel x={p.x} touchable={false}>
    <image name={`effectIcon${p.index}`} at={[14, 2, 84, 84]} alpha={0.4} />
    <image name={`rewardIcon${p.index}`} at={[24, 12, 64, 64]} />
    <text
      name={`lbNums${p.index}`}
      at={[0, 48, 112, 38]}
      size={font.small}
      align="center"
      color={ink.white}
      outline={ink.dark}
    />
  </panel>
);

/**
 * These pages belong to the button `btnVipSample`, not to the card, so they are switched on the
 * button. They choose its label: page 3 offers one day to try, page 5 has two lines with a price
 * and a gain of their own.
 */
const sample = pages('TypeCtrl', 6);

/**
 * Six sets of pages steer one layout, and each must be in `pages` here for the tests below to
 * follow it. The order of drawing matters: pictures and texts first, then the empty frame over the
 * edge of the picture, then buttons and pills. `btnBuy` takes no taps itself, so they go to what
 * lies behind. In the collect button one reward sits in the middle, (252 - 112) / 2 = 70; the
 * cards in `twofold` put the first at 14, so that the second follows at 14 + 112 = 126.
 */
export const VipCard = component(
  <panel
    width={936}
    height={512}
    pages={[kind, owned, today, weekly, later, shelf]}
    moves={{ show: { time: 0.35, y: [80, -8, 0], alpha: [0, 1, 1] } }}
  >
    <box width={936} height={512} radius={40} fill={ink.white} border={edge} shadow={rest} />
    <image name="bgIcon" src="ui://Icons/card_ground_4016" cover at={[12, 12, 912, 300]} />
    <image name="showIcon" at={[596, 26, 280, 270]} touchable={false} />
    <text
      at={[44, 28, 500, 76]}
      text={kind.pick<string>(...cards.map(([name]) => name))}
      size={60}
      color={ink.white}
      outline={ink.dark}
    />
    <text
      at={[44, 106, 480, 56]}
      text={kind.pick<string>(...cards.map(([, gain]) => gain))}
      size={font.body}
      color={ink.white}
      outline={ink.dark}
    />
    <box width={936} height={324} radius={[40, 14]} border={edge} borderWidth={14} touchable={false} />

    <panel x={40} y={182} when={owned.is('no', 'running')}>
      <PrimaryButton name="btnBuy" text="¥30" width={290} height={108} touchable={false} />
      <panel name="day" x={176} y={-26} touchable={false} when={owned.is('running')}>
        <box width={130} height={48} radius={24} fill={ground.urgent} border={ink.white} />
        <text name="renewalDay" at={[8, 0, 114, 46]} text="续费" size={font.small} align="center" color={ink.white} />
      </panel>
    </panel>
    <panel x={owned.pick(352, 352, 40)} y={208} when={owned.is('running', 'forever')} touchable={false}>
      <box width={226} height={60} radius={30} fill={ink.white} border={edge} />
      <text
        name="lbLeftTime"
        at={[12, 0, 202, 58]}
        text="剩余{day=0}天"
        size={font.label}
        align="center"
        color={ink.good}
      />
    </panel>
    <panel name="n56" x={352} y={208} touchable={false} when={[kind.is(8, 14), owned.is('no')]}>
      <box width={226} height={60} radius={30} fill={ink.white} border={edge} />
      <image src={emoji('alarm-clock')} at={[14, 8, 44, 44]} />
      <text name="lbDesc" at={[66, 0, 148, 58]} text="+1h" size={font.body} align="center" color={ink.good} />
    </panel>

    <panel x={28} y={332}>
      <Shelf x={0} width={296} text="立即获得" when={shelf.is('both')}>
        <list name="ImmediatelyList" item={VipReward} horizontal at={[10, 46, 276, 108]} gap={10} margin={2} />
      </Shelf>
      <Shelf x={0} width={880} text="立即获得" center when={shelf.is('now')}>
        <list
          name="MaxImmediatelyList"
          item={VipReward}
          horizontal
          center
          at={[10, 46, 860, 108]}
          gap={10}
          margin={2}
        />
      </Shelf>
      <panel when={shelf.is('both')}>
        <Shelf x={310} width={296} text="{day=30}天共得" textName="lbDays" when={later.is('sum')} />
        <Shelf x={310} width={296} text="永久，每天得" when={later.is('daily')} />
        <list name="CumulativeList" item={VipReward} horizontal at={[320, 46, 276, 108]} gap={10} margin={2} />
      </panel>
    </panel>

    <panel x={656} y={332}>
      <panel when={today.is('ready')}>
        <button name="btnGet" width={252} height={160}>
          <ButtonBody width={252} height={160} tone="green" />
          <DayReward index={1} x={kind.pick(...cards.map((_, card) => (twofold.includes(card) ? 14 : 70)))} />
          <DayReward index={2} x={126} />
          <text
            at={[16, 80, 220, 60]}
            text="领取"
            size={font.heading}
            align="center"
            color={ink.white}
            outline={rim.green}
          />
        </button>
      </panel>
      <panel when={today.is('taken')}>
        <Card width={252} height={160}>
          <Tick x={18} y={50} size={60} />
          <text at={[90, 0, 150, 158]} text="今日已领取" size={font.label} color={ink.soft} />
        </Card>
      </panel>
      <panel when={[today.is('none'), later.is('daily')]}>
        <Card width={252} height={160}>
          <text at={[20, 0, 212, 158]} text={'一次购买\n永久有效'} size={font.label} align="center" color={ink.good} />
        </Card>
      </panel>
      <panel when={[today.is('none'), later.is('sum')]}>
        <Card width={252} height={160}>
          <text at={[20, 6, 212, 42]} text="每天领取" size={font.small} align="center" color={ink.soft} />
          <panel x={44}>
            <Daily icon="icon1" name="lbTodayRewards" y={52} />
            <Daily icon="icon2" name="lbTodayRewards2" y={102} />
          </panel>
        </Card>
      </panel>
    </panel>

    {/* Takes taps beside it, too: the picture behind buys the dearer card. */}
    <panel x={582} y={196} when={kind.is(4, 11, 13)}>
      <panel when={owned.is('no', 'running')}>
        <button
          name="btnVipSample"
          width={352}
          height={136}
          pages={[sample]}
          touchable={owned.pick(true, false)}
          moves={{ t2: { time: 1.6, scale: [1, 1.05, 1, 1] } }}
        >
          <panel x={30} y={12} when={owned.is('no')}>
            <box width={292} height={96} radius={48} fill={ground.green} border={ink.white} shadow={rest} />
            <text
              name="lbSample"
              at={[18, 0, 256, 94]}
              text={sample.pick('畅玩体验卡', '', '', '先体验1天', '', '先买30天 {price=¥30}\n马上得{gain=300}钻石')}
              size={font.label}
              align="center"
              color={ink.white}
              outline={rim.green}
            />
          </panel>
        </button>
      </panel>
    </panel>
  </panel>,
);
