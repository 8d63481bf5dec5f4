import type { UILoader, UIPanel, UIText } from '@uikit';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import type { FuncConfigRow } from '@/game/common/rows';
import { Utils } from '@/game/items/utils';
import { RestaurantModel } from '@/models/restaurant/restaurant-model';

/** What opens with the restaurant level, but for what the server keeps closed. */
export function functionsOpenedAt(level: number): FuncConfigRow[] {
  const ids = Configs.get('Restaurant', 'Level', level)?.UnlockFunc ?? [];
  const closed = Zorv.modelManager.getModel(RestaurantModel)?.funcIdsCloseds ?? [];
  return ids
    .filter((id) => !closed.includes(id))
    .map((id) => Configs.get('FuncConfig', id))
    .filter((func) => func !== null);
}

export function renderOpenedFunction({ FunName, Icon }: FuncConfigRow, cell: UIPanel) {
  cell.child<UIText>('lbName')!.text = I18n.t(FunName);
  cell.child<UILoader>('icon')!.url = Utils.getIconURL(Icon, 'UIRestaurant');
}
