/*
 * Measures what the player has collected against six ladders of rewards and lights a red dot where
 * a step can be claimed. Souvenirs and postcards are counted from maps kept here, the rest from
 * other models at the moment of an update. The reply for the opened book brings the cards and the
 * last claimed rewards and then updates all ladders. Outside of that, claims update their own
 * ladder, and game events only the flower and program parts.
 */
import { BaseModel } from '@/framework/base-model';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { AccumulativeRewardType, EventType, FuncId, ItemType, NetHttpApi, RedDotNames } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { BagModel } from '@/models/bag/bag-model';
import { DishModel } from '@/models/dishes/dish-model';
import { FuncModel } from '@/models/functions/func-model';
import { SecretGardenModel } from '@/models/garden/planting/secret-garden-model';
import { PerformModel } from '@/models/stage/perform-model';
import { TravelModel, TravelStatus } from '@/models/travel/travel-model';
import { IllustrationInfo, IllustrationStatus } from './illustration-info';
import { IllustrationLadder } from './illustration-ladder';

type Cards = Map<number, IllustrationInfo>;

/**
 * Page numbers in the table of pictures; as ladder codes, souvenirs are 0 and postcards 1.
 */
const SOUVENIRS = 1;
const POSTCARDS = 2;

/** The book of what the player has collected. It learns what has been drawn when it is opened. */
export class IllustrationModel extends BaseModel {
  /**
   * Holds every card of the page from the start, as missing; replies change cards but never add
   * any.
   */
  readonly souvenirMap: Cards = cardsOf(SOUVENIRS);
  readonly postcardMap: Cards = cardsOf(POSTCARDS);
  /** Whether there is a reward to claim. */
  souvenirIsRedDot = false;
  postcardIsRedDot = false;
  /** Whether there is a reward to claim or a program to upgrade. */
  programIsRedDot = false;

  /** Result of the last check of the book. */
  private isProgramRewardDue = false;
  /** What has been drawn, the server tells when the book is opened. */
  private isDrawnKnown = false;

  private readonly souvenir = new IllustrationLadder(AccumulativeRewardType.SOUVENIR, () =>
    collected(this.souvenirMap),
  );
  private readonly postcard = new IllustrationLadder(AccumulativeRewardType.POSTCARD, () =>
    collected(this.postcardMap),
  );
  private readonly cookbook = new IllustrationLadder(AccumulativeRewardType.COOKBOOK, () =>
    GameSystem.get(DishModel).getDishNums(),
  );
  /**
   * Counts kinds, not pieces: the bag has one entry for each item id, so three of the same
   * treasure count as 1.
   */
  private readonly treasure = new IllustrationLadder(
    AccumulativeRewardType.TREASURE,
    () => Zorv.modelManager.getModel(BagModel)?.getItemsByType(ItemType.TREASURE).length ?? 0,
  );
  private readonly flower = new IllustrationLadder(
    AccumulativeRewardType.FLOWER,
    () => GameSystem.get(SecretGardenModel).getFlowers().length,
  );
  /**
   * Only levels above the first count: programs at levels 1, 3 and 4 give 0 + 2 + 3 = 5.
   */
  private readonly program = new IllustrationLadder(AccumulativeRewardType.PROGRAM, () =>
    GameSystem.get(PerformModel)
      .getUnlockPrograms([])
      .reduce((sum, { level }) => sum + Math.max(0, level - 1), 0),
  );

  /** Ladders in the order of their codes on the server. */
  private readonly ladders = [
    { ladder: this.souvenir, update: this.updateSouvenirRewards, drawnField: 'souvenirRewardIdx' },
    { ladder: this.postcard, update: this.updatePostcardRewards, drawnField: 'cardRewardIdx' },
    { ladder: this.cookbook, update: this.updateCookbookRewards, drawnField: 'cookRewardIdx' },
    { ladder: this.treasure, update: this.updateTreatureRewards, drawnField: 'treasureRewardIdx' },
    { ladder: this.flower, update: this.updateFlowerRewards, drawnField: 'flowerRewardIdx' },
    { ladder: this.program, update: this.updateProgramRewards, drawnField: 'programRewardIdx' },
  ] as const;

  /** Finds a ladder by its code on the server. */
  getLadder(code: number): IllustrationLadder {
    // The code is the position in the list, so it must lie between 0 and 5.
    return this.ladders[code]!.ladder;
  }

  // Updates

  updateSouvenirRewards() {
    this.souvenirIsRedDot = this.souvenir.update();
    this.showTravelDots(RedDotNames.TRAVEL_ILLSUT_SOUVENIR, this.souvenirIsRedDot);
  }

  updatePostcardRewards() {
    this.postcardIsRedDot = this.postcard.update();
    this.showTravelDots(RedDotNames.TRAVEL_ILLSUT_POSTCARD, this.postcardIsRedDot);
  }

  updateCookbookRewards() {
    RedDotManager.getInstance().setStatus(RedDotNames.ILLSUT_COOKBOOK, this.cookbook.update());
  }

  updateTreatureRewards() {
    RedDotManager.getInstance().setStatus(RedDotNames.ILLSUT_TREASURE, this.treasure.update());
  }

