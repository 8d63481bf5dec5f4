/** @jsxImportSource @uikit */
// The toy machine: twenty capsules behind glass.
import {
  Card,
  CloseButton,
  Counter,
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
  TitleSign,
  type,
  VideoButton,
} from '@theme';
import { component, emoji, type Fill, pages } from '@uikit';
import { tones } from '../../common_bundle/World/paint';
import { bulbs, chosen, closed, evening, open, opened } from './capsules';

const CELL = 172;

const quality = pages('QualityCtrl', 'blue', 'pink', 'gold');
const drawn = pages('StateCtrl', 'waiting', 'drawn');

export const Capsule = component(
  <panel width={CELL} height={CELL} pages={[quality, drawn]}>
    <panel width={CELL} height={CELL} moves={{ t0: { time: 0.3, y: [-30, 6, 0], scale: [0.8, 1.05, 1] } }}>
      <image src={quality.pick(...closed)} x={6} y={6} width={160} height={160} when={drawn.is('waiting')} />
      <image src={quality.pick(...open)} x={6} y={6} width={160} height={160} when={drawn.is('drawn')} />
    </panel>
    <skeleton name="n5" src={chosen} width={CELL} height={CELL / 2} visible={false} />
  </panel>,
);

const draw = pages('StateCtrl', 'free', 'paid');
const card = pages('BuyCtrl', 'offered', 'bought');

const DrawButton = (p: { name: string; x: number; text: string; tone: 'orange' | 'green'; free?: boolean }) => (
  <button name={p.name} x={p.x} width={460} height={190}>
    <box width={460} height={186} radius={56} fill={rim[p.tone]} shadow={lift} />
    <box x={5} y={5} width={450} height={168} radius={52} fill={ground[p.tone]} />
    <box x={28} y={14} width={404} height={54} radius={27} fill={gloss} />
    <text
      name="title"
      x={20}
      y={16}
      width={420}
      height={76}
      text={p.text}
      size={type.title}
      align="center"
      color={ink.white}
      outline={rim[p.tone]}
    />
    <panel x={130} y={98} when={p.free ? draw.is('paid') : undefined}>
      <box width={200} height={62} radius={31} fill={rim.wood} alpha={0.3} />
      <image name="n7" x={14} y={2} width={58} height={58} />
      <text
        name="lbNums"
        x={76}
        width={110}
        height={60}
        text="x1"
        size={type.heading}
        color={ink.white}
        outline={rim[p.tone]}
      />
    </panel>
    {p.free && (
      <text
        x={40}
        y={98}
        width={380}
        height={62}
        text="免费一次！"
        size={type.heading}
        align="center"
        color={ground.gold[0]}
        outline={rim[p.tone]}
        when={draw.is('free')}
      />
    )}
  </button>
);

export const Main = component(
  <panel width={1080} height={1920} pages={[draw]}>
    <image src={evening} cover width={1080} height={1920} pinX="stretch" pinY="stretch" />
    <panel width={1080} height={1920} pinX="center" pinY="center">
      <box
        x={36}
        y={196}
        width={1008}
        height={1130}
        radius={120}
        fill={ground.urgent}
        border={rim.urgent}
        borderWidth={8}
        shadow={lift}
      />
      <box x={58} y={214} width={964} height={60} radius={30} fill={gloss} />
      <image src={bulbs(16, 880)} x={100} y={292} width={880} height={40} />
      <box x={74} y={344} width={932} height={760} radius={70} fill={tones.ruby[2]} />
      <box
        x={86}
        y={356}
        width={908}
        height={736}
        radius={60}
        fill={[tones.navy[0], tones.navy[2]]}
        border={ink.white}
        borderWidth={6}
      />
      <list name="list" item={Capsule} x={98} y={372} width={884} height={704} columns={5} gap={6} />
      <box x={130} y={376} width={60} height={620} radius={30} fill={gloss} angle={4} touchable={false} />
      <image src={bulbs(16, 880)} x={100} y={1112} width={880} height={40} />
      <button name="btnVip" x={84} y={1168} width={560} height={124} pages={[card]}>
        <box width={560} height={120} radius={44} fill={paper} border={rim.wood} borderWidth={5} shadow={rest} />
        <image src="ui://Icons/icon_niudanbi" x={20} y={16} width={86} height={86} />
        <text
          name="nums"
          x={118}
          y={10}
          width={300}
          height={48}
          text="幸运币 {nums=0}"
          size={type.body}
          color={ink.dark}
        />
        <bar name="progressBar" x={118} y={62} width={300} height={38}>
          <box width={300} height={38} radius={19} fill={groove.fill} />
          <box name="bar" x={4} y={4} width={292} height={30} radius={15} fill={ground.orange} />
          <text
            name="title"
            width={300}
            height={38}
            text="{value=0}/{max=0}"
            size={type.label}
            align="center"
            color={ink.white}
            outline={rim.wood}
          />
        </bar>
        <box x={436} y={26} width={104} height={68} radius={28} fill={card.pick<Fill>(ground.violet, ground.green)} />
        <text
          x={440}
          y={26}
          width={96}
          height={66}
          text={card.pick('扭蛋卡', '已开通')}
          size={type.label}
          align="center"
          color={ink.white}
        />
      </button>
      <panel x={668} y={1172}>
        <VideoButton name="btnAd" text="换一批" width={326} height={116} />
      </panel>
      <box x={170} y={1316} width={740} height={70} radius={30} fill={[tones.coral[2], tones.ruby[2]]} />
      <panel y={1436} width={1080} height={200}>
        <DrawButton name="btnPlayOne" x={60} text="扭一次" tone="green" free />
        <DrawButton name="btnPlayMore" x={560} text="扭五次" tone="orange" />
      </panel>
      <button name="btnDetails" x={360} y={1670} width={360} height={84}>
        <box width={360} height={80} radius={40} fill={ink.white} alpha={0.88} border={rim.wood} shadow={rest} />
        <image src={emoji('wrapped-gift')} x={24} y={12} width={56} height={56} />
        <text x={90} width={250} height={78} text="里面有什么" size={type.body} align="center" color={ink.dark} />
      </button>
    </panel>
    <panel width={1080} height={300} pinX="center">
      <box x={-200} y={-40} width={1480} height={160} radius={20} fill={ground.wood} border={rim.wood} shadow={lift} />
      <row x={28} y={20} height={80} gap={20}>
        <Counter name="btnLuckyCoins" item="LUCKY_COIN" plus="Shop" />
        <Counter name="btnGems" item="GEM" plus />
      </row>
      <CloseButton x={960} y={14} />
    </panel>
    <panel width={1080} height={1920} pinX="center" pinY="center" touchable={false}>
      <TitleSign x={310} y={146} text="玩具扭蛋机" />
    </panel>
  </panel>,
);

