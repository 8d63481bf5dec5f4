/*
 * Shows the pet's food, how much is held, the chosen number and the favour it brings. The four
 * buttons around the number send a `FoodChange` to the controller, which works out the new number,
 * and the binding brings that back here. If the shop is on offer, a button leads there and closes
 * the window.
 */
import type { PageController, UIButton, UILoader, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { Utils } from '@/game/items/utils';
import { JumpUtil } from '@/ui/jump-util';
import { FoodChange, UIPetFeedingController } from './ui-pet-feeding-controller';

/**
 * Binds a change to a button in steps: first the change, then the window, and last the handler
 * that runs on a tap. This way one method serves all four buttons.
 */
const changes = (change: FoodChange) => (window: UIPetFeedingWindow) => () => window.change(change);

const SHOP = 'PetShop';

export class UIPetFeedingWindow extends UIBaseWindow {
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('icon') private icon!: UILoader;
  @uiChild('lbHeld') private lbHeld!: UIText;
  @uiChild('lbFavour') private lbFavour!: UIText;
  @uiChild('lbNums') private lbNums!: UIText;
  @uiChild({ name: 'btnMin', onClick: changes(FoodChange.MIN) }) protected btnMin!: UIButton;
  @uiChild({ name: 'btnMinus', onClick: changes(FoodChange.MINUS) }) protected btnMinus!: UIButton;
  @uiChild({ name: 'btnPlus', onClick: changes(FoodChange.PLUS) }) protected btnPlus!: UIButton;
  @uiChild({ name: 'btnMax', onClick: changes(FoodChange.MAX) }) protected btnMax!: UIButton;
  @uiChild({ name: 'btnFeeding', tells: 'feeding' }) protected btnFeeding!: UIButton;
  @uiChild({ name: 'btnShop', onClick: (window: UIPetFeedingWindow) => window.onBtnShopClicked })
  protected btnShop!: UIButton;

  protected override _assetConfig = { pkgName: 'UIPet', resName: 'Feeding', bundleName: 'ui_pet_bundle' };

  change(change: FoodChange) {
    playClick();
    this.notify('change', change);
  }

  @bindable(UIPetFeedingController, 'petInfo')
  protected onBindablePetInfo({ petInfo, maxNumberOfFood }: UIPetFeedingController) {
    // The pet becomes null on closing, and the picture is left alone then.
    if (!petInfo) return;
    this.icon.url = Utils.getItemIconById(petInfo.foodId) ?? '';
    this.lbHeld.fill({ nums: maxNumberOfFood });
    // Page 0 is for feeding, page 1 for having no food.
    this.stateCtrl.page = maxNumberOfFood > 0 ? 0 : 1;
    this.btnShop.visible = JumpUtil.isOffered(SHOP);
  }

  @bindable(UIPetFeedingController, 'numberOfFood')
  protected onBindableNumberOfFood({ petInfo, numberOfFood }: UIPetFeedingController) {
    // The second number of the first entry is the favour for one piece, or 0 without a pet or
    // entry. At 5 a piece, 2 pieces show 10.
    const [, favour = 0] = petInfo?.config.FeedExp[0] ?? [];
    this.lbNums.text = String(numberOfFood);
    this.lbFavour.fill({ nums: favour * numberOfFood });
  }

  private onBtnShopClicked() {
    playClick();
    JumpUtil.jump(SHOP);
    this.close();
  }
}
