/** @jsxImportSource @uikit */
// A pet: who it is, how much it loves the player, and what it can wear.
import {
  Card,
  font,
  Hero,
  ink,
  Prize,
  Profile,
  ProgressBar,
  paper,
  QualityFrame,
  quality,
  RedDot,
  rim,
  SecondaryButton,
  Section,
  Status,
} from '@theme';
import { component, emoji, pages, sizeOf } from '@uikit';

/**
 * Each page has its own foot on the outfit: a button to put it on, the mark that it is worn, or a
 * way to the shop.
 */
const state = pages('StateCtrl', 'owned', 'used', 'missing');

/**
 * The theme's `quality` pages hang here beside the outfit's own state, so both can be set on each
 * item. The worn outfit offers no inner button. The other two use the same place, centred by 28 +
 * 180 + 28 = 236, and lie over the lower rim of the frame, which is why they are drawn after it.
 */
export const PetOutfit = component(
  <button width={236} height={290} pages={[quality, state]}>
    <QualityFrame width={236} height={230} />
    <image name="icon" at={[22, 24, 192, 170]} />
    <Status is="used" x={36} y={206} when={state.is('used')} />
    <panel y={208} when={state.is('owned')}>
      <SecondaryButton name="btnUse" text="穿上" x={28} width={180} height={80} />
    </panel>
    <panel y={208} when={state.is('missing')}>
      <SecondaryButton name="btnShop" text="去商店" x={28} width={180} height={80} />
    </panel>
    <RedDot x={208} y={-10} />
  </button>,
);

/**
 * Smaller than Gift and without a name below, to fit the row beside the affection bar: three of
 * them with two gaps of 6 fill its 312 exactly.
 */
export const NextGift = component(
  <button width={100} height={100}>
    <Prize size={100} />
  </button>,
);

/**
 * The inner text has the same name in every fact, so it is reached through the panel around it,
 * such as `text` inside `species`. Three facts fill the row of 992: each is 320 wide and starts
 * 336 after the last, so the third ends at 672 + 320.
 */
const Fact = ({ name, text, x }: { name: string; text: string; x: number }) => (
  <panel name={name} at={[x, 0, 320, 92]}>
    <Card width={320} height={92} />
    <text at={[20, 6, 280, 34]} text={text} size={font.small} color={ink.soft} />
    <text name="text" at={[20, 38, 280, 48]} text="{text=}" size={font.body} color={ink.dark} />
  </panel>
);

/**
 * Kept apart because it is used twice below: once to be measured, once to be drawn. That way the
 * panel around it has the size of the figure without repeating numbers.
 */
const figure = <Hero name="icon" of="pet" />;

/**
 * The FX move scales the panel around the figure and ends at 1, so the pet is back at its own size
 * after half a second. Name and pencil lie in one button, and a tap on either asks for a new name.
 * Two lists here are both called `list`; the one with the next gifts is found through compLike,
 * the other holds the outfits.
 */
export const PetDetails = component(
  <Profile
    title="宠物档案"
    pages={[quality]}
    hero={
      <panel {...sizeOf(figure)} moves={{ FX: { time: 0.5, scale: [0.8, 1.12, 0.96, 1] } }}>
        {figure}
      </panel>
    }
    medal={<image src={emoji('paw-prints')} at={[8, 8, 108, 108]} />}
    name={
      <button name="btnChangeName" width={560} height={68}>
        <text name="name" at={[72, 0, 488, 68]} size={54} color={ink.dark} />
        <image src={emoji('pencil')} at={[0, 6, 56, 56]} />
      </button>
    }
    job={
      <row gap={16}>
        <text name="lbSkinName" width={236} height={52} size={font.label} color={ink.dark} />
        <text name="lbSkinAttribute" width={584} height={52} size={font.label} color={ink.soft} />
      </row>
    }
    beside={
      <panel name="position" at={[300, 612, 480, 56]}>
        <box width={480} height={56} radius={28} fill={paper} />
        <text name="text" at={[20, 0, 440, 54]} text="{text=}" size={font.label} align="center" color={ink.dark} />
      </panel>
    }
  >
    <panel name="compLike" width={992} height={110}>
      <image src={emoji('red-heart')} width={100} height={100} />
      <text
        name="nums"
        width={100}
        height={96}
        text="1"
        size={font.heading}
        align="center"
        color={ink.white}
        outline={rim.urgent}
      />
      <ProgressBar name="progressBar" x={116} y={26} width={540} height={52} tone="orange" />
      <list name="list" item={NextGift} horizontal at={[680, 0, 312, 100]} gap={6} />
    </panel>
    <panel width={992} height={92}>
      <Fact name="species" text="品种" x={0} />
      <Fact name="personality" text="性格" x={336} />
      <Fact name="food" text="爱吃" x={672} />
    </panel>
    <panel name="notes" width={992} height={96}>
      <Card width={992} height={96} />
      <image src={emoji('notebook')} at={[18, 16, 64, 64]} />
      <text name="text" at={[100, 0, 872, 94]} text="{text=}" size={font.label} color={ink.dark} />
    </panel>
    <Section title="衣橱">
      <list name="list" item={PetOutfit} horizontal width={992} height={306} gap={16} margin={10} />
    </Section>
  </Profile>,
);
