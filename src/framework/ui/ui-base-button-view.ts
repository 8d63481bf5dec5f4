import { UIButton } from '@uikit';
import { bindableView } from './bindable-view';

/** Like `UIBaseSubView`, for a component that is a button. */
export class UIBaseButtonView extends bindableView(UIButton) {}
