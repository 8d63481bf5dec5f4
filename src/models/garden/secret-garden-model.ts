import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';

@Injectable
export class SecretGardenModel extends ModelBase {
  /** Whether a plot of an unlocked land is empty. */
  canPlanted() {
    return false;
  }

  /** Whether a flower is in bloom. */
  canHarvestable() {
    return false;
  }

  /** The unlocked flowers. */
  getFlowers(): object[] {
    return [];
  }
}
