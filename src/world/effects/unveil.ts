import type { Node } from '@engine/node';
import { Skeleton } from '@engine/skeleton';
import { prepareSprites } from '@engine/sprite';

const SECONDS_UNTIL_HIDDEN = 0.4;
const MIDDLE = 110;

/** A great moment for something large: `change` runs while a cloud hides it. A tap beside all buttons ends the moment at once. */
export async function unveil(node: Node, change: () => void) {
  const cloud = await Zorv.resourceManager.instantiateSync('common_bundle://Effects/UnveilEffect');
  if (cloud) await prepareSprites(cloud);
  const layer = node.parent?.parent;
  const skeleton = cloud?.search(Skeleton);
  if (!cloud || !skeleton || !layer || !node.running) {
    cloud?.destroy();
    change();
    return;
  }
  cloud.position = layer.toLocal(node.toWorld({ x: 0, y: MIDDLE }));
  layer.add(cloud);
  skeleton.play('idle_1', false);
  void Zorv.audioManager.playOneShot('Truck@New');
  await Zorv.Utility.waitSync(SECONDS_UNTIL_HIDDEN);
  change();
  await new Promise<void>((resolve) => {
    skeleton.onComplete = resolve;
    cloud.touchArea = () => true;
    cloud.on('tap', () => resolve());
  });
  cloud.destroy();
}
