import type { Point } from '@engine/geometry';
import type { ArgumentsOf, QueuedWindow } from '@/framework/ui/ui-manager';
import type { Count, RewardChangeInfo } from './records';
import { RoomType, type UIName } from './vocabulary';

/** What the windows that introduce something new are made from. */
export type Introduction = (info: RewardChangeInfo) => QueuedWindow[];

const nothingNew: Introduction = () => [];

/** What the shared helpers ask about the player. Models and world, which lie above this layer, answer when they start. */
export const player = {
  item: (_itemId: number): Count | undefined => undefined,
  /** 0 until the player has entered the game. */
  restaurantLevel: () => 0,
  /** What rewards in coins are a percentage of. */
  adCoins: () => 0,
  /** No real money may be asked for: what is on sale for it stays hidden. */
  isPaymentClosed: () => false,
  /** The room that is on the screen. */
  room: (): RoomType => RoomType.NONE,
  /** A stat that holds for the whole restaurant, from a base value. */
  globalStat: (_statId: number, base: number) => base,
  /** The owned collectible of an item, or a fresh record of it; null if the item is none. */
  collectible: (_itemId: number): ArgumentsOf<UIName.COLLECTIBLE_DETAILS>[0] | null => null,
  /** Windows for what a reply has brought for the first time, in the order in which they open. */
  introductions: {
    refunds: nothingNew,
    furniture: nothingNew,
    staff: nothingNew,
    dishes: nothingNew,
    flowers: nothingNew,
    programs: nothingNew,
    diners: nothingNew,
    pets: nothingNew,
    collectibles: nothingNew,
  },
  rewardedVideos: {
    /** Whether the videos of that place are used up for today. */
    isLimitReached: (_adId: number) => false,
    count: (_adId: number) => {},
    /** Whether the player has a card that stands in for every video. */
    hasCard: () => false,
    /** Whether such a card can be bought now. */
    isCardOnSale: () => false,
  },
  /** The taste that a dish of the player's has brought: all of it if the dish is new, else that of its last level. */
  tasteGain: (_dishId: number) => 0,
  /** Lets a score rise from a point of the stage, after so many seconds, unless a window opens first. */
  showScore: (_label: string, _point: Readonly<Point>, _score: number, _delay?: number) => {},
};
