/** @jsxImportSource @uikit */
// The great moments: somebody is new, something has become finer. One picture, large, and everything else is about it.
import {
  type Children,
  type Description,
  emoji,
  type ObjectProps,
  type Paged,
  type PageTest,
  type PanelProps,
  pages,
  type Source,
  sizeOf,
} from '@uikit';
import { disc, path, picture, sum, type Tones, tones } from '../../../common_bundle/World/paint';
import { PrimaryButton, SecondaryButton } from './buttons';
import { TitleSign } from './frames';
import { confetti, rays } from './glory';
import { edge, font, ink, lift, paper } from './ink';
import { byStep, Medal, type Quality, qualityNight } from './quality';

// The hero

/** Width and height of the picture, and how much of it lies below the feet. */
const heroes = {
  /** From the hat to the shoes: 630 from the hair to the ground. */
  person: [650, 897, 65],
  /** Head and shoulders. They stand behind a counter. */
  guest: [620, 620, 0],
  pet: [650, 578, 72],
  /** Its head looks out of a basket. */
  face: [480, 480, -70],
  /** Dishes, flowers, collectibles. */
  thing: [480, 480, 34],
} as const;

/** Who or what it is about. `name`: of the picture, for code that writes it. */
export function Hero({ name, src, of }: { name?: string; src?: Source; of: keyof typeof heroes }) {
  const [width, height, below] = heroes[of];
  return (
    <panel width={width} height={height - below}>
      <image name={name} src={src} width={width} height={height} touchable={false} />
    </panel>
  );
}

// What he stands on

/** A round table top with a striped cloth, 700 × 210; the feet stand at 64. */
const podium = ([light, main, dark]: Tones) => {
  const stripes = 15;
  const at = (i: number, drop: number) => {
    const angle = Math.PI * (1 - i / stripes);
    return `${(350 + 318 * Math.cos(angle)).toFixed(1)} ${(66 + 58 * Math.sin(angle) + drop).toFixed(1)}`;
  };
  const stripe = (i: number, drop: number) => {
    const middle = Math.PI * (1 - (i + 0.5) / stripes);
    const low = `${(350 + 322 * Math.cos(middle)).toFixed(1)} ${(66 + 58 * Math.sin(middle) + drop + 26).toFixed(1)}`;
    return `M${at(i, 0)}L${at(i, drop)}Q${low} ${at(i + 1, drop)}L${at(i + 1, 0)}Z`;
  };
  return picture(
    [0, 0, 700, 210],
    disc(350, 150, 346, 56, '#1d0d04', 0.3) +
      sum(stripes, (i) => path(stripe(i, 62), i % 2 ? '#e8cf9f' : dark)) +
      sum(stripes, (i) => path(stripe(i, 54), i % 2 ? '#fff6e2' : main)) +
      disc(350, 72, 326, 62, dark) +
      disc(350, 66, 326, 62, tones.wood[1]) +
      disc(350, 63, 312, 55, tones.pine[1]) +
      disc(350, 66, 270, 43, tones.pine[0], 0.75) +
      disc(350, 66, 190, 28, light, 0.35),
  );
};
const everyday = podium(tones.coral);
const podiums = ['lime', 'green', 'blue', 'plum', 'yellow', 'coral'].map((tone) =>
  podium(tones[tone as keyof typeof tones]),
);

export const Podium = ({ by, ...place }: ObjectProps & { by?: Quality }) => (
  <image src={by ? byStep(by, podiums) : everyday} {...place} width={700} height={210} touchable={false} />
);

/** The counter of the truck, seen from inside: 860 × 200. */
const counter = picture(
  [0, 0, 860, 200],
  disc(430, 184, 420, 16, '#1d0d04', 0.3) +
    sum(11, (i) =>
      path(
        `M${30 + (i * 800) / 11} 40h${800 / 11}V150a${400 / 11} ${400 / 11} 0 0 1 ${-800 / 11} 0Z`,
        i % 2 ? '#fff6e2' : tones.coral[1],
      ),
    ) +
    path('M30 40H830V66H30Z', '#5a2f0f', 0.28) +
    `<rect width="860" height="50" rx="20" fill="${tones.wood[2]}"/><rect width="860" height="40" rx="20" fill="${tones.wood[1]}"/><rect x="14" y="5" width="832" height="12" rx="6" fill="${tones.wood[0]}"/>`,
);

export const Bar = (place: ObjectProps) => (
  <image src={counter} {...place} width={860} height={200} touchable={false} />
);

