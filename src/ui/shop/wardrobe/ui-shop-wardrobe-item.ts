/*
 * Draws one pack of the shop and sends 'buy' and 'details' when its buttons are tapped. The common
 * parts, icon, name, score, state and price, come first; then the kind of reward decides what
 * stands on top: outfits for a furniture pack, an amount for a clothes pack. For clothes the score
 * may at last be replaced by the name of a skill, so that step has to follow the filling of the
 * score.
 */
import type { PageController, UIButton, UILoader, UIText } from '@uikit';
import { GameSystem } from '@/framework/game-system';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { I18n } from '@/game/common/i18n';
import { RewardsTypeItem } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import type { ShopWardrobeInfo } from '@/models/shop/shop-wardrobe-info';
import { StaffModel } from '@/models/staff/staff-model';
import { StaffSkinData } from '@/models/staff/staff-skin-data';
import { StaffUtility } from '@/models/staff/staff-utility';
import { PaymentUtility } from '@/services/payment-utility';

/** A pack of furniture, with clothes on top, or one of clothes, with an item on top. */
export class UIShopWardrobeItem extends UIBaseSubView {
  @uiChild('icon') private icon!: UILoader;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbScore') private lbScore!: UIText;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild({ name: 'btnBuy', tells: 'buy' }) private btnBuy!: UIButton;
  @uiChild({ name: 'btnDetails', tells: 'details' }) protected btnDetails!: UIButton;

  override onShow({ bought, config, itemDetails, rechargeCfg }: ShopWardrobeInfo) {
    const { Bonus, GainList, Icon, Name, RewardsType } = config;
    const [score = 0, coins = 0] = GainList;
    this.icon.url = Utils.getIconURL(Icon);
    this.lbName.text = I18n.t(Name);
    // The score goes in under two names, so one call serves a text with either; a GainList of [24]
    // gives 24, 24 and 0.
    this.lbScore.fill({ nums: score, nums1: score, nums2: coins });
    this.stateCtrl.page = bought ? 1 : 0;
    this.btnBuy.title = PaymentUtility.toPriceString(rechargeCfg);
    if (RewardsType === RewardsTypeItem.FURNITURE) {
      // Ends here, since these bonus entries are outfits and the text 'give' belongs to the other
      // kind of pack.
      this.showOutfits(Bonus.map(([, id]) => id!));
      return;
    }
    // The third value of the first bonus entry is the amount, so [type, id, 5] reads x5; without a
    // bonus the text is emptied.
    this.child<UIText>('give')!.text = Bonus[0] ? `x${Bonus[0][2]}` : '';
    for (const { id } of itemDetails) this.showSkillOnly(new StaffSkinData(id));
  }

  /** Somebody who has been promoted further gets no better score from the outfit. */
  private showSkillOnly({ baseCfg, skillCfg }: StaffSkinData) {
    const wearer = GameSystem.get(StaffModel).getStaffById(baseCfg.EmployeeID);
    // Equal quality keeps the score: an outfit of quality 3 shows its skill for a wearer of 4, not
    // for one of 3. The score also stays if the player lacks the wearer or the outfit has no
    // skill.
    if (skillCfg && wearer && wearer.quality > baseCfg.Quality) this.lbScore.text = I18n.t(skillCfg.Name);
  }

  private showOutfits(ids: readonly number[]) {
    // With the word before them.
    this.child('giveSkin1')!.node.parent!.active = ids.length > 0;
    // One outfit gives page 0, two give page 1.
    this.controller('SkinCtrl')!.page = ids.length - 1;
    for (const [index, name] of ['giveSkin1', 'giveSkin2'].entries()) {
      // Both loaders are set even for one outfit, so that no picture of an earlier pack is left; a
      // missing outfit is asked for as id 0.
      const picture = StaffUtility.getSkinpictureById(ids[index] ?? 0);
      this.child<UILoader>(name)!.url = Utils.getIconURL(picture, 'Icons');
    }
  }
}
