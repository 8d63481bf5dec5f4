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

/** So many pictures have room beside each other. */
const SHOWN = 4;

/** Pictures of what comes within reach with the restaurant level: dishes to be invented, then the finest furniture. */
export function noveltiesAt(level: number): string[] {
  const dishes = Configs.list('Cookbook', 'Unlockrank', level).filter(({ LimitedType }) => !LimitedType);
  const furniture = Configs.list('FurnitureLevel', 'Unlockrank', level)
    .filter(({ Cost }) => Cost > 0)
    .toSorted((a, b) => b.Quality - a.Quality || b.Cost - a.Cost);
  return [...dishes.map(({ Pic }) => Pic), ...furniture.map(({ Icon }) => Icon)].slice(0, SHOWN);
}

export function renderNovelty(picture: string, cell: UIPanel) {
  cell.child<UILoader>('icon')!.url = Utils.iconOf(picture, 'Icons');
}

export function renderOpenedFunction({ FunName, Icon }: FuncConfigRow, cell: UIPanel) {
  cell.child<UIText>('lbName')!.text = I18n.t(FunName);
  cell.child<UILoader>('icon')!.url = Utils.getIconURL(Icon, 'UIRestaurant');
}