/** Drawn over whoever sits in it: 520 × 230. */
const basket = picture(
  [0, 0, 520, 230],
  path('M30 40H490L450 214Q260 240 70 214Z', tones.pine[2]) +
    sum(5, (row) =>
      sum(10, (i) => {
        const left = 40 + row * 7 + i * (44 - row * 1.5) + (row % 2) * 8;
        return `<rect x="${left}" y="${56 + row * 32}" width="${38 - row}" height="24" rx="12" fill="${(i + row) % 2 ? tones.pine[1] : tones.wood[0]}"/>`;
      }),
    ) +
    `<rect x="8" y="20" width="504" height="46" rx="23" fill="${tones.wood[2]}"/><rect x="8" y="16" width="504" height="42" rx="21" fill="${tones.wood[1]}"/>` +
    sum(12, (i) => path(`M${30 + i * 40} 18l18 0l-12 38l-18 0Z`, tones.wood[0])) +
    path(
      'M150 16H370L346 96Q330 112 314 96Q298 112 282 96Q260 112 240 96Q222 112 206 96Q190 112 174 96Z',
      tones.coral[1],
    ) +
    path('M158 40H362L358 54H162Z', tones.cream[0]),
);

/** Behind the sign. */
const tails = picture(
  [0, 0, 760, 130],
  sum(
    2,
    (side) =>
      `<g transform="${side ? 'translate(760 0) scale(-1 1)' : ''}">${path('M4 40H190V124H4L40 82Z', '#c8482a') + path('M4 40H190V52H14Z', '#ff8d6b') + path('M190 124L150 112V60H190Z', '#7a1f10')}</g>`,
  ),
);

// The whole

/** Whether the game may be shared: with it a moment has a second button. */
const share = pages('shareCtrl', 'no', 'yes');

/**
 * One button, and where the game may be shared a second one, with the reward that waits for the first to do so. `name`: of the
 * first button.
 */
export const Farewell = ({ name = 'BtnClose', text }: { name?: string; text: string }) => (
  <panel width={960} height={130} pages={[share]}>
    <panel x={share.pick(270, 510)}>
      <PrimaryButton name={name} text={text} width={420} height={130} />
    </panel>
    <panel x={30} when={share.is('yes')}>
      <SecondaryButton name="BtnShare" text="分享" icon={emoji('megaphone')} width={420} height={130}>
        <panel name="itemFirstShare" x={270} y={-34} visible={false} touchable={false}>
          <box width={170} height={60} radius={30} fill={paper} border="#f98a25" shadow={lift} />
          <image src={emoji('gem-stone')} at={[12, 7, 46, 46]} />
          <text name="nums" at={[60, 0, 98, 58]} text="x{nums=10}" size={font.body} align="center" color={ink.dark} />
        </panel>
      </SecondaryButton>
    </panel>
  </panel>
);

const upper = 24;

/**
 * What all celebrations share: veil, turning light, paper in the air, and what it is about. `height`: of the whole, which stands in
 * the middle of the screen; `light`: where it comes from.
 */
export const Glory = ({
  title,
  height,
  light,
  by,
  children,
  ...own
}: Pick<PanelProps, 'pages' | 'when'> & {
  title: Paged<string>;
  height: number;
  light: Paged<number>;
  by?: Quality;
  children?: Children;
}) => (
  <panel {...own} width={1080} height={1920} pinX="stretch" pinY="stretch">
    <box
      name="Mask"
      at={[-540, -960, 2160, 3840]}
      pinX="stretch"
      pinY="stretch"
      fill={by ? qualityNight(by) : ['#4a2272f2', '#d4603cf0']}
    />
    <panel width={1080} height={1920} pinX="center" pinY="center">
      <panel y={(1920 - height) / 2}>
        <skeleton src={rays} play="turn" at={[540, light, 1, 1]} touchable={false} />
        <skeleton src={confetti} play="party" width={1080} height={1720} touchable={false} />
        <panel y={upper} moves={{ arrive: { time: 0.35, y: [-300, 12, 0] } }}>
          <image src={tails} at={[160, 4, 760, 130]} touchable={false} />
          <TitleSign x={310} y={0} text={title} />
        </panel>
        {children}
      </panel>
    </panel>
  </panel>
);

type Stand = 'podium' | 'counter' | 'basket';

