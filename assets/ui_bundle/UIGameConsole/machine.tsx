/** @jsxImportSource @uikit */
// The toy machine: twenty capsules behind glass.
import {
  Beam,
  Card,
  CloseButton,
  Counter,
  font,
  gloss,
  groove,
  ground,
  ink,
  lift,
  Mask,
  Popup,
  paper,
  rest,
  rim,
  Safe,
  TitleSign,
  VideoButton,
} from '@theme';
import { component, emoji, type Fill, type Paged, type PageTest, pages } from '@uikit';
import { tones } from '../../common_bundle/World/paint';
import { bulbs, chosen, closed, evening, open, opened } from './capsules';

/**
 * Builds the toy machine, the view of what a draw brought, and the table of prizes. Main holds a
 * list of Capsules behind glass and the buttons to draw; GetRewards sets out one to five opened
 * capsules, and Details sorts the prizes by colour on three shelves. The pictures come from the
 * capsules module, where index 0 is blue, 1 pink and 2 gold, and pages and shelves here count on
 * that order. A cell is 172 wide: a picture of 160 with 6 on either side.
 */
const CELL = 172;

/**
 * Spread against the arrays closed and open, so these pages must keep their order and number.
 */
const quality = pages('QualityCtrl', 'blue', 'pink', 'gold');
const drawn = pages('StateCtrl', 'waiting', 'drawn');

/**
 * The drop-in movement t0 sits on the inner panel, so the light n5 stays put while the capsule
 * falls from -30, overshoots to 6 and settles at 0. The light starts hidden and lies over the
 * capsule. Five cells and four gaps of 6 fill the list's width: 5 * 172 + 4 * 6 = 884.
 */
export const Capsule = component(
  <panel width={CELL} height={CELL} pages={[quality, drawn]}>
    <panel width={CELL} height={CELL} moves={{ t0: { time: 0.3, y: [-30, 6, 0], scale: [0.8, 1.05, 1] } }}>
      <image src={quality.pick(...closed)} at={[6, 6, 160, 160]} when={drawn.is('waiting')} />
      <image src={quality.pick(...open)} at={[6, 6, 160, 160]} when={drawn.is('drawn')} />
    </panel>
    <skeleton name="n5" src={chosen} width={CELL} height={CELL / 2} visible={false} />
  </panel>,
);

/**
 * Touches just the button that is given free; the other one shows its price on both pages.
 */
const draw = pages('StateCtrl', 'free', 'paid');
/**
 * Listed on btnVip and not on Main, so the card's page is set on that button.
 */
const card = pages('BuyCtrl', 'offered', 'bought');
/** With one capsule left, several at once would be the same again. */
const choice = pages('ChoiceCtrl', 'both', 'one');

/**
 * Price and 免费一次 lie on the same spot, and StateCtrl shows one of them. Without free, the price
 * gets no test and stays. x may be a plain number or one for each page, which lets a button move
 * when its neighbour goes. A tone has to exist in both rim and ground.
 */
const DrawButton = (p: {
  name: string;
  x: Paged<number>;
  text: string;
  tone: 'orange' | 'green';
  free?: boolean;
  when?: PageTest;
}) => (
  <button name={p.name} at={[p.x, 0, 460, 190]} when={p.when}>
    <box width={460} height={186} radius={56} fill={rim[p.tone]} shadow={lift} />
    <box at={[5, 5, 450, 168]} radius={52} fill={ground[p.tone]} />
    <box at={[28, 14, 404, 54]} radius={27} fill={gloss} />
    <text
      name="title"
      at={[20, 16, 420, 76]}
      text={p.text}
      size={font.title}
      align="center"
      color={ink.white}
      outline={rim[p.tone]}
    />
    <panel x={130} y={98} when={p.free ? draw.is('paid') : undefined}>
      <box width={200} height={62} radius={31} fill={rim.wood} alpha={0.3} />
      <image name="n7" at={[14, 2, 58, 58]} />
      <text name="lbNums" at={[76, 0, 110, 60]} text="x1" size={font.heading} color={ink.white} outline={rim[p.tone]} />
    </panel>
    {p.free && (
      <text
        at={[40, 98, 380, 62]}
        text="免费一次！"
        size={font.heading}
        align="center"
        color={ground.gold[0]}
        outline={rim[p.tone]}
        when={draw.is('free')}
      />
    )}
  </button>
);

