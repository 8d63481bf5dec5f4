/*
 * Shows a pet that has just arrived or been found, with a name input for the one and rewards for
 * the other. The state, the rewards, the pet and the price of doubling are each bound to the
 * controller and drawn separately. The buttons send events back; only the confirming one adds
 * data, the text of the input.
 */
import type { PageController, UIButton, UIInput, UIList, UILoader, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { I18n } from '@/game/common/i18n';
import type { RewardRecord } from '@/game/items/reward-record';
import { showReward } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import { UIMomentWindow } from '@/game/widgets/ui-moment-window';
import { nameOf } from '@/ui/pets/pet-name';
import { PetSuccess, UIPetSuccessController } from './ui-pet-success-controller';

/** What doubles the find. */
enum Receive {
  /**
   * The values are page numbers of ReceiveCtrl, so their order must match its pages.
   */
  VIDEO,
  GEMS,
}

/**
 * Page numbers of EnoughCtrl on the gem button, in the order of its pages.
 */
enum Enough {
  YES,
  NO,
  /** Nothing left for today. */
  OVER,
}

export class UIPetSuccessWindow extends UIMomentWindow {
  /**
   * The PetSuccess value is used directly as the page number, and the mask handler reads it back
   * to tell naming from finding.
   */
  @bindable(UIPetSuccessController, 'typeCtrl') @uiChild('StateCtrl') protected stateCtrl!: PageController;
  @uiChild('ReceiveCtrl') private receiveCtrl!: PageController;
  @uiChild('icon') private icon!: UILoader;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbDes') private lbDes!: UIText;
  @uiChild('inputName') private inputName!: UIInput;
  @bindable(UIPetSuccessController, 'rewards')
  @uiChild({ name: 'list', onRender: () => showReward })
  protected list!: UIList<RewardRecord>;
  @uiChild({ name: 'BtnConfirm', onClick: (window: UIPetSuccessWindow) => window.onBtnConfirmClicked })
  protected btnConfirm!: UIButton;
  @uiChild({ name: 'BtnGet', tells: 'get_rewards' }) protected btnGet!: UIButton;
  @uiChild({ name: 'BtnAdGet', tells: 'ad_get' }) protected btnAdGet!: UIButton;
  @uiChild({ name: 'BtnGemGet', tells: 'gem_get' }) private btnGemGet!: UIPanel;

  protected override _assetConfig = { pkgName: 'UIPet', resName: 'Success', bundleName: 'ui_pet_bundle' };

  @bindable(UIPetSuccessController, 'petInfo')
  protected onBindablePetInfo({ petInfo }: UIPetSuccessController) {
    if (!petInfo) return;
    this.icon.url = Utils.getIconURL(petInfo.config.Icon, 'Icons');
    this.lbName.text = nameOf(petInfo);
    this.lbDes.text = I18n.t(petInfo.config.Illustrate);
  }

  @bindable(UIPetSuccessController, 'petGameCost')
  protected onBindablePetGameCost({ petInfo, petGameCost }: UIPetSuccessController) {
    // Both are null after closing, and the price is also null until the bag has been looked at.
    if (!petInfo || !petGameCost) return;
    const { ads, total, gems } = petGameCost;
    // With 2 ads and a total of 5, counts 0 and 1 offer the video, 2 to 4 offer gems, and from 5
    // on the gem button shows that it is over, however many gems there are.
    const isOver = petInfo.doubleFindCount >= total;
    this.receiveCtrl.page = petInfo.doubleFindCount < ads ? Receive.VIDEO : Receive.GEMS;
    this.btnGemGet.child<UIText>('nums')!.text = String(gems);
    this.btnGemGet.controller('EnoughCtrl')!.page = isOver
      ? Enough.OVER
      : Utils.checkGemEnough(gems)
        ? Enough.YES
        : Enough.NO;
  }

  /** A tap beside the name only puts the keyboard away. */
  protected override _onBtnMaskAutoCloseClicked(...tap: Parameters<UIMomentWindow['_onBtnMaskAutoCloseClicked']>) {
    if (this.stateCtrl.page !== PetSuccess.NAMING) super._onBtnMaskAutoCloseClicked(...tap);
  }

  private onBtnConfirmClicked() {
    playClick();
    // Sent as typed: the controller replaces a blank name and checks the length.
    this.notify('on_btn_confirm', this.inputName.text);
  }
}
