import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';

@Injectable
export class PerformModel extends ModelBase {
  /** Whether a program can be upgraded. */
  getRedDot() {
    return false;
  }

  /** The player's programs but for those ids. */
  getUnlockPrograms(_withoutIds: readonly number[]): { level: number }[] {
    return [];
  }
}
