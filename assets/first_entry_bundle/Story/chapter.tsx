import { type Description, Skeleton, type SkeletonData } from '@engine';
import { speakers } from '../../common_bundle/World/cast';
import type { Look } from '../../common_bundle/World/look';
import type { Part } from '../../common_bundle/World/motion-parts';

/** Of every picture; the origin is in its middle. */
export const width = 960;
export const height = 1200;
export const [left, top] = [-width / 2, -height / 2];

/** By the code of the language. */
type Line = Readonly<Record<'zh' | 'zh-tw' | 'en' | 'ja' | 'ko', string>>;

/** One picture of the story with what is written below it. */
export interface Chapter {
  parts: readonly Description[];
  lines: readonly [Line, Line];
  /** Moves the parts, by name, as they are at that second. */
  play(second: number, part: Part): void;
}

/** From 0 at the second `from` to 1 at `to`, gently. */
export function ramp(second: number, from: number, to: number) {
  const share = Math.min(1, Math.max(0, (second - from) / (to - from)));
  return share * share * (3 - 2 * share);
}

/** The same, a little too far before it rests: for what pops up. */
export function pop(second: number, from: number) {
  return 1.15 * ramp(second, from, from + 0.25) - 0.15 * ramp(second, from + 0.25, from + 0.4);
}

/** The one this is about. */
export const hero: Look = speakers.you;

/** They sit beside the hero in the train, and at the first table in the end. */
export const reader: Look = { hair: 'bob', hairColor: 'black', clothes: 'dress', color: 'teal' };
export const sleeper: Look = { hair: 'short', hairColor: 'brown', beard: 'full', clothes: 'suit', color: 'slate' };

interface ActorSettings {
  name?: string;
  x: number;
  y: number;
  scale?: number;
  data: SkeletonData;
  motion: string;
  isLeft?: boolean;
}

export const Actor = ({ data, motion, isLeft, scale = 1, ...node }: ActorSettings) => (
  <node {...node} scaleX={isLeft ? -scale : scale} scaleY={scale}>
    <Skeleton data={data} motion={motion} />
  </node>
);
