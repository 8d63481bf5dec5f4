/** @jsxImportSource @uikit */
// A guest wishes for an arrangement in one of the vases.
import {
  ButtonBody,
  Card,
  edge,
  font,
  ink,
  Medal,
  Popup,
  PrimaryButton,
  paper,
  QuietButton,
  quality,
  rest,
  rim,
  SecondaryButton,
  Tick,
  VideoSign,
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

/**
 * The order here decides three things: the names icon0 to icon2, the moment each flower drops in,
 * and which one lies in front. The upright flower is last, so it covers the two leaning ones, and
 * its centre is 130 + 80 = 210, the middle of the picture. The others are 62 to either side.
 * Delays run 0, 0.12 and 0.24, so the whole move ends after 0.69 seconds. The vase is drawn after
 * them and hides the stems from y 172 down.
 */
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
        at={[x, y, 160, 190]}
        angle={angle}
        moves={{ QuickStickFlower: { delay: 0.12 * i, time: 0.45, y: [-170, 16, 0], alpha: [0, 1, 1] } }}
      />
    ))}
    <image name="icon" at={[90, 172, 240, 240]} />
  </panel>,
);

/**
 * Decides what stands at the lower right: the button to arrange, the words that flowers are
 * missing, or the button for the gift. Once given, the refresh button disappears as well, as it is
 * shown for the first two pages alone.
 */
const state = pages('StateCtrl', 'ready', 'short', 'given');
/**
 * Set on btnRefresh, not on the popup. Gems and coins show the words with a price, which goes into
 * the title text of GemWords; free and video show centred words without one. Video alone turns
 * violet, so the outline has to change along with the tone.
 */
const way = pages('BuyType', 'gems', 'coins', 'free', 'video');

/**
 * The lower panel slides in from the right, 120 past -8 to 0. Three flowers fit its list: 3 × 178,
 * two gaps of 10 and margins of 12 make 578 of 590. The list ends at 604, which leaves 20 before
 * the column at 624 where the three states take turns. The medal's quality is set on its own small
 * panel beside the vase.
 */
export const Vase = component(
  <Popup title="插花心愿" gap={24} pages={[state]}>
    <panel width={936} height={208}>
      <image name="customerIcon" width={208} height={208} floor={24} />
      <box at={[212, 84, 40, 40]} radius={8} angle={45} fill={ink.white} border={edge} />
      <box at={[230, 20, 706, 168]} radius={40} fill={ink.white} border={edge} />
      <box at={[224, 90, 24, 28]} fill={ink.white} alpha={0} />
      <text name="lbTalk" at={[262, 32, 646, 144]} size={font.heading} color={ink.dark} />
    </panel>
    <panel width={936} height={500}>
      <VasePicture name="vase" />
      <panel name="quality" at={[12, 12, 96, 96]} pages={[quality]}>
        <Medal by={quality} size={96} />
      </panel>
      <Card x={444} width={492} height={356}>
        <text at={[28, 14, 436, 56]} text="赠礼" size={font.body} color={ink.soft} />
        <list name="rewardList" item={VaseReward} horizontal at={[14, 72, 464, 170]} gap={14} margin={12} />
        {/* A card doubles them. */}
        <QuietButton name="btnDouble" text="x2" icon={emoji('locked')} x={300} y={-12} width={180} height={82} />
        <text name="lbLeftNums" at={[28, 268, 436, 60]} text="今日剩余 {nums=0/0}" size={font.body} color={ink.dark} />
      </Card>
      <button name="btnRefresh" at={[444, 376, 492, 116]} pages={[way]} when={state.is('ready', 'short')}>
        <ButtonBody width={492} height={116} tone={way.pick('green', 'green', 'green', 'violet')} />
        <panel when={way.is('gems', 'coins')}>
          <GemWords text="换一个" width={492} height={116} outline={rim.green} />
        </panel>
        <text
          at={[24, 16, 444, 72]}
          text="换一个"
          size={42}
          align="center"
          color={ink.white}
          outline={way.pick(rim.green, rim.green, rim.green, rim.violet)}
          when={way.is('free', 'video')}
        />
        <VideoSign x={32} y={24} width={56} height={56} when={way.is('video')} />
      </button>
    </panel>
    <panel width={936} height={280} moves={{ t0: { time: 0.3, x: [120, -8, 0], alpha: [0, 1, 1] } }}>
      <box width={936} height={280} radius={40} fill={paper} border={edge} shadow={rest} />
      <list name="list" item={OrderFlower} horizontal at={[14, 4, 590, 272]} gap={10} margin={12} />
      <panel x={624} y={76} when={state.is('ready')}>
        <PrimaryButton name="btnStickFlower" text="插花" width={288} height={128} />
      </panel>
      <panel x={624} y={76} when={state.is('given')}>
        <SecondaryButton name="btnGetRewards" text="收赠礼" width={288} height={128} />
        <Tick x={236} y={-26} size={60} />
      </panel>
      <text
        at={[624, 80, 288, 120]}
        text="花还没备齐"
        size={font.heading}
        align="center"
        color={ink.soft}
        when={state.is('short')}
      />
    </panel>
  </Popup>,
);
