import type { UILoader, UIPanel, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import type { RewardRecord } from '@/game/items/reward-record';
import { Utils } from '@/game/items/utils';

/** A piece of furniture with the first thing it improves. */
export class UIProductDescriptionItem extends UIBaseSubView {
  @uiChild('Icon') private loader!: UILoader;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('attribute') private attribute!: UIPanel;

  override onShow({ id, nums }: RewardRecord) {
    const level = Configs.get('FurnitureLevel', nums, id);
    if (!level) return;
    this.loader.url = Utils.iconOf(level.Icon, 'Icons');
    this.lbName.text = I18n.t(level.Name);
    const improved = level.AddAttri.find(([, value]) => value !== 0);
    if (improved) this.showAttribute(...improved);
  }

  private showAttribute(id: number, value: number) {
    const row = Configs.get('Attribute', id);
    if (!row) return;
    this.attribute.child<UILoader>('icon')!.url = Utils.getIconURL(row.IconName);
    this.attribute.child<UIText>('skillname')!.text = I18n.t(row.Name);
    this.attribute.child<UIText>('skilldetails')!.text = Utils.getBuffValueString(id, value, 0, true);
  }
}
