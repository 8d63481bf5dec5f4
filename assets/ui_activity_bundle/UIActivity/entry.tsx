/** @jsxImportSource @uikit */
// What an event is about, told before and while it lasts.
import {
  Button,
  Card,
  edge,
  font,
  ground,
  ink,
  lift,
  Popup,
  PrimaryButton,
  paper,
  rim,
  type Season,
  Tick,
  Timer,
} from '@theme';
import { type Children, component, emoji, pages, type Source } from '@uikit';
import type { PlaceName } from '../../common_bundle/Scenes/places';
import { sceneOf } from '../../common_bundle/Scenes/scene';
import type { SeasonName } from '../../common_bundle/Scenes/weather';
import { TodayNoTip } from '../../ui_bundle/UIPrompt/dialog';

/**
 * `pick` takes its values in the order of these names, so the umbrella goes with 'summer' and the
 * blossom with 'sakura'. Inside `Entry` a parameter of the same name hides this one and means the
 * event's data.
 */
const event = pages('TypeCtrl', 'summer', 'sakura');

/** Tells more about its event. */
export const EventDetails = component(
  <button width={184} height={88} pages={[event]}>
    <box width={184} height={88} radius={44} fill={paper} border={rim.wood} shadow={lift} />
    <image src={event.pick(emoji('beach-with-umbrella'), emoji('cherry-blossom'))} at={[18, 15, 56, 56]} />
    <text at={[80, 0, 92, 84]} text="详情" size={font.body} align="center" color={ink.dark} />
  </button>,
);

/** A view of the place in a white frame, `width` as the pop-up's contents. */
const View = (p: { place: readonly [PlaceName, SeasonName]; children?: Children }) => (
  <panel width={800} height={400}>
    <image src={sceneOf('banner', ...p.place)} cover at={[13, 13, 774, 374]} />
    <box width={800} height={400} radius={40} border={ink.white} borderWidth={14} touchable={false} />
    {p.children}
  </panel>
);

/**
 * What the entry and the details of one event share, so that both show the same picture in the
 * same dress. `call` and `title` are read by the entry alone.
 */
interface Event {
  /**
   * The look of the pop-up, apart from the season of the picture: the sakura event wears 'sakura'
   * while its garden is shown in 'spring'.
   */
  dress: Season;
  /**
   * Spread into `sceneOf` after 'banner', so the place has to come before the season.
   */
  place: readonly [PlaceName, SeasonName];
  title: string;
  /** In one sentence: why to come. */
  call: string;
}
const summer: Event = {
  dress: 'summer',
  place: ['beach', 'summer'],
  title: '夏日海滩',
  call: '海风、贝壳、冲浪板，就等你了！',
};
const sakura: Event = {
  dress: 'sakura',
  place: ['garden', 'spring'],
  title: '樱花季',
  call: '花开了，来树下坐坐吧。',
};

/**
 * Just 'soon' is asked for below, to show the countdown over the picture; on 'now' that corner
 * stays empty.
 */
const start = pages('StartCtrl', 'now', 'soon');

/**
 * The body of both entries. The button to the details gets its name from outside because it
 * differs by event, while the other names are the same in both, so one piece of code can fill
 * either.
 */
const Entry = ({ event, details }: { event: Event; details: string }) => (
  <Popup title={event.title} dress={event.dress} pages={[start]}>
    <View place={event.place}>
      <panel x={30} y={30} when={start.is('soon')}>
        <Timer name="lbLeftTime" text="离开始还有" />
      </panel>
      <EventDetails name={details} x={588} y={284} />
    </View>
    <panel width={800} height={136}>
      <text width={800} height={66} text={event.call} size={font.heading} align="center" color={ink.dark} />
      <panel x={150} y={76}>
        <Card width={500} height={60} />
        <text name="lbDate" at={[20, 0, 460, 58]} size={font.body} align="center" color={ink.soft} />
      </panel>
    </panel>
    <PrimaryButton name="btnGo" text="出发" width={480} height={136} />
    <TodayNoTip name="compTodayNoTip" />
  </Popup>
);
/**
 * Binds the shared body to one event. The name given for the details has to match what the code
 * behind the window looks for.
 */
export const EntrySummer = component(<Entry event={summer} details="btnSummerDetails" />);
export const EntrySakura = component(<Entry event={sakura} details="btnSakuraDetails" />);

// The details

const pass = pages('BuyCtrl', 'bought', 'open');

/**
 * One row of the details. The picture begins 28 from the left, and the texts end at 148 + 624 =
 * 772, which leaves 28 at the right as well. The title and the line below it each have a single
 * box, so a long text has 624 to fit in.
 */
const Point = (p: { icon: Source; title: string; text: string }) => (
  <panel width={800} height={124}>
    <box width={800} height={124} radius={34} fill={ink.white} border={edge} />
    <image src={p.icon} at={[28, 16, 92, 92]} />
    <text at={[148, 12, 624, 52]} text={p.title} size={font.heading} color={ink.dark} />
    <text at={[148, 62, 624, 48]} text={p.text} size={font.label} color={ink.soft} />
  </panel>
);

const Details = (p: { event: Event; ticket: string; children: Children }) => (
  <Popup title="活动详情" dress={p.event.dress} gap={18} pages={[pass]}>
    <View place={p.event.place} />
    {p.children}
    <panel width={800} height={164}>
      <box width={800} height={164} radius={40} fill={ground.violet} border={rim.violet} />
      <image src={`ui://Icons/${p.ticket}`} at={[24, 16, 132, 132]} />
      <text
        at={[172, 20, 276, 124]}
        text={pass.pick('通行证已激活', '通行证还没激活')}
        size={font.body}
        color={ink.white}
        outline={rim.violet}
      />
      <Tick x={108} y={100} size={56} when={pass.is('bought')} />
      <Button
        name="btnPassDetails"
        tone={pass.pick('cream', 'orange')}
        text="查看通行证"
        x={456}
        y={26}
        width={320}
        height={116}
      />
    </panel>
  </Popup>
);

/**
 * Three rows here and two for sakura, as surfing belongs to the summer event.
 */
export const EntrySummerDetails = component(
  <Details event={summer} ticket="icon_summer_pass">
    <Point icon={emoji('person-surfing')} title="冲浪" text="躲开礁石，捡贝壳，冲得越远奖励越多。" />
    <Point icon={emoji('clipboard')} title="任务" text="照常营业，顺手就能攒贝壳。" />
    <Point icon="ui://Icons/icon_shell" title="兑换" text="用贝壳换好东西，有些只有这时候才有。" />
  </Details>,
);
export const EntrySakuraDetails = component(
  <Details event={sakura} ticket="icon_sakura_pass">
    <Point icon={emoji('clipboard')} title="任务" text="照常营业，顺手就能攒花瓣。" />
    <Point icon="ui://Icons/icon_petal" title="兑换" text="用花瓣换好东西，有些只有这时候才有。" />
  </Details>,
);
