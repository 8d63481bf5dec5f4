import { game } from '@engine/game';
import { Node } from '@engine/node';
import { Rank } from '@engine/rank';
import { FullScreen } from '@engine/viewport';

/** Takes all touches as long as it is there. It ends with its scene. */
export function createLock(name: string) {
  const lock = new Node(name);
  lock.rank = Rank.lock;
  lock.touchArea = 'box';
  lock.attach(FullScreen);
  canvas().add(lock);
  return lock;
}

/** Below it lies everything on the screen; it ends with its scene. */
export function canvas(): Node {
  return game.scene.find('Canvas') ?? game.scene;
}
