/** @jsxImportSource @uikit */
// A week of visits: today is large, the other days are one line each.
import { type ByPage, type Fill, type ObjectProps, pages } from '@uikit';
import { VideoButton } from './ad-button';
import { GemButton, SecondaryButton } from './buttons';
import { edge, font, ground, ink, rest, rim, sand } from './ink';
import { Tick } from './parts';
import { VideoSign } from './video-sign';

/**
 * The order of the names matters: `day.pick` takes its values by position, here and in `sized`, so
 * a page added or moved means changing every such call. The first two pages share the large
 * layout: `sized(236, 128)` gives 236 on `today` and `once`, and 128 on the other three. Each page
 * shows one thing in the right-hand column: the plain button, the video button, the tick, the
 * waiting text or the gem button.
 */
const day = pages('StateCtrl', 'today', 'once', 'done', 'later', 'missed');
/** A value for today's large card, and one for the others. */
const sized = <T,>(large: T, small: T): ByPage<T> => day.pick<T>(large, large, small, small, small);

/**
 * Belongs to a single prize, apart from the page of the day, since each `DayPrize` lists it in its
 * own `pages`. Values are again picked by position: the third page greys the picture and brings
 * the tick, and the second has the gold ground.
 */
const reward = pages('rewardState', 'later', 'ready', 'taken');

/** What a day brings; the second one for a video. Its parts are drawn for today's size and shrink with it. */
const DayPrize = ({ video, ...own }: ObjectProps & { name: string; video?: boolean }) => (
  <panel {...own} width={sized(large, small)} height={sized(large, small)} pages={[reward]}>
    <box
      width={large}
      height={large}
      pinX="stretch"
      pinY="stretch"
      radius={28}
      fill={reward.pick<Fill>(ink.white, ground.gold, '#efe3cb')}
      border={reward.pick('#e3bd83', '#f29a1f', '#d9c49c')}
      borderWidth={5}
    />
    <panel width={large} height={large} pinX="stretch" pinY="stretch" greyed={reward.pick(false, false, true)}>
      <image name="icon" at={[16, 8, large - 32, large - 32]} pinX="stretch" pinY="stretch" />
    </panel>
    <text
      name="nums"
      at={[large - 106, large - 46, 98, 44]}
      pinX="end"
      pinY="end"
      text="x{nums=1}"
      size={font.label}
      align="right"
      color={ink.white}
      outline={ink.dark}
    />
    {video && (
      <panel x={-14} y={-14}>
        <box width={52} height={52} radius={26} fill={ground.violet} border={ink.white} borderWidth={3} />
        <VideoSign x={10} y={9} width={32} height={32} />
      </panel>
    )}
    <Tick x={large - 38} y={-12} size={52} pinX="end" when={reward.is('taken')} />
  </panel>
);
/**
 * Side of a prize on the large card, and the size in which all its parts are placed: the picture
 * gets 152 - 32 = 120. On a card 236 high, y 42 leaves 42 below as well. Declared after
 * `DayPrize`, which works because the function reads it only when called; a call above this line
 * while the module loads would throw.
 */
const large = 152;
/**
 * Side on the one-line cards: 12 + 104 leaves 12 of the 128 below. The second prize moves with the
 * size, to keep a gap of 28: 172 + 104 + 28 = 304 here, 172 + 152 + 28 = 352 on the large card.
 */
const small = 104;

/** One of seven. Its class turns `StateCtrl` and fills the two rewards. */
export const Day = ({ width = 812, ...own }: ObjectProps & { width?: number }) => (
  <panel {...own} width={width} height={sized(236, 128)} pages={[day]}>
    <box
      width={width}
      height={sized(236, 128)}
      radius={34}
      fill={day.pick<Fill>(ground.ready, ground.ready, sand, ink.white, ink.white)}
      border={day.pick(rim.ready, rim.ready, sand, edge, '#e8a08c')}
      borderWidth={5}
      shadow={rest}
    />
    <panel x={20} y={sized(60, 12)}>
      <box width={124} height={104} radius={24} fill={ink.white} border="#e3bd83" shadow={rest} />
      <box width={124} height={34} radius={[24, 0]} fill={day.pick('#e8542f', '#e8542f', '#b98748')} />
      <box at={[30, -8, 12, 26]} radius={6} fill={ink.white} border="#b98748" borderWidth={3} />
      <box at={[82, -8, 12, 26]} radius={6} fill={ink.white} border="#b98748" borderWidth={3} />
      <text name="day" at={[6, 36, 112, 62]} text="第{day=1}天" size={font.body} align="center" color={ink.dark} />
    </panel>
    <DayPrize name="reward" x={sized(172, 172)} y={sized(42, 12)} />
    <DayPrize name="adsReward" x={sized(352, 304)} y={sized(42, 12)} video />
    <panel x={width - 256} y={sized(64, 16)}>
      <SecondaryButton name="btnGet" text="领取" width={232} height={108} when={day.is('today')} />
      <VideoButton name="btnAdGet" text="再领" width={232} height={108} when={day.is('once')} />
      <panel when={day.is('missed')}>
        <GemButton name="btnGemGet" isQuiet />
      </panel>
      <Tick x={80} y={12} size={72} when={day.is('done')} />
      <text
        width={232}
        height={96}
        text="未到"
        size={font.label}
        align="center"
        color={ink.soft}
        when={day.is('later')}
      />
    </panel>
  </panel>
);
