/*
 * Finds the next outfit that brings a skill, works out the stats before and after it, and puts
 * both into fields that the window draws. A tap on the button either leads to where the outfit can
 * be had or sends a request to activate it. Once the reply is there, the window closes if no
 * promotion is left. The rewards then follow at once, or after the quality window if the promotion
 * raised the quality.
 */
import { I18n } from '@/game/common/i18n';
import { UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import type { StaffData } from '@/models/staff/staff-data';
import { StaffSkinData, StaffSkinState } from '@/models/staff/staff-skin-data';
import { oneAtATime } from '@/services/one-at-a-time';
import { promisedStats } from '@/ui/staff/promised-stats';
import { openSkill, seekSkin } from '@/ui/staff/skill-skins';
import { noSteps, type StatSteps, shownStats } from '@/ui/staff/stat-steps';
import { UIStaffCardController } from '@/ui/staff/ui-staff-card-controller';

/** What somebody becomes with the next outfit that brings a skill. */
export class UIStaffPromotionController extends UIStaffCardController {
  /** Stats now, and after the promotion with all stars. */
  staffAttrList: StatSteps = noSteps;
  nextStaff: StaffSkinData | null = null;
  staffSkillsSkin: readonly StaffSkinData[] = [];
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      ...super.listNotificationInterests(),
      { eventType: 'btn_promotion', handler: this.onBtnPromotionClicked },
      { eventType: 'skill', handler: this.onSkillClicked },
    ];
  }

  override onShow(staff: StaffData) {
    this.open(staff);
  }

  override onClose() {
    super.onClose();
    this.nextStaff = null;
    this.staffSkillsSkin = [];
  }

  /** Keeps the last state on the screen while the window closes after the final promotion. */
  protected override display(staff: StaffData) {
    // The check stands before any field is written, so with no outfit left nextStaff keeps its
    // last value, which the window reads as not null.
    const next = staff.getNextSkillSkin();
    if (!next) return;
    super.display(staff);
    this.staffAttrList = {
      current: shownStats(staff, staff.baseStats.values()),
      next: promisedStats(staff.id, next.baseCfg.Quality, staff),
    };
    this.nextStaff = next;
    this.staffSkillsSkin = staff.calculateStaffSkillsSkin();
  }

  private onBtnPromotionClicked() {
    const skin = this.nextStaff;
    // An outfit in state None cannot be activated yet, so the tap looks for a way to get it; every
    // other state goes on to the request.
    if (skin?.state === StaffSkinState.None) seekSkin(skin);
    else if (skin) void this.once(() => this.promote(this.staffData!, skin));
  }

  private async promote(staff: StaffData, { id }: StaffSkinData) {
    // Read before the request, because staff has changed by the time the reply is handled; the old
    // quality is compared below and the old outfit id builds the picture of before.
    const { quality, usedSkinId } = staff;
    const { view } = this;
    const reply = await NetRequest.getInstance().reqStaffSkinActive(id);
    if (!reply) return;
    // Asked after the reply, so it tells whether a further promotion is left once this one counts.
    if (!staff.hasPromotion()) this.closeUI(view);
    const showRewards = () => void Utils.showRewards(reply.rewardChangeInfo);
    // With the quality unchanged there is no upgrade to show. Otherwise showRewards goes along as
    // the last argument and runs when the quality window closes.
    if (staff.quality === quality) showRewards();
    else {
      const before = new StaffSkinData(usedSkinId);
      await Zorv.uiManager.show(UIName.STAFF_QUALITY_UPGRADE, before, staff.usedSkin!, staff.quality, showRewards);
    }
  }

  private onSkillClicked(skin: StaffSkinData) {
    // The toast does not replace the details: they open for an outfit the player lacks as well.
    if (skin.state === StaffSkinState.None) messages.toast(I18n.t('Key_StaffNewUE03'));
    openSkill(skin);
  }
}
