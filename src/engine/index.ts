export {
  Asset,
  type Bundle,
  clearDownloads,
  Font,
  JsonFile,
  loadBundle,
  loadedBundle,
  preloadBundles,
  removeBundle,
  TextFile,
} from './assets';
export { AudioSource, type Manners, Sound, type Tone } from './audio';
export { Camera } from './camera';
export { Collider, collidersAt } from './collider';
export { Component, type ComponentClass } from './component';
export { Emitter } from './emitter';
export { type Game, type GameEvents, game } from './game';
export type { Point, Rect, Size } from './geometry';
export { type Clock, type Host, type HttpRequest, host, type NativeHost, type Platform, type Updater } from './host';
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
export type { Living } from './living';
export { Node, type NodeEvents } from './node';
export { emoji, fetchPicture, Picture } from './picture';
export { Prefab } from './prefab';
export { Rank } from './rank';
export { type Ref, ref } from './ref';
export { Scheduler, scheduler, type Timer } from './scheduler';
export { type Motion, type Pose, Skeleton, SkeletonData } from './skeleton';
export { Sprite } from './sprite';
export { Label, RichText, TextInput } from './text';
export type { Finger, NodeTouch } from './touch';
export { type Ease, ease, stopTweens, Tween, tween } from './tween';
export { FullScreen, viewport } from './viewport';
