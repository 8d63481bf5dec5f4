/*
 * Fills one cell with the icon and name of a piece of furniture and the change it brings to one
 * attribute. The reward record picks a furniture level row; the first attribute added by that row
 * decides how the gain is worked out, and the private method draws it.
 */
import type { UILoader, UIPanel, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { AttributeId } from '@/game/common/vocabulary';
import type { RewardRecord } from '@/game/items/reward-record';
import { Utils } from '@/game/items/utils';
import { compareWorth, worthInUse } from './furniture-offer';

/** A piece of furniture with what the restaurant gains when it takes the place of the one in use. */
export class UIProductDescriptionItem extends UIBaseSubView {
  @uiChild('Icon') private loader!: UILoader;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('attribute') private attribute!: UIPanel;

  override onShow({ id, nums }: RewardRecord) {
    // Here nums is part of the key of the level row, together with the id, and is not shown as an
    // amount.
    const level = Configs.get('FurnitureLevel', nums, id);
    if (!level) return;
    this.loader.url = Utils.iconOf(level.Icon, 'Icons');
    this.lbName.text = I18n.t(level.Name);
    const [attribute, value] = level.AddAttri[0] ?? [];
    if (!attribute || !value) return;
    const { worth, formerWorth } = compareWorth(level);
    const isBonus = attribute === AttributeId.ENVIRONMENT_BONUS;
    // If the value is 30 and worthInUse gives 20, the environment bonus shows 10; other attributes
    // show the difference of the two worths.
    this.showAttribute(attribute, isBonus ? value - worthInUse(id) : worth - formerWorth);
  }

  private showAttribute(id: number, value: number) {
    const row = Configs.get('Attribute', id);
    if (!row) return;
    this.attribute.child<UILoader>('icon')!.url = Utils.getIconURL(row.IconName);
    this.attribute.child<UIText>('skillname')!.text = I18n.t(row.Name);
    this.attribute.child<UIText>('skilldetails')!.text = Utils.getBuffValueString(id, value, 0, true);
  }
}
