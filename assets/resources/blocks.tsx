// What the boxes are made of that must be there before any UI package is: the theme's wood, paper and buttons as pictures.
import { FullScreen, Label, type NodeSettings, Picture, Sprite } from '@engine';
import { I18nLabel } from '@/game/widgets/i18n-label';
import { PressEffect } from '@/game/widgets/press-effect';

export const ink = { dark: '#5f3a1e', soft: '#9a744c', white: '#fffdf6' };

/**
 * From light to dark: top of the face, bottom of the face, then the rim, which also outlines the
 * letters. Button takes them apart in this order.
 */
const tones = {
  orange: ['#ffc054', '#f98a25', '#a9500c'],
  green: ['#b4dd63', '#6cb53a', '#3d7a1b'],
} as const;

/** Free space around a drawing for its shadow. */
const margin = 30;
/**
 * Falls 8 down and is blurred by 9, so most of it ends about 8 + 2 × 9 = 26 below the box, within
 * the margin. A larger shadow needs a larger margin and a larger filter region, or it is cut off.
 */
const shadow =
  '<filter id="lift" x="-20%" y="-20%" width="140%" height="150%"><feDropShadow dx="0" dy="8" stdDeviation="9" flood-color="#5a2f0f" flood-opacity=".4"/></filter>';

interface Round {
  /**
   * Distance from the edge of the whole box to the outer side of the line.
   */
  inset?: number;
  radius: number;
  /**
   * A colour, none, or url(#id) with an id from the gradients passed along.
   */
  fill: string;
  line?: string;
  lineWidth?: number;
  /** Without a shadow. */
  isFlat?: boolean;
}

/** Rounded boxes, one on the other, the first with a shadow. */
function boxes(width: number, height: number, gradients: Record<string, readonly string[]>, rounds: readonly Round[]) {
  const defined = Object.entries(gradients).map(([id, colors]) => {
    // Spreads the colours evenly: two sit at 0 and 1, three at 0, 0.5 and 1. A single colour would
    // divide 0 by 0, so give at least two.
    const stops = colors.map((color, index) => `<stop offset="${index / (colors.length - 1)}" stop-color="${color}"/>`);
    // Runs from top to bottom. The id must not be lift, which the shadow uses.
    return `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">${stops.join('')}</linearGradient>`;
  });
  const drawn = rounds.map(({ inset = 0, radius, fill, line = 'none', lineWidth = 4, isFlat = false }, index) => {
    // SVG draws a line half inside and half outside its path, so the path moves in by half the
    // line. Inset 9 with a line of 4 gives 11, and the line covers 9 to 13.
    const edge = inset + (line === 'none' ? 0 : lineWidth / 2);
    const box = `x="${edge}" y="${edge}" width="${width - edge * 2}" height="${height - edge * 2}" rx="${radius}"`;
    // Only the first box can have the shadow, so isFlat makes no difference on the later ones.
    return `<rect ${box} fill="${fill}" stroke="${line}" stroke-width="${lineWidth}"${index || isFlat ? '' : ' filter="url(#lift)"'}/>`;
  });
  // The view starts at -30, which keeps 0, 0 as the corner of the box itself. The picture becomes
  // 60 larger both ways: a board of 880 by 620 is a picture of 940 by 680.
  const view = `${-margin} ${-margin} ${width + margin * 2} ${height + margin * 2}`;
  return new Picture(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${view}"><defs>${shadow}${defined.join('')}</defs>${drawn.join('')}</svg>`,
    width + margin * 2,
    height + margin * 2,
  );
}

/**
 * Takes its size from the picture, margin included, so the box inside keeps the size that was
 * asked for and the shadow reaches beyond it.
 */
const Drawn = ({ picture }: { picture: Picture }) => (
  <node width={picture.width} height={picture.height}>
    <Sprite picture={picture} />
  </node>
);

/**
 * One plain colour, so it can be stretched freely: Cover makes it 64 × 50 = 3200 wide and high.
 */
const dark = new Picture(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8"><path fill="#2b1608" d="M0 0h8v8H0z"/></svg>',
  8,
  8,
);

/** Darkens the whole screen and takes every touch that would reach what lies behind. */
export const Cover = () => (
  <node touchArea="box">
    <FullScreen />
    <node width={64} height={64} scale={50} opacity={176}>
      <Sprite picture={dark} />
    </node>
  </node>
);

/** Wood outside, paper inside. */
export const Board = ({ width, height }: { width: number; height: number }) => (
  <Drawn
    picture={boxes(width, height, { wood: ['#d99a58', '#b06e37'], paper: ['#fffaf0', '#fff0d6'] }, [
      { radius: 58, fill: 'url(#wood)', line: '#7d4720' },
      { inset: 9, radius: 50, fill: 'none', line: '#efbd82' },
      { inset: 22, radius: 38, fill: 'url(#paper)', line: '#8f5528' },
    ])}
  />
);

/** The orange board that carries a title. */
export const Sign = ({ width = 460, height = 112 }: { width?: number; height?: number }) => (
  <Drawn
    picture={boxes(width, height, { sign: ['#ff9f52', '#ec6f2a'] }, [
      { radius: 40, fill: 'url(#sign)', line: '#8e3d12', lineWidth: 5 },
      { inset: 10, radius: 30, fill: 'none', line: '#ffd09a', lineWidth: 3 },
    ])}
  />
);

/**
 * Width and height are required because every layer, the corners and the letters are measured from
 * them.
 */
type ButtonSettings = NodeSettings & {
  width: number;
  height: number;
  tone?: keyof typeof tones;
  text?: string;
  /** The text is a key of the built-in texts. */
  isTranslated?: boolean;
};

/** Its label is the child "Title". */
export function Button({
  width,
  height,
  tone = 'orange',
  text = '',
  isTranslated = false,
  children,
  ...place
}: ButtonSettings) {
  const [light, main, edge] = tones[tone];
  // Follows the height up to about 105 and then stays at 40. The gloss takes 14 off it, so a
  // button must be higher than about 37 to keep that above zero.
  const radius = Math.min(40, height * 0.38);
  // Rim, face, gloss and title lie on each other. The face is 16 lower than the rim and moved up
  // by 4, which leaves 4 of the rim above and 12 below, so the button looks raised. Children come
  // last and lie over the title.
  return (
    <node {...place} width={width} height={height} touchArea="box">
      <PressEffect />
      <Drawn picture={boxes(width, height, {}, [{ radius, fill: edge }])} />
      <node y={4} width={width} height={height}>
        <Drawn
          picture={boxes(width - 8, height - 16, { face: [light, main] }, [{ radius: radius - 4, fill: 'url(#face)' }])}
        />
      </node>
      <node y={height * 0.27}>
        <Drawn
          picture={boxes(width - 32, height * 0.31, { shine: ['#ffffff80', '#ffffff18'] }, [
            { radius: radius - 14, fill: 'url(#shine)', isFlat: true },
          ])}
        />
      </node>
      <node name="Title" y={5} width={width - 48} height={height - 14}>
        <Label text={text} size={Math.min(44, height * 0.36)} color={ink.white} outline={edge} align="center" />
        {isTranslated && <I18nLabel key={text} />}
      </node>
      {children}
    </node>
  );
}

/** Paper to write on: the ground of an input. */
export const Field = ({ width, height }: { width: number; height: number }) => (
  <Drawn
    picture={boxes(width, height, { field: ['#f3dfba', '#fbeed2'] }, [
      { radius: height * 0.36, fill: 'url(#field)', line: '#c99a63', isFlat: true },
    ])}
  />
);
