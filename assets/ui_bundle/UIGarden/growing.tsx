/** @jsxImportSource @uikit */
// The greenhouse, where a new kind of flower is grown from its first seed.
import {
  Button,
  ButtonBody,
  Card,
  Chosen,
  Counter,
  Empty,
  font,
  groove,
  ground,
  ink,
  PrimaryButton,
  type Quality,
  QualityFrame,
  quality,
  RedDot,
  rim,
  Screen,
  SideButton,
  sand,
  Tick,
} from '@theme';
import { type Children, component, emoji, type PageTest, pages, type Source } from '@uikit';
import { disc, line, path, picture, sum, tones } from '../../common_bundle/World/paint';
import { pollen } from './moving';
import { clayPot } from './pictures';

// Flowers to choose from

const fineness: Quality = pages('Quality', 6);
/**
 * Drives nothing but the Chosen mark; the cell's other parts look the same on both pages.
 */
const choice = pages('ChooseCtrl', 'no', 'yes');
/**
 * Used by two kinds of cell with different results: a locked flower turns grey and gets a padlock,
 * while a locked material loses its price and its tick.
 */
const lock = pages('LockCtrl', 'open', 'locked');

/**
 * Only the icon is greyed, so the frame still tells the quality of a locked flower. The padlock
 * starts 12 above the cell and ends at 192, 8 beyond its right edge. The list leaves room for
 * that: its height of 244 is the cell's 212 and a margin of 16 on both sides.
 */
export const GrowingCell = component(
  <button width={184} height={212} pages={[fineness, choice, lock]}>
    <QualityFrame width={184} height={212} by={fineness} />
    <panel greyed={lock.pick(false, true)}>
      <image name="icon" at={[26, 12, 132, 132]} />
    </panel>
    <text name="lbName" at={[10, 148, 164, 48]} size={font.label} align="center" color={ink.dark} />
    <image src={emoji('locked')} at={[132, -12, 60, 60]} when={lock.is('locked')} />
    <Chosen width={184} height={212} when={choice.is('yes')} />
    <RedDot x={156} y={-10} />
  </button>,
);

// Materials

const amount = pages('NumCtrl', 'plain', 'compared');
/**
 * Sits on the inner ItemInfo button and only colours the amount, bad or good.
 */
const sufficient = pages('ColorCtrl', 'no', 'yes');
/**
 * Sits on the cell, outside ItemInfo, and decides between the price and the tick. It is separate
 * from the colour above, so both have to be set for a cell to look consistent.
 */
const satisfied = pages('SatisfyCtrl', 'no', 'yes');
/**
 * With a single page there is nothing to choose yet: the price is drawn with the gem on it.
 */
const way = pages('BuyCtrl', 'gems');

/**
 * Pages live on two levels. The cell has satisfied and lock; the ItemInfo button inside has
 * quality, amount and sufficient, so code that fills a cell must look for each controller on the
 * right object. Below the item, an open cell shows either the price or the tick, and a locked one
 * shows neither. Three cells take 3 × 292 + 2 × 10 = 896 of the list's 936, so a recipe of three
 * materials is visible at once.
 */
export const ConsumeCell = component(
  <panel width={292} height={286} pages={[satisfied, lock]}>
    <button name="ItemInfo" at={[16, 0, 260, 188]} pages={[quality, amount, sufficient]}>
      <QualityFrame width={260} height={188} />
      <image name="icon" at={[16, 16, 104, 104]} />
      <text name="name" at={[124, 18, 122, 100]} size={font.label} align="center" color={ink.dark} />
      <box at={[22, 126, 216, 48]} radius={24} fill={ink.white} />
      <text
        name="lbNeed"
        at={[32, 126, 196, 47]}
        text="{num1=0}/{num2=0}"
        size={font.body}
        align="center"
        color={sufficient.pick(ink.bad, ink.good)}
      />
    </button>
    <panel y={200} when={lock.is('open')}>
      <Button
        name="Price"
        icon={emoji('gem-stone')}
        text="0"
        tone="orange"
        x={36}
        width={220}
        height={84}
        pages={[way]}
        when={satisfied.is('no')}
      />
      <Tick x={118} y={8} size={56} when={satisfied.is('yes')} />
    </panel>
  </panel>,
);

// The pot

/** Panes, a bench, and the light of the afternoon: 936 × 660. */
const house = picture(
  [0, 0, 936, 660],
  `<defs><linearGradient id="air" x2="0" y2="1"><stop stop-color="${tones.water[0]}"/><stop offset="1" stop-color="${tones.light[0]}"/></linearGradient></defs><rect width="936" height="660" rx="36" fill="url(#air)"/>` +
    path('M0 430Q170 350 360 420T700 400T936 430V570H0Z', tones.haze[0], 0.9) +
    path('M0 490Q240 420 480 482T936 470V580H0Z', tones.grass[1], 0.9) +
    disc(468, 300, 290, 270, tones.light[0], 0.55) +
    path('M90 0H230L20 550H0V260Z', tones.white[0], 0.28) +
    path('M660 0H730L470 550H400Z', tones.white[0], 0.2) +
    line('M0 130H936M190 0V550M746 0V550', tones.white[0], 12) +
    line('M0 136H936M196 0V550M752 0V550', tones.teal[0], 3, 0.6) +
    `<path d="M0 550H936V624Q936 660 900 660H36Q0 660 0 624Z" fill="${tones.wood[1]}"/>` +
    path('M0 542H936V570H0Z', tones.wood[0]) +
    sum(5, (i) => line(`M${40 + i * 190} 616h120`, tones.wood[2], 4, 0.5)),
);

