import { UIButton } from '@uikit';
import { bindableView } from './bindable-view';

/** The same as `UIBaseSubView` for a component that is a button. */
export class UIBaseButtonView extends bindableView(UIButton) {}
