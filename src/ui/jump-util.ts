/*
 * Takes the player to the place a link names. `read` splits the link into a name and a `Link`; the
 * name picks an entry of `places`, whose checks run in order until one refuses, and whose way then
 * opens a window, moves the camera or switches rooms. `leave` and `ifJump` wrap ways, while
 * `showIn` and `onceIn` hold a window back until its room is there. `isOffered` and `isOpen` read
 * the same table without going anywhere. The checks and ways further down are function
 * declarations, so the table can use them before they appear.
 */
import { GameSystem } from '@/framework/game-system';
import { I18n } from '@/game/common/i18n';
import {
  ActivityId,
  EntityType,
  FuncId,
  FurnitureId,
  GuideStepId,
  QuickShopType,
  RoomType,
  UIName,
} from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { ActivityModel } from '@/models/events/activity-model';
import { FuncModel } from '@/models/functions/func-model';
import { FurnitureModel } from '@/models/furniture/furniture-model';
import { StickModel } from '@/models/garden/orders/stick-model';
import { GemPassModel } from '@/models/gem-pass/gem-pass-model';
import { GuideModel } from '@/models/guide/guide-model';
import { PetModel } from '@/models/pets/pet-model';
import { ThreeDayGiftModel } from '@/models/three-day-gift/three-day-gift-model';
import { TimeLimitGiftModel } from '@/models/time-limit-gift/time-limit-gift-model';
import { TravelModel } from '@/models/travel/travel-model';
import { flowersPlanting } from '@/services/flowers-planting';
import { openStage } from '@/services/open-stage';
import { openTravel } from '@/services/open-travel';
import { PaymentUtility } from '@/services/payment-utility';
import { PromptUtil } from '@/services/prompt-util';
import { CameraUtility } from '@/world/map/camera-utility';
import { GameMapManager } from '@/world/map/game-map-manager';

interface Link {
  /** It has the form "Name.jump.…", which some places need. */
  isJump: boolean;
  /**
   * The words after 'jump' as numbers; one that is no number becomes NaN but keeps its position.
   * 'Main.jump.furniture.5' gives [NaN, 5].
   */
  args: readonly number[];
  /** The first argument as it is written. */
  word?: string;
}
type Go = (link: Link) => void;
/** Whether the player may go there. A check that fails has told why; what is sold for real money hides without a word. */
interface Check {
  (link: Link): boolean;
  /** Checks the condition without telling the player. */
  isMet?: (link: Link) => boolean;
}

/** Seconds until a room that is switched to can be seen. */
const ROOM_CHANGE = 1.6;
const FLOWERS_TAB = 0;
/**
 * Tabs of the shop that have a lock of their own, by the first argument of the link: 'Shop.jump.3'
 * also needs LOVE_COIN_SHOP. Other tabs, or none, need only the checks before.
 */
const shopTabs: Readonly<Record<number, FuncId>> = { 3: FuncId.LOVE_COIN_SHOP, 4: FuncId.SHOP_LUCKY_WHEEL };

const checkUnlocked = (func: FuncId) => GameSystem.get(FuncModel).isUnlockFuncTips(func);
const isUnlocked = (func: FuncId) => GameSystem.get(FuncModel).isUnlockFunc(func);
/**
 * Makes a check out of a function id. The model is asked anew at each call, so an unlock during
 * play is not missed, and `isMet` lets `isOpen` ask without a toast.
 */
const opened = (func: FuncId): Check => Object.assign(() => checkUnlocked(func), { isMet: () => isUnlocked(func) });
const shopTabOpen: Check = Object.assign(({ args: [tab] }: Link) => !shopTabs[tab!] || checkUnlocked(shopTabs[tab!]!), {
  isMet: ({ args: [tab] }: Link) => !shopTabs[tab!] || isUnlocked(shopTabs[tab!]!),
});
const courtOpen: Check = Object.assign(() => GameSystem.get(FuncModel).isUnlockFuncTipsGarden(FuncId.COURT_ORDER), {
  isMet: () => GameSystem.get(FuncModel).isUnlockFuncGarden(FuncId.COURT_ORDER),
});
/**
 * Has no `isMet`, so `isOpen` passes over it. `isOffered` finds it in a list by identity, so
 * places must use this very function and not one like it.
 */
