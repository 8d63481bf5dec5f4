import type { Node } from '@engine/node';
import { scheduler } from '@engine/scheduler';
import { tween } from '@engine/tween';
import { RoomType } from '@/game/common/vocabulary';
import { CameraUtility } from '@/world/map/camera-utility';
import { showEffect } from './part-effect';

/** The place where something will stand fades before the player's eyes, in this time. A second later nobody needs it. */
export function giveWay(node: Node, fadeSeconds: number, onDone: () => void) {
  CameraUtility.to(node, RoomType.BBQ);
  const body = node.find('Body');
  if (body) tween(body).to(fadeSeconds, { opacity: 0 });
  showEffect(node.find('UnlockEffect'), 'yanwu');
  scheduler.after(1, onDone);
}
