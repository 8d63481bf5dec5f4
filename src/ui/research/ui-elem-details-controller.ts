import { UIViewModel } from '@/framework/ui/ui-view-model';
import { Configs } from '@/game/common/configs';
import { Utils } from '@/game/items/utils';

/** What an ingredient is. */
export class UIElemDetailsController extends UIViewModel {
  /** Key of a text, as is the next. */
  itemName = '';
  description = '';
  iconUrl = '';

  override onShow(itemId: number) {
    const item = Configs.get('Item', itemId);
    this.itemName = item?.Name ?? '';
    this.description = item?.Text ?? '';
    this.iconUrl = Utils.getIconURL(item?.Icon ?? '');
  }
}
