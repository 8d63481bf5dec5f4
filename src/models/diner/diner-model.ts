import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import type { DinerType } from '@/game/common/vocabulary';

@Injectable
export class DinerModel extends ModelBase {
  /** The diners of that type whom the player has met. */
  getDinersByType(_type: DinerType): { id: number; baseCfg: { Plot: number[] } }[] {
    return [];
  }

  /** How many of the diner's favourite dishes the player owns. */
  getDishCountById(_dinerId: number) {
    return 0;
  }
}
