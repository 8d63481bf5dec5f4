/*
 * Shows a story as four framed pictures, each with two written lines below it, and a button to
 * skip. The index of a chapter ties everything together, since it stands in the names of the
 * clips, the picture nodes and the line nodes. A clip's pose fades in its picture, lets the
 * chapter's own play move the parts inside, then brings the lines and the arrow. Motions reach
 * nodes by name, so a node renamed in the prefab has to be renamed in the motion too.
 */
import { emoji, FullScreen, Label, type Motion, Prefab, Rank, ref, Skeleton, SkeletonData, Sprite } from '@engine';
import { Caption } from '@/boot/caption';
import { Prologue } from '@/boot/prologue';
import { I18nLabel } from '@/game/widgets/i18n-label';
import { block, fade, line, Piece, tones } from '../../common_bundle/World/paint';
import { Button, ink } from '../../resources/blocks';
import { type Chapter, height, ramp, width } from '../Story/chapter';
import { staying } from '../Story/staying';
import { street } from '../Story/street';
import { train } from '../Story/train';
import { weekend } from '../Story/weekend';

/**
 * The order here is the order of the story: the first entry makes Picture0, Line00, Line01 and the
 * clip Prologue1.
 */
const chapters: readonly Chapter[] = [street, train, weekend, staying];
const LAST = chapters.length - 1;

/** One picture after the other comes into the frame; then its lines are written, and an arrow asks for a tap. */
const clips = Object.fromEntries(
  chapters.map(({ play }, index): [string, Motion] => {
    // Nobody taps at the end of the last one.
    const seconds = index < LAST ? 5 : 7;
    const motion: Motion = {
      seconds,
      pose(progress, part) {
        const second = progress * seconds;
        // The picture before stays fully visible while the new one, drawn above it, fades in.
        // Otherwise the plain block behind would show through for 0.7 seconds.
        if (index > 0) part(`Picture${index - 1}`).opacity = 255;
        part(`Picture${index}`).opacity = 255 * ramp(second, 0, 0.7);
        play(second, part);
        for (const row of [0, 1]) {
          // Row 0 comes between 0.8 and 1.6 seconds, row 1 between 2.2 and 3.0, each sliding in
          // from 30 units further left.
          const shown = ramp(second, 0.8 + 1.4 * row, 1.6 + 1.4 * row);
          part(`Line${index}${row}`).opacity = 255 * shown;
          part(`Line${index}${row}`).x -= 30 * (1 - shown);
        }
        // In a clip of 5 seconds the arrow appears from 4.6 on. In the last clip it keeps the
        // opacity 0 of its node.
        if (index < LAST) part('Next').opacity = 255 * ramp(second, seconds - 0.4, seconds);
      },
    };
    return [`Prologue${index + 1}`, motion];
  }),
);

const nod = new SkeletonData({
  motions: {
    nod: {
      seconds: 1,
      pose: (progress, part) => {
        // The sine is 0 at progress 0 and at 1, so repeated rounds join without a jump.
        part('Finger').y += 12 * Math.sin(2 * Math.PI * progress);
      },
    },
  },
});

/** The page, with a hole in which the pictures appear. */
const Page = () => {
  const [w, h, r] = [width - 16, height - 16, 56];
  // Runs clockwise from the top left with corners of 56. The hole is 944 by 1184, so the page
  // covers 8 units of the 960 by 1200 picture on each side. The even-odd fill leaves it open.
  const hole = `M${-w / 2 + r} ${-h / 2}h${w - 2 * r}q${r} 0 ${r} ${r}v${h - 2 * r}q0 ${r} ${-r} ${r}h${2 * r - w}q${-r} 0 ${-r} ${-r}v${2 * r - h}q0 ${-r} ${r} ${-r}z`;
  return (
    <Piece
      box={[-760, -1440, 1520, 2960]}
      art={
        `<path d="M-760 -1440h1520v2960h-1520z${hole}" fill="${fade('#fff6df', '#ffe9c4')}" fill-rule="evenodd"/>` +
        line(hole, tones.wood[1], 14) +
        line(hole, tones.wood[0], 5)
      }
    />
  );
};

export default new Prefab(
  <node name="Prologue" rank={Rank.effects} touchArea="box">
    <FullScreen />
    <Prologue anim={ref('', Skeleton)} />
    <Skeleton data={new SkeletonData({ motions: clips })} />
    <node y={200}>
      <Piece
        box={[-width / 2, -height / 2, width, height]}
        art={block(-width / 2, -height / 2, width, height, 0, '#fff6df')}
      />
      {chapters.map(({ parts }, index) => (
        <node name={`Picture${index}`} width={width} height={height} clip opacity={0}>
          {parts}
        </node>
      ))}
      <Page />
    </node>
    {chapters.flatMap(({ lines }, index) =>
      lines.map((texts, row) => (
        <node name={`Line${index}${row}`} y={-505 - 84 * row} width={1040} height={80} opacity={0}>
          <Label size={44} color={ink.dark} align="center" />
          <Caption texts={texts} />
        </node>
      )),
    )}
    <node name="Next" y={-730} opacity={0}>
      <Skeleton data={nod} motion="nod" />
      <node name="Finger" width={84} height={84}>
        <Sprite picture={emoji('backhand-index-pointing-up')} />
      </node>
    </node>
    <Button name="BtnSkip" x={390} y={-850} width={220} height={90} tone="green">
      <node name="Text" y={4} width={180} height={70}>
        <Label size={36} color={ink.white} outline="#3d7a1b" align="center" />
        <I18nLabel key="Skip" />
      </node>
    </Button>
  </node>,
);
