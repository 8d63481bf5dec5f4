import { GameSystem } from '@/framework/game-system';
import { I18n } from '@/game/common/i18n';
import type { DialogueConfigRow } from '@/game/common/rows';
import { Utils } from '@/game/items/utils';
import { DinerModel } from '@/models/diners/diner-model';
import { StaffModel } from '@/models/staff/staff-model';

interface Speaker {
  icon: string;
  name: string;
}

const STAFF = 1;
const DINER = 2;

/** By `RoleType`: the player, and the two narrators. */
const narrators = [
  { icon: 'speaker_you', name: 'Master_Name_01' },
  { icon: 'speaker_maple', name: 'Master_Name_02' },
  { icon: 'speaker_finn', name: 'Master_Name_03' },
] as const;

export const narratorOf = ({ RoleType }: DialogueConfigRow) => narrators[RoleType] ?? narrators[2];

/** The player speaks from the left, everybody else from the right. */
export const isAtLeft = ({ RoleType }: DialogueConfigRow) => RoleType === 0;

/** A narrator stands in for an employee or a guest whom the player does not know. */
export function speakerOf(line: DialogueConfigRow): Speaker {
  const { icon, name } = ownerOf(line) ?? narratorOf(line);
  return { icon: Utils.getIconURL(icon, 'Icons'), name: I18n.t(name) };
}

function ownerOf({ Owner: [kind, id = 0] }: DialogueConfigRow): Speaker | null {
  if (kind === STAFF) {
    const staff = GameSystem.get(StaffModel).getStaffById(id);
    return staff && { icon: staff.picture, name: staff.name };
  }
  const diner = kind === DINER ? GameSystem.get(DinerModel).getDinerById(id) : undefined;
  return diner ? { icon: diner.baseCfg.Icon, name: diner.baseCfg.Name } : null;
}
