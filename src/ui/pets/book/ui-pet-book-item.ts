/*
 * Draws one entry of the pet book, which is either an owned pet or the bare config row of one
 * still to be had. Both kinds share name, picture and profit text; an owned pet adds its nickname,
 * its own picture and a red dot. Events about pets redraw that second part, and taps lead to the
 * details or to adoption.
 */
import type { NodeTouch } from '@engine/touch';
import type { PageController, UIButton, UILoader, UIObject, UIText } from '@uikit';
import type { IEventHandler } from '@/framework/event-manager';
import { uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseButtonView } from '@/framework/ui/ui-base-button-view';
import { I18n } from '@/game/common/i18n';
import type { PetRow } from '@/game/common/rows';
import { EventType, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { PetInfo } from '@/models/pets/pet-info';
import { nameOf } from '@/ui/pets/pet-name';
import { pictureOf } from '@/ui/pets/pet-picture';

/**
 * The handler reads the first argument of each of these as a pet's ID.
 */
const events = [EventType.PET_CHANGE_NAME, EventType.PET_USED_SKIN, EventType.UPDATE_PET_SKIN_REDDOT] as const;

export class UIPetBookItem extends UIBaseButtonView {
  @uiChild('Purchased') private purchased!: PageController;
  @uiChild('lbNickname') private lbNickname!: UIText;
  @uiChild('lbDefaultName') private lbDefaultName!: UIText;
  @uiChild('lbDesc') private lbDesc!: UIText;
  @uiChild('icon1') private icon1!: UILoader;
  @uiChild('icon2') private icon2!: UILoader;
  @uiChild('redDot') private redDot!: UIObject;
  @uiChild({ name: 'btnDetails', onClick: (item: UIPetBookItem) => item.onBtnDetailsClicked })
  protected btnDetails!: UIButton;
  @uiChild({ name: 'btnGet', onClick: (item: UIPetBookItem) => item.onBtnGetClicked }) protected btnGet!: UIButton;
  /**
   * Null while the entry shows a pet that the player does not own; the details tap and the event
   * handler then do nothing.
   */
  private pet: PetInfo | null = null;

  override listEventInterests(): IEventHandler[] {
    return events.map((eventType) => ({ eventType, callback: this.onPetChanged }));
  }

  override onConstruct() {
    super.onConstruct();
    this.on('tap', this.onBtnDetailsClicked, this);
  }

  override onShow(entry: PetInfo | PetRow) {
    this.pet = entry instanceof PetInfo ? entry : null;
    const row = entry instanceof PetInfo ? entry.config : entry;
    // Page 0 is for owned pets here, page 1 for the others.
    this.purchased.page = this.pet ? 0 : 1;
    this.lbDefaultName.text = I18n.t(row.Name);
    this.icon2.url = Utils.getIconURL(row.Icon, 'Icons');
    this.lbDesc.text = I18n.t(row.PetProfit);
    // Hidden first, as only an owned pet can bring it back through showPet.
    this.redDot.visible = false;
    if (this.pet) this.showPet(this.pet);
  }

  private showPet(pet: PetInfo) {
    this.lbNickname.text = nameOf(pet);
    this.icon1.url = pictureOf(pet);
    this.redDot.visible = pet.getSkinRedDot();
  }

  private onPetChanged(petId: number) {
    // The events carry the ID of any pet, so an entry redraws only for its own.
    if (this.pet?.id === petId) this.showPet(this.pet);
  }

  private onBtnDetailsClicked(_button: UIObject, touch: NodeTouch) {
    if (!this.pet) return;
    // The item as a whole listens for taps with this same handler as the details button, so the
    // touch is stopped once it is dealt with.
    touch.stop();
    playClick();
    void Zorv.uiManager.show(UIName.PET_DETAILS, this.pet);
  }

  private onBtnGetClicked(_button: UIObject, touch: NodeTouch) {
    touch.stop();
    playClick();
    void Zorv.uiManager.show(UIName.PET_ADOPTION);
    // The book makes way for the adoption window, whereas the details open without closing it.
    void Zorv.uiManager.close(UIName.PET_BOOK);
  }
}
