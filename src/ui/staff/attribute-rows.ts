/*
 * Describes somebody as a list of lines and draws each line into a cell. attributeRows puts the
 * quality first, the job second and one line per stat after them. renderAttribute then goes by the
 * presence of a quality to choose between medal and text.
 */
import type { UILoader, UIPanel, UIText } from '@uikit';
import { I18n } from '@/game/common/i18n';
import type { StaffRow } from '@/game/common/rows';
import { RoomType } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import type { StatData } from '@/models/skills/stat-data';

/** A line about somebody, with a text or a medal. */
export interface AttributeRow {
  icon: string;
  /** A text key. */
  name: string;
  value?: string;
  quality?: number;
}

const rooms: Partial<Record<RoomType, string>> = {
  [RoomType.KITCHEN]: 'KEY_FURNITURE_TYPE_10',
  [RoomType.BBQ]: 'FUN_NAME_10',
  [RoomType.GARDEN]: 'FUN_NAME_24',
};

/** Quality, job and stats. */
export function attributeRows(quality: number, { ClassName, Room }: StaffRow, stats: readonly StatData[]) {
  // Both parts are text keys, so the job reads like "Waiter (Kitchen)" in the player's language.
  const job = `${I18n.t(ClassName)} (${I18n.t(rooms[Room as RoomType]!)})`;
  const rows: AttributeRow[] = [
    { icon: Utils.getIconURL('icon_medal', 'UIEmployee'), name: 'Key_StaffNewUE01', quality },
    { icon: Utils.getIconURL('icon_yuangong', 'UIRestaurant'), name: 'Key_StaffNewUE02', value: job },
  ];
  return rows.concat(
    stats.map(({ baseCfg, string }) => ({
      icon: Utils.getIconURL(baseCfg!.IconName, 'UIEmployee'),
      name: baseCfg!.Name,
      value: string,
    })),
  );
}

export function renderAttribute({ icon, name, value = '', quality }: AttributeRow, cell: UIPanel) {
  // A quality of 0 counts as none, like a missing one, and gives the text page.
  cell.controller('TypeCtrl')!.page = quality ? 1 : 0;
  cell.child<UILoader>('icon')!.url = icon;
  cell.child<UIText>('lbName')!.text = I18n.t(name);
  cell.child<UIText>('lbCurrentValue')!.text = value;
  // Qualities count from 1 and pages from 0, so quality 5 turns to page 4.
  if (quality) cell.controller('quality.QualityCtrl')!.page = quality - 1;
}
