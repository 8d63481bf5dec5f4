import type { Node } from '@engine/node';
import { SafeSpine } from '@/framework/safe-spine';

/** Shows an effect that is part of a thing, and plays its motion over and over. */
export function showEffect(effect: Node | null | undefined, motion: string) {
  if (!effect) return;
  effect.active = true;
  effect.get(SafeSpine)?.setAnimation(motion, true);
}

export function hideEffect(effect: Node | null | undefined) {
  if (effect) effect.active = false;
}
