import type { UILoader, UIPanel, UIText } from '@uikit';
import { I18n } from '@/game/common/i18n';
import { Utils } from '@/game/items/utils';
import type { CollectibleData } from '@/models/collectibles/collectible-data';

/** Name, picture and frame, as every window of the collection has them. */
export function showCollectible(view: UIPanel, { baseCfg, quality }: CollectibleData) {
  view.child<UIText>('lbName')!.text = I18n.t(baseCfg.Nmae);
  view.child<UILoader>('icon')!.url = Utils.getItemIconById(baseCfg.ItemId);
  view.controller('Quality')!.page = quality - 1;
}

/** One star is page 0. */
export function showStars(view: UIPanel, name: string, level: number) {
  view.child<UIPanel>(name)!.controller('Lv')!.page = Math.max(0, level - 1);
}