const sold: Check = () => !PaymentUtility.isPaymentClosed();
/**
 * Refuses a bare name without a word: 'Dine' does nothing, 'Dine.jump.2' opens the window with 2.
 */
const jump: Check = ({ isJump }) => isJump;

/** Opens the window with what the link says. */
const open =
  (window: UIName): Go =>
  ({ args }) =>
    void Zorv.uiManager.show(window, ...args);
const show =
  (window: UIName, ...args: unknown[]): Go =>
  () =>
    void Zorv.uiManager.show(window, ...args);
/** Called from inside a window: closes all but the main screen. What follows then, such as rewards, is seen first. */
const leave =
  (go: Go): Go =>
  (link) => {
    Zorv.uiManager.closeAll();
    Zorv.uiManager.onceClear(() => go(link));
  };
/**
 * Differs from the `jump` check in its timing: inside `leave`, the windows have closed already
 * when a bare link ends here. 'GardenGrowing' thus closes them and opens nothing.
 */
const ifJump =
  (go: Go): Go =>
  (link) => {
    if (link.isJump) go(link);
  };

/** Each place with the checks before it, in this order, and the way there. */
export const places: Readonly<Record<string, readonly [checks: readonly Check[], go: Go]>> = {
  Decoration: [[], open(UIName.DECORATION)],
  RestaurantDetails: [[], show(UIName.RESTAURANT_DETAILS)],
  Research: [[opened(FuncId.STUDY)], open(UIName.RESEARCH)],
  ResearchChessboard: [[opened(FuncId.CHESSBOARD)], show(UIName.RESEARCH_CHESSBOARD)],
  GameConsole: [[opened(FuncId.LUCKY_GAME)], show(UIName.GAME_CONSOLE)],
  Staff: [[], show(UIName.STAFF_ROSTER)],
  StaffResume: [[opened(FuncId.STAFF)], show(UIName.STAFF_RESUME)],
  Dish: [[opened(FuncId.DISH)], open(UIName.DISH)],
  CookBookSet: [[opened(FuncId.DISH)], show(UIName.DISH, 0, 1)],
  DishUpgrade: [[opened(FuncId.DISH_UPGRADE)], open(UIName.DISH)],
  Inspiration: [[opened(FuncId.INSPIRATION)], open(UIName.DISH_INSPIRATION)],
  Main: [[], lookAround],
  BarbecueScene: [[], () => GameSystem.get(GameMapManager).switch(RoomType.BBQ)],
  MixGame: [[opened(FuncId.MIX_GAME)], show(UIName.MIX_GAME)],
  Shop: [[sold, opened(FuncId.SHOP), shopTabOpen], open(UIName.SHOP)],
  QuickShop: [[sold], ({ args: [type = QuickShopType.COIN] }) => void PromptUtil.showQuickShop(type)],
  Buff: [[opened(FuncId.BUFF)], show(UIName.BUFF)],
  Wardrobe: [[sold], open(UIName.SHOP_WARDROBE)],
  Garden: [[opened(FuncId.GARDEN)], leave(() => CameraUtility.reset(RoomType.GARDEN))],
  GardenPlant: [[opened(FuncId.GARDEN)], leave(goPlanting)],
  GardenOrder: [[opened(FuncId.GARDEN)], () => showIn(RoomType.GARDEN, UIName.GARDEN_ORDER)],
  GardenVase: [[opened(FuncId.GARDEN), jump], goToVase],
  GardenGrowing: [[opened(FuncId.GARDEN)], leave(ifJump(open(UIName.GARDEN_GROWING)))],
  Perform: [[opened(FuncId.PERFORM)], leave(goToStage)],
  PerformLottery: [[opened(FuncId.PERFORM)], leave(() => showIn(RoomType.BBQ, UIName.PERFORM_LOTTERY))],
  '3DayGift': [[sold, opened(FuncId.THREE_DAY_GIFT), jump, hasThreeDayGift], open(UIName.THREE_DAY_GIFT)],
  TimeLimitGift: [[jump, sold], showTimeLimitGift],
  SummerActivity: [[sold, opened(FuncId.SUMMER_ACTIVITY), hasBegun(ActivityId.Summer)], show(UIName.MAIN_SUMMER)],
  SakuraActivity: [[sold, opened(FuncId.SAKURA_ACTIVITY), hasBegun(ActivityId.Sakura)], open(UIName.SAKURA)],
  NewYearActivity: [
    [sold, opened(FuncId.NEW_YEAR), hasBegun(ActivityId.NewYear)],
    leave(ifJump(open(UIName.NEW_YEAR))),
  ],
  PetBook: [[opened(FuncId.PET_BOX), sold], leave(show(UIName.PET_BOOK))],
  PetShop: [[opened(FuncId.PET_BOX), sold], leave(show(UIName.PET_SHOP))],
  PetMain: [[opened(FuncId.PET_BOX), sold], leave(goToPets)],
  Warehouse: [[sold], leave(showWarehouse)],
  Dine: [[opened(FuncId.CUSTOMER), jump], open(UIName.DINER)],
  Privilege: [[sold, opened(FuncId.PRIVILEGE)], show(UIName.PRIVILEGE)],
  WishingBottle: [[opened(FuncId.GARDEN_VALUE)], show(UIName.GARDEN_WISH)],
  gemPass: [[sold, opened(FuncId.GEM_PASS), jump, isGemPassOpen], open(UIName.GEM_PASS)],
  Travel: [[opened(FuncId.TOUR)], () => void openTravel(Zorv.modelManager.getModel(TravelModel)!.status)],
  dailyTask: [[opened(FuncId.TASK_DAILY), jump], open(UIName.DAILY_TASK)],
  courtOrder: [[courtOpen], leave(show(UIName.COURT_ORDER))],
};

