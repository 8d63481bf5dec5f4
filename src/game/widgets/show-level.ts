import type { UIButton, UIPanel } from '@uikit';

const LEVELS_IN_GROUP = 3;

/** Shows a restaurant level on a `LevelBadge`: its group from 0, and one to three stars. */
export function showLevel(badge: UIPanel, level: number) {
  const group = badge.controller('Lv');
  const stars = badge.controller('StarLv');
  if (group) group.page = Math.ceil(level / LEVELS_IN_GROUP) - 1;
  if (stars) stars.page = level % LEVELS_IN_GROUP || LEVELS_IN_GROUP;
}

/** A badge that does not call for a tap. */
export function showStill(badge: UIButton, level: number) {
  showLevel(badge, level);
  badge.controller('UpgradeCtrl')!.page = 1;
  for (const name of ['0', 'UpGrade']) badge.transition(name).stop();
}
