import { Configs } from '@/game/common/configs';
import { kept } from '@/models/kept';

export enum GuideStepActionType {
  DIALOG = 'dialog',
  FORCE = 'force',
  FORCE_TIP = 'force_tip',
  TIP = 'tip',
}

/** One step of a guide that stands in the tables. */
export class GuideStepData {
  callback: (() => void) | null = null;

  constructor(readonly stepId: number) {}

  @kept get config() {
    return Configs.get('GuideStep', this.stepId);
  }

  get actionType() {
    return this.config?.ActionType as GuideStepActionType | undefined;
  }

  /** Undefined for a step that is no dialogue. */
  getDialogId() {
    return this.actionType === GuideStepActionType.DIALOG ? Number(this.config!.ActionParam) : undefined;
  }
}
