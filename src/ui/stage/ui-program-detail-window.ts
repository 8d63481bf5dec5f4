/*
 * Draws one program as its controller hands it over. showDetails runs for the controller's
 * program, lets showProgram fill the common parts, and picks the pages for the actor's choice and
 * for the rewards. Programs with a star go on to showStar and showReward; the others end before
 * them.
 */
import type { PageController, UIButton, UILoader, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import type { RewardRecord } from '@/game/items/reward-record';
import { Utils } from '@/game/items/utils';
import type { StaffData } from '@/models/staff/staff-data';
import { StaffUtility } from '@/models/staff/staff-utility';
import { showProgram } from './show-program';
import { UIProgramDetailController } from './ui-program-detail-controller';

/**
 * The values are page numbers of StateCtrl, 0 to 2, so the order must match the pages of the
 * asset.
 */
enum State {
  CHOICE,
  LOCKED,
  OWNED,
}

export class UIProgramDetailWindow extends UIBaseWindow {
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('RewardCtrl') private rewardCtrl!: PageController;
  @uiChild('programDesc.lbText') private lbText!: UIText;
  @uiChild('lbIncome') private lbIncome!: UIText;
  @uiChild('actorProfilePicture.icon') private actorPicture!: UILoader;
  @uiChild('lbSpecRewardTitle') private lbSpecRewardTitle!: UIText;
  @uiChild('specReward') private specReward!: UIPanel;
  @uiChild('probabilityReward') private probabilityReward!: UIPanel;
  /**
   * The names told here must equal the event types in the controller's listNotificationInterests,
   * or a tap reaches no handler.
   */
  @uiChild({ name: 'btnGo', tells: 'btnGo_clicked' }) protected btnGo!: UIButton;
  @uiChild({ name: 'btnCompleted', tells: 'btnCompleted_clicked' }) protected btnCompleted!: UIButton;

  protected override _assetConfig = { pkgName: 'UIPerform', resName: 'ProgramDetail' };

  @bindable(UIProgramDetailController, 'program')
  protected showDetails({ program, selectActor }: UIProgramDetailController) {
    // Closing sets the program to null, which leaves nothing to draw.
    if (!program) return;
    const { baseCfg, isUnlock } = program;
    showProgram(this.view, program);
    // A given actor wins over the lock state: the window then asks for a choice even if the
    // program is locked.
    this.stateCtrl.page = selectActor ? State.CHOICE : isUnlock ? State.OWNED : State.LOCKED;
    this.rewardCtrl.page = baseCfg.Staff > 0 ? 0 : 1;
    this.lbText.text = I18n.t(baseCfg.Desc);
    // Rounds down after dividing by 100, so an addition of 1250 is shown as 12.
    this.lbIncome.fill({ nums: Math.floor(program.getAddition() / 100) });
    // Without a star, page 1 of RewardCtrl has been set already, and the fields below keep their
    // former content.
    if (baseCfg.Staff <= 0) return;
    this.showStar(baseCfg.Staff, selectActor);
    showReward(this.specReward, program.reward);
    // A program without a fixed reward hides this cell too, whatever its probability reward is.
    showReward(this.probabilityReward, program.reward && program.probabilityReward);
  }

  /** Shows the actor whose program it is. */
  private showStar(staffId: number, actor: StaffData | null) {
    // Only the star in person brings their own picture and name. For another actor, or none, both
    // are looked up by the staff id.
    const isHere = actor?.id === staffId;
    const picture = isHere ? actor.picture : StaffUtility.getFirstPictureById(staffId);
    this.actorPicture.url = Utils.iconOf(picture, 'Icons');
    this.lbSpecRewardTitle.fill({ name: isHere ? I18n.t(actor.name) : StaffUtility.getNameById(staffId) });
  }
}

function showReward(cell: UIPanel, reward: RewardRecord | null) {
  cell.visible = reward !== null;
  if (!reward) return;
  cell.controller('VipCtrl')!.page = 0;
  cell.controller('TypeCtrl')!.page = 1;
  cell.controller('EffectCtrl')!.page = 1;
  // Qualities count from 1 and pages from 0: quality 3 is page 2.
  cell.controller('QualityCtrl')!.page = Utils.getItemQualityById(reward.id) - 1;
  cell.child<UILoader>('icon')!.url = Utils.getItemIconByType(reward.id, reward.rewardType) ?? '';
  cell.child<UIText>('nums')!.text = `x${reward.nums}`;
}