/**
 * Later parts lie on top of earlier ones, and the order is used on purpose: the streak of gloss
 * comes after the list to look like glass, and the title sign comes last. Both are untouchable,
 * otherwise they would take the presses meant for capsules and buttons. The sky lies outside Safe
 * so that it can fill the whole screen. Two draw buttons take 60 to 520 and 560 to 1020; a lone
 * one moves to (1080 - 460) / 2 = 310.
 */
export const Main = component(
  <panel width={1080} height={1920} pages={[draw, choice]}>
    <image src={evening} cover width={1080} height={1920} pinX="stretch" pinY="stretch" />
    <Safe>
      <panel width={1080} height={1920} pinX="center" pinY="center">
        <box
          at={[36, 196, 1008, 1130]}
          radius={120}
          fill={ground.urgent}
          border={rim.urgent}
          borderWidth={8}
          shadow={lift}
        />
        <box at={[58, 214, 964, 60]} radius={30} fill={gloss} />
        <image src={bulbs(16, 880)} at={[100, 292, 880, 40]} />
        <box at={[74, 344, 932, 760]} radius={70} fill={tones.ruby[2]} />
        <box
          at={[86, 356, 908, 736]}
          radius={60}
          fill={[tones.navy[0], tones.navy[2]]}
          border={ink.white}
          borderWidth={6}
        />
        <list name="list" item={Capsule} at={[98, 372, 884, 704]} columns={5} gap={6} />
        <box at={[130, 376, 60, 620]} radius={30} fill={gloss} angle={4} touchable={false} />
        <image src={bulbs(16, 880)} at={[100, 1112, 880, 40]} />
        <button name="btnVip" at={[84, 1168, 560, 124]} pages={[card]}>
          <box width={560} height={120} radius={44} fill={paper} border={rim.wood} borderWidth={5} shadow={rest} />
          <image src="ui://Icons/icon_niudanbi" at={[20, 16, 86, 86]} />
          <text name="nums" at={[118, 10, 300, 48]} text="幸运币 {nums=0}" size={font.body} color={ink.dark} />
          <bar name="progressBar" at={[118, 62, 300, 38]}>
            <box width={300} height={38} radius={19} fill={groove.fill} />
            <box name="bar" at={[4, 4, 292, 30]} radius={15} fill={ground.orange} />
            <text
              name="title"
              width={300}
              height={38}
              text="{value=0}/{max=0}"
              size={font.label}
              align="center"
              color={ink.white}
              outline={rim.wood}
            />
          </bar>
          <panel name="card" at={[436, 26, 104, 68]}>
            <box width={104} height={68} radius={28} fill={card.pick<Fill>(ground.violet, ground.green)} />
            <text
              at={[4, 0, 96, 66]}
              text={card.pick('扭蛋卡', '已开通')}
              size={font.label}
              align="center"
              color={ink.white}
            />
          </panel>
        </button>
        <panel x={668} y={1172}>
          <VideoButton name="btnAd" text="换一批" width={326} height={116} />
        </panel>
        <box at={[170, 1316, 740, 70]} radius={30} fill={[tones.coral[2], tones.ruby[2]]} />
        <panel at={[0, 1436, 1080, 200]}>
          <DrawButton name="btnPlayOne" x={choice.pick(60, 310)} text="扭一次" tone="green" free />
          <DrawButton name="btnPlayMore" x={560} text="扭五次" tone="orange" when={choice.is('both')} />
        </panel>
        <button name="btnDetails" at={[360, 1670, 360, 84]}>
          <box width={360} height={80} radius={40} fill={ink.white} alpha={0.88} border={rim.wood} shadow={rest} />
          <image src={emoji('wrapped-gift')} at={[24, 12, 56, 56]} />
          <text at={[90, 0, 250, 78]} text="里面有什么" size={font.body} align="center" color={ink.dark} />
        </button>
      </panel>
      <panel width={1080} height={300} pinX="center">
        <Beam height={120} />
        <row x={28} y={20} height={80} gap={20}>
          <Counter name="btnLuckyCoins" item="LUCKY_COIN" plus="Shop" />
          <Counter name="btnGems" item="GEM" plus />
        </row>
        <CloseButton x={960} y={14} />
      </panel>
      <panel width={1080} height={1920} pinX="center" pinY="center" touchable={false}>
        <TitleSign x={310} y={146} text="玩具扭蛋机" />
      </panel>
    </Safe>
  </panel>,
);

// What was drawn

