import type { ActivityFuncInfo } from '@/models/events/activity-func-info';
import { tellIfLong } from '@/services/awaited-answer';

/** Asks how a function of an event stands. Only the first time, its page has to wait: later it shows what is known meanwhile. */
export async function fillPage({ isTold }: ActivityFuncInfo, ask: () => Promise<unknown>) {
  if (isTold) void tellIfLong(ask);
  else await ask();
}
