// Runs inside the page, for the tools and tests that play the game from outside: finds things by their path, as a player
// would find them by eye.
import { game, type Node, type Point } from '@engine';
import { canvas } from '@engine/canvas';
import { middleOf } from '@engine/testing';
import { takersAt } from '@engine/touch';
import { isWaiting } from '@engine/under-way';
import { viewport } from '@engine/viewport';
import { UIList, type UIObject, UIPanel, UIRoot } from '@uikit';
import type { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { UIName } from '@/game/common/vocabulary';
import { childrenOf, textsIn } from './ui-tree';

/** Where the object can be tapped, in pixels of the page; otherwise why it cannot. */
export function placeOf(path: string): Point | string {
  const node = nodeAt(path);
  if (!node) return `there is no ${path}`;
  if (!node.running) return `${path} is hidden`;
  const point = middleOf(node);
  const taker = takersAt(game.stage, point).next().value;
  if (!taker) return `${path} takes no touches`;
  if (!isWithin(taker, node) && !isWithin(node, taker)) return `${path} lies behind ${pathOf(taker)}`;
  return onPage(point);
}

/** Like `placeOf`, but only once the object has stopped moving. */
export function steadyPlaceOf(path: string): Point | undefined {
  const place = placeOf(path);
  return isSteady(`${path} ${JSON.stringify(place)}`) && typeof place !== 'string' ? place : undefined;
}

let seenLast = '';

/** Whether the same was seen at the last call. */
function isSteady(seen: string): boolean {
  const isSame = seen === seenLast;
  seenLast = seen;
  return isSame;
}

export function isShown(path: string): boolean {
  return !!nodeAt(path)?.running;
}

export const isGone = (path: string): boolean => !isShown(path);

/** The text of a text, or of all texts in the object. */
export function textOf(path: string): string | null {
  const object = objectAt(path);
  if (!object) return null;
  const texts = textsIn(object).map(({ text }) => text);
  return texts.join(' ');
}

export function isSelected(path: string): boolean {
  return objectAt(path) instanceof UIPanel && (objectAt(path) as UIPanel).controller('selected')?.page === 1;
}

/** Pixels of the page in one of the design. */
export const pageScale = (): number => canvasBox().width / viewport.width;

/** What there is on the screen, for whoever writes a test: all of the windows, and nodes of the scene that can be tapped. */
export function paths(): string[] {
  const windows = (UIRoot.current?.children ?? []).flatMap((window) => pathsIn(window, nameOf(window)));
  const aboveScenes = game.stage.children.filter((node) => node !== game.scene);
  return [...windows, ...tappable(game.scene, ''), ...aboveScenes.flatMap((node) => tappable(node, node.name))];
}

function tappable(node: Node, path: string): string[] {
  if (!node.running || node === UIRoot.current?.node) return [];
  const below = node.children.flatMap((child) => tappable(child, path ? `${path}/${child.name}` : child.name));
  return path.includes('/') && node.hears('tap') ? [path, ...below] : below;
}

/** Lets game time pass at once. */
export function skip(seconds: number): Promise<void> {
  return game.run(seconds);
}

/** Loads `windows` with the first call, because it needs the whole game. */
export const openWindow = async (...call: Parameters<typeof import('./windows').openWindow>) =>
  (await import('./windows')).openWindow(...call);
export const closeWindow = async (name: string) => (await import('./windows')).closeWindow(name);

/** Loads `hints` with the first call. */
export const startTutorial = async (name: string) => (await import('./hints')).startTutorial(name);

let hints: typeof import('./hints') | undefined;
export async function loadHints(): Promise<void> {
  hints = await import('./hints');
}

/** Pixels of the page by which bubbles sway where they stand. */
const BREATH = 10;

/** Where the player is asked to tap, in pixels of the page, as soon as that stands still. */
export function hintPlace(): Point | undefined {
  const hint = hints?.findHint();
  const place = hint && onPage(middleOf(hint));
  const seen = place ? `${hint.name} ${Math.round(place.x / BREATH)} ${Math.round(place.y / BREATH)}` : '';
  return isSteady(seen) && place ? place : undefined;
}

/** Whether the main screen is there, or the talk with which a new player begins. */
export const isPlaying = (): boolean =>
  [UIName.RESTAURANT, UIName.DIALOG].some((name) => globalThis.Zorv?.uiManager.get(name)?.view?.node.running);

/** Whether the first scene is open, or look.html is ready for one. */
export const hasBegun = (): boolean => game.scene.children.length > 0 || !!document.body.dataset.ready;

/** Whether everything that was asked for has come. */
export const isSettled = (): boolean => !isWaiting();

/** 'Canvas/Ground/Stools' leads through the scene's nodes or those above all scenes, 'Roster.list[3].item0' through windows and their lists. */
function nodeAt(path: string): Node | undefined {
  return path.includes('/') ? (game.scene.find(path) ?? game.stage.find(path)) : objectAt(path)?.node;
}

function objectAt(path: string): UIObject | null {
  const [first = '', ...steps] = path.split('.');
  let object = windowAt(first);
  for (const step of steps) {
    const [, name = '', cells = ''] = /^([^[]*)(.*)$/.exec(step)!;
    if (name) object = object instanceof UIPanel ? object.child(name) : null;
    for (const [, index] of cells.matchAll(/\[(\d+)\]/g)) {
      object = object instanceof UIList ? object.cellAt(Number(index)) : null;
    }
  }
  return object;
}

/** By the name that opens it or that of its component: 'STAFF_ROSTER' or 'Roster'. Of several "Main" the one in front. */
const windowAt = (name: string): UIObject | null =>
  UIRoot.current?.children.findLast((window) => [window.name, nameOf(window)].includes(name)) ?? null;

/** The component's for what is no window of the game. */
function nameOf({ name, data }: UIObject): string {
  const opened = (data as UIBaseWindow | undefined)?.uiname;
  return Object.entries(UIName).find(([, window]) => window === opened)?.[0] ?? name;
}

function pathsIn(object: UIObject, path: string): string[] {
  if (!object.node.active) return [];
  const below = childrenOf(object).flatMap((child) => {
    if (object instanceof UIList) return pathsIn(child, `${path}[${object.indexOf(child)}]`);
    return pathsIn(child, child.name ? `${path}.${child.name}` : path);
  });
  return [...new Set([path, ...below])];
}

function onPage({ x, y }: Point): Point {
  const { left, top, width, height } = canvasBox();
  return { x: left + width / 2 + x * pageScale(), y: top + height / 2 - y * pageScale() };
}

const canvasBox = () => (canvas.renderer!.canvas as HTMLCanvasElement).getBoundingClientRect();

function isWithin(node: Node, around: Node): boolean {
  for (let at: Node | null = node; at; at = at.parent) if (at === around) return true;
  return false;
}

const pathOf = (node: Node): string => (node.parent ? `${pathOf(node.parent)}/${node.name || '?'}` : node.name);
