import type { Node } from '@engine/node';
import { Skeleton } from '@engine/skeleton';
import { stopTweens, tween } from '@engine/tween';

const JUMP = 50;
const DUST_DEPTH = 60;
/** Where each thing in the air comes down. */
const places = new WeakMap<Node, number>();

/** A new thing drops into its place and bounces, in a cloud of dust. */
export function playBornEffect(node: Node, onDone?: () => void) {
  void raiseDust(node);
  stopTweens(node);
  const y = places.get(node) ?? node.y;
  places.set(node, y);
  node.y = y + JUMP;
  tween(node)
    .to(0.1, { y, scaleX: 1, scaleY: 0.7 })
    .to(0.1, { scaleX: 1, scaleY: 1.2 })
    .to(0.1, { scaleX: 1, scaleY: 1 })
    .call(() => {
      places.delete(node);
      onDone?.();
    });
}

/** Around the foot, unless the thing is hidden by the time the effect has loaded. */
export async function raiseDust(node: Node) {
  const effect = await Zorv.resourceManager.instantiateSync('common_bundle://Effects/BornEffect');
  const layer = node.parent?.parent;
  const skeleton = effect?.search(Skeleton);
  if (!effect || !skeleton || !layer || !node.running) {
    effect?.destroy();
    return;
  }
  effect.position = layer.toLocal(node.toWorld({ x: 0, y: -DUST_DEPTH }));
  layer.add(effect);
  skeleton.onComplete = () => effect.destroy();
  skeleton.play('idle_1', false);
}