/** Follows links of the tables, "Name" or "Name.jump.1.2.3", to the place they name. */
export const JumpUtil = {
  /** `isLeaving`: for windows that close on the way. Who may not go there stays in them. */
  jump(link: string, isLeaving = false) {
    const [name, way] = read(link);
    // Names inherited from Object, such as 'toString', are no places; an unknown name ends here
    // silently.
    if (!Object.hasOwn(places, name)) return;
    const [checks, go] = places[name]!;
    // `every` stops at the first refusal, so later checks add no second reason, and the order in
    // the table decides which one the player hears. With `isLeaving`, windows close only after all
    // checks have passed.
    if (checks.every((check) => check(way))) (isLeaving ? leave(go) : go)(way);
  },

  /** Whether to show a way there: it would lead nowhere while nothing is sold for real money. */
  isOffered(link: string) {
    const [name, way] = read(link);
    const [checks = []] = places[name] ?? [];
    // Only the sale counts here, not whether the place is unlocked; a place without the `sold`
    // check is offered in any case.
    return !checks.includes(sold) || sold(way);
  },

  /** Whether the player is as far as the place. Unlike `jump`, it tells nothing. */
  isOpen(link: string) {
    const [name, way] = read(link);
    const [checks = []] = places[name] ?? [];
    // Checks without `isMet` count as met. So 'gemPass' needs only its function unlocked here,
    // though `jump` also asks for arguments and for the pass itself.
    return checks.every(({ isMet }) => !isMet || isMet(way));
  },
};

function read(link: string): [name: string, way: Link] {
  // 'Shop.jump.3.1' gives 'Shop' with args [3, 1]. If the second word is anything but 'jump', the
  // rest is dropped: 'Shop.3' is read like 'Shop'.
  const [name = '', form, ...words] = link.split('.');
  const isJump = form === 'jump';
  return [name, isJump ? { isJump, args: words.map(Number), word: words[0] } : { isJump, args: [] }];
}

// Checks

function hasThreeDayGift() {
  return GameSystem.get(ThreeDayGiftModel).getThreeDayGiftAllReward() || tell('KEY_ERRORCODE_211');
}

function hasBegun(id: ActivityId): Check {
  // Finds the reason once for both uses: `check` tells it, `isMet` only looks whether there is
  // one. An event that is missing or over gets one key, one that has not started gets the other.
  const obstacle = () => {
    const event = Zorv.modelManager.getModel(ActivityModel)?.getActivityById(id);
    if (!event || event.isOver) return 'KEY_ERRORCODE_89';
    return event.isStart ? null : 'KEY_ERRORCODE_109';
  };
  const check = () => {
    const reason = obstacle();
    return !reason || tell(reason);
  };
  return Object.assign(check, { isMet: () => !obstacle() });
}

