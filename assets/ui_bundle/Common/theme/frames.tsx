/** @jsxImportSource @uikit */
// What windows are framed in.
import { Picture } from '@engine';
import type { BoxProps, Children, Paged } from '@uikit';
import { type Dress, dresses } from './dress';
import { font, ground, ink, lift, paper, rest, rim, shade } from './ink';

/**
 * Darkens what lies behind a pop-up and takes its touches. It is ten times as large as the screen: the window grows when it opens,
 * and of its veil only the fading is to be seen.
 */
export const Veil = (p: { name?: string }) => (
  <box name={p.name} at={[-4860, -8640, 10_800, 19_200]} pinX="stretch" pinY="stretch" fill={shade} />
);

/** A veil that closes its window when it is tapped. */
export const Mask = () => <Veil name="Mask" />;

/** All of a full screen but its background: no notch hides it. */
export const Safe = (p: { children: Children }) => (
  <panel width={1080} height={1920} pinX="stretch" pinY="stretch" safe>
    {p.children}
  </panel>
);

/** The wood at the upper edge of a full screen. Below a notch there is more of it to be seen. */
export const Beam = ({ height, look }: { height: number; look?: Dress['beam'] }) => {
  const { fill, rim: border } = look ?? { fill: ground.wood, rim: rim.wood };
  return (
    <panel pinX="center">
      <box at={[-540, -40, 2160, height + 40]} radius={20} fill={fill} border={border} shadow={rest} />
      <box at={[-540, -240, 2160, 208]} fill={[fill].flat()[0]} />
    </panel>
  );
};

/** Wood outside, paper inside; a season has its own. It follows the size of the panel around it. */
export function Frame(p: { width: number; height: number; look?: Dress['frame'] }) {
  const { fill, rim, light, inner } = p.look ?? dresses.everyday.frame;
  const layer = (inset: number, look: BoxProps) => (
    <box
      x={inset}
      y={inset}
      width={p.width - inset * 2}
      height={p.height - inset * 2}
      pinX="stretch"
      pinY="stretch"
      {...look}
    />
  );
  return (
    <>
      {layer(0, { radius: 58, fill, border: rim, shadow: lift })}
      {layer(9, { radius: 50, border: light })}
      {layer(22, { radius: 38, fill: paper, border: inner })}
    </>
  );
}

/** The board with the window's name, hung over the upper edge of the frame. */
export function TitleSign(p: { x: number; y: number; text: Paged<string>; name?: string; look?: Dress['sign'] }) {
  const { fill, rim, light } = p.look ?? dresses.everyday.sign;
  return (
    <panel x={p.x} y={p.y}>
      <box width={460} height={112} radius={40} fill={fill} border={rim} borderWidth={5} shadow={lift} />
      <box at={[10, 9, 440, 90]} radius={31} border={light} borderWidth={3} />
      <text
        name={p.name}
        at={[34, 6, 392, 98]}
        text={p.text}
        size={font.title}
        align="center"
        color={ink.white}
        outline={rim}
      />
    </panel>
  );
}

// Letters

const stripes = new Picture(
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 900 22">${Array.from({ length: 17 }, (_, i) => `<path d="M${i * 54 - 10} 22L${i * 54 + 4} 0h26L${i * 54 + 16} 22Z" fill="${i % 2 ? '#4f9fd9' : '#f0694a'}"/>`).join('')}</svg>`,
  900,
  22,
);

const clip = new Picture(
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 70 150"><g fill="none" stroke-linecap="round" stroke-linejoin="round"><path d="M20 60V118a15 15 0 0 0 30 0V30a20 20 0 0 0 -40 0V112" stroke="#5a2f0f" stroke-width="9" opacity=".2" transform="translate(3 5)"/><path d="M20 60V118a15 15 0 0 0 30 0V30a20 20 0 0 0 -40 0V112" stroke="#98a4ab" stroke-width="9"/><path d="M18 60V118M48 30V116" stroke="#f2f4f2" stroke-width="3"/></g></svg>`,
  70,
  150,
);

/** A sheet of paper with a clip, for whatever somebody has written. */
export const Sheet = (p: { width: number; height: number }) => {
  const size = { width: p.width, height: p.height, pinX: 'stretch', pinY: 'stretch' } as const;
  return (
    <>
      <box {...size} x={10} y={10} angle={1.4} radius={16} fill="#f1dcb4" shadow={lift} />
      <box {...size} radius={16} fill={['#fffdf7', '#fdf3df']} border="#ead5ad" borderWidth={3} shadow={rest} />
      <image src={stripes} at={[(p.width - 900) / 2, 3, 900, 22]} pinX="center" />
      <image src={stripes} at={[(p.width - 900) / 2, p.height - 25, 900, 22]} pinX="center" pinY="end" />
      <image src={clip} at={[56, -46, 70, 150]} />
    </>
  );
};

const rule = 50;
/** The lines of a letter, and what is written on them. */
export const Writing = ({ name, lines, width = 788 }: { name: string; lines: number; width?: number }) => (
  <panel width={width} height={lines * rule}>
    {Array.from({ length: lines }, (_, i) => (
      <box at={[0, (i + 1) * rule - 3, width, 3]} fill="#f0dcb6" pinX="stretch" />
    ))}
    <text name={name} width={width} height={lines * rule} size={rule / 1.2} color={ink.dark} scroll />
  </panel>
);
