/*
 * Fills one row with a pet's picture, level, daily counts and waiting times, and opens the pet's
 * details on a tap. The tap handler is registered once on construction and reads the pet that
 * onShow stored last.
 */
import type { UILoader, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseButtonView } from '@/framework/ui/ui-base-button-view';
import { UIName } from '@/game/common/vocabulary';
import type { PetInfo } from '@/models/pets/pet-info';
import { TweenUtil } from '@/services/tween-util';
import { pictureOf } from '@/ui/pets/pet-picture';

/** What a pet has had today, and when it is in the mood again. */
export class UIPetStatusItem extends UIBaseButtonView {
  @uiChild('icon') private petIcon!: UILoader;
  @uiChild('lbLevel') private lbLevel!: UIText;
  @uiChild('lbStroke') private lbStroke!: UIText;
  @uiChild('lbStrokeTime') private lbStrokeTime!: UIText;
  @uiChild('lbFind') private lbFind!: UIText;
  @uiChild('lbFindTime') private lbFindTime!: UIText;
  private pet!: PetInfo;

  override onConstruct() {
    super.onConstruct();
    this.on('tap', this.onBtnDetailsClicked, this);
  }

  override onShow(pet: PetInfo) {
    this.pet = pet;
    this.petIcon.url = pictureOf(pet);
    this.lbLevel.text = String(pet.level);
    // With 2 of 5 strokes used, the text receives "2/5".
    this.lbStroke.fill({ nums: `${pet.strokeCount}/${pet.maxStrokeCount}` });
    this.lbFind.fill({ nums: `${pet.findCount}/${pet.maxFindCount}` });
    countDown(this.lbStrokeTime, pet.strokeTime);
    countDown(this.lbFindTime, pet.findTime);
  }

  private onBtnDetailsClicked() {
    playClick();
    void Zorv.uiManager.show(UIName.PET_DETAILS, this.pet);
  }
}

/**
 * The label is visible while there is something to wait for: 90 seconds show it until the
 * countdown's callback hides it, and 0 seconds hide it at once.
 */
function countDown(text: UIText, seconds: number) {
  text.visible = seconds > 0;
  TweenUtil.guiCountdown(text, seconds, () => {
    text.visible = false;
  });
}
