/** @jsxImportSource @uikit */
// A guest wishes for an arrangement in one of the vases.
import {
  ButtonBody,
  Card,
  edge,
  ink,
  Medal,
  Popup,
  PrimaryButton,
  paper,
  quality,
  rest,
  rim,
  SecondaryButton,
  Tick,
  type,
} from '@theme';
import { component, emoji, pages } from '@uikit';
import { disc, path, picture, tones } from '../../common_bundle/World/paint';
import { GemWords } from './refresh';
import { VaseReward } from './rewards';
import { OrderFlower } from './wanted';

/** A little table in the evening sun: 420 × 500. */
const table = picture(
  [0, 0, 420, 500],
  `<defs><linearGradient id="dusk" x2="0" y2="1"><stop stop-color="${tones.pine[0]}"/><stop offset="1" stop-color="${tones.cream[1]}"/></linearGradient></defs><rect width="420" height="500" rx="36" fill="url(#dusk)"/>` +
    disc(210, 210, 170, 170, tones.light[0], 0.6) +
    path('M0 400H420V464Q420 500 384 500H36Q0 500 0 464Z', tones.wood[1]) +
    path('M0 392H420V418H0Z', tones.wood[0]),
);

const slots = [
  { x: 68, angle: -18, y: 52 },
  { x: 192, angle: 18, y: 52 },
  { x: 130, angle: 0, y: 18 },
];

/** The vase of the furniture's level, with what is put into it. */
export const VasePicture = component(
  <panel width={420} height={500}>
    <image src={table} width={420} height={500} />
    {slots.map(({ x, y, angle }, i) => (
      <image
        name={`icon${i}`}
        x={x}
        y={y}
        width={160}
        height={190}
        angle={angle}
        moves={{ QuickStickFlower: { delay: 0.12 * i, time: 0.45, y: [-170, 16, 0], alpha: [0, 1, 1] } }}
      />
    ))}
    <image name="icon" x={90} y={172} width={240} height={240} />
  </panel>,
);

const state = pages('StateCtrl', 'ready', 'short', 'given');
const way = pages('BuyType', 'gems', 'coins', 'free', 'video');

export const Vase = component(
  <Popup title="插花心愿" gap={24} pages={[state]}>
    <panel width={936} height={208}>
      <image name="customerIcon" width={208} height={208} floor={24} />
      <box x={212} y={84} width={40} height={40} radius={8} angle={45} fill={ink.white} border={edge} />
      <box x={230} y={20} width={706} height={168} radius={40} fill={ink.white} border={edge} />
      <box x={224} y={90} width={24} height={28} fill={ink.white} alpha={0} />
      <text name="lbTalk" x={262} y={32} width={646} height={144} size={type.heading} color={ink.dark} />
    </panel>
    <panel width={936} height={500}>
      <VasePicture name="vase" />
      <panel name="quality" x={12} y={12} width={96} height={96} pages={[quality]}>
        <Medal by={quality} size={96} />
      </panel>
      <Card x={444} width={492} height={356}>
        <text x={28} y={14} width={436} height={56} text="赠礼" size={type.body} color={ink.soft} />
        <list
          name="rewardList"
          item={VaseReward}
          horizontal
          x={14}
          y={72}
          width={464}
          height={170}
          gap={14}
          margin={12}
        />
        <text
          name="lbLeftNums"
          x={28}
          y={268}
          width={436}
          height={60}
          text="今日剩余 {nums=0/0}"
          size={type.body}
          color={ink.dark}
        />
      </Card>
      <button
        name="btnRefresh"
        x={444}
        y={376}
        width={492}
        height={116}
        pages={[way]}
        when={state.is('ready', 'short')}
      >
        <ButtonBody width={492} height={116} tone={way.pick('green', 'green', 'green', 'violet')} />
        <panel when={way.is('gems', 'coins')}>
          <GemWords text="换一个" width={492} height={116} outline={rim.green} />
        </panel>
        <text
          x={24}
          y={16}
          width={444}
          height={72}
          text="换一个"
          size={42}
          align="center"
          color={ink.white}
          outline={way.pick(rim.green, rim.green, rim.green, rim.violet)}
          when={way.is('free', 'video')}
        />
        <image src={emoji('clapper-board')} x={32} y={24} width={56} height={56} when={way.is('video')} />
      </button>
    </panel>
    <panel width={936} height={280} moves={{ t0: { time: 0.3, x: [120, -8, 0], alpha: [0, 1, 1] } }}>
      <box width={936} height={280} radius={40} fill={paper} border={edge} shadow={rest} />
      <list name="list" item={OrderFlower} horizontal x={14} y={4} width={590} height={272} gap={10} margin={12} />
      <panel x={624} y={76} when={state.is('ready')}>
        <PrimaryButton name="btnStickFlower" text="插花" width={288} height={128} />
      </panel>
      <panel x={624} y={76} when={state.is('given')}>
        <SecondaryButton name="btnGetRewards" text="收赠礼" width={288} height={128} />
        <Tick x={236} y={-26} size={60} />
      </panel>
      <text
        x={624}
        y={80}
        width={288}
        height={120}
        text="花还没备齐"
        size={type.heading}
        align="center"
        color={ink.soft}
        when={state.is('short')}
      />
    </panel>
  </Popup>,
);
