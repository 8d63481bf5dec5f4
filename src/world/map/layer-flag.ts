import { Component } from '@engine/component';

/** Not in use: `world-layers.tsx` names the layers. */
export class LayerFlag extends Component {
  layer = 0;
}
