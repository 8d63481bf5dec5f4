import { type ArgumentsOf, UIManager } from '@/framework/ui/ui-manager';
import { UIName } from '@/game/common/vocabulary';
import type { GuideStepData } from '@/models/guide/guide-step-data';
import { GuideMaskType } from '@/ui/guide/ui-guide-mask-controller';

const SECONDS_TO_READ = 3;

/** Does what one kind of step says, then goes on. Not in use, like `GuideManager`, which has one for each kind. */
export abstract class BaseStepExecutor {
  abstract execute(step: GuideStepData, goOn: () => void): void | Promise<void>;

  protected async waitSync(seconds: number) {
    Zorv.Utility.lockScreen();
    await Zorv.Utility.waitSync(seconds);
  }

  protected openUI<Name extends UIName>(name: Name, ...args: ArgumentsOf<Name>) {
    return Zorv.uiManager.show(name, ...args);
  }

  protected closeUI(name: UIName) {
    return Zorv.uiManager.close(name);
  }
}

/** The next step may be a talk, too: it waits until this one has closed. */
export class DialogStepExecutor extends BaseStepExecutor {
  private goOn: (() => void) | null = null;

  constructor() {
    super();
    Zorv.eventManager.on(UIManager.EVENT_CLOSE, this.onEventUIClose, this);
  }

  destroy() {
    Zorv.eventManager.targetOff(this);
  }

  override execute(step: GuideStepData, goOn: () => void) {
    this.goOn = goOn;
    return this.openUI(UIName.DIALOG, step.getDialogId()!);
  }

  private onEventUIClose(name: string) {
    if (name !== UIName.DIALOG) return;
    const { goOn } = this;
    this.goOn = null;
    goOn?.();
  }
}

/** Somebody says something while the player goes on. */
export class TipStepExecutor extends BaseStepExecutor {
  override async execute({ config }: GuideStepData, goOn: () => void) {
    await this.openUI(UIName.GUIDE_MASK, { guideType: GuideMaskType.TALK, dialogId: Number(config!.ActionParam) });
    await Zorv.Utility.waitSync(SECONDS_TO_READ);
    await this.closeUI(UIName.GUIDE_MASK);
    goOn();
  }
}

export class DelayStepExecutor extends BaseStepExecutor {
  override async execute(_step: GuideStepData, goOn: () => void) {
    await this.waitSync(1);
    goOn();
  }
}
