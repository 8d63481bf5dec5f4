/** @jsxImportSource @uikit */
// The furniture shop: a room's sets, and below them every piece in all its levels.
import {
  Card,
  Counter,
  glass,
  ground,
  ink,
  Page,
  QualityFrame,
  quality,
  rim,
  Screen,
  sand,
  Tick,
  type,
  VideoButton,
} from '@theme';
import { component, emoji, pages } from '@uikit';

/** "Lv" of a restaurant level that has to be reached first. */
export const UnlockRestaurantLv = component(
  <panel width={520} height={56}>
    <box width={520} height={56} radius={28} fill={ground.slate} />
    <image src={emoji('locked')} x={16} y={6} width={42} height={42} />
    <text
      name="lbLv"
      x={66}
      width={434}
      height={54}
      text="达到「{lvl=…}」解锁"
      size={type.label}
      align="center"
      color={ink.white}
    />
  </panel>,
);

const offer = pages('StateCtrl', 'used', 'owned', 'offered', 'locked');
const goal = pages('ShowCtrl', 'no', 'yes');

export const LevelCell = component(
  <button width={232} height={304} pages={[quality, offer, goal]}>
    <QualityFrame width={232} height={304} />
    <box x={14} y={14} width={204} height={152} radius={22} fill={glass} />
    <panel greyed={offer.pick(false, false, false, true)}>
      <image name="Icon" x={42} y={16} width={148} height={148} />
    </panel>
    <text name="lbName" x={12} y={168} width={208} height={64} size={type.label} align="center" color={ink.dark} />

    <panel x={16} y={240} when={offer.is('offered')}>
      <box width={200} height={50} radius={25} fill={ink.white} />
      <image name="n20" x={6} y={2} width={46} height={46} />
      <text name="cost" x={52} width={142} height={49} size={type.body} align="center" color={ink.dark} />
    </panel>
    <panel x={16} y={240} when={offer.is('used')}>
      <box width={200} height={50} radius={25} fill={ground.green} />
      <text
        width={200}
        height={48}
        text="使用中"
        size={type.label}
        align="center"
        color={ink.white}
        outline={rim.green}
      />
    </panel>
    <panel x={16} y={240} when={offer.is('owned')}>
      <box width={200} height={50} radius={25} fill={glass} />
      <text width={200} height={48} text="已拥有" size={type.label} align="center" color={ink.soft} />
    </panel>
    <panel x={16} y={240} when={offer.is('locked')}>
      <box width={200} height={50} radius={25} fill={ground.slate} />
      <text width={200} height={48} text="未解锁" size={type.label} align="center" color={ink.white} />
    </panel>
    <image src={emoji('locked')} x={158} y={106} width={60} height={60} when={offer.is('locked')} />
    <Tick x={164} y={112} size={54} when={offer.is('used')} />

    <box
      name="n24"
      x={-7}
      y={-7}
      width={246}
      height={318}
      radius={36}
      border={ground.orange[1]}
      borderWidth={9}
      touchable={false}
      when={goal.is('yes')}
    />
  </button>,
);

const piece = pages('UnlockState', 'locked', 'open');

/** A piece of furniture with all its levels; a locked one is a single line. */
export const PieceRow = component(
  <panel width={936} height={piece.pick(120, 420)} pages={[piece]}>
    <box width={936} height={piece.pick(96, 396)} radius={36} fill={sand} />
    <text
      name="Title"
      x={32}
      y={piece.pick(18, 10)}
      width={piece.pick(350, 870)}
      height={60}
      size={type.heading}
      color={ink.dark}
    />
    <list
      name="List"
      item={LevelCell}
      horizontal
      x={10}
      y={74}
      width={916}
      height={304}
      gap={20}
      margin={14}
      when={piece.is('open')}
    />
    <UnlockRestaurantLv name="UnlockRestaurantLv" x={392} y={20} when={piece.is('locked')} />
  </panel>,
);

const set = pages('StateCtrl', 'locked', 'open');

export const SetCell = component(
  <button width={140} height={140} pages={[quality, set]}>
    <QualityFrame width={140} height={140} />
    <panel greyed={set.pick(true, false)}>
      <image name="Icon" x={16} y={14} width={108} height={108} />
    </panel>
    <image src={emoji('locked')} x={88} y={88} width={50} height={50} when={set.is('locked')} />
  </button>,
);

const room = pages('ToggleCtrl', 'truck', 'barbecue', 'garden');
const access = pages('UnlockState', 'locked', 'opening', 'open');
/** Whether videos can open the garden before its time. */
const early = pages('EarlyCtrl', 'none', 'offered');

export const Main = component(
  <Screen
    title="装修"
    pages={[room, access, early]}
    counters={
      <>
        <Counter name="coins" item="COIN" plus />
        <Counter name="currency" item="GARDEN_CURRENCY" plus="Shop.jump.0" />
      </>
    }
    tabs={[
      { name: 'tabTruck', text: '餐车', selects: room.is('truck') },
      { name: 'tabBarbecue', text: '烧烤', selects: room.is('barbecue') },
      { name: 'tabGarden', text: '花园', selects: room.is('garden') },
    ]}
    list={
      <>
        <Page
          when={access.is('open')}
          head={
            <Card width={936} height={176}>
              <list
                name="skinList"
                item={SetCell}
                horizontal
                x={8}
                y={18}
                width={920}
                height={140}
                gap={18}
                margin={12}
              />
            </Card>
          }
          list={<list name="buildingList" item={PieceRow} />}
        />
        <panel width={936} height={760} when={access.is('locked', 'opening')}>
          <panel x={118} y={60} width={700} height={640} pinY="center">
            <box width={700} height={640} radius={48} fill={sand} />
            <image
              src={room.pick(emoji('minibus'), emoji('meat-on-bone'), emoji('tulip'))}
              x={230}
              y={60}
              width={240}
              height={240}
            />
            <UnlockRestaurantLv name="UnlockRestaurantLv" x={90} y={330} when={access.is('locked')} />
            <panel x={60} y={318} when={access.is('opening')}>
              <text width={580} height={56} text="花园正在布置中" size={type.heading} align="center" color={ink.dark} />
              <text name="lbTime" y={54} width={580} height={48} size={type.body} align="center" color={ink.soft} />
            </panel>
            <panel when={room.is('garden')}>
              <panel x={110} y={436} when={early.is('offered')}>
                <text width={480} height={52} text="看视频提前开放" size={type.label} align="center" color={ink.soft} />
                <VideoButton name="btnUnlock" text="0/3" x={60} y={60} width={360} />
              </panel>
            </panel>
          </panel>
        </panel>
      </>
    }
  />,
);
