/*
 * Keeps the player's dishes and the chef's selection in step with the server, and derives red dots
 * from them. Entering the game empties both maps, fills in the dishes and, after a delay, creates
 * the sets and asks which of their rewards are taken. Later replies pass through
 * `onNetworkResponse`, which looks for dish records in three places and hands them to `update`.
 * That changes the records in place, sends an event for each and then works out the dots, which
 * depend on untaken rewards, stars and the restaurant's level.
 */
import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import { Configs } from '@/game/common/configs';
import { player } from '@/game/common/player';
import type { Dish, Envelope, StudyGuarantee } from '@/game/common/records';
import { DishQuality, EventType, FuncId, ItemId, NetHttpApi, RedDotNames, RoomType } from '@/game/common/vocabulary';
import { checkItemEnough } from '@/game/items/bag-checks';
import type { ReplyHandlers } from '@/game/net/api';
import { NetRequest } from '@/game/net/net-request';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { FuncModel } from '@/models/functions/func-model';
import { DishData } from './dish-data';
import { DishSetData } from './dish-set-data';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.DISH_UPDATE]: [dish: DishData];
    [EventType.DISH_SET_UPDATE]: [set: DishSetData];
  }
}

/**
 * Counted from entering the game. Until then there are no sets, so the selection's dot stays off.
 */
const SECONDS_UNTIL_SETS = 1.2;

type Dishes = readonly DishData[];

/** The dishes the player can cook, the chef's selection, and how near research is to a sure success. */
@Injectable
export class DishModel extends ModelBase {
  /** Null until the player has entered the game. */
  cookbookStudyGuaranteeInfo: StudyGuarantee | null = null;
  /**
   * By dish id. A `Map` keeps the place of a key that is set again, so updates do not disturb the
   * order in which dishes were got.
   */
  private _dishs = new Map<number, DishData>();
  /**
   * By set id; filled by `reqChefSelectData` alone.
   */
  private _dishSets = new Map<number, DishSetData>();

  getDishById(id: number) {
    return this._dishs.get(id);
  }

  /** Dishes in the order in which the player got them. */
  getDishs() {
    return [...this._dishs.values()];
  }

  /** Every dish there is; those the player lacks are records of their own. */
  getAllDishs() {
    // Records made here are not stored: the next call makes new ones, and a dish got later has yet
    // another. Don't hold on to them to follow a dish.
    return (Configs.get('Cookbook') ?? []).map(({ ID }) => this.getDishById(ID) ?? new DishData(ID));
  }

  getRandomDish() {
    const dishes = this.getDishs();
    return Zorv.Utility.oneOf(dishes) ?? null;
  }

  /** The dishes among these that the player has, with their weights. */
  favorite(ids: readonly number[], weights: readonly number[]): [dishes: DishData[], weights: number[]] {
    // Id and weight are dropped as a pair, so both results stay parallel. With only dish 12 owned,
    // ids [404, 12] and weights [5, 7] give dish 12 with weight 7.
    const owned = ids.flatMap((id, index) => {
      const dish = this.getDishById(id);
      return dish ? [{ dish, weight: weights[index]! }] : [];
    });
    return [owned.map(({ dish }) => dish), owned.map(({ weight }) => weight)];
  }

  /** `NONE` stands for every room. */
  getDishsOfQualityAndRoomType(ranks: DishQuality | readonly DishQuality[], room: RoomType, dishes: Dishes) {
    const wanted = [ranks].flat();
    return dishes.filter(
      (dish) =>
        wanted.includes(dish.config.Rank) &&
        dish.isUnlock(player.restaurantLevel()) &&
        (room === RoomType.NONE || dish.config.Room === room),
    );
  }

  /**
   * Looks only at the restaurant's level, not at the price or the last level as `canUpgrade` does.
   */
  getCanUpgradeNumsByDishs(dishes: Dishes) {
    return dishes.filter((dish) => dish.isUnlock(player.restaurantLevel())).length;
  }

  getDishNums() {
    return this._dishs.size;
  }

  getDishNumsByRoom(room: RoomType) {
    return this.getDishs().filter(({ config }) => config.Room === room).length;
  }

  /**
   * For lists such as that of `getAllDishs`, where dishes the player lacks have level 0.
   */
  getDishNumsByDishs(dishes: Dishes) {
    return dishes.filter((dish) => dish.isExist()).length;
  }

  /** Whether the bag pays for the next level. */
  canUpgrade(dish: DishData) {
    if (!this.getSystem(FuncModel).isUnlockFunc(FuncId.DISH_UPGRADE) || dish.fullLevel) return false;
    // The row of the present level holds the price of the next one. Inspiration already put in
    // counts: with a `Cost` of 100 and an `exp` of 30, the bag needs 70. Of `CostItems` only the
    // first entry is checked, and it may be absent.
    const { Cost, CostItems } = dish.levelCfg;
    const [item] = CostItems;
    return checkItemEnough(ItemId.INSPIRATION, Cost - dish.exp) && (!item || checkItemEnough(...item));
  }

  // The chef's selection

  getDishSetById(id: number) {
    return this._dishSets.get(id);
  }

  /**
   * Sets above the restaurant's level are left out, and so cannot light the selection's dot
   * either.
   */
  getDishSetList() {
    return [...this._dishSets.values()].filter((set) => set.isUnlock(player.restaurantLevel()));
  }

  getDishSetTotalStar(setId: number) {
    const dishes = this.getDishSetById(setId)?.config.RecipeSet ?? [];
    // Dishes the player lacks add 0; an unknown set has 0 stars in all.
    return dishes.reduce((sum, id) => sum + (this.getDishById(id)?.levelCfg.Star ?? 0), 0);
  }

