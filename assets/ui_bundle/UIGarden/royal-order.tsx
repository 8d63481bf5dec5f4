/** @jsxImportSource @uikit */
// The palace wishes for flowers, and is grateful.
import {
  Button,
  Card,
  Chosen,
  font,
  groove,
  ground,
  ink,
  Popup,
  QualityFrame,
  quality,
  RedDot,
  rim,
  Screen,
  Tick,
} from '@theme';
import { component, emoji, pages, type Source } from '@uikit';
import { shutChest } from '../../common_bundle/World/chest';
import { disc, line, path, picture, sum, tones } from '../../common_bundle/World/paint';
import { cheer, hopping, pollen, pressing } from './moving';
import { CourtReward } from './rewards';
import { OrderFlowerLarge } from './wanted';

// The order

/** One order: what the palace gives for which flowers. */
export const OrderDetails = component(
  <panel width={936} height={744} pages={[quality]}>
    <button name="item" width={316} height={360} pages={[quality]}>
      <QualityFrame width={316} height={360} />
      <skeleton name="rewardSpine" src={pollen} scale={0.5} at={[158, 290, 1, 1]} touchable={false} />
      <image name="icon" at={[38, 50, 240, 240]} />
    </button>
    <text name="lbName" at={[344, 6, 592, 96]} size={font.title} color={ink.dark} />
    <text at={[344, 106, 592, 50]} text="王室的谢礼" size={font.body} color={ink.soft} />
    <list name="rewardList" item={CourtReward} horizontal at={[336, 164, 600, 190]} gap={16} margin={12} />
    <Card y={384} width={936} height={360}>
      <list name="flowerList" item={OrderFlowerLarge} horizontal center at={[14, 0, 908, 360]} gap={22} margin={12} />
    </Card>
  </panel>,
);

/**
 * Holds the same component under the same name as the main page does, so code that fills
 * orderDetails can find its parts by the same names in both. The stamp and the delivery button
 * belong to the page and are absent here.
 */
export const RoyalOrderPreview = component(
  <Popup title="明日心愿">
    <OrderDetails name="orderDetails" />
  </Popup>,
);

// The orders to choose from

const choice = pages('ChooseCtrl', 'no', 'yes');
/**
 * Independent of choice, so a tab can be chosen and done at once. RoyalOrder uses the same
 * controller name with three pages, but on the screen, not on the tab.
 */
const done = pages('TypeCtrl', 'no', 'yes');

/**
 * Quality lives on the inner order panel, so it is set there, while choice and done are set on the
 * tab. When done, just the icon turns grey and the frame keeps its colour. Tick and Chosen come
 * last to lie over the picture; the tick reaches 122 + 58 = 180, 8 past the edge, so the tab needs
 * that much room around it.
 */
export const OrderTab = component(
  <button width={172} height={172} pages={[choice, done]}>
    <panel name="order" width={172} height={172} pages={[quality]}>
      <QualityFrame width={172} height={172} />
      <panel greyed={done.pick(false, true)}>
        <image name="icon" at={[26, 24, 120, 120]} />
      </panel>
      <RedDot x={146} y={-10} />
    </panel>
    <Tick x={122} y={122} size={58} when={done.is('yes')} />
    <Chosen width={172} height={172} when={choice.is('yes')} />
  </button>,
);

// The court's favour

const stage = pages('StateCtrl', 'ahead', 'ready', 'taken');
/**
 * Goes to hopping and also sets where the chest stands: x 30, the middle of the 60 wide button,
 * and y 92 - 4 = 88. The number below begins at a fixed 92, so another value here needs that text
 * moved as well.
 */
const chest = 92;

/** Code puts it where its number lies on the bar. */
const StageReward = ({ name, x }: { name: string; x: number }) => (
  <button name={name} at={[x, 0, 60, 136]} pages={[stage]}>
    <panel greyed={stage.pick(false, false, true)} moves={{ t0: { time: 1.2, scale: [1, 1.1, 1] } }}>
      <skeleton
        name="spine"
        src={hopping(shutChest, chest)}
        play="idle_1"
        at={[30, chest - 4, 1, 1]}
        touchable={false}
      />
    </panel>
    <Tick x={30} y={50} size={44} when={stage.is('taken')} />
    <text
      name="lbNums"
      at={[-20, 92, 100, 44]}
      text="0"
      size={font.body}
      align="center"
      color={ink.white}
      outline={rim.sign}
    />
  </button>
);

/** The seal of whoever keeps the greenhouse: 320 × 320. */
const seal = picture(
  [-160, -160, 320, 320],
  `<g transform="rotate(-14)" opacity=".9">${
    `<g fill="none" stroke="${tones.coral[2]}"><circle r="142" stroke-width="12"/><circle r="118" stroke-width="5"/></g>` +
    sum(5, (i) => `<g transform="rotate(${i * 72})">${path('M0 -8Q-34 -40 0 -86Q34 -40 0 -8Z', tones.coral[2])}</g>`) +
    disc(0, 0, 22, 22, tones.light[0]) +
    line('M-60 96Q0 116 60 96', tones.coral[2], 8)
  }</g>`,
);

