/*
 * Adds a look at the goods to the timed gift controller. The special window sends
 * experience_clicked, and the gift then decides what opens: the details of a diner, a preview of
 * furniture or the skill of an outfit. Payment and closing stay with the base class.
 */
import type { INotification } from '@/framework/ui/ui-view-model';
import { Configs } from '@/game/common/configs';
import { RewardsTypeItem, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { DinerData } from '@/models/diners/diner-data';
import { SkillData } from '@/models/skills/skill-data';
import { TimeLimitGiftType } from '@/models/time-limit-gift/time-limit-gift-data';
import { UITimeLimitGiftController } from './ui-time-limit-gift-controller';

/** A gift about one person, dish or piece of furniture, which the player can look at before. */
export class UISpecialTimeLimitGiftController extends UITimeLimitGiftController {
  override listNotificationInterests(): INotification[] {
    // The inherited entries must stay in the list, or the buy button would have no handler.
    return [
      ...super.listNotificationInterests(),
      { eventType: 'experience_clicked', handler: this.onExperienceClicked },
    ];
  }

  private onExperienceClicked() {
    const { config, itemInfos } = this.gift!;
    // The cast only quiets the type check: the gift needs at least one reward, as taking id from
    // undefined throws.
    const [{ id, rewardType }] = itemInfos as [(typeof itemInfos)[0]];
    if (rewardType === RewardsTypeItem.DINER)
      void Zorv.uiManager.show(UIName.DINER_AND_STAFF_DETAILS, new DinerData(id));
    else if (config?.GiftType === TimeLimitGiftType.FURNITURE) void Zorv.uiManager.show(UIName.FURNITURE_PREVIEW, id);
    else this.showSkill(config?.SkillIcon ?? '');
  }

  /** Shows the skill of the outfit in the picture. */
  private showSkill(icon: string) {
    const outfit = Configs.get('EmployeeSkin', 'SkinIcon', icon);
    const skill = Configs.get('SkillLevel', outfit?.Skills[0] ?? 0);
    // Without an outfit the skill is looked up with id 0. If either of the two is missing, nothing
    // opens.
    if (!outfit || !skill) return;
    const picture = Utils.getIconURL(outfit.Skinpicture, 'Icons');
    void Zorv.uiManager.show(UIName.SKILL_DETAILS, new SkillData(skill.SkillId, skill.Level), picture);
  }
}