const count = pages('StateCtrl', 5);
/** Places of the five slots for one to five prizes: above the card that shows what was in them. */
const places: readonly (readonly [x: readonly number[], y: readonly number[]])[] = [
  [
    [390, 200, 200, 200, 200],
    [700, 700, 330, 310, 300],
  ],
  [
    [580, 580, 580, 580, 580],
    [700, 700, 330, 310, 300],
  ],
  [
    [390, 390, 390, 200, 52],
    [770, 770, 770, 750, 730],
  ],
  [
    [390, 390, 390, 580, 390],
    [770, 770, 770, 750, 780],
  ],
  [
    [740, 740, 740, 740, 728],
    [730, 730, 730, 730, 730],
  ],
];

/**
 * One place in the view of prizes; index runs from 0 to 4 and also gives the name, n8 to n12. It
 * shows from page index on, because page 0 stands for one prize, so slot 2 needs at least three.
 */
const Prize = (p: { index: number }) => {
  // Both arrays are read by page. With three prizes, page 2, slots 0, 1 and 2 stand at (200, 330),
  // (580, 330) and (390, 770): two above, one below. Numbers for pages where a slot is hidden do
  // not show, but they must be there to keep the others in position.
  const [x, y] = places[p.index]!;
  return (
    <panel name={`n${8 + p.index}`} at={[count.pick(...x), count.pick(...y), 300, 400]} when={count.from(p.index)}>
      <skeleton name="n2" src={opened} at={[50, 60, 200, 220]} scale={0.9} play="idle" />
      <image name="icon" at={[65, 56, 170, 170]} />
      <text name="blNums" at={[0, 356, 300, 56]} size={font.body} align="center" color={ink.white} outline={ink.dark} />
    </panel>
  );
};

/**
 * The title moves from 270 up to 150 from three prizes on, because the upper row then rises from
 * 700 to about 330. The content is untouchable, so a press on a prize is not caught there and
 * 点任意处继续 holds for the whole screen. That line fades in after a delay of 2, which leaves time to
 * look at the prizes first.
 */
export const GetRewards = component(
  <panel width={1080} height={1920} pages={[count]}>
    <Mask />
    <panel width={1080} height={1920} pinX="center" pinY="center" touchable={false}>
      <panel at={[310, count.pick(270, 270, 150, 150, 150), 460, 110]}>
        <TitleSign x={0} y={0} text="扭到啦" />
      </panel>
      {[0, 1, 2, 3, 4].map((index) => (
        <Prize index={index} />
      ))}
      <text
        at={[0, 1560, 1080, 60]}
        text="点任意处继续"
        size={font.body}
        align="center"
        color={ink.white}
        outline={ink.dark}
        moves={{ invite: { delay: 2, time: 0.3, alpha: [0, 1] } }}
      />
    </panel>
  </panel>,
);

// What there is

export const PrizeCell = component(
  <panel width={178} height={210}>
    <Card width={178} height={150} />
    <image name="icon" at={[29, 15, 120, 120]} />
    <text
      name="lbNums"
      at={[48, 104, 122, 46]}
      text="x1"
      size={font.label}
      align="right"
      color={ink.white}
      outline={ink.dark}
    />
    <text name="lbName" at={[0, 152, 178, 52]} size={font.small} align="center" color={ink.dark} />
  </panel>,
);

/**
 * The capsule beside the title is picked by look, the index of its quality. The list starts at 84,
 * below the 76 high title, hence height + 84 for the whole. Five prizes fit across: 5 * 178 + 4 *
 * 11 = 934 of 936.
 */
const Shelf = (p: { name: string; title: string; look: 0 | 1 | 2; height: number }) => (
  <panel width={936} height={p.height + 84}>
    <image src={closed[p.look]} width={76} height={76} />
    <text at={[90, 0, 600, 76]} text={p.title} size={font.heading} color={ink.dark} />
    <list name={p.name} item={PrizeCell} at={[0, 84, 936, p.height]} columns={5} gap={11} />
  </panel>
);

/**
 * Rarest first. A height of 212 holds one row of 210 high cells; blue gets 434 for two rows, 2 *
 * 210 + 11 = 431. The list names tell the shelves apart when they are filled.
 */
export const Details = component(
  <Popup title="奖品一览" gap={18}>
    <Shelf name="listGoldRewards" title="金色：每批必有一个" look={2} height={212} />
    <Shelf name="listPinkRewards" title="粉色：每批三个" look={1} height={212} />
    <Shelf name="listBlueRewards" title="蓝色" look={0} height={434} />
  </Popup>,
);
