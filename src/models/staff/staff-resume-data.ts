/*
 * Pairs the hiring flags of a résumé with the candidate it describes, built from the same employee
 * entry.
 */
import type { Employee } from '@/game/common/records';
import { StaffData } from './staff-data';

export interface Resume {
  isHired: boolean;
  isEverHired: boolean;
  baseInfo: Employee;
}

export class StaffResumeData {
  staff: StaffData | undefined;
  isHired = false;
  /** This very candidate has been hired, and may have left again. */
  isEverHired = false;

  constructor(resume?: Resume) {
    if (resume) this.update(resume);
  }

  update({ isHired, isEverHired, baseInfo }: Resume) {
    this.isHired = isHired;
    this.isEverHired = isEverHired;
    // Later updates go into the existing StaffData, so baseInfo should describe the same person.
    if (this.staff) this.staff.update(baseInfo);
    else this.staff = new StaffData(baseInfo.staffId, baseInfo.uniqueId, baseInfo);
  }
}
