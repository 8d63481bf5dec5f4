/*
 * Shows the yard with its pets, a status row for each pet, and buttons to the book, the shop and
 * the diary. The controller's pets flow through one bound method into both the playground and the
 * list. The diary is not a window of its own but a page of the state controller, which the two
 * diary buttons turn.
 */
import type { PageController, UIButton, UIList, UIObject } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { EventType, RedDotNames, UIName } from '@/game/common/vocabulary';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import type { PetInfo } from '@/models/pets/pet-info';
import { JumpUtil } from '@/ui/jump-util';
import { UIPetMainController } from './ui-pet-main-controller';
import type { UIPetSpace } from './ui-pet-space';
import './ui-pet-space';
import { UIPetStatusItem } from './ui-pet-status-item';

/** Pages of the diary, which counts what the pets have had today. */
enum Diary {
  OPEN,
  PACKED,
}

const SHOP = 'PetShop';

export class UIPetMainWindow extends UIBaseWindow {
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('playground') private playground!: UIPetSpace;
  @uiChild({ name: 'list', classType: UIPetStatusItem }) private list!: UIList<PetInfo>;
  /**
   * The controller's bookRedDot passes through show, which turns the boolean into the dot's
   * visibility.
   */
  @bindable(UIPetMainController, 'bookRedDot', show) @uiChild('btnBook.redDot') protected bookRedDot!: UIObject;
  /**
   * onClick is given the window and returns the handler; openBook needs no window, so the argument
   * is ignored here.
   */
  @uiChild({ name: 'btnBook', onClick: () => openBook }) protected btnBook!: UIButton;
  @uiChild({ name: 'btnShop', onClick: () => goShopping }) protected btnShop!: UIButton;
  @uiChild({ name: 'btnDiary', onClick: (window: UIPetMainWindow) => () => window.turnDiary(Diary.OPEN) })
  protected btnDiary!: UIButton;
  @uiChild({ name: 'btnPackup', onClick: (window: UIPetMainWindow) => () => window.turnDiary(Diary.PACKED) })
  protected btnPackup!: UIButton;

  protected override _assetConfig = { pkgName: 'UIPet', resName: 'Main', bundleName: 'ui_pet_bundle' };

  override onShow() {
    super.onShow();
    // The diary starts packed away, whatever page was set before.
    this.stateCtrl.page = Diary.PACKED;
    this.btnShop.visible = JumpUtil.isOffered(SHOP);
  }

  /** Opens without an animation, like a view into the yard. */
  override doShowAnimation() {}

  @bindable(UIPetMainController, 'pets')
  protected onBindablePets({ pets }: UIPetMainController) {
    // The playground skips pets it already has, so an update leaves them where they are, while the
    // list takes the whole array anew.
    this.playground.show(pets);
    this.list.items = pets;
  }

  private turnDiary(page: Diary) {
    playClick();
    this.stateCtrl.page = page;
  }
}

function show(dot: UIObject, isOn: boolean) {
  dot.visible = isOn;
}

function openBook() {
  playClick();
  void Zorv.uiManager.show(UIName.PET_BOOK);
}

/** Opens the shop, which clears its red dot. */
function goShopping() {
  playClick();
  const dots = RedDotManager.getInstance();
  // Read before the jump, so that the state at the moment of the tap decides. A node that does not
  // exist counts as no news, and then neither the dot nor the event is touched.
  const hasNews = dots.getNode(RedDotNames.PET_SHOP)?.status;
  JumpUtil.jump(SHOP);
  if (!hasNews) return;
  dots.setStatus(RedDotNames.PET_SHOP, false);
  Zorv.eventManager.emit(EventType.CAT_FOOD_SHOP_RED_DOT, false);
}
