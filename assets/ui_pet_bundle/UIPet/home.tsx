/** @jsxImportSource @uikit */
// The pets in their yard, each with what it wants, and the diary that counts what they have had today.
import { CloseButton, dresses, edge, ink, lift, paper, Roof, rest, rim, SideButton, TitleSign, type } from '@theme';
import { component, emoji, pages, type Source } from '@uikit';
import { hearts } from '../../common_bundle/World/effects';
import { tones } from '../../common_bundle/World/paint';
import { yard } from './pictures';

// The pets

const bubble = pages('StateCtrl', 'wish', 'words');

/** Its feet stand in the middle of the lower edge, and it is turned about its middle. */
const unit = (id: number) =>
  component(
    <button width={280} height={280}>
      <skeleton
        name="Render"
        src={`pet_bundle://Spines/Pet_${id}`}
        play="idle_1"
        scale={1.9}
        width={280}
        height={280}
      />
      <skeleton
        name="Effect"
        src={hearts}
        scale={1.7}
        y={-90}
        width={280}
        height={280}
        visible={false}
        touchable={false}
      />
      <button
        name="btnBubble"
        x={bubble.pick(72, -40)}
        y={-86}
        width={bubble.pick(136, 360)}
        height={136}
        pages={[bubble]}
        visible={false}
      >
        <box x={bubble.pick(54, 166)} y={98} width={28} height={28} angle={45} radius={6} fill={ink.white} />
        <box
          width={bubble.pick(136, 360)}
          height={118}
          radius={44}
          fill={ink.white}
          border={edge}
          borderWidth={5}
          shadow={rest}
        />
        <image name="icon" x={26} y={16} width={84} height={84} when={bubble.is('wish')} />
        <text
          name="title"
          x={20}
          y={8}
          width={320}
          height={100}
          size={type.label}
          align="center"
          color={ink.dark}
          when={bubble.is('words')}
        />
      </button>
    </button>,
  );

export const UnitPet1 = unit(1);
export const UnitPet2 = unit(2);
export const UnitPet3 = unit(3);

/** Points and area say where the upper left corner of a pet may be. Whoever roams does so in front of the others. */
const spots = [
  [60, 130],
  [460, 90],
  [770, 120],
  [40, 410],
  [400, 390],
  [760, 420],
] as const;

export const Playground = component(
  <panel width={1080} height={1000}>
    <panel name="MoveArea" x={40} y={680} width={720} height={40} />
    {spots.map(([x, y], i) => (
      <panel name={`Point${i}`} x={x} y={y} width={0} height={0} />
    ))}
  </panel>,
);

// Their diary

const Care = (p: { y: number; icon: Source; text: string; count: string; time: string }) => (
  <panel x={290} y={p.y}>
    <image src={p.icon} width={48} height={48} />
    <text name={p.count} x={62} width={310} height={48} text={p.text} size={type.body} color={ink.dark} />
    <text name={p.time} x={376} width={220} height={48} size={type.label} align="right" color={ink.soft} />
  </panel>
);

export const PetStatus = component(
  <button width={912} height={140}>
    <box width={912} height={140} radius={34} fill={ink.white} border={edge} shadow={rest} />
    <image name="icon" x={16} y={10} width={136} height={120} />
    <image src={emoji('red-heart')} x={168} y={22} width={96} height={96} />
    <text
      name="lbLevel"
      x={168}
      y={20}
      width={96}
      height={92}
      size={type.heading}
      align="center"
      color={ink.white}
      outline={rim.urgent}
    />
    <Care
      y={18}
      icon={emoji('hand-with-fingers-splayed')}
      text="抚摸 {nums=0/0}"
      count="lbStroke"
      time="lbStrokeTime"
    />
    <Care y={74} icon={emoji('magnifying-glass-tilted-left')} text="寻找 {nums=0/0}" count="lbFind" time="lbFindTime" />
  </button>,
);

const diary = pages('StateCtrl', 'open', 'packed');
const { awning, beam } = dresses.everyday;

export const Main = component(
  <panel width={1080} height={1920} pages={[diary]}>
    <box width={1080} height={1920} pinX="stretch" pinY="stretch" fill={[tones.water[1], tones.water[0]]} />
    <image src={yard} x={-260} y={220} width={1600} height={1700} pinX="center" pinY="end" />
    <panel width={1080} height={1920} pinX="center" pinY="end">
      <Playground name="playground" y={720} />
    </panel>
    <Roof awning={awning} beam={beam}>
      {null}
    </Roof>
    <panel width={1080} pinX="center">
      <panel when={diary.is('open')}>
        <box
          x={52}
          y={266}
          width={976}
          height={560}
          radius={44}
          fill={paper}
          border={edge}
          borderWidth={6}
          shadow={lift}
        />
        <list name="list" item={PetStatus} x={84} y={332} width={912} height={470} gap={14} margin={6} />
      </panel>
      <TitleSign x={310} y={186} text="宠物乐园" />
      <CloseButton x={958} y={222} />
    </panel>
    <panel y={1724} width={1080} height={160} pinX="center" pinY="end">
      <SideButton name="btnBook" icon={emoji('open-book')} text="图鉴" x={184} />
      <SideButton name="btnDiary" icon={emoji('notebook')} text="日记" x={474} when={diary.is('packed')} />
      <SideButton name="btnPackup" icon={emoji('closed-book')} text="收起" x={474} when={diary.is('open')} />
      <SideButton name="btnShop" icon={emoji('shopping-bags')} text="商店" x={764} dot="pet_shop" />
    </panel>
  </panel>,
);