/**
 * Each pick on this needs three values in this order. With short, the third ones apply: the text
 * about missing flowers, slate, and no touch. Done looks and behaves the same but for its words,
 * and the glitter on the button is kept for ready.
 */
const room = pages('TypeCtrl', 'ready', 'done', 'short');

/**
 * The icon is centred by 58 + 80 + 58 = 196. Two of these beside the 500 wide button take 892 of
 * the 936 that the page's other parts use, which leaves 44 for gaps.
 */
const Side = ({ name, text, icon }: { name: string; text: string; icon: Source }) => (
  <button name={name} width={196} height={132}>
    <image src={icon} at={[58, 0, 80, 80]} />
    <text at={[0, 78, 196, 50]} text={text} size={font.label} align="center" color={ink.white} outline={ink.dark} />
  </button>
);

/**
 * The stage rewards begin at 205, 410, 615 and 820, so the last ends at 880, inside the 890 wide
 * panel. That panel follows the bar so that the chests stand over it. The stamp and its animation
 * share a panel without touch, so the flowers beneath can still be tapped; both start hidden.
 * guideRect1 repeats the place of the flower card in OrderDetails, y 384 and 936 × 360, and
 * guideRect2 frames the thanks and the rewards there, from y 100 to 360. Moving those parts means
 * moving the rectangles too.
 */
export const RoyalOrder = component(
  <Screen
    title="宫廷心愿"
    pages={[room]}
    head={
      <>
        <panel width={936} height={232}>
          <box width={936} height={232} radius={40} fill={ground.gold} border={rim.gold} />
          <image src={emoji('crown')} at={[24, 10, 60, 60]} />
          <text name="lbFavorTitle" at={[96, 10, 300, 60]} size={font.body} color={ink.dark} />
          <text
            name="lbFavorability"
            at={[700, 10, 140, 60]}
            text="0"
            size={font.heading}
            align="right"
            color={ink.good}
          />
          <bar name="favorBar" at={[28, 166, 830, 44]}>
            <box width={830} height={44} radius={22} fill={groove.fill} border={groove.rim} borderWidth={3} />
            <box name="bar" at={[4, 4, 822, 36]} radius={18} fill={ground.orange} />
          </bar>
          <skeleton name="favorSpine" src={cheer} at={[453, 188, 1, 1]} touchable={false} />
          <panel name="reward" at={[28, 72, 890, 140]}>
            {/* A lesson lets the player tap all of it. */}
            <box width={890} height={140} alpha={0} fill={ink.white} />
            {[1, 2, 3, 4].map((number) => (
              <StageReward name={`reward${number}`} x={number * 205} />
            ))}
          </panel>
          <button name="BtnExplanation" at={[858, -2, 76, 76]}>
            <box at={[6, 6, 64, 64]} radius={32} fill={ground.cream} border={rim.cream} />
            <text at={[6, 6, 64, 62]} text="?" size={font.heading} align="center" color={ink.dark} />
          </button>
        </panel>
        <list name="list" item={OrderTab} horizontal width={936} height={196} gap={18} margin={12} />
      </>
    }
    list={
      <panel width={936} height={744}>
        <panel width={936} height={744}>
          <OrderDetails name="orderDetails" />
          <panel x={600} y={400} touchable={false}>
            <image name="stamp" src={seal} width={320} height={320} visible={false} />
            <skeleton name="stampSpine" src={pressing(seal)} at={[160, 320, 1, 1]} visible={false} />
          </panel>
          <box name="guideRect1" at={[0, 384, 936, 360]} alpha={0} fill={ink.white} visible={false} touchable={false} />
          <box
            name="guideRect2"
            at={[336, 100, 600, 260]}
            alpha={0}
            fill={ink.white}
            visible={false}
            touchable={false}
          />
        </panel>
      </panel>
    }
    buttons={
      <>
        <Side name="BtnWarehouse" text="仓库" icon="ui://Icons/furniture_61" />
        <panel width={500} height={132}>
          <Button
            name="BtnStatus"
            text={room.pick('献上鲜花', '已送达', '花还没备齐')}
            tone={room.pick('orange', 'slate', 'slate')}
            touchable={room.pick(true, false, false)}
            width={500}
            height={132}
          >
            <panel when={room.is('ready')}>
              <skeleton name="spine" src={pollen} scale={0.4} at={[250, 110, 1, 1]} touchable={false} />
            </panel>
          </Button>
        </panel>
        <panel width={196} height={132}>
          <Side name="BtnOrderPreview" text="明日" icon={emoji('crystal-ball')} />
        </panel>
      </>
    }
  />,
);
