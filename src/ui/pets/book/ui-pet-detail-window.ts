/*
 * Draws the page of one pet: name, level, traits, whereabouts, diary, favour, coming rewards and
 * outfits. Whenever the controller's `petInfo` is assigned, everything is filled again from that
 * pet. A tap on an outfit only previews it through `tryOn`, whereas wearing and renaming are left
 * to the controller. Its assignment of the pet after a change leads back here, and the skin that
 * is worn is then shown.
 */
import type { PageController, UIButton, UIList, UILoader, UIProgressBar, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import type { PetSkinRow } from '@/game/common/rows';
import { RoomType } from '@/game/common/vocabulary';
import type { RewardRecord } from '@/game/items/reward-record';
import { showReward, tellAboutReward } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import type { PetInfo } from '@/models/pets/pet-info';
import { nameOf } from '@/ui/pets/pet-name';
import { UIPetDetailController } from './ui-pet-detail-controller';
import { type PetOutfit, UIPetOutfitItem } from './ui-pet-outfit-item';

/**
 * Only these rooms have a text of their own; `whereabouts` puts a pet with any other room at home.
 */
const strolls: Partial<Record<RoomType, string>> = {
  [RoomType.KITCHEN]: 'KEY_PET_POSITION_01',
  [RoomType.BBQ]: 'KEY_PET_POSITION_02',
  [RoomType.GARDEN]: 'KEY_PET_POSITION_03',
};
const AT_HOME = 'KEY_PET_POSITION_04';

export class UIPetDetailWindow extends UIBaseWindow {
  @uiChild('QualityCtrl') private qualityCtrl!: PageController;
  @uiChild('icon') private icon!: UILoader;
  @uiChild('lbSkinName') private lbSkinName!: UIText;
  @uiChild('lbSkinAttribute') private lbSkinAttribute!: UIText;
  @uiChild({ name: 'btnChangeName', tells: 'on_btn_change_name_clicked' }) protected btnChangeName!: UIButton;
  @uiChild('btnChangeName.name') private lbName!: UIText;
  @uiChild('compLike.nums') private lbLevel!: UIText;
  @uiChild('compLike.progressBar') private progressBar!: UIProgressBar;
  @uiChild({ name: 'compLike.list', onRender: () => showReward, onClick: () => tellAboutReward })
  private nextRewards!: UIList<RewardRecord>;
  @uiChild('species.text') private lbSpecies!: UIText;
  @uiChild('personality.text') private lbPersonality!: UIText;
  @uiChild('food.text') private lbFood!: UIText;
  @uiChild('position.text') private lbPosition!: UIText;
  @uiChild('notes.text') private lbNotes!: UIText;
  @uiChild({ name: 'list', classType: UIPetOutfitItem, onClick: (window: UIPetDetailWindow) => window.tryOn })
  private list!: UIList<PetOutfit>;

  protected override _assetConfig = { pkgName: 'UIPet', resName: 'PetDetails', bundleName: 'ui_pet_bundle' };

  override onClose() {
    // Ends the effect that the controller starts when a skin is put on, before the base class
    // closes the window.
    this.view.transition('FX').stop();
    super.onClose();
  }

  @bindable(UIPetDetailController, 'petInfo')
  protected onBindablePetInfo({ petInfo }: UIPetDetailController) {
    // The controller sets the pet to null when it closes; the last contents then simply stay.
    if (!petInfo) return;
    const { config, level, skins } = petInfo;
    this.lbName.text = nameOf(petInfo);
    this.lbLevel.text = String(level);
    this.lbSpecies.fill({ text: I18n.t(config.Species) });
    this.lbPersonality.fill({ text: I18n.t(config.Personality) });
    this.lbFood.fill({ text: I18n.t(config.PetFood) });
    this.lbPosition.fill({ text: I18n.t(whereabouts(petInfo)) });
    // The thought is drawn at random on each run, so a new name or outfit can change the diary
    // text too.
    this.lbNotes.fill({ text: diaryOf(petInfo) });
    this.showSkin(petInfo.getUsedSkinCfg());
    this.showFavour(petInfo);
    this.nextRewards.items = petInfo.getNextRewards();
    // Each entry carries the pet along with the skin, because a cell and the events it sends need
    // both.
    this.list.items = skins.map((skin) => ({ pet: petInfo, skin }));
  }

  /**
   * Used for the worn skin as well as for one that is tried on. With null the picture and texts
   * stay as they were.
   */
  private showSkin(skin: PetSkinRow | null) {
    if (!skin) return;
    // Pages count from 0 and qualities from 1, so quality 3 selects page 2.
    this.qualityCtrl.page = skin.Quality - 1;
    this.icon.url = Utils.getIconURL(skin.SkinIcon, 'Icons');
    this.lbSkinName.text = I18n.t(skin.Name);
    this.lbSkinAttribute.text = I18n.t(skin.SkillDesc);
  }

  private showFavour(pet: PetInfo) {
    const next = pet.getNextExp();
    // No experience left to reach means the highest level: the bar gets no range and says so in
    // its title. Otherwise the range is set before the bar moves, so that `exp` is measured
    // against the current level.
    if (next <= 0) {
      this.progressBar.max = 0;
      this.progressBar.title = 'max';
      return;
    }
    this.progressBar.max = next;
    this.progressBar.moveTo(pet.exp, 0.5);
  }

  /**
   * Changes the picture and texts and marks the skin as seen. `usedSkinId` is untouched and
   * nothing is requested, so the next redraw returns to the worn skin.
   */
  private tryOn({ pet, skin }: PetOutfit) {
    playClick();
    this.showSkin(skin);
    pet.setSkinRedDot(skin.ID, false);
  }
}

/** Pets that want something wait at home. */
function whereabouts(pet: PetInfo) {
  // A wish wins over a stroll: a pet that can be fed is at home even if it could also be found in
  // the garden.
  if (pet.isPossibleToFeed() || pet.isPossibleToStroke() || !pet.isPossibleToFind()) return AT_HOME;
  return strolls[pet.config.Room as RoomType] ?? AT_HOME;
}

/** One of its thoughts, under today's date. */
function diaryOf({ config: { PetDiary } }: PetInfo) {
  const date = Zorv.Utility.timestampToDate(Zorv.Utility.timestampSecond());
  const thought = I18n.t(Zorv.Utility.oneOf(PetDiary) ?? '');
  return I18n.t('KEY_PET_DIARY_OF_DAY', date, thought);
}
