import type { StageSlotOrder } from '@/game/common/records';
import type { StaffData } from '@/models/staff/staff-data';
import type { PerformProgramData } from '@/models/stage/perform-program-data';

/** Asks for a show. The server says how long it takes and what it earns. */
export const orderOf = (id: number, { objectId }: StaffData, program: PerformProgramData): StageSlotOrder => ({
  id,
  actorUniqueId: objectId,
  showTime: 0,
  programId: program.id,
  estimatedRevenueList: [],
});