  /** Starts with nothing drawn; the reply brings what has been. */
  reqChefSelectData() {
    // The records must be there before the reply comes, since `updateDishSet` passes over sets it
    // does not find.
    for (const { ID } of Configs.get('CookbookSet') ?? []) this._dishSets.set(ID, new DishSetData(ID));
    return NetRequest.getInstance().reqChefSelectData();
  }

  // Red dots

  getDishSelectionRedDot() {
    return this.getDishSetList().some((set) => set.isRewards(this.getDishSetTotalStar(set.id)));
  }

  getDiningCarDishRedDot() {
    return this.hasUntakenReward(({ config }) => config.Room === RoomType.KITCHEN);
  }

  getBBQDishRedDot() {
    return this.hasUntakenReward(({ config }) => config.Room === RoomType.BBQ);
  }

  /**
   * Goes by rank, not by room, so one dish can light this dot and that of its room.
   */
  getMysteryDishRedDot() {
    return this.hasUntakenReward(({ config }) => config.Rank === DishQuality.MYSTERY);
  }

  updateRedDot() {
    const dots = RedDotManager.getInstance();
    const [diningCar, barbecue, mystery] = [
      this.getDiningCarDishRedDot(),
      this.getBBQDishRedDot(),
      this.getMysteryDishRedDot(),
    ];
    dots.setStatus(RedDotNames.DISH_DINING_CAR, diningCar);
    dots.setStatus(RedDotNames.DISH_BBQ, barbecue);
    dots.setStatus(RedDotNames.DISH_MYSTERY, mystery);
    dots.setStatus(RedDotNames.DISH_BOOK, diningCar || barbecue || mystery);
    dots.setStatus(RedDotNames.DISH_SELECTION, this.getDishSelectionRedDot());
  }

  private hasUntakenReward(isAsked: (dish: DishData) => boolean) {
    return this.getDishs().some((dish) => !dish.unlockReward && isAsked(dish));
  }

  // Updates

  /** Passes over dishes that the tables do not know. */
  update(updates?: Dish | Dish[] | null) {
    // Without records the dots are left alone; an empty list still has them worked out again.
    if (!updates) return;
    for (const entry of [updates].flat()) {
      // `DishData` takes its table row for granted, so an unknown id must not get a record.
      if (!Configs.get('Cookbook', entry.id)) continue;
      const dish = this.getDishById(entry.id) ?? new DishData(entry.id);
      // Stored and updated before the event, so that listeners find the new state through
      // `getDishById` too.
      this._dishs.set(dish.id, dish);
      dish.update(entry);
      this.emit(EventType.DISH_UPDATE, dish);
    }
    this.updateRedDot();
  }

  updateDishSet(setId: number, drawnIndex: number) {
    const set = this.getDishSetById(setId);
    if (!set) return;
    set.update(drawnIndex);
    this.emit(EventType.DISH_SET_UPDATE, set);
    RedDotManager.getInstance().setStatus(RedDotNames.DISH_SELECTION, this.getDishSelectionRedDot());
  }

  updateGuaranteeInfo(info?: StudyGuarantee | null) {
    // A reply without the info keeps what was last told.
    this.cookbookStudyGuaranteeInfo = info ?? this.cookbookStudyGuaranteeInfo;
  }

  override onInitialize() {
    super.onInitialize();
    // The dish is looked up at each call, so the answer follows later levels.
    player.tasteGain = (dishId) => tasteGain(this.getSystem(DishModel).getDishById(dishId));
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: ({ data }) => {
      // Dishes of an earlier login would otherwise stay, as `update` only adds and changes.
      this.clear();
      this.update(data.cookbook?.cookbookList);
      this.updateGuaranteeInfo(data.cookbookStudyGuaranteeInfo);
      Zorv.timerManager.scheduleOnce(this.reqChefSelectData, SECONDS_UNTIL_SETS, this);
    },
    [NetHttpApi.CHEF_SELECT_GET_DATA]: ({ illustratedList }) => {
      for (const { id, indexOfDrawnSelectionRewards } of illustratedList ?? []) {
        this.updateDishSet(id, indexOfDrawnSelectionRewards);
      }
    },
    [NetHttpApi.CHEF_SELECT_DRAW_REWARDS]: ({ groupId, indexOfDrawnSelectionRewards }) =>
      this.updateDishSet(groupId, indexOfDrawnSelectionRewards),
    [NetHttpApi.COOKBOOK_STUDY]: this.onStudied,
    [NetHttpApi.COOKBOOK_STUDY_TEN]: this.onStudied,
    [NetHttpApi.COOKBOOK_UNLOCK_GUARANTEE_REWARD]: this.onStudied,
  };

  override onNetworkResponse(path: string, reply: Envelope) {
    super.onNetworkResponse(path, reply);
    this.update(reply.cookbookInfo);
    this.update(reply.cookbookInfos);
    // Applied last, so this record wins if a reply names the same dish twice.
    this.update(reply.rewardChangeInfo?.cookbookInfos);
  }

  private onStudied({ cookbookStudyGuaranteeInfo }: { cookbookStudyGuaranteeInfo: StudyGuarantee }) {
    this.updateGuaranteeInfo(cookbookStudyGuaranteeInfo);
  }

  private clear() {
    this._dishs.clear();
    this._dishSets.clear();
  }
}

function tasteGain(dish: DishData | undefined) {
  if (!dish) return 0;
  // What the present level added to the taste: with 25 at level 2 and 40 at level 3, a dish at
  // level 3 gives 15. At level 1 the whole taste counts.
  const before = dish.level > 1 ? (Configs.get('CookbookLevel', dish.id, dish.level - 1)?.Taste ?? 0) : 0;
  return dish.levelCfg.Taste - before;
}
