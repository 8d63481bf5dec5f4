export * from './assets';
export * from './audio';
export * from './camera';
export * from './collider';
export * from './component';
export * from './emitter';
export * from './game';
export * from './geometry';
export * from './host';
export {
  type Description,
  type Descriptions,
  type JSX,
  jsx,
  jsxs,
  type LineSettings,
  type NodeSettings,
  type Settings,
} from './jsx-runtime';
export * from './living';
export * from './node';
export * from './picture';
export * from './prefab';
export * from './rank';
export { type Ref, ref } from './ref';
export { type Scheduler, scheduler, type Timer } from './scheduler';
export { type Motion, Skeleton, SkeletonData } from './skeleton';
export * from './sprite';
export * from './text';
export type { Finger, NodeTouch } from './touch';
export { type Ease, ease, stopTweens, Tween, tween } from './tween';
export { FullScreen, viewport } from './viewport';
