/** @jsxImportSource @uikit */
// The pets in their yard, each with what it wants, and the diary that counts what they have had today.
import {
  CloseButton,
  dresses,
  edge,
  font,
  ink,
  lift,
  paper,
  Roof,
  rest,
  rim,
  Safe,
  SideButton,
  TitleSign,
} from '@theme';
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
      <skeleton name="Effect" src={hearts} scale={1.7} at={[0, -90, 280, 280]} visible={false} touchable={false} />
      <button
        name="btnBubble"
        at={[bubble.pick(72, -40), -86, bubble.pick(136, 360), 136]}
        pages={[bubble]}
        visible={false}
      >
        <box at={[bubble.pick(54, 166), 98, 28, 28]} angle={45} radius={6} fill={ink.white} />
        <box
          width={bubble.pick(136, 360)}
          height={118}
          radius={44}
          fill={ink.white}
          border={edge}
          borderWidth={5}
          shadow={rest}
        />
        <image name="icon" at={[26, 16, 84, 84]} when={bubble.is('wish')} />
        <text
          name="title"
          at={[20, 8, 320, 100]}
          size={font.label}
          align="center"
          color={ink.dark}
          when={bubble.is('words')}
        />
      </button>
    </button>,
  );

/**
 * `unit` builds the same layout for each pet, with the id fixed in the address of the skeleton, so
 * every pet needs a component of its own. Bubble and hearts start hidden. The bubble stays centred
 * over the pet on both pages: 72 + 136 / 2 and -40 + 360 / 2 are both 140, half of the pet's 280.
 * Its tail follows in the same way, with 54 + 14 = 68 and 166 + 14 = 180.
 */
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

/**
 * The markers draw nothing and only carry positions; the place in `spots` gives the name, from
 * Point0 to Point5. Feet are 280 below a marker, so the lowest standing pet reaches 420 + 280 =
 * 700, while roaming ones have theirs between 960 and 1000, the lower edge of the playground. At
 * the right the roaming area ends at 760, which keeps a pet within 1040 of 1080.
 */
export const Playground = component(
  <panel width={1080} height={1000}>
    <panel name="MoveArea" at={[40, 680, 720, 40]} />
    {spots.map(([x, y], i) => (
      <panel name={`Point${i}`} at={[x, y, 0, 0]} />
    ))}
  </panel>,
);

// Their diary

const Care = (p: { y: number; icon: Source; text: string; count: string; time: string }) => (
  <panel x={290} y={p.y}>
    <image src={p.icon} width={48} height={48} />
    <text name={p.count} at={[62, 0, 310, 48]} text={p.text} size={font.body} color={ink.dark} />
    <text name={p.time} at={[376, 0, 220, 48]} size={font.label} align="right" color={ink.soft} />
  </panel>
);

/**
 * The level is written over the heart, so it has to come after it. Both Care rows have the same
 * shape and differ in the names under which their count and time are filled in; until then the
 * counts read 0/0.
 */
export const PetStatus = component(
  <button width={912} height={140}>
    <box width={912} height={140} radius={34} fill={ink.white} border={edge} shadow={rest} />
    <image name="icon" at={[16, 10, 136, 120]} />
    <image src={emoji('red-heart')} at={[168, 22, 96, 96]} />
    <text
      name="lbLevel"
      at={[168, 20, 96, 92]}
      size={font.heading}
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

/**
 * 'open' shows the list and the button that packs it up, 'packed' only the button that brings it
 * back. Both buttons stand at x 474, so the diary is toggled from one place.
 */
const diary = pages('StateCtrl', 'open', 'packed');
/**
 * Read once when the module loads; the roof keeps this dress afterwards.
 */
const { awning, beam } = dresses.everyday;

/**
 * Yard and playground are pinned alike, to the centre and the lower end, so pets stay on their
 * grass when the screen is taller or wider. The yard starts at -260, which puts the middle 1080 of
 * its 1600 on the screen. The playground ends at 720 + 1000 = 1720, just above the row of buttons
 * at 1724. Three diary entries fit without scrolling: 3 × 140, two gaps of 14 and two margins of 6
 * make 460 of 470.
 */
export const Main = component(
  <panel width={1080} height={1920} pages={[diary]}>
    <box width={1080} height={1920} pinX="stretch" pinY="stretch" fill={[tones.water[1], tones.water[0]]} />
    <image src={yard} at={[-260, 220, 1600, 1700]} pinX="center" pinY="end" />
    <panel width={1080} height={1920} pinX="center" pinY="end">
      <Playground name="playground" y={720} />
    </panel>
    <Safe>
      <Roof awning={awning} beam={beam}>
        {null}
      </Roof>
      <panel width={1080} pinX="center">
        <panel when={diary.is('open')}>
          <box at={[52, 266, 976, 560]} radius={44} fill={paper} border={edge} borderWidth={6} shadow={lift} />
          <list name="list" item={PetStatus} at={[84, 332, 912, 470]} gap={14} margin={6} />
        </panel>
        <TitleSign x={310} y={186} text="宠物乐园" />
        <CloseButton x={958} y={222} />
      </panel>
      <panel at={[0, 1724, 1080, 160]} pinX="center" pinY="end">
        <SideButton name="btnBook" icon={emoji('open-book')} text="图鉴" x={184} />
        <SideButton name="btnDiary" icon={emoji('notebook')} text="日记" x={474} when={diary.is('packed')} />
        <SideButton name="btnPackup" icon={emoji('closed-book')} text="收起" x={474} when={diary.is('open')} />
        <SideButton name="btnShop" icon={emoji('shopping-bags')} text="商店" x={764} dot="pet_shop" />
      </panel>
    </Safe>
  </panel>,
);
