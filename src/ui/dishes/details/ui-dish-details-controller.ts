/*
 * Keeps the open dish together with the price of its next level, and acts on the window's buttons.
 * The price is worked out anew when the bag or the dish changes, and the upgrade button checks the
 * list last worked out. A button reaches its handler through the name it tells. After a successful
 * upgrade the dish event refreshes the data here, while the finish window opens on top.
 */
import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { I18n } from '@/game/common/i18n';
import type { Count } from '@/game/common/records';
import { EventType, FuncId, ItemId, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { BagModel } from '@/models/bag/bag-model';
import type { DishData } from '@/models/dishes/dish-data';
import { InspirationModel } from '@/models/dishes/inspiration-model';
import { FuncModel } from '@/models/functions/func-model';
import { TravelModel } from '@/models/travel/travel-model';
import { oneAtATime } from '@/services/one-at-a-time';
import { openTravel } from '@/services/open-travel';
import { showMoreOf } from '@/services/show-more-of';

/** Golden things that the highest levels take besides inspiration, and what is said to whoever lacks them. Pages count from 1. */
const extras = [
  [ItemId.JIN_CHA_ZI, 'KEY_GOLD_04'],
  [ItemId.JIN_FAN_WANG, 'KEY_GOLD_01'],
] as const;

/** One dish, and what makes it better. */
export class UIDishDetailsController extends UIViewModel {
  dish: DishData | null = null;
  /** 0: only inspiration; 1: golden forks too; 2: golden bowls. */
  costController = 0;
  /** Ingredients that the next level costs. */
  costItems: readonly Count[] = [];
  isUnlockDishUpgrade = false;
  /** Something waits in the wishing pool. */
  isInspectionRedDot = false;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'upgrade', handler: this.onBtnUpgradeClicked },
      { eventType: 'research', handler: this.onBtnResearchClicked },
      { eventType: 'travel', handler: this.onBtnTravelClicked },
      { eventType: 'inspiration', handler: () => void Zorv.uiManager.show(UIName.DISH_INSPIRATION) },
    ];
  }

  override onShow(dish: DishData) {
    this.isUnlockDishUpgrade = this.getSystem(FuncModel).isUnlockFunc(FuncId.DISH_UPGRADE);
    this.isInspectionRedDot = this.getSystem(InspirationModel).isFull;
    this.dish = dish;
    // Comes after dish is set: updateCostItems, which hangs on the bag, gives up without one.
    this.watch(Zorv.modelManager.getModel(BagModel));
    this.on(EventType.INSPIRATION_BUBBLE, this.onEventInspirationBubble, this);
    this.on(EventType.DISH_UPDATE, this.onEventDishUpdate, this);
  }

  override onClose() {
    this.unwatchAll();
    this.dish = null;
    this.costItems = [];
  }

  @bridgeable(BagModel, 'items')
  protected updateCostItems() {
    if (!this.dish) return;
    const { exp, levelCfg } = this.dish;
    const [extra] = levelCfg.CostItems;
    const cost: Count[] = [];
    // Practice lowers the price: a cost of 30 with exp 9 asks for 21. If exp exceeds the cost, an
    // entry of 0 stays in the list, so that the upgrade is not taken for one without a price.
    if (levelCfg.Cost > 0) cost.push({ id: ItemId.INSPIRATION, nums: Math.max(0, levelCfg.Cost - exp) });
    if (extra) cost.push({ id: extra[0], nums: extra[1] });
    // findIndex gives -1 for no match, hence page 0 also for an extra that the table above does
    // not list.
    this.costController = 1 + extras.findIndex(([item]) => item === extra?.[0]);
    this.costItems = cost;
  }

  private onEventInspirationBubble(isFull: boolean) {
    this.isInspectionRedDot = isFull;
  }

  private onEventDishUpdate(dish: DishData) {
    if (dish.id !== this.dish?.id) return;
    this.dish = dish;
    // Level and exp belong to the dish, not the bag, so a bag that stays the same would leave the
    // old price standing.
    this.updateCostItems();
  }

  private async onBtnUpgradeClicked() {
    const { dish, costItems } = this;
    if (dish?.fullLevel) messages.toast(I18n.t('KEY_ERRORCODE_93'));
    if (!dish || dish.fullLevel || !costItems.length) return;
    // The first lack in list order wins, so inspiration is offered before a golden item.
    const missing = costItems.find(({ id, nums }) => !Utils.checkItemEnough(id, nums));
    if (missing) {
      offerMoreOf(missing.id);
      return;
    }
    // A second tap while the request runs sends nothing and gets no reply, so the finish window
    // opens once.
    const reply = await this.once(() => NetRequest.getInstance().reqCookbookUpgrade(dish.id));
    if (reply) void Zorv.uiManager.show(UIName.DISH_UPGRADE_FINISH, dish);
  }

  /** Some dishes only come from trips. */
  private onBtnTravelClicked() {
    if (!this.getSystem(FuncModel).isUnlockFuncTips(FuncId.TOUR)) return;
    Zorv.uiManager.closeAll();
    void openTravel(Zorv.modelManager.getModel(TravelModel)!.status);
  }

  private onBtnResearchClicked() {
    if (!this.getSystem(FuncModel).isUnlockFuncTips(FuncId.STUDY)) return;
    Zorv.uiManager.closeAll();
    void Zorv.uiManager.show(UIName.RESEARCH);
  }
}

function offerMoreOf(item: number) {
  showMoreOf(item);
  const [, text] = extras.find(([id]) => id === item) ?? [];
  if (text) messages.toast(I18n.t(text));
}
