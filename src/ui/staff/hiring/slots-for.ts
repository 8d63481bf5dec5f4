import { GameSystem } from '@/framework/game-system';
import type { StaffData } from '@/models/staff/staff-data';
import { StaffModel } from '@/models/staff/staff-model';

/** The open places where somebody like that may work. */
export const slotsFor = ({ baseCfg, id }: StaffData) =>
  GameSystem.get(StaffModel).getStaffSlotsByType(baseCfg.Room, id);
