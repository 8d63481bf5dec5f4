import { UIPanel } from '@uikit';
import { bindableView } from './bindable-view';

/** A part of a window with code of its own, such as a list's cell or a page. */
export class UIBaseSubView extends bindableView(UIPanel) {}
