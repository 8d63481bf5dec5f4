/** @jsxImportSource @uikit */
// The wishing pool: ideas rise in it all day, and dishes get better with them.
import {
  Button,
  Card,
  Counter,
  edge,
  font,
  ground,
  ink,
  Popup,
  PrimaryButton,
  ProgressBar,
  paper,
  rest,
  rim,
  Screen,
  SecondaryButton,
  Status,
  VideoButton,
} from '@theme';
import { component, emoji, type ObjectProps, pages } from '@uikit';
import { picture, tones } from '../../common_bundle/World/paint';
import { wishingPool } from '../../common_bundle/World/service-things';
import { poolIdeas } from '../../common_bundle/World/yard-effects';

/**
 * Both come from one call, so the drawing and the box it is fitted to stay in step.
 */
const { box, art } = wishingPool(5);
/**
 * Made once, when the module loads, and not for each window. It is the still part of the pool; the
 * ideas that rise in it are skeletons laid over it, so the state can change them without a new
 * picture.
 */
const pool = picture(box, art);

/**
 * Carried by BtnUpgrade and not by the window, so it is turned on the button. It only colours the
 * count of bottles on the small plate; the button looks the same on both pages.
 */
const enough = pages('EnoughCtrl', 'yes', 'no');
/**
 * Chooses what moves in the pool: nothing on 'empty', the animation "you" on 'filling', "man" on
 * 'full'. The two skeletons stand at different heights, 160 and 246, so they can't be made one by
 * changing only `play`.
 */
const state = pages('StateCtrl', 'empty', 'filling', 'full');
/**
 * Whether there is a share from the card to show beside the main number. On 'some' the two plates
 * stand side by side: 108 + 380 = 488, a gap of 20, then 508 + 320 = 828, which leaves 108 at the
 * right as at the left. On 'none' the first plate stands alone at 278, and (936 - 380) / 2 = 278
 * keeps it in the middle. Change a width and these places must be worked out again.
 */
const share = pages('StoreCtrl', 'some', 'none');
/**
 * Belongs to the panel Gift2, which stays in view on both pages. Only its right side changes: the
 * button with the price while the card is offered, a status once it is owned.
 */
const card = pages('PurchaseStatus', 'offered', 'owned');

/** Points at a button that another window has led to. */
const Hand = ({ name, ...place }: ObjectProps & { name: string }) => (
  <panel name={name} {...place} width={110} height={110} visible={false} touchable={false}>
    <image
      src={emoji('backhand-index-pointing-down')}
      width={110}
      height={110}
      moves={{ t0: { time: 0.8, y: [0, 22, 0], scale: [1, 0.92, 1] } }}
    />
  </panel>
);

/** More room in the pool for whoever has the card. */
const Privilege = () => (
  <panel name="Gift2" at={[20, 936, 896, 212]} pinY="end" pages={[card]}>
    <box width={896} height={212} radius={38} fill={ground.violet} border={rim.violet} borderWidth={5} shadow={rest} />
    <image src={emoji('ticket')} at={[28, 30, 150, 150]} />
    <text at={[204, 22, 400, 62]} text="灵感特权卡" size={font.heading} color={ink.white} outline={rim.violet} />
    <text
      name="lbCard"
      at={[204, 88, 400, 100]}
      text="{day=30}天内，灵感多一半"
      size={font.label}
      color={ink.white}
      outline={rim.violet}
    />
    <panel x={632} y={50} when={card.is('offered')}>
      <PrimaryButton name="n83" text="¥12" width={236} height={112} />
    </panel>
    <panel x={664} y={82} when={card.is('owned')}>
      <Status is="owned" />
    </panel>
  </panel>
);

/**
 * The window itself has only `state` and `share`; the sets of the upgrade button and of the card
 * are turned on those parts. In the tall panel the water stretches, the pool keeps to the middle
 * and the card to the lower end, so extra height goes between them. Two texts share the place at
 * 694: the one about the card needs 'some', the one about waiting needs 'none', so they never
 * overlap. Each hand is centred on its button, (440 - 110) / 2 = 165, and starts hidden and
 * untouchable, so it takes no tap meant for the button.
 */