function isGemPassOpen({ args: [pass] }: Link) {
  return GameSystem.get(GemPassModel).isUnlock(pass!) || tell('Unlock_tips_task');
}

function tell(key: string) {
  messages.toast(I18n.t(key));
  return false;
}

// Ways

/** Shows a piece of furniture, or the whole dining car. */
function lookAround({ isJump, word, args: [, furnitureId] }: Link) {
  // 'Main.jump.furniture.5' looks at furniture 5: the kind comes from `word`, since as a number it
  // is NaN, and the id is the second argument. Any other word does nothing.
  if (!isJump) CameraUtility.reset();
  else if (word === 'furniture') {
    CameraUtility.to(Zorv.entityManager.getEntityByTypeAndId(EntityType.FURNITURE, furnitureId!)?.node);
  }
}

async function goPlanting() {
  // If `flowersPlanting` yields nothing truthy, the garden is shown, so the jump does not end with
  // closed windows alone.
  if (!(await flowersPlanting())) CameraUtility.reset(RoomType.GARDEN);
}

/** Shows the stage, or its future place until the player owns it. */
function goToStage() {
  const hasStage = Zorv.modelManager.getModel(FurnitureModel)!.isPurchased(FurnitureId.STAGE, 1);
  if (hasStage) onceIn(RoomType.BBQ, () => void openStage());
  else void Zorv.uiManager.show(UIName.DECORATION, RoomType.BBQ, FurnitureId.STAGE, 1);
}

/** Opens the vase's order; without one, shows the vase. */
function goToVase({ args: [id] }: Link) {
  const vase = GameSystem.get(StickModel).getStickFlower(id!);
  const level = Zorv.modelManager.getModel(FurnitureModel)!.getInUseFurnitureById(id!)?.level ?? 1;
  // An unknown vase shows the garden, one that is unlocked and passes both stick checks opens its
  // window, and the rest are only looked at.
  if (!vase) CameraUtility.reset(RoomType.GARDEN);
  else if (vase.isUnlock && vase.canStick() && vase.isUnStick())
    showIn(RoomType.GARDEN, UIName.GARDEN_VASE, vase, id, level);
  else CameraUtility.toBuilding(id!);
}

function goToPets() {
  // Owned pets come first. A player without any gets the adoption window only once the guide step
  // for it is done, and until then just the garden.
  if (Zorv.modelManager.getModel(PetModel)!.pets.length) {
    showIn(RoomType.GARDEN, UIName.PET_MAIN);
    return;
  }
  const mayAdopt = Zorv.modelManager.getModel(GuideModel)?.isGuideDone(GuideStepId.GARDEN_PET_ADOPT);
  if (mayAdopt) showIn(RoomType.GARDEN, UIName.PET_ADOPTION);
  else CameraUtility.reset(RoomType.GARDEN);
}

function showTimeLimitGift({ args: [id] }: Link) {
  const gift = GameSystem.get(TimeLimitGiftModel).getGiftById(id!);
  if (gift) void Zorv.uiManager.show(UIName.TIME_LIMIT_GIFT, gift);
  else tell('KEY_ERRORCODE_212');
}

/** A hand points at the flowers. */
function showWarehouse({ args: [tab = FLOWERS_TAB] }: Link) {
  // 'Warehouse' passes 0 and true, 'Warehouse.jump.2' passes 2 and false.
  void Zorv.uiManager.show(UIName.GARDEN_WAREHOUSE, tab, tab === FLOWERS_TAB);
}

function showIn(room: RoomType, window: UIName, ...args: unknown[]) {
  onceIn(room, () => void Zorv.uiManager.show(window, ...args));
}

function onceIn(room: RoomType, go: () => void) {
  const map = GameSystem.get(GameMapManager);
  if (map.isCurrentMap(room)) {
    go();
    return;
  }
  map.switch(room);
  // `go` runs 1.6 seconds after the switch is asked for, but at once if the room is already
  // current, so callers cannot count on it having run when `onceIn` returns.
  Zorv.Utility.waitAsync(ROOM_CHANGE, go);
}
