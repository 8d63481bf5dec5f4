/** A flower, as the earlier garden names it. */
export class FlowerInfo {
  flowerId = 0;
}
