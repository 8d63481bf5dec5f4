import type { StaffData } from '@/models/staff/staff-data';
import { postsFor } from '@/services/staff-posts';

export enum Advice {
  VACANCY,
  BETTER,
  NONE,
}

/** What speaks for giving somebody a post: one is free, or who has it is less able. */
export function adviceAbout(staff: StaffData) {
  const slots = postsFor(staff);
  if (slots.some((slot) => slot.isEmpty())) return Advice.VACANCY;
  return slots.some((slot) => slot.staff!.initialScore < staff.initialScore) ? Advice.BETTER : Advice.NONE;
}
