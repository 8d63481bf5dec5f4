/** @jsxImportSource @uikit */
// A dish: how good it is, what it brings, and what makes it better.
import {
  Button,
  Cost,
  Counter,
  font,
  Hero,
  ink,
  onward,
  PrimaryButton,
  Profile,
  ProgressBar,
  quality,
  SideButton,
  Stars,
  StatLine,
  Status,
} from '@theme';
import { component, emoji, pages } from '@uikit';

/** One of the things the next level takes. */
export const DishCost = component(<Cost name="" icon={emoji('light-bulb')} />);

/**
 * Given to the window in `pages` and to Stars in `by`; both must be the same set for the stars to
 * follow the window.
 */
const stars = pages('StarLv', 6);
/**
 * On 'full' the button changes its words and tone and loses its icon, the costs go, and the arrow
 * with the next score goes too. The present score then moves from 672 to 852, into the place that
 * the next score leaves.
 */
const level = pages('StateCtrl', 'growing', 'full');
/**
 * 'owned' brings the upgrade button and its costs, 'missing' the line that tells where the dish
 * comes from. 'early' has neither, but still shows the next score through `better`. On 'missing'
 * the score is pushed 180 to the right: while growing, 672 + 180 = 852, the place of the hidden
 * next score.
 */
const unlock = pages('UnlockCtrl', 'owned', 'early', 'missing');
/** There is a next level, and the dish to take there. */
const better = [level.is('growing'), unlock.is('owned', 'early')];
/**
 * Counts only while `unlock` is on 'missing', since everything that tests it also needs that page.
 * Each page has its own line in btnAccess, all at the same place, so a new source needs a page and
 * a line. 'travel' also puts a button where the upgrade button would stand.
 */
const source = pages('AccessCtrl', 'research', 'travel', 'love', 'gift', 'clover');
const extra = pages('PropCtrl', 'none', 'fork', 'bowl');

/**
 * Several tests in one `when` must all hold. Price and Sales both have a child lbNums, so a number
 * has to be sought inside its own panel and not in the window. BtnInspiration carries a StateCtrl
 * of its own, apart from the window's set of that name: turning one leaves the other as it is. The
 * panel around the buttons keeps its 440 by 124 even on pages where it holds no button.
 */
export const Details = component(
  <Profile
    title="菜品详情"
    pages={[quality, stars, level, unlock, source, extra]}
    counters={
      <>
        <Counter name="btnRes" item="INSPIRATION" plus />
        <Counter name="btnJinChaZi" item="JIN_CHA_ZI" plus />
        <Counter name="btnJinFanWan" item="JIN_FAN_WANG" plus />
      </>
    }
    hero={<Hero name="Icon" of="thing" />}
    beside={
      <>
        <SideButton name="BtnResearch" icon={emoji('microscope')} text="研发" x={40} />
        <SideButton
          name="BtnInspiration"
          icon={emoji('light-bulb')}
          text="灵感"
          shake="t0"
          dot="dish.inspiration"
          pages={[pages('StateCtrl', 'filling', 'full')]}
          x={908}
        />
      </>
    }
    name="lbName"
    job="lbDesc"
    stars={<Stars by={stars} size={56} />}
    buttons={
      <panel width={440} height={124}>
        <panel when={unlock.is('owned')}>
          <Button
            name="BtnUpgrade"
            text={level.pick('改 良', '已满级')}
            tone={level.pick('orange', 'cream')}
            icon={emoji('fork-and-knife')}
            iconWhen={level.is('growing')}
            width={440}
          />
        </panel>
        <panel when={[unlock.is('missing'), source.is('travel')]}>
          <PrimaryButton name="BtnTravel" text="出门旅行" icon={emoji('luggage')} width={440} />
        </panel>
      </panel>
    }
  >
    <panel width={992} height={164}>
      <panel name="Price" width={488} height={76}>
        <StatLine width={488} icon={emoji('coin')} text="售价" names={{ value: 'lbNums' }} />
      </panel>
      <panel name="Sales" at={[504, 0, 488, 76]}>
        <StatLine width={488} icon={emoji('receipt')} text="已售出" names={{ value: 'lbNums' }} />
      </panel>
      <panel y={88}>
        <StatLine width={992} icon={emoji('face-savoring-food')} text="美味">
          <panel x={unlock.pick(0, 0, 180)}>
            <text
              name="tasteScore"
              at={[level.pick(672, 852), 0, 118, 74]}
              text="{score=0}"
              size={font.body}
              align="right"
              color={ink.dark}
            />
          </panel>
          <image src={onward} at={[802, 18, 44, 40]} when={better} />
          <text
            name="nextTasteScore"
            at={[852, 0, 122, 74]}
            text="{score=0}"
            size={font.heading}
            align="right"
            color={ink.good}
            when={better}
          />
        </StatLine>
      </panel>
    </panel>
    <panel width={992} height={150}>
      <text width={200} height={52} text="熟练度" size={font.label} color={ink.soft} />
      <ProgressBar name="barExp" x={200} width={792} height={52} />
      <panel y={72} when={[unlock.is('owned'), level.is('growing')]}>
        <list name="CostList" item={DishCost} horizontal center at={[112, 0, 768, 76]} gap={16} />
      </panel>
      <panel name="btnAccess" at={[320, 76, 352, 56]} when={unlock.is('missing')}>
        <Status is="locked" text="研发获得" x={50} width={252} when={source.is('research')} />
        <Status is="locked" text="旅行获得" x={50} width={252} when={source.is('travel')} />
        <Status is="locked" text="爱心商店获得" x={50} width={252} when={source.is('love')} />
        <Status is="locked" text="礼包获得" x={50} width={252} when={source.is('gift')} />
        <Status is="locked" text="四叶草商店获得" x={50} width={252} when={source.is('clover')} />
      </panel>
    </panel>
  </Profile>,
);
