/*
 * Decides which window a tap on the pet house opens, and what its bubble says or shows. `refresh`
 * runs on construction, on pet updates and after the introduction; it starts the talk anew, and
 * the news bubble may then take its place. `hasNews` tells which of the two is running, and so
 * whether a tap on the bubble counts as a tap on the house. Pets, lesson and red dots are read
 * from the models at each decision.
 */
import type { Node } from '@engine/node';
import { GameSystem } from '@/framework/game-system';
import { playClick } from '@/framework/ui/play-click';
import type { NotificationInterest } from '@/framework/world/entity';
import { EventType, FuncId, GuideKey, GuideStepId, RoomType, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { FuncModel } from '@/models/functions/func-model';
import { GuideModel } from '@/models/guide/guide-model';
import { PetModel } from '@/models/pets/pet-model';
import { ShopModel } from '@/models/shop/shop-model';
import { PaymentUtility } from '@/services/payment-utility';
import { TutorialManager } from '@/services/tutorial-manager';
import { BubbleActionType, BubbleManager } from '@/world/bubbles/bubble-manager';
import { Furniture } from '@/world/furniture/furniture';
import { GameMapManager } from '@/world/map/game-map-manager';

const SECONDS_BETWEEN_CALLS = 10;
/** Of `DialogueConfig`. */
const INTRODUCTION = 10072;
const INVITATION = 'KEY_TIPS_DESC_52';
const QUESTION = 'KEY_TIPS_DESC_53';

/** The house from which pets are adopted, and where they are looked after. It calls out to the player. */
export class PetBox extends Furniture {
  private talkKey = '';
  private hasNews = false;

  constructor(...piece: ConstructorParameters<typeof Furniture>) {
    super(...piece);
    // Has to follow `super`: the field initialisers run as it returns, and would wipe the key and
    // the flag that `refresh` sets.
    this.refresh();
  }

  override listNotificationInterests(): NotificationInterest[] {
    return [
      { eventType: EventType.UPDATE_PETS, handler: this.refresh },
      { eventType: EventType.CAT_FOOD_SHOP_RED_DOT, handler: this.showNews },
      { eventType: EventType.UPDATE_PET_SKIN_REDDOT, handler: this.readNews },
    ];
  }

  override onDestroy() {
    // The timer holds on to this object, so it has to be stopped before the house goes.
    this.cancelTalk();
    super.onDestroy();
  }

  override changeSkin(node: Node) {
    // The new drawing has its own `Icon` and `Body`, so the choice between them is made again.
    super.changeSkin(node);
    this.showInhabitant();
  }

  override onTouchEnd() {
    playClick();
    if (PaymentUtility.isPaymentClosed() || !GameSystem.get(FuncModel).isUnlockFuncTips(FuncId.PET_BOX)) return;
    // Its lesson opens the window itself.
    if (TutorialManager.getInstance().isRunningTutorial(GuideKey.GARDEN_PET_ADOPT)) return;
    // Three ways in: after the lesson the window opens at once; with a pet but no lesson, the
    // lesson is marked as done without a word; with neither, the dialogue comes first and
    // `introduce` runs as its callback.
    if (this.isIntroduced) this.open();
    else if (this.hasPet) this.introduce();
    else void Zorv.uiManager.show(UIName.DIALOG, INTRODUCTION, () => this.introduce());
  }

  /** Who comes before the lesson hears here what it would say. */
  private introduce() {
    // Recorded before `refresh`, which reads it to choose between question and invitation.
    Zorv.modelManager.getModel(GuideModel)!.setGuideRecord('GuideGardenPetAdopt', GuideStepId.GARDEN_PET_ADOPT);
    this.refresh();
    this.open();
  }

  private open() {
    void Zorv.uiManager.show(this.hasPet ? UIName.PET_MAIN : UIName.PET_ADOPTION);
  }

  /** Words are no button. */
  override onBubbleTouchEnd() {
    if (this.hasNews) this.onTouchEnd();
  }

  setTalk(textKey: string) {
    this.talkKey = textKey;
  }

  cancelTalk() {
    this.talkKey = '';
    Zorv.timerManager.unschedule(this.call, this);
    this.removeBubble();
  }

  /** Lets the pet house talk now and then. */
  scheduleTalk() {
    // Unscheduled first, so that repeated calls leave one timer running. The first call comes at
    // once, the next after 10 seconds.
    Zorv.timerManager.unschedule(this.call, this);
    this.call();
    Zorv.timerManager.schedule(this.call, SECONDS_BETWEEN_CALLS, this);
  }

  /** Calls a player who is in the garden, but only when the door can open. */
  private call() {
    const isOpen = !PaymentUtility.isPaymentClosed() && GameSystem.get(FuncModel).isUnlockFunc(FuncId.PET_BOX);
    // A bubble that is still up is left alone; the timer simply tries again at its next turn.
    if (!isOpen || this.bubble || !GameSystem.get(GameMapManager).isCurrentMap(RoomType.GARDEN)) return;
    const textKey = this.conversation.chooseLine([this.talkKey]);
    if (!textKey) return;
    this.talk(textKey);
    // Paired with `end` in `removeBubble`, so however the bubble goes, the conversation ends with
    // it.
    this.conversation.begin(this);
  }

  override removeBubble() {
    super.removeBubble();
    this.conversation.end(this);
  }

  /** Who has been introduced is called with other words. */
  refresh() {
    this.showInhabitant();
    if (!Utils.checkFurnitureUnlock2(this.id)) return;
    // Reset because `cancelTalk` takes away the news bubble too. Were it still true,
    // `showNews(true)` would see no change and the bubble would not come back.
    this.hasNews = false;
    this.cancelTalk();
    this.setTalk(this.isIntroduced ? QUESTION : INVITATION);
    this.scheduleTalk();
    // Comes last, since news has to stop the talk that was just scheduled.
    this.readNews();
  }

  private readNews() {
    if (this.isIntroduced) this.showNews(this.isSomethingNew);
  }

  /** Something new for the pets takes the place of the talk. */
  private showNews(isNew: boolean) {
    // Acts only on a change: a repeated `true` does not restart the bubble, and a repeated `false`
    // does not interrupt the talk.
    if (PaymentUtility.isPaymentClosed() || !this.hasPet || isNew === this.hasNews) return;
    this.hasNews = isNew;
    this.cancelTalk();
    if (isNew) {
      this.emoji('Common/icon_petfind', BubbleActionType.Shake);
      // No talk is scheduled here, so the news bubble stays until the news is over or `refresh`
      // runs.
      return;
    }
    this.setTalk(QUESTION);
    this.scheduleTalk();
  }

  /** Shows the player's first pet looking out of the house. */
  private showInhabitant() {
    const isHome = this.hasPet && Utils.checkFurnitureUnlock2(this.id);
    const [icon, body] = ['Icon', 'Body'].map((name) => this.node.find(name));
    if (icon) icon.active = isHome;
    if (body) body.active = !isHome;
    const [first] = Zorv.modelManager.getModel(PetModel)!.pets;
    // If the first pet has id 2, this is `Pet_2` below the icon. Without pets `first` is
    // undefined, and no face is switched on.
    const face = first && icon?.find(`Pet_${first.id}`);
    if (face) face.active = true;
  }

  private get conversation() {
    return GameSystem.get(BubbleManager).conversation;
  }

  private get hasPet() {
    return Zorv.modelManager.getModel(PetModel)!.pets.length > 0;
  }

  private get isIntroduced() {
    return Zorv.modelManager.getModel(GuideModel)!.isGuideDone(GuideStepId.GARDEN_PET_ADOPT);
  }

  private get isSomethingNew() {
    const shop = Zorv.modelManager.getModel(ShopModel);
    return Zorv.modelManager.getModel(PetModel)!.hasSkinRedDot() || (shop?.getPetGoodsRedDot() ?? false);
  }
}