  updateFlowerRewards() {
    // While the garden is locked the ladder is not updated at all, and its steps keep the status
    // they had.
    const isDue = isOpen(FuncId.GARDEN) && this.flower.update();
    RedDotManager.getInstance().setStatus(RedDotNames.ILLSUT_FLOWER, isDue);
  }

  updateProgramRewards() {
    // Kept in a field so that the frequent checks after bag and stage events need not go through
    // the ladder again.
    this.isProgramRewardDue = isOpen(FuncId.PERFORM) && this.program.update();
    this.updateProgramRedDot();
  }

  /** Programs and their fragments change while the book is closed, when only the server knows of its other pages. */
  private updateProgramRedDot() {
    const isDue = this.isProgramRewardDue || GameSystem.get(PerformModel).getRedDot();
    // Setting an unchanged false again could put out the dot of the whole book, which the server
    // may have lit for other pages.
    if (isDue === this.programIsRedDot) return;
    this.programIsRedDot = isDue;
    RedDotManager.getInstance().setStatus(RedDotNames.ILLSUT_PROGRAM, isDue);
  }

  override onInit() {
    super.onInit();
    Zorv.eventManager.on(EventType.RESTAURANT_UPGRADE, this.onRestaurantUpgrade, this);
    Zorv.eventManager.on(EventType.PERFORM_UPDATE, this.updateProgramRedDot, this);
    Zorv.eventManager.on(EventType.BAG_UPDATE, this.updateProgramRedDot, this);
  }

  override onDestroy() {
    super.onDestroy();
    // The function and target must be the same as in `onInit` for the listener to be found.
    Zorv.eventManager.off(EventType.RESTAURANT_UPGRADE, this.onRestaurantUpgrade, this);
    Zorv.eventManager.off(EventType.PERFORM_UPDATE, this.updateProgramRedDot, this);
    Zorv.eventManager.off(EventType.BAG_UPDATE, this.updateProgramRedDot, this);
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.GET_ILLUSTRATION_INFO]: (reply) => {
      // From here on `drawnId` can be relied on; before, it is 0 and claimed steps would look
      // open.
      this.isDrawnKnown = true;
      updateCards(this.souvenirMap, reply.souvenirList);
      updateCards(this.postcardMap, reply.cardList);
      // A missing index or 0 keeps the id already known.
      for (const { ladder, drawnField } of this.ladders) ladder.drawnId = reply[drawnField] || ladder.drawnId;
      // Runs after the cards and ids are in place, since both decide the status of a step. The
      // list holds plain methods, so each needs `this` handed to it.
      for (const { update } of this.ladders) update.call(this);
    },
    [NetHttpApi.ILLUSTRATION_REWARD]: ({ type, idx }) => {
      const drawn = this.ladders[type];
      // A code without a ladder is passed over.
      if (!drawn) return;
      drawn.ladder.drawnId = idx;
      drawn.update.call(this);
    },
    [NetHttpApi.OPEN_ILLUSTRATION]: ({ info }) => {
      // Only souvenirs are looked up, so any other id changes nothing.
      const card = this.souvenirMap.get(info.id);
      if (card) card.status = info.status;
    },
  };

  /** The garden or the stage may have opened. */
  private onRestaurantUpgrade() {
    // Without the claimed ids, rewards drawn long ago would light the dots again.
    if (!this.isDrawnKnown) return;
    this.updateFlowerRewards();
    this.updateProgramRewards();
  }

  private showTravelDots(name: RedDotNames, isDue: boolean) {
    const dots = RedDotManager.getInstance();
    // Must be read before the next line, which can change the dot above the one it sets.
    const wasCalling = dots.getNode(RedDotNames.TRAVEL)?.status;
    dots.setStatus(name, isDue);
    // The same dot tells that the player is back from a trip.
    const isBack = Zorv.modelManager.getModel(TravelModel)?.status === TravelStatus.ARRIVE;
    // Say the player is back and the last postcard reward has just been claimed: clearing that dot
    // could also clear the travel dot, so it is lit again. If it was off before, it stays as the
    // ladder left it.
    if (isBack && wasCalling) dots.setStatus(RedDotNames.TRAVEL, true);
  }
}

function cardsOf(page: number): Cards {
  return new Map(Configs.list('Illustrated', 'Page', page).map(({ PicID }) => [PicID, new IllustrationInfo(PicID)]));
}

function collected(cards: Cards) {
  // The size of the map would not do, as it includes the missing cards.
  return [...cards.values()].filter(({ status }) => status === IllustrationStatus.Collected).length;
}

/**
 * A reply without the list counts as one with no entries and leaves the cards alone.
 */
function updateCards(cards: Cards, entries: { id: number; status: number; getTime: number }[] = []) {
  for (const { id, status, getTime } of entries) {
    const card = cards.get(id);
    // The card object stays the same, so a view that holds it sees the new status.
    if (card) Object.assign(card, { status, getTime });
  }
}

function isOpen(func: FuncId) {
  return GameSystem.get(FuncModel).isUnlockFunc(func);
}
