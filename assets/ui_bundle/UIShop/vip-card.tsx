/** @jsxImportSource @uikit */
// A card that brings privileges and something every day.
import { ButtonBody, Card, edge, ground, ink, PrimaryButton, rest, rim, sand, Tick, type } from '@theme';
import { type Children, component, emoji, type PageTest, pages } from '@uikit';

/** In the order of their ids, from 4003 on. */
const cards = [
  ['钻石周卡', '每天都有钻石'],
  ['研究助手卡', '一键合成，一次研究十回'],
  ['花园卡', '一键浇水收花，花束奖励双倍'],
  ['钻石月卡', '每天都有钻石'],
  ['浇灌卡', '一键浇水，一键收花'],
  ['花束卡', '花束订单奖励双倍'],
  ['扭蛋卡', '每天都有幸运币'],
  ['棋盘卡', '一键翻开研究棋盘'],
  ['小管家', '你不在时，他替你看店'],
  ['畅玩体验卡', '免看视频，一键合成'],
  ['花园体验卡', '一键浇水，一键收花'],
  ['金币周卡', '每天都有金币'],
  ['免视频月卡', '视频奖励，直接领取'],
  ['永久免视频卡', '视频奖励，直接领取'],
  ['满月卡', '每天都有钻石，离线收益更久'],
  ['灵感卡', '休息时也在积累灵感'],
] as const;
const kind = pages('Type', cards.length);
const owned = pages('PurchaseStatus', 'no', 'running', 'forever');
const today = pages('RewardStatus', 'ready', 'taken', 'none');
const weekly = pages('RewardCtrl', 'week', 'other');
/** What comes after the rewards of the purchase: the sum of all days, nothing, or the same every day. */
const later = pages('AcquireCtrl', 'sum', 'none', 'daily');
const shelf = pages('AcquireListCtrl', 'both', 'now');

export const VipReward = component(
  <button width={104} height={104}>
    <box width={104} height={104} radius={22} fill={ink.white} border={edge} />
    <image name="icon" x={16} y={6} width={72} height={72} />
    <text
      name="labNum"
      x={4}
      y={64}
      width={94}
      height={38}
      text="x1"
      size={type.small}
      align="right"
      color={ink.white}
      outline={ink.dark}
    />
  </button>,
);

const Shelf = (p: {
  x: number;
  width: number;
  text: string;
  textName?: string;
  when?: PageTest;
  children?: Children;
}) => (
  <panel x={p.x} when={p.when}>
    <box width={p.width} height={160} radius={28} fill={sand} />
    <text
      name={p.textName}
      x={14}
      y={4}
      width={p.width - 28}
      height={40}
      text={p.text}
      size={type.small}
      color={ink.soft}
    />
    {p.children}
  </panel>
);

/** What the card brings today. */
const Daily = (p: { icon: string; name: string; y: number }) => (
  <panel y={p.y}>
    <image name={p.icon} width={44} height={44} />
    <text name={p.name} x={52} width={112} height={44} text="{nums=}" size={type.label} color={ink.dark} />
  </panel>
);

const sample = pages('TypeCtrl', 6);