/** The hero, who drops onto what he stands on, or behind it. `feet`: how far down that is. */
export function Arrival({
  hero,
  stand = 'podium',
  by,
  feet,
  ...own
}: {
  hero: Description;
  stand?: Stand;
  by?: Quality;
  feet: number;
  when?: PageTest;
}) {
  const { width, height } = sizeOf(hero);
  return (
    <panel width={1080} {...own}>
      {stand !== 'counter' && (
        <Podium
          by={by}
          x={190}
          y={feet - 70}
          moves={{ arrive: { time: 0.25, scale: [0.5, 1.06, 1], alpha: [0, 1, 1] } }}
        />
      )}
      <panel
        at={[(1080 - width) / 2, feet - height, width, height]}
        moves={{
          arrive: {
            delay: 0.1,
            time: 0.5,
            y: [-760, 26, -18, 0],
            scale: [0.82, 1.05, 0.99, 1],
            alpha: [0, 1, 1, 1],
          },
        }}
      >
        {hero}
      </panel>
      {stand === 'basket' && <image src={basket} at={[280, feet - 150, 520, 230]} touchable={false} />}
      {stand === 'counter' && <Bar x={110} y={feet - 40} />}
    </panel>
  );
}

const rise = (delay: number): NonNullable<ObjectProps['moves']>[string] => ({
  delay,
  time: 0.3,
  y: [60, -6, 0],
  alpha: [0, 1, 1],
});

/** Below him. `name`: of the text, for code; or `text` says it. */
export const HeroName = (own: ObjectProps & { text?: string }) => (
  <text
    {...own}
    width={900}
    height={84}
    size={68}
    align="center"
    color={ink.white}
    outline="#4a230c"
    moves={{ arrive: rise(0.55) }}
  />
);

/**
 * Veil, turning light, a hero on a pedestal, his name, and below what there is to say about him: up to four lines "old → new" on a
 * card, and one button. It finds its own place and height. The window plays "arrive" once.
 */
export function Moment({
  title,
  hero,
  stand = 'podium',
  name,
  text,
  note,
  says,
  stars,
  by,
  lines,
  readOnly = false,
  children,
  ...own
}: Pick<PanelProps, 'pages'> & {
  title: Paged<string>;
  hero: Description;
  stand?: Stand;
  /** Of the text with the hero's name; or `text` says it. */
  name?: string;
  text?: string;
  /** Name of the text with one or two lines about him; or `says` says them. */
  note?: string;
  says?: string;
  stars?: Description;
  /** The controller that counts the quality; without it there is no medal. */
  by?: Quality;
  /** `StatLine`s, or anything else that belongs on paper. */
  lines?: Children;
  /** Nothing on the paper can be tapped: a tap there ends the moment, as one beside it does. */
  readOnly?: boolean;
  /** Buttons. */
  children: Children;
}) {
  const feet = upper + 112 + Math.max(sizeOf(hero).height, 560);
  const card = <column gap={12}>{lines}</column>;
  const cardSize = sizeOf(card);
  const about = (
    <column width={1080} gap={18}>
      {stars}
      {(name || text) && <HeroName name={name} text={text} />}
      {(note || says) && (
        <text
          name={note}
          width={880}
          height={92}
          text={says}
          size={font.body}
          align="center"
          color="#fff0cf"
          moves={{ arrive: rise(0.7) }}
        />
      )}
      {lines && (
        <panel
          width={cardSize.width + 56}
          height={cardSize.height + 52}
          touchable={!readOnly}
          moves={{ arrive: rise(0.9) }}
        >
          <box
            width={cardSize.width + 56}
            height={cardSize.height + 52}
            radius={44}
            fill={paper}
            border={edge}
            borderWidth={6}
            shadow={lift}
          />
          <panel x={28} y={26}>
            {card}
          </panel>
        </panel>
      )}
      <panel width={1080} moves={{ arrive: rise(1.2) }}>
        <row y={22} width={1080} justify="center" gap={36}>
          {children}
        </row>
      </panel>
    </column>
  );
  const below = feet + (stand === 'counter' ? 178 : 156);
  const whole = below + sizeOf(about).height + 20;
  return (
    <Glory title={title} height={whole} light={feet - 330} by={by} {...own}>
      <Arrival hero={hero} stand={stand} by={by} feet={feet} />
      {by && (
        <panel x={468} y={feet + 4} moves={{ arrive: { delay: 0.5, time: 0.35, scale: [0, 1.5, 0.92, 1] } }}>
          <Medal by={by} size={144} />
        </panel>
      )}
      <panel y={below}>{about}</panel>
      <box name="curtain" y={below} width={1080} height={sizeOf(about).height} alpha={0} fill={paper} />
    </Glory>
  );
}