/** What more there is of the house on taller screens. */
const Panes = () => (
  <>
    <box width={936} height={660} radius={36} fill={tones.water[0]} pinY="stretch" />
    {[184, 740].map((x) => (
      <box at={[x, 0, 12, 660]} fill={tones.white[0]} pinY="stretch" />
    ))}
  </>
);

/**
 * Drawn around the middle of its foot, with y negative upwards. The dome starts at -170 and its
 * radius of 130 takes it to -300; the knob above it reaches -327, just inside the picture's top of
 * -330, so a larger knob would be cut off. The pot shows it at 440 × 499, which keeps the
 * proportions of 300 × 340.
 */
const bell = picture(
  [-150, -330, 300, 340],
  path('M-130 0V-170A130 130 0 0 1 130 -170V0Z', tones.metal[0], 0.34) +
    line('M-130 0V-170A130 130 0 0 1 130 -170V0Z', tones.white[0], 8, 0.95) +
    line('M-98 -50V-170A98 98 0 0 1 -56 -254', tones.white[0], 14, 0.7) +
    disc(0, -312, 17, 15, tones.white[0]) +
    path('M-142 -6H142V8H-142Z', tones.white[0], 0.9),
);

/**
 * The pot's own controller. The screen has another one, also named StateCtrl but with other pages,
 * so the object it is looked up on decides which is meant.
 */
const growth = pages('StateCtrl', 'empty', 'growing', 'bloom');

/**
 * The layers run from back to front: flower, clay pot, glass bell, name plate. The pot starts at y
 * = 332, while the flower's picture reaches 386 when growing and 376 in bloom, so the pot hides
 * its lower end. Both sizes keep the centre x = 210: 65 + 145 and 30 + 180. On the bloom page the
 * flower also springs up, from 0.3 past full size to 1.15 and back to 1 within 0.7 seconds. The
 * bell shows only during growth and lets touches through.
 */
const Pot = () => (
  <panel name="flowerpot" at={[258, 20, 420, 600]} pages={[growth]}>
    <image
      name="flower"
      moves={{ bloom: { time: 0.7, scale: [0.3, 1.15, 0.96, 1] } }}
      at={[growth.pick(60, 65, 30), growth.pick(70, 96, 16), growth.pick(300, 290, 360), growth.pick(300, 290, 360)]}
      when={growth.is('growing', 'bloom')}
    />
    <image src={clayPot} at={[90, 332, 240, 217]} />
    <image src={bell} at={[-10, 44, 440, 499]} when={growth.is('growing')} touchable={false} />
    <panel x={30} y={512} when={growth.is('growing', 'bloom')}>
      <box width={360} height={76} radius={24} fill={ink.white} border={tones.wood[2]} />
      <text name="lbFlowerName" at={[16, 0, 328, 74]} size={font.heading} align="center" color={ink.dark} />
    </panel>
  </panel>
);

/** How long it still takes. */
const TimeBar = ({ when }: { when: PageTest }) => (
  <panel when={when}>
    <bar name="growtime" width={936} height={60}>
      <box width={936} height={60} radius={30} fill={groove.fill} border={groove.rim} borderWidth={3} />
      <box name="bar" at={[4, 4, 928, 52]} radius={26} fill={ground.green} />
      <text
        name="lbTime"
        width={936}
        height={58}
        text="00:00:00"
        size={font.heading}
        align="center"
        color={ink.white}
        outline={rim.green}
      />
    </bar>
    <image src={emoji('alarm-clock')} at={[12, -8, 76, 76]} />
  </panel>
);

/**
 * The caller supplies the button as children and places it in the card's coordinates. Both uses
 * put it at (24, 296) with 410 × 120, which ends at 416 of 440 and leaves 24 free at the sides and
 * below. Two cards fill the width: the second starts at 478, and 478 + 458 = 936.
 */
const Faster = ({ icon, text, children }: { icon: Source; text: string; children: Children }) => (
  <Card width={458} height={440}>
    <image src={icon} at={[144, 24, 170, 170]} />
    <text at={[24, 200, 410, 64]} text={text} size={font.body} align="center" color={ink.dark} />
    {children}
  </Card>
);

// The whole

const room = pages('StateCtrl', 'idle', 'running', 'done', 'nothing');
/**
 * On "no" the start button changes its caption, turns slate and stops taking touches, all from
 * this one page.
 */
const enough = pages('EnoughCtrl', 'no', 'yes');
/**
 * The order is the reverse of the controller above: yes comes first here and no comes first there.
 * An index that means "enough" would mean "not allowed" here.
 */
