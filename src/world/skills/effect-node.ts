import { Node } from '@engine/node';
import { Skeleton, SkeletonData } from '@engine/skeleton';

/** A new node below one of the drawing's anchors, such as "Effect1"; null when the character has no such anchor. */
export function addEffectNode(owner: Node, anchor: string, name: string, source: string): Node | null {
  const parent = owner.find(`Renderer/${anchor}`);
  if (!parent) {
    console.log(`${source}.addEffectChild: ${anchor} not found`);
    return null;
  }
  const node = new Node(name);
  parent.add(node);
  return node;
}

/** A skeleton on the node; null when nothing loads or the node is gone by then. */
export async function loadSkeleton(node: Node, url: string): Promise<Skeleton | null> {
  const data = await Zorv.resourceManager.loadSync(url, SkeletonData);
  return data && node.alive ? node.attach(Skeleton, { data }) : null;
}
