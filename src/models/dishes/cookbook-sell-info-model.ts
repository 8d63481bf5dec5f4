import { BaseModel } from '@/framework/base-model';
import { Configs } from '@/game/common/configs';

/** How often a dish was sold. Not in use: `DishData` knows the sales. */
export class CookbookSellInfoModel extends BaseModel {
  /** Id of the dish. */
  id = 0;
  sales = 0;
  nums = 0;

  /** Key of a text. */
  get cookbookName() {
    return Configs.get('Cookbook', this.id)?.Name ?? '';
  }
}