export const Inspiration = component(
  <Screen
    title="灵感池"
    pages={[state, share]}
    counters={
      <>
        <Counter name="BtnInspirationNums" item="INSPIRATION" plus />
        <Counter name="BtnInspirationBottleNums" item="INSPIRATION_BOTTLE" plus />
      </>
    }
    head={
      <Card width={936} height={150}>
        <text name="level" at={[30, 14, 560, 56]} text="{lv=1}级灵感池" size={font.heading} color={ink.dark} />
        <ProgressBar name="barInspiration" x={30} y={80} width={560} height={46} />
        <SecondaryButton name="BtnUpgrade" text="升级" x={624} y={14} width={284} height={120} pages={[enough]} dot>
          <panel x={96} y={-30} touchable={false}>
            <box width={190} height={54} radius={27} fill={paper} border={rim.green} />
            <image name="NumberOfAdFree" src="ui://Icons/icon_inspiration_bottle" at={[10, 5, 44, 44]} />
            <text
              name="nums"
              at={[58, 0, 122, 53]}
              text="{num=0}/{nums=0}"
              size={font.label}
              align="center"
              color={enough.pick(ink.good, ink.bad)}
            />
          </panel>
        </SecondaryButton>
      </Card>
    }
    list={
      <panel width={936} height={1168}>
        <box
          width={936}
          height={1168}
          radius={40}
          fill={[tones.water[0], tones.haze[0]]}
          border={edge}
          pinY="stretch"
        />
        <panel at={[196, 28, 544, 64]}>
          <box width={544} height={60} radius={30} fill={paper} shadow={rest} />
          <image src={emoji('alarm-clock')} at={[18, 8, 44, 44]} />
          <text
            name="lbTime"
            at={[72, 0, 452, 58]}
            text="{fisttime=00:00:00} / {nexttime=00:00:00}"
            size={font.body}
            align="center"
            color={ink.dark}
          />
        </panel>
        <button name="n66" at={[826, 20, 84, 84]}>
          <box
            width={84}
            height={84}
            radius={42}
            fill={ground.green}
            border={ink.white}
            borderWidth={5}
            shadow={rest}
          />
          <image src={emoji('open-book')} at={[18, 16, 48, 48]} />
        </button>
        <panel at={[0, 110, 936, 800]} pinY="center">
          <image src={pool} at={[118, 0, 700, 540]} touchable={false} />
          <skeleton
            src={poolIdeas}
            play="you"
            scale={2.4}
            at={[268, 160, 400, 120]}
            touchable={false}
            when={state.is('filling')}
          />
          <skeleton
            src={poolIdeas}
            play="man"
            scale={2.4}
            at={[268, 246, 400, 120]}
            touchable={false}
            when={state.is('full')}
          />
          <panel x={share.pick(108, 278)} y={552}>
            <box width={380} height={124} radius={44} fill={paper} border={rim.gold} borderWidth={5} shadow={rest} />
            <image src={emoji('light-bulb')} at={[30, 16, 92, 92]} />
            <text name="lbNum" at={[132, 10, 226, 104]} text="x0" size={76} color={ink.dark} />
          </panel>
          <panel x={508} y={552} when={share.is('some')}>
            <box width={320} height={124} radius={44} fill={ground.violet} border={rim.violet} shadow={rest} />
            <image src={emoji('ticket')} at={[24, 28, 68, 68]} />
            <text
              name="lbOverflow"
              at={[100, 10, 200, 104]}
              text="x0"
              size={60}
              color={ink.white}
              outline={rim.violet}
            />
          </panel>
          <panel at={[108, 694, 720, 60]} when={share.is('some')}>
            <text
              name="n72"
              width={720}
              height={60}
              text="特权卡已多收集{nums=0}点灵感"
              size={font.label}
              align="center"
              color={ink.dark}
            />
          </panel>
          <text
            at={[108, 694, 720, 60]}
            text="灵感正在冒泡，过会儿再来"
            size={font.label}
            align="center"
            color={ink.dark}
            when={[state.is('empty'), share.is('none')]}
          />
        </panel>
        <Privilege />
      </panel>
    }
    buttons={
      <>
        <panel width={440} height={160}>
          <SecondaryButton name="BtnFast" text="快速收集" icon={emoji('high-voltage')} width={440} height={112} dot />
          <text
            name="Remaining"
            at={[0, 112, 440, 46]}
            text="今日剩余{num1=0}/{num2=0}"
            size={font.label}
            align="center"
            color={ink.white}
            outline={rim.green}
          />
          <Hand name="hand" x={165} y={-100} />
        </panel>
        <panel width={440} height={160}>
          <PrimaryButton name="BtnGet" text="领 取" icon={emoji('light-bulb')} width={440} height={136} dot />
          <Hand name="hand1" x={165} y={-100} />
        </panel>
      </>
    }
  />,
);

/**
 * The three buttons lie on the same 460 by 130, and one page shows one of them. They have
 * different names, so whoever handles the tap has to listen to all three.
 */
const way = pages('TypeCtrl', 'free', 'video', 'gems');
/**
 * A set of a single page, carried by btnGemGet itself; which button is seen is decided by `way`
 * alone.
 */
const price = pages('RefreshType', 'gems');

/** What the pool would give in some hours, at once. */
export const QuickReturns = component(
  <Popup title="快速收集" pages={[way]}>
    <Counter name="BtnInspirationNums" item="GEM" plus />
    <panel width={780} height={300}>
      <box width={780} height={300} radius={44} fill={ground.ready} border={rim.gold} />
      <image src={emoji('light-bulb')} at={[90, 40, 220, 220]} />
      <image src={emoji('sparkles')} at={[270, 30, 80, 80]} />
      <text name="lbOfflineRevenue" at={[360, 90, 380, 120]} text="0" size={110} color={ink.dark} />
    </panel>
    <text
      name="lbOfflineTime"
      width={780}
      height={60}
      text="立即获得{time=0}分钟灵感收益"
      size={font.heading}
      align="center"
      color={ink.dark}
    />
    <panel width={460} height={130}>
      <SecondaryButton name="btnDraw" text="免费领取" width={460} height={130} when={way.is('free')} />
      <VideoButton name="btnAdGet" video="观看视频" width={460} height={130} when={way.is('video')} />
      <Button
        name="btnGemGet"
        tone="orange"
        icon={emoji('gem-stone')}
        width={460}
        height={130}
        pages={[price]}
        when={way.is('gems')}
      >
        <text
          name="nums"
          at={[130, 18, 280, 84]}
          text="0"
          size={52}
          align="center"
          color={ink.white}
          outline={rim.orange}
        />
      </Button>
    </panel>
    <text
      name="lbMaxRevenue"
      width={780}
      height={50}
      text="今日剩余次数：{num1=x}/{num2=3}"
      size={font.label}
      align="center"
      color={ink.soft}
    />
  </Popup>,
);
