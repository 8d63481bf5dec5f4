/*
 * Shared handling of outfits that bring a skill: drawing their cells, opening the skill's details,
 * and leading the player to where an outfit can be had.
 */
import type { UILoader, UIPanel } from '@uikit';
import { I18n } from '@/game/common/i18n';
import { UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { messages } from '@/game/widgets/messages';
import { SkillData } from '@/models/skills/skill-data';
import { type StaffSkinData, StaffSkinState } from '@/models/staff/staff-skin-data';
import { JumpUtil } from '@/ui/jump-util';

/** An outfit that brings a skill. */
export function renderSkillSkin(skin: StaffSkinData, cell: UIPanel, isLocked: boolean, isNew: boolean) {
  cell.child<UILoader>('Icon')!.url = pictureOf(skin);
  cell.controller('LockCtrl')!.page = isLocked ? 1 : 0;
  cell.controller('TagCtrl')!.page = isNew ? 1 : 0;
}

/**
 * Rests on the numeric order of StaffSkinState, so a new state must be placed on the right side of
 * Unequipped.
 */
export const isActivated = ({ state }: StaffSkinData) => state >= StaffSkinState.Unequipped;

export function openSkill(skin: StaffSkinData) {
  // Calls for an outfit that has both a skill and a skill level; one without them fails here.
  const skill = new SkillData(skin.skillCfg!.ID, skin.skillLevelCfg!.Level);
  void Zorv.uiManager.show(UIName.SKILL_DETAILS, skill, pictureOf(skin));
}

/** Leads to where the outfit can be had, or tells if the player cannot go there now. */
export function seekSkin({ baseCfg: { Jump, GetWay } }: StaffSkinData) {
  // An offered target that has a GetWay text must also be open, otherwise the text is shown
  // instead. Without that text an offered target is jumped to even while it is not open.
  if (Jump && JumpUtil.isOffered(Jump) && (!GetWay || JumpUtil.isOpen(Jump))) JumpUtil.jump(Jump);
  else messages.toast(I18n.t(GetWay || 'KEY_TIPS_10'));
}

const pictureOf = ({ baseCfg }: StaffSkinData) => Utils.getIconURL(baseCfg.Skinpicture, 'Icons');
