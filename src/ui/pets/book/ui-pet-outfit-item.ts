/*
 * Shows one outfit of a pet as a cell: picture, quality, whether it is worn, owned or missing, and
 * a dot while it is new. `onShow` keeps the pet and skin together, and the later handlers read
 * them from there. The use button sends its event on to the controller, while the shop button is
 * handled here.
 */
import type { NodeTouch } from '@engine/touch';
import type { PageController, UIButton, UILoader, UIObject } from '@uikit';
import type { IEventHandler } from '@/framework/event-manager';
import { uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseButtonView } from '@/framework/ui/ui-base-button-view';
import type { PetSkinRow } from '@/game/common/rows';
import { EventType } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import type { PetInfo } from '@/models/pets/pet-info';
import { JumpUtil } from '@/ui/jump-util';

export interface PetOutfit {
  pet: PetInfo;
  skin: PetSkinRow;
}

/**
 * The values are the pages of `StateCtrl`, so their order must match the pages in the layout.
 */
enum Outfit {
  OWNED,
  USED,
  MISSING,
}

/** A tap tries it on. */
export class UIPetOutfitItem extends UIBaseButtonView {
  @uiChild('icon') private outfitIcon!: UILoader;
  @uiChild('redDot') private redDot!: UIObject;
  @uiChild('QualityCtrl') private qualityCtrl!: PageController;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild({ name: 'btnUse', tells: 'on_btn_use_skin_clicked' }) protected btnUse!: UIButton;
  @uiChild({ name: 'btnShop', onClick: (item: UIPetOutfitItem) => item.onBtnShopClicked }) protected btnShop!: UIButton;
  private outfit!: PetOutfit;

  override listEventInterests(): IEventHandler[] {
    return [{ eventType: EventType.UPDATE_PET_SKIN_REDDOT, callback: this.showDot }];
  }

  override onShow(outfit: PetOutfit) {
    this.outfit = outfit;
    const { pet, skin } = outfit;
    this.outfitIcon.url = Utils.getIconURL(skin.SkinIcon, 'Icons');
    this.qualityCtrl.page = skin.Quality - 1;
    this.stateCtrl.page = stateOf(outfit);
    // Hidden if the skin names no destination or if that destination is not on offer at present.
    this.btnShop.visible = Boolean(skin.Jump) && JumpUtil.isOffered(skin.Jump);
    this.redDot.visible = pet.getSkinRedDotBySkinId(skin.ID);
  }

  /**
   * Looks up the dot of its own skin again, whichever skin the event was about. It needs the
   * outfit set by `onShow`.
   */
  private showDot() {
    const { pet, skin } = this.outfit;
    this.redDot.visible = pet.getSkinRedDotBySkinId(skin.ID);
  }

  private onBtnShopClicked(_button: UIObject, touch: NodeTouch) {
    // Keeps the tap from reaching the cell as well, which would try the outfit on.
    touch.stop();
    playClick();
    JumpUtil.jump(this.outfit.skin.Jump);
  }
}

function stateOf({ pet, skin }: PetOutfit) {
  // Being worn is checked first, since a worn skin would otherwise show as merely owned.
  if (skin.ID === pet.usedSkinId) return Outfit.USED;
  return pet.isUnlockSkinById(skin.ID) ? Outfit.OWNED : Outfit.MISSING;
}
