import type { UILoader, UIPanel, UIText } from '@uikit';
import { Utils } from '@/game/items/utils';
import type { StickFlowerConditionInfo } from '@/models/garden/orders/stick-flower-condition-info';

/** How the cell of a flower stands to its order. */
export enum WantedState {
  ENOUGH = 0,
  SHORT = 1,
  /** It is in the vase already. */
  GIVEN = 2,
  /** Its kind has to be bought first. */
  UNKNOWN = 3,
}

/** A flower that an order asks for, and how many of it the bag has for this row. */
export interface WantedFlower {
  flower: StickFlowerConditionInfo;
  held: number;
}

/** A flower in several rows of one order counts, in each later row, only what the earlier ones leave over. */
export function shareFlowers(flowers: readonly StickFlowerConditionInfo[]): WantedFlower[] {
  const left = new Map<number, number>();
  return flowers.map((flower) => {
    const held = left.get(flower.id) ?? Utils.getItemNums(flower.id);
    left.set(flower.id, Math.max(0, held - flower.nums));
    return { flower, held };
  });
}

/** Flowers of a filled order: none counts as missing, whatever the bag holds now. */
export function givenFlowers(flowers: readonly StickFlowerConditionInfo[]): WantedFlower[] {
  return flowers.map((flower) => ({ flower, held: flower.nums }));
}

export const isEnough = ({ flower, held }: WantedFlower) => held >= flower.nums;

/** `shown`: what stands before the number that is needed. */
export function showWanted(cell: UIPanel, { id, nums }: StickFlowerConditionInfo, shown: number, state: WantedState) {
  cell.child<UILoader>('icon')!.url = Utils.getItemIconById(id);
  cell.child<UIText>('lbName')!.text = Utils.getItemNameById(id);
  cell.child<UIText>('lbNeed')!.fill({ num1: shown, num2: nums });
  cell.controller('QualityCtrl')!.page = frameOf(id);
  cell.controller('StateCtrl')!.page = state;
  cell.controller('ChooseCtrl')!.page = 0;
}

/** Flowers have four frames. */
function frameOf(id: number) {
  return Math.min(3, Math.max(0, Utils.getItemQualityById(id) - 2));
}