export const VipCard = component(
  <panel
    width={936}
    height={512}
    pages={[kind, owned, today, weekly, later, shelf]}
    moves={{ show: { time: 0.35, y: [80, -8, 0], alpha: [0, 1, 1] } }}
  >
    <box width={936} height={512} radius={40} fill={ink.white} border={edge} shadow={rest} />
    <image name="bgIcon" src="ui://Icons/card_ground_4016" cover x={12} y={12} width={912} height={300} />
    <image name="showIcon" x={596} y={26} width={280} height={270} touchable={false} />
    <text
      x={44}
      y={28}
      width={500}
      height={76}
      text={kind.pick<string>(...cards.map(([name]) => name))}
      size={60}
      color={ink.white}
      outline={ink.dark}
    />
    <text
      x={44}
      y={106}
      width={480}
      height={56}
      text={kind.pick<string>(...cards.map(([, gain]) => gain))}
      size={type.body}
      color={ink.white}
      outline={ink.dark}
    />
    <box width={936} height={324} radius={[40, 14]} border={edge} borderWidth={14} touchable={false} />

    <panel x={40} y={182} when={owned.is('no', 'running')}>
      <PrimaryButton name="btnBuy" text="¥30" width={290} height={108} touchable={false} />
      <panel name="day" x={176} y={-26} touchable={false} when={owned.is('running')}>
        <box width={130} height={48} radius={24} fill={ground.urgent} border={ink.white} />
        <text
          name="renewalDay"
          x={8}
          width={114}
          height={46}
          text="续费"
          size={type.small}
          align="center"
          color={ink.white}
        />
      </panel>
    </panel>
    <panel x={owned.pick(352, 352, 40)} y={208} when={owned.is('running', 'forever')} touchable={false}>
      <box width={226} height={60} radius={30} fill={ink.white} border={edge} />
      <text
        name="lbLeftTime"
        x={12}
        width={202}
        height={58}
        text="剩余{day=0}天"
        size={type.label}
        align="center"
        color={ink.good}
      />
    </panel>
    <panel name="n56" x={352} y={208} touchable={false} when={[kind.is(8, 14), owned.is('no')]}>
      <box width={226} height={60} radius={30} fill={ink.white} border={edge} />
      <image src={emoji('alarm-clock')} x={14} y={8} width={44} height={44} />
      <text name="lbDesc" x={66} width={148} height={58} text="+1h" size={type.body} align="center" color={ink.good} />
    </panel>

    <panel x={28} y={332}>
      <Shelf x={0} width={296} text="立即获得" when={shelf.is('both')}>
        <list
          name="ImmediatelyList"
          item={VipReward}
          horizontal
          x={10}
          y={46}
          width={276}
          height={108}
          gap={10}
          margin={2}
        />
      </Shelf>
      <Shelf x={0} width={606} text="立即获得" when={shelf.is('now')}>
        <list
          name="MaxImmediatelyList"
          item={VipReward}
          horizontal
          x={10}
          y={46}
          width={586}
          height={108}
          gap={10}
          margin={2}
        />
      </Shelf>
      <panel when={shelf.is('both')}>
        <Shelf x={310} width={296} text="{day=30}天共得" textName="lbDays" when={later.is('sum')} />
        <Shelf x={310} width={296} text="永久，每天得" when={later.is('daily')} />
        <list
          name="CumulativeList"
          item={VipReward}
          horizontal
          x={320}
          y={46}
          width={276}
          height={108}
          gap={10}
          margin={2}
        />
      </panel>
    </panel>

    <panel x={656} y={332}>
      <panel when={today.is('ready')}>
        <button name="btnGet" width={252} height={160}>
          <ButtonBody width={252} height={160} tone="green" />
          <image
            name="effectIcon1"
            x={weekly.pick(46, 84)}
            y={6}
            width={84}
            height={84}
            alpha={0.4}
            touchable={false}
          />
          <image name="effectIcon2" x={122} y={6} width={84} height={84} alpha={0.4} touchable={false} />
          <image name="rewardIcon1" x={weekly.pick(56, 94)} y={16} width={64} height={64} touchable={false} />
          <image name="rewardIcon2" x={132} y={16} width={64} height={64} touchable={false} />
          <text
            x={16}
            y={80}
            width={220}
            height={60}
            text="领取"
            size={type.heading}
            align="center"
            color={ink.white}
            outline={rim.green}
          />
        </button>
      </panel>
      <panel when={today.is('taken')}>
        <Card width={252} height={160}>
          <Tick x={18} y={50} size={60} />
          <text x={90} width={150} height={158} text="今日已领取" size={type.label} color={ink.soft} />
        </Card>
      </panel>
      <panel when={[today.is('none'), later.is('daily')]}>
        <Card width={252} height={160}>
          <text
            x={20}
            width={212}
            height={158}
            text={'一次购买\n永久有效'}
            size={type.label}
            align="center"
            color={ink.good}
          />
        </Card>
      </panel>
      <panel when={[today.is('none'), later.is('sum')]}>
        <Card width={252} height={160}>
          <text
            x={20}
            y={6}
            width={212}
            height={42}
            text="每天领取"
            size={type.small}
            align="center"
            color={ink.soft}
          />
          <panel x={44}>
            <Daily icon="icon1" name="lbTodayRewards" y={52} />
            <Daily icon="icon2" name="lbTodayRewards2" y={102} />
          </panel>
        </Card>
      </panel>
    </panel>

    <panel x={612} y={226} when={kind.is(4, 11, 13)}>
      <panel when={owned.is('no', 'running')}>
        <button
          name="btnVipSample"
          width={292}
          height={76}
          pages={[sample]}
          touchable={owned.pick(true, false)}
          moves={{ t2: { time: 1.6, scale: [1, 1.05, 1, 1] } }}
        >
          <panel when={owned.is('no')}>
            <box width={292} height={76} radius={38} fill={ground.green} border={ink.white} shadow={rest} />
            <text
              name="lbSample"
              x={18}
              width={256}
              height={74}
              text={sample.pick('先体验1天', '', '', '先体验1天', '', '先买30天 {price=¥30}')}
              size={type.body}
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
