/*
 * Celebrates a pet's new favour level with the level in the title, a picture of the pet in its
 * outfit and the rewards that come with it. Pet and rewards arrive through separate bindings, so
 * each part is drawn on its own.
 */
import type { UIButton, UIList, UILoader, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import type { RewardRecord } from '@/game/items/reward-record';
import { showReward, tellAboutReward } from '@/game/items/reward-view';
import { UIMomentWindow } from '@/game/widgets/ui-moment-window';
import { pictureOf } from '@/ui/pets/pet-picture';
import { UIPetFavorabilityController } from './ui-pet-favorability-controller';

export class UIPetFavorabilityWindow extends UIMomentWindow {
  @uiChild('lbTitle') private lbTitle!: UIText;
  @uiChild('icon') private icon!: UILoader;
  @uiChild({ name: 'list', onRender: () => showReward, onClick: () => tellAboutReward })
  private list!: UIList<RewardRecord>;
  @uiChild({ name: 'BtnGet', tells: 'on_btn_get_clicked' }) protected btnGet!: UIButton;

  protected override _assetConfig = { pkgName: 'UIPet', resName: 'PetFavorability', bundleName: 'ui_pet_bundle' };

  /**
   * Takes the pet for granted: the controller sets it on opening and never back to null.
   */
  @bindable(UIPetFavorabilityController, 'petInfo')
  protected onBindablePetInfo({ petInfo }: UIPetFavorabilityController) {
    this.lbTitle.fill({ level: petInfo!.level });
    this.icon.url = pictureOf(petInfo!);
  }

  @bindable(UIPetFavorabilityController, 'rewardChangeInfo')
  protected onBindableRewardChangeInfo({ rewardChangeInfo }: UIPetFavorabilityController) {
    // A level without rewards, or a closed window, gives an empty list.
    this.list.items = rewardChangeInfo?.rewards ?? [];
  }
}
