import { RoomType } from '@/game/common/vocabulary';
import { StatType } from '@/models/skills/stat-type';

/** What makes training cheaper, by the room in which somebody works. */
export const trainingDiscounts: Readonly<Record<number, StatType>> = {
  [RoomType.KITCHEN]: StatType.StaffUp,
  [RoomType.BBQ]: StatType.BQQStaffUp,
  [RoomType.GARDEN]: StatType.GardenStaffUp,
};