const allowed = pages('LockCtel', 'yes', 'no');
/** Another flower is in the pot. */
const busy = pages('BusyCtrl', 'no', 'yes');
/**
 * Listed on the advertisement button alone, not on the screen. It turns the button slate and shows
 * a countdown above it.
 */
const pause = pages('CDCtrl', 'no', 'yes');
/**
 * Matters only when room is on nothing: it picks which of two messages explains the empty house.
 */
const gardener = pages('GardenerCtrl', 'learning', 'master');

/**
 * The room page decides what is shown: idle has the materials and a start, running the two ways to
 * hurry, done the harvest, and nothing a message without list or pot. Within idle the tests are
 * nested: not allowed gives btnLevel; allowed but busy gives a line of text; allowed and free
 * gives btnStart, which enough then switches on. On a taller screen the house stays at the lower
 * end while Panes stretches behind it and fills the gap. The unseen guideRect has the bounds of
 * consumelist, so resize the two together.
 */
export const Growing = component(
  <Screen
    title="温室"
    pages={[room, enough, allowed, busy, gardener]}
    counters={<Counter name="gems" item="GEM" plus />}
    tabs={
      <panel width={936} height={244} when={room.is('idle', 'running', 'done')}>
        <list name="list" item={GrowingCell} horizontal center width={936} height={244} gap={18} margin={16} />
      </panel>
    }
    list={
      <panel width={936} height={660}>
        <panel width={936} height={660} pinY="stretch" when={room.is('idle', 'running', 'done')}>
          <Panes />
          <panel width={936} height={660} pinY="end">
            <image src={house} width={936} height={660} />
            <skeleton name="GrowingSpine" src={pollen} at={[468, 540, 1, 1]} touchable={false} />
            <Pot />
          </panel>
        </panel>
        <panel width={936} height={760} when={room.is('nothing')}>
          <Empty
            who="ui://Icons/staff_1003"
            text="新花种都已培育，提升园艺等级会遇见更多"
            when={gardener.is('learning')}
          />
          <Empty who="ui://Icons/staff_1003" text="新花种都已培育，园丁可以歇一歇了" when={gardener.is('master')} />
        </panel>
        <panel x={784} y={18}>
          <SideButton name="btnJump" icon="ui://Icons/icon_garden_exp" text="等级" />
        </panel>
      </panel>
    }
    foot={
      <panel width={936} height={528}>
        <TimeBar when={room.is('idle', 'running')} />

        <panel y={74} when={room.is('idle')}>
          <list name="consumelist" item={ConsumeCell} horizontal center width={936} height={296} gap={10} margin={10} />
          <box name="guideRect" width={936} height={296} alpha={0} fill={sand} visible={false} touchable={false} />
          <panel x={208} y={314} when={allowed.is('yes')}>
            <panel when={busy.is('no')}>
              <Button
                name="btnStart"
                text={enough.pick('材料还不够', '开始培育')}
                tone={enough.pick('slate', 'orange')}
                touchable={enough.pick(false, true)}
                width={520}
                height={132}
              />
            </panel>
            <text
              width={520}
              height={132}
              text="花盆空出来，就轮到它"
              size={font.heading}
              align="center"
              color={ink.soft}
              when={busy.is('yes')}
            />
          </panel>
          <panel x={208} y={314} when={allowed.is('no')}>
            <PrimaryButton name="btnLevel" text="提升园艺等级" width={520} height={132} />
          </panel>
        </panel>

        <panel y={84} when={room.is('running')}>
          <Faster icon={emoji('sun')} text="晒晒太阳，长得更快">
            <Button
              name="btnADSpeedUp"
              text="减少{time=30}分钟"
              video
              tone={pause.pick('violet', 'slate')}
              x={24}
              y={296}
              width={410}
              height={120}
              pages={[pause]}
            >
              <panel x={96} y={-34} when={pause.is('yes')}>
                <box width={218} height={50} radius={25} fill={ink.white} border={rim.slate} borderWidth={3} />
                <text
                  name="nums"
                  width={218}
                  height={48}
                  text="00:00:00"
                  size={font.label}
                  align="center"
                  color={ink.dark}
                />
              </panel>
            </Button>
          </Faster>
          <panel x={478}>
            <Faster icon={emoji('bouquet')} text="马上开花">
              <button name="btnDiamondSpeedUp" at={[24, 296, 410, 120]}>
                <ButtonBody width={410} height={120} tone="orange" />
                <panel x={20} y={17}>
                  <box width={74} height={74} radius={37} fill={ink.white} />
                  <image name="NumberOfAdFree" src={emoji('gem-stone')} at={[9, 9, 56, 56]} />
                </panel>
                <text
                  name="nums"
                  at={[104, 20, 286, 72]}
                  text="{nums=0}"
                  size={font.heading}
                  align="center"
                  color={ink.white}
                  outline={rim.orange}
                />
              </button>
            </Faster>
          </panel>
        </panel>

        <panel y={70} when={room.is('done')}>
          <text width={936} height={110} text="花开了！" size={font.title} align="center" color={ink.good} />
          <PrimaryButton name="btnCompleted" text="收下花朵" x={208} y={140} width={520} height={140} />
        </panel>
      </panel>
    }
  />,
);
