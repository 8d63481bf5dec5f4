import { UIViewModel } from '@/framework/ui/ui-view-model';

/** The rules of any feature. */
export class UIPerformInstructionsController extends UIViewModel {
  /** Text key. */
  str = '';

  override onShow(key = '') {
    this.str = key;
  }
}
