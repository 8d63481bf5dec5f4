/** @jsxImportSource @uikit */
// Rows of lists: tasks, mails, orders, ranks, achievements.
import {
  type ByPage,
  type Children,
  type Description,
  emoji,
  type Fill,
  type PanelProps,
  type Source,
  sizeOf,
} from '@uikit';
import { type ButtonLook, PrimaryButton } from './buttons';
import { edge, font, ground, ink, rest, rim, sand } from './ink';
import { ProgressBar } from './parts';

/** What a row says by its ground: it waits for the player, can be taken now, or is over. */
const grounds: Record<Mood, { fill: Fill; border: string }> = {
  open: { fill: ink.white, border: edge },
  ready: { fill: ground.ready, border: rim.ready },
  over: { fill: sand, border: sand },
};
export type Mood = 'open' | 'ready' | 'over';

const margin = 18;

/**
 * A row: picture, title and below it a line or a bar, and at the right what can be done. `end` may hold several things of which
 * one shows: a button, a tick, a lock. `tap`: the row itself is a button.
 */
export function Line({
  mood = 'open',
  picture,
  title,
  text,
  plain,
  mark,
  note,
  bar,
  end,
  tap,
  width = 936,
  height = 160,
  children,
  ...own
}: Omit<PanelProps, 'width' | 'height'> & {
  mood?: Mood | ByPage<Mood>;
  picture: Children;
  /** Name of the text. */
  title: string;
  /** What it says, or the places in it that code fills. */
  text?: string;
  /** It is the name of a player. */
  plain?: boolean;
  /** Stands behind the title: one more reward, a tag. */
  mark?: Description;
  note?: Children;
  /** Name of the bar. */
  bar?: string;
  end?: Children;
  tap?: boolean;
  width?: number;
  height?: number;
}) {
  const pictures = centred(picture, height);
  const ends = centred(end, height);
  const left = margin + pictures.width + 22;
  const room = width - left - margin - (ends.width && ends.width + 20);
  const second = note || bar;
  const marked = mark ? sizeOf(mark) : { width: 0, height: 0 };
  const look = <K extends 'fill' | 'border'>(key: K) =>
    typeof mood === 'string' ? grounds[mood][key] : mood.map((one) => grounds[one][key]);
  const parts = (
    <>
      <box
        width={width}
        height={height}
        radius={34}
        fill={look('fill')}
        border={look('border') as string}
        shadow={rest}
      />
      <panel x={margin}>{pictures.parts}</panel>
      <text
        name={title}
        at={[left, second ? 14 : 8, mark ? room - marked.width - 12 : room, second ? height / 2 - 8 : height - 18]}
        text={text}
        size={font.body}
        color={ink.dark}
        plain={plain}
      />
      {mark && (
        <panel x={left + room - marked.width} y={height / 4 + 10 - marked.height / 2}>
          {mark}
        </panel>
      )}
      <panel x={left} y={height / 2 + 12}>
        {note}
        {bar && <ProgressBar name={bar} width={room} height={42} />}
      </panel>
      <panel x={width - margin - ends.width}>{ends.parts}</panel>
      {children}
    </>
  );
  return tap ? (
    <button {...own} width={width} height={height}>
      {parts}
    </button>
  ) : (
    <panel {...own} width={width} height={height}>
      {parts}
    </panel>
  );
}

/** Lays things on each other, their middles in one place. */
function centred(things: Children, height: number): { width: number; parts: Description[] } {
  const { children } = <panel>{things}</panel>;
  const sizes = children.map(sizeOf);
  const width = Math.max(0, ...sizes.map((size) => size.width));
  const parts = children.map((child, i) => (
    <panel x={(width - sizes[i]!.width) / 2} y={(height - sizes[i]!.height) / 2}>
      {child}
    </panel>
  ));
  return { width, parts };
}

/** In place of a list without entries: somebody of the cast, what is missing, and the way to it. */
export const Empty = ({
  who,
  text,
  button,
  ...own
}: PanelProps & { who: Source; text: string; button?: ButtonLook }) => (
  <panel {...own} width={936} height={760}>
    <panel width={936} height={760} pinY="center">
      <box at={[268, 20, 400, 400]} radius={200} fill={['#ffe9b8', '#ffd98f']} />
      <box at={[218, 392, 500, 36]} radius={18} fill="#eac283" />
      <image src={who} at={[288, 16, 360, 400]} />
      <image src={emoji('sparkles')} at={[632, 60, 76, 76]} />
      <text at={[108, 452, 720, 120]} text={text} size={font.heading} align="center" color={ink.dark} />
      {button && <PrimaryButton x={248} y={600} width={440} {...button} />}
    </panel>
  </panel>
);

/** The second line of a row: small letters, or several things side by side. */
export const Note = (p: { name?: string; text?: string; width?: number; color?: string }) => (
  <text name={p.name} width={p.width ?? 420} height={46} text={p.text} size={font.label} color={p.color ?? ink.soft} />
);
