/** How the player pays for a request: its `costType`. */
export enum CostType {
  /** Nothing, or the price that the tables name. */
  FREE = 0,
  /** A video, or a card that stands for all of them. */
  VIDEO = 1,
  /** A ticket in place of a video. */
  TICKET = 2,
  /** Vouchers in the shop, gems for a turn of its wheel or another order for a vase. */
  VOUCHERS_OR_GEMS = 3,
  EVENT_TICKET = 9,
  COINS = 66,
  GEMS = 99,
  /** Gems for three times the reward. */
  GEMS_TRIPLE = 100,
}
