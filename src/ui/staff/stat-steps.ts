import type { UIList, UILoader, UIPanel, UIText } from '@uikit';
import { I18n } from '@/game/common/i18n';
import type { StaffRow } from '@/game/common/rows';
import { RoomType, StaffType } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import type { StatData } from '@/models/skills/stat-data';
import { StatType } from '@/models/skills/stat-type';
import type { StaffData } from '@/models/staff/staff-data';
import { StaffUtility } from '@/models/staff/staff-utility';

/** Somebody's stats now, and after the step that a window offers. */
export interface StatSteps {
  current: readonly StatData[];
  next: readonly StatData[];
}

enum Row {
  GROWS,
  STAYS,
  WITH_ALL_STARS,
}

export const noSteps: StatSteps = { current: [], next: [] };

/** Performers and people in the garden do not walk, so nothing is said about how fast they do. */
export const isOfNoUse = ({ Class, Room }: StaffRow, stat: StatType) =>
  stat === StatType.MoveSpeed && (Class === StaffType.ACTOR || Room === RoomType.GARDEN);

export function shownStats({ baseCfg }: StaffData, stats: Iterable<StatData>) {
  return [...stats].filter((stat) => stat.baseCfg?.IsShow === 1 && !isOfNoUse(baseCfg, stat.id));
}

interface Look {
  /** The step leads to all stars. */
  isTop?: boolean;
  /** Text keys of stats that have another name here. */
  names?: Partial<Record<StatType, string>>;
}

export function showSteps(list: UIList<StatData>, { current, next }: StatSteps, look: Look = {}) {
  const after = (stat: StatData) => next.find(({ id }) => id === stat.id);
  list.renderer = (stat, cell) => showStep(cell, stat, after(stat), look);
  list.items = current;
}

function showStep(cell: UIPanel, stat: StatData, next: StatData | undefined, { isTop, names }: Look) {
  cell.child<UILoader>('icon')!.url = Utils.getIconURL(stat.baseCfg!.IconName);
  cell.child<UIText>('lbName')!.text = I18n.t(names?.[stat.id] ?? stat.baseCfg!.Name);
  cell.child<UIText>('lbCurrentValue')!.text = stat.string;
  const grows = !!next && next.string !== stat.string;
  cell.controller('StateCtrl')!.page = !grows ? Row.STAYS : isTop ? Row.WITH_ALL_STARS : Row.GROWS;
  cell.child<UIText>('lbNextValue')!.text = next?.string ?? '';
  cell.child<UIText>('lbAddValue')!.text = next ? StaffUtility.caleStatDiff(stat, next) : '';
}
