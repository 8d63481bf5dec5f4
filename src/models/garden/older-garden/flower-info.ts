/** A flower, as the earlier garden names it. Not in use: the garden has `FlowerData`. */
export class FlowerInfo {
  flowerId = 0;
}
