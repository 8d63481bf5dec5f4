import type { UIRect } from '@uikit';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { Configs } from '@/game/common/configs';
import type { DialogueConfigRow } from '@/game/common/rows';

/** The pages of the window's `GuideCtrl`. */
export enum GuideMaskType {
  /** The screen is dark but for the target, and somebody says why. */
  SPOKEN,
  /** Somebody says something while the player goes on. */
  TALK,
  /** Like the first type, but without text. */
  SILENT,
}

export enum HandPlace {
  ABOVE,
  BELOW,
}

export interface GuideMaskOptions {
  guideType: GuideMaskType;
  /** Where the hand is. By default it hides as little as it can of what can be read. */
  dir?: HandPlace;
  /** What is left free, global. */
  globalRect?: UIRect;
  /** Asked at every frame: the hole follows a target that moves, and the mask ends with one that is gone. */
  follow?: () => UIRect | null;
  dialogId?: number;
  /** Hears at once that the line is shown. */
  callback?: () => void;
}

export class UIGuideMaskController extends UIViewModel {
  globalRect: UIRect | null = null;
  dialogCfg: DialogueConfigRow | null = null;
  // The window reads the rest when the type arrives: it stands last.
  dir: HandPlace | undefined;
  follow: (() => UIRect | null) | null = null;
  callback: (() => void) | null = null;
  guideType = GuideMaskType.SPOKEN;

  override onShow({ guideType, dir, globalRect, follow, dialogId, callback }: GuideMaskOptions) {
    this.dir = dir;
    this.follow = follow ?? null;
    this.globalRect = globalRect ?? follow?.() ?? null;
    this.callback = callback ?? null;
    this.dialogCfg = dialogId ? Configs.get('DialogueConfig', dialogId) : null;
    this.guideType = guideType;
  }

  override onClose() {
    this.dialogCfg = null;
    this.follow = null;
    this.callback = null;
  }
}
