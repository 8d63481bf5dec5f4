/*
 * Answers false whenever asked for its red point; keeps no state.
 */
import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';

@Injectable
export class GardenGrowingModel extends ModelBase {
  getRedPoint() {
    return false;
  }
}
