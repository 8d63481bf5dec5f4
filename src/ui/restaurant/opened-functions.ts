/*
 * Looks up which functions a restaurant level opens, and fills a list cell with the name and icon
 * of one.
 */
import type { UILoader, UIPanel, UIText } from '@uikit';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import type { FuncConfigRow } from '@/game/common/rows';
import { Utils } from '@/game/common/utils';

/** What opens with the restaurant level. */
export function functionsOpenedAt(level: number): FuncConfigRow[] {
  // A level without a row opens nothing, and ids without a row of their own are dropped below.
  const ids = Configs.get('Restaurant', 'Level', level)?.UnlockFunc ?? [];
  return ids.map((id) => Configs.get('FuncConfig', id)).filter((func) => func !== null);
}

export function showOpenedFunction(cell: UIPanel, { FunName, Icon }: FuncConfigRow) {
  cell.child<UIText>('lbName')!.text = I18n.t(FunName);
  cell.child<UILoader>('icon')!.url = Utils.getIconURL(Icon, 'UIRestaurant');
}
