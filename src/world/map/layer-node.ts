import type { Node } from '@engine/node';

/** The two layers that things of a map lie in. Not in use: `world-layers.tsx` builds the layers. */
export class LayerNode {
  constructor(
    readonly mapLayer: Node | null,
    readonly diningCarLayer: Node | null,
  ) {}

  addChildToMapLayer(child: Node | null) {
    if (child) this.mapLayer?.add(child);
  }

  /** In front of the others when `index` is 0. */
  addChildToDiningCarLayer(child: Node, index = 0) {
    if (index > 0) this.diningCarLayer?.add(child, index);
    else this.diningCarLayer?.add(child);
  }
}
