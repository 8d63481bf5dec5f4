import type { Point } from '@engine/geometry';
import { type UIObject, type UIPanel, type UIRect, type UISkeleton, UIText } from '@uikit';
import { I18n } from '@/game/common/i18n';
import { player } from '@/game/common/player';
import { getItemNums } from './bag-checks';

const ENOUGH = 0;
const SHORT = 1;
const LEAST_HEIGHT = 90;

export const getSceneType = () => player.room();

/** The middle of the object, for effects that start or end there; the origin if it is gone. */
export function toWorldPosition(object: UIObject | null | undefined): Point {
  if (!object?.alive) return { x: 0, y: 0 };
  return object.node.toWorld({ x: object.width / 2, y: -object.height / 2 });
}

/** The part of the screen that a hint points at. */
export function guideToGlobalRect(object: UIObject, point: Point = { x: 0, y: 0 }): UIRect {
  return { ...object.toGlobal(point), width: object.width, height: Math.max(LEAST_HEIGHT, object.height) };
}

/** Always ends, also if the figure is gone. */
export function playAnimation(skeleton: UISkeleton | null, name: string, isLoop = false, onComplete?: () => void) {
  if (skeleton?.alive) skeleton.setAnimation(name, isLoop, onComplete);
  else onComplete?.();
}

/** Handler of `bindable` for text keys. */
export function bindI18Text(field: unknown, key: string) {
  if (field instanceof UIText) field.text = I18n.t(key);
}

/** Shows how much the player has of what is needed, and whether that is enough. */
export function setCostNums(view: UIPanel, needed: number, itemId: number) {
  const owned = getItemNums(itemId);
  const write = (name: string, text: string) => {
    const field = view.child<UIText>(name);
    if (field) field.text = text;
  };
  write('Nums', String(owned));
  write('NeedNums', `/${needed}`);
  const color = view.controller('Color');
  if (color) color.page = owned >= needed ? ENOUGH : SHORT;
}