// What was drawn

const count = pages('StateCtrl', 5);
/** Places of the five slots for one to five prizes. */
const places: readonly (readonly [x: readonly number[], y: readonly number[]])[] = [
  [
    [390, 200, 200, 200, 200],
    [700, 700, 520, 470, 420],
  ],
  [
    [580, 580, 580, 580, 580],
    [700, 700, 520, 470, 420],
  ],
  [
    [390, 390, 390, 200, 52],
    [1060, 1060, 1000, 960, 880],
  ],
  [
    [390, 390, 390, 580, 390],
    [1060, 1060, 1000, 960, 980],
  ],
  [
    [740, 740, 740, 740, 728],
    [880, 880, 880, 880, 880],
  ],
];

const Prize = (p: { index: number }) => {
  const [x, y] = places[p.index]!;
  return (
    <panel
      name={`n${8 + p.index}`}
      x={count.pick(...x)}
      y={count.pick(...y)}
      width={300}
      height={400}
      when={count.from(p.index)}
    >
      <skeleton name="n2" src={opened} x={50} y={60} width={200} height={220} scale={0.9} play="idle" />
      <image name="icon" x={65} y={56} width={170} height={170} />
      <text
        name="blNums"
        y={356}
        width={300}
        height={56}
        size={type.body}
        align="center"
        color={ink.white}
        outline={ink.dark}
      />
    </panel>
  );
};

export const GetRewards = component(
  <panel width={1080} height={1920} pages={[count]}>
    <Mask />
    <panel width={1080} height={1920} pinX="center" pinY="center" touchable={false}>
      <TitleSign x={310} y={270} text="扭到啦" />
      {[0, 1, 2, 3, 4].map((index) => (
        <Prize index={index} />
      ))}
      <text
        y={1560}
        width={1080}
        height={60}
        text="点任意处继续"
        size={type.body}
        align="center"
        color={ink.white}
        outline={ink.dark}
      />
    </panel>
  </panel>,
);

// What there is

export const PrizeCell = component(
  <panel width={178} height={210}>
    <Card width={178} height={150} />
    <image name="icon" x={29} y={15} width={120} height={120} />
    <text
      name="lbNums"
      x={48}
      y={104}
      width={122}
      height={46}
      text="x1"
      size={type.label}
      align="right"
      color={ink.white}
      outline={ink.dark}
    />
    <text name="lbName" y={152} width={178} height={52} size={type.small} align="center" color={ink.dark} />
  </panel>,
);

const Shelf = (p: { name: string; title: string; look: 0 | 1 | 2; height: number }) => (
  <panel width={936} height={p.height + 84}>
    <image src={closed[p.look]} width={76} height={76} />
    <text x={90} width={600} height={76} text={p.title} size={type.heading} color={ink.dark} />
    <list name={p.name} item={PrizeCell} y={84} width={936} height={p.height} columns={5} gap={11} />
  </panel>
);

export const Details = component(
  <Popup title="奖品一览" gap={18}>
    <Shelf name="listGoldRewards" title="金色：每批必有一个" look={2} height={212} />
    <Shelf name="listPinkRewards" title="粉色：每批三个" look={1} height={212} />
    <Shelf name="listBlueRewards" title="蓝色" look={0} height={434} />
  </Popup>,
);
