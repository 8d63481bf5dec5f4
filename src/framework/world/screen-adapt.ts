import { Component } from '@engine/component';
import { viewport } from '@engine/viewport';

/** Fits the design to the width of phones, and to the height of tablets and screens on their side. */
export class ScreenAdapt extends Component {
  override onLoad(): void {
    const isPhone = viewport.aspect <= viewport.designWidth / viewport.designHeight;
    viewport.fit = isPhone ? 'width' : 'height';
  }
}
