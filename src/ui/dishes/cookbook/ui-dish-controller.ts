/*
 * Decides what the cookbook shows and what a tap on a dish does. A change of menu leads to a tab
 * or to the sets, a tab leads to a quality, and the quality picks the dishes, counts them, and
 * then shows either a sorted list or a tip. The window is bound to the public fields and answers
 * with the notifications handled here. A tapped dish gives its waiting gems, opens its details or
 * leads to a way to get it, depending on whether it is owned and its reward taken.
 */
import type { Point } from '@engine/geometry';
import { guardTaps } from '@/framework/tap-guard';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { I18n } from '@/game/common/i18n';
import { DishQuality, EventType, FurnitureId, ItemId, RoomType, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { type DishData, DishLimitedType } from '@/models/dishes/dish-data';
import { DishModel } from '@/models/dishes/dish-model';
import type { DishSetData } from '@/models/dishes/dish-set-data';
import { InspirationModel } from '@/models/dishes/inspiration-model';
import { FurnitureModel } from '@/models/furniture/furniture-model';
import { EffectManager } from '@/services/effect-manager';
import { oneAtATime } from '@/services/one-at-a-time';
import { inOrder } from './dish-orders';
import { buyDish, offerDishGift } from './dish-source';

/**
 * The numbers of these members are pages of the window's controllers, so their order must match
 * the pages there.
 */
export enum Menu {
  BOOK,
  SETS,
}

export enum Tab {
  DINING_CAR,
  BBQ,
  MYSTERY,
}

enum Unlock {
  LOCKED,
  LIST,
  EMPTY,
}

/**
 * Stands in for the quality 0, so that "all" on a room's tab leaves mystery dishes out.
 */
const RESEARCHED = [DishQuality.NORMAL, DishQuality.EXQUISITE, DishQuality.LUXURY];
/** Mystery dishes come from everywhere. */
const rooms: Record<Tab, RoomType> = {
  [Tab.DINING_CAR]: RoomType.KITCHEN,
  [Tab.BBQ]: RoomType.BBQ,
  [Tab.MYSTERY]: RoomType.NONE,
};

/** All dishes there are, and the sets that the chef makes of them. */
export class UIDishController extends UIViewModel {
  menuCtrl = Menu.BOOK;
  tableCtrl = Tab.DINING_CAR;
  /** The quality that is shown; 0 for all. */
  qualityCtrl = DishQuality.TOTAL;
  unlockCtrl = Unlock.LOCKED;
  /** Why there is no list. */
  unlockTips = '';
  dishs: DishData[] = [];
  dishSetList: readonly DishSetData[] = [];
  /** Numbers of dishes for the current tab and filter: all of them, those open to the player, and those they own. */
  qualityDishNums = 0;
  canUpgradeNums = 0;
  currDishNums = 0;
  /** Something waits in the wishing pool. */
  isInspectionRedDot = false;
  /**
   * Outlasts a change of tab or quality, and goes back to the first order when the window closes.
   */
  private _sortStatus = 0;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'menu_changed', handler: this.onMenuChanged },
      { eventType: 'tab_changed', handler: this.onTabChanged },
      { eventType: 'switchDishQuality', handler: this.onSwitchDishQuality },
      { eventType: 'sortStatusChanged', handler: this.onDishSortStatusChanged },
      { eventType: 'dishClicked', handler: this.onBtnDishClicked },
      { eventType: 'claim_set_reward', handler: this.onClaimSetReward },
      { eventType: 'inspiration', handler: () => void Zorv.uiManager.show(UIName.DISH_INSPIRATION) },
    ];
  }

  /** Without a tab it opens on the dishes of the room that the player looks at. */
  override onShow(tab?: Tab, menu = Menu.BOOK) {
    this.menuCtrl = menu;
    // The book does not go through onMenuChanged, which would always land on the dining car and
    // lose the requested tab.
    if (menu === Menu.SETS) this.onMenuChanged(menu);
    else this.onTabChanged(tab ?? (Utils.getSceneType() === RoomType.BBQ ? Tab.BBQ : Tab.DINING_CAR));
    // Read once here, since the event below tells about changes from now on.
    this.isInspectionRedDot = this.getSystem(InspirationModel).isFull;
    this.on(EventType.INSPIRATION_BUBBLE, this.updateInspiration, this);
    this.on(EventType.DISH_UPDATE, this.onEventDishUpdate, this);
  }

  override onClose() {
    this._sortStatus = 0;
    this.dishs = [];
    this.dishSetList = [];
  }

  private updateInspiration(isFull: boolean) {
    this.isInspectionRedDot = isFull;
  }

  /** The cells follow their dishes by themselves; here a bought dish takes the place of the one that was missing. */
  private onEventDishUpdate(dish: DishData) {
    // The same id in another object means that the dish was missing before. An update of the very
    // object in the list gives -1 and needs nothing here.
    const index = this.dishs.findIndex((former) => former.id === dish.id && former !== dish);
    if (index < 0) return;
    // Put in the same place without sorting, so a dish just bought does not jump away under the
    // player's finger.
    this.dishs[index] = dish;
    this.currDishNums = this.getSystem(DishModel).getDishNumsByDishs(this.dishs);
  }

  private onMenuChanged(menu: Menu) {
    this.menuCtrl = menu;
    if (menu === Menu.BOOK) this.onTabChanged(Tab.DINING_CAR);
    else this.dishSetList = this.getSystem(DishModel).getDishSetList();
  }

  private onTabChanged(tab: Tab) {
    this.tableCtrl = tab;
    // Each change of tab drops the quality filter. Mystery dishes are no part of "all", so their
    // tab asks for them by name.
    this.onSwitchDishQuality(tab === Tab.MYSTERY ? DishQuality.MYSTERY : DishQuality.TOTAL);
  }

  private onSwitchDishQuality(quality: DishQuality) {
    const model = this.getSystem(DishModel);
    const qualities = quality === DishQuality.TOTAL ? RESEARCHED : quality;
    const dishes = model.getDishsOfQualityAndRoomType(qualities, rooms[this.tableCtrl], model.getAllDishs());
    // The filter shows 0 on the mystery tab, although the dishes were picked by the mystery
    // quality.
    this.qualityCtrl = quality === DishQuality.MYSTERY ? DishQuality.TOTAL : quality;
    this.qualityDishNums = dishes.length;
    this.canUpgradeNums = model.getCanUpgradeNumsByDishs(dishes);
    // Written after the other two numbers, because the window is bound to this one and reads all
    // three together.
    this.currDishNums = model.getDishNumsByDishs(dishes);

    // The first dish tells which furniture opens the list; without dishes the tab's main furniture
    // does. The gate is checked before emptiness, so a closed tab names its furniture even when
    // the filter finds nothing.
    const gate = dishes[0]?.config.FurnitureUnlockType ?? this.defaultGate;
    if (Zorv.modelManager.getModel(FurnitureModel)!.isPurchased(gate, 1)) this.showDishes(dishes);
    else this.showTip(Unlock.LOCKED, I18n.t('KEY_DISH_UNLOCK_TIP', Utils.getFurnitureNameById(gate)));
  }

  private get defaultGate() {
    return this.tableCtrl === Tab.BBQ ? FurnitureId.BBQ_MAIN_TABLE : FurnitureId.MAIN_STOVE;
  }

  private showDishes(dishes: readonly DishData[]) {
    if (!dishes.length) {
      this.showTip(Unlock.EMPTY, I18n.t('KEY_TIPS_6'));
      return;
    }
    this.unlockCtrl = Unlock.LIST;
    this.dishs = this.sorted(dishes);
  }

  private showTip(unlock: Unlock, tip: string) {
    this.unlockTips = tip;
    this.unlockCtrl = unlock;
    // Takes the former dishes out of the window too, or they would still be there for the next
    // sort.
    this.dishs = [];
  }

  private onDishSortStatusChanged(order: number) {
    this._sortStatus = order;
    // Sorts what is shown now, without asking the model again. inOrder returns a new array and
    // leaves its input as it was.
    this.dishs = this.sorted(this.dishs);
  }

  private sorted(dishes: readonly DishData[]) {
    const model = this.getSystem(DishModel);
    return inOrder(dishes, this._sortStatus, (dish) => model.canUpgrade(dish));
  }

  /** `worldPoint`: of the gems that wait for whoever has a new dish. */
  private onBtnDishClicked(dish: DishData, worldPoint: Point) {
    // Waiting gems go first: an owned dish opens its details from the next tap on, once
    // unlockReward is true.
    if (dish.isExist() && !dish.unlockReward) void this.takeReward(dish, worldPoint);
    else if (dish.isExist()) void Zorv.uiManager.show(UIName.DISH_DETAILS, dish);
    else this.findDish(dish);
  }

  private async takeReward({ id, config }: DishData, worldPoint: Point) {
    // The id is the key, so a second tap on this dish is held back while another dish can still
    // ask.
    const reply = await this.once(() => NetRequest.getInstance().reqCookbookUnlockReward(id), id);
    if (!reply) return;
    guardTaps('gone');
    EffectManager.getInstance().itemFlyInTarget(ItemId.GEM, config.UnlockReward, worldPoint);
  }

  private async onClaimSetReward(dishSet: DishSetData) {
    // The set itself is the key, so it cannot clash with a dish that has the same number.
    const reply = await this.once(() => NetRequest.getInstance().reqChefSelectDrawRewards(dishSet.id), dishSet);
    if (reply) void Utils.showRewards(reply.rewardChangeInfo);
    // A lost answer may have brought the reward.
    else if (reply === null) void NetRequest.getInstance().reqChefSelectData();
  }

  private findDish(dish: DishData) {
    switch (dish.config.LimitedType) {
      case DishLimitedType.SHOP_LOVE_COIN:
      case DishLimitedType.CLOVER_SHOP:
        buyDish(dish);
        break;
      case DishLimitedType.GIFT:
        offerDishGift(dish);
        break;
      // Dishes that are researched or come from trips end up here; their details show the player
      // how to go on.
      default:
        void Zorv.uiManager.show(UIName.DISH_DETAILS, dish);
    }
  }
}
