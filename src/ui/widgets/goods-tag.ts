import type { UIPanel, UIText } from '@uikit';
import { I18n } from '@/game/common/i18n';
import { ShopTagType } from '@/game/common/vocabulary';

interface Tagged {
  readonly config: { readonly TagType: number; readonly TagDiscount: number; readonly TagKey: string };
  /** Its colour; below 0 without a tag. */
  tag2index(): number;
}

/** The coloured corner that says what is cheaper or new; other goods have none. */
export function showGoodsTag(corner: UIPanel, goods: Tagged | undefined) {
  const colour = goods?.tag2index() ?? -1;
  corner.visible = colour >= 0;
  if (!goods || colour < 0) return;
  const { TagType, TagDiscount, TagKey } = goods.config;
  corner.controller('ColorCtrl')!.page = colour;
  const label = corner.child<UIText>('title') ?? corner.child<UIText>('n1')!;
  label.text = TagType === ShopTagType.Value ? `-${TagDiscount}%` : I18n.t(TagKey);
}
