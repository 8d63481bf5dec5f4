import { Component } from '@engine/component';

export class LayerFlag extends Component {
  layer = 0;
}
