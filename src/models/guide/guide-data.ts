import { Configs } from '@/game/common/configs';
import { kept } from '@/models/kept';
import { GuideStepData } from './guide-step-data';

export enum GuideTriggerType {
  ENTER_GAME = 'enter_game',
  OPEN_UI = 'open_ui',
  UNLOCK_FUNC = 'unlock_func',
}

/** A guide that stands in the tables. */
export class GuideData {
  /** Step recorded on the server. */
  stepId = 0;
  /** Index of the current step. */
  stepIndex = 0;

  constructor(readonly id: number) {}

  @kept get config() {
    return Configs.get('Guide', this.id)!;
  }

  @kept get steps() {
    return this.config.Steps.map((id) => new GuideStepData(id));
  }

  /** Whether it has reached its last step. */
  isComplete() {
    return this.stepIndex >= this.steps.length - 1;
  }
}
