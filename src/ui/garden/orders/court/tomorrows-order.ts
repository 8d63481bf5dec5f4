import { Configs } from '@/game/common/configs';
import type { GardenV2CourtOrderTaskRow } from '@/game/common/rows';

/** Columns that say whether an order is posted on that day, from Sunday on. */
const days = [
  'OdersOnly7',
  'OdersOnly1',
  'OdersOnly2',
  'OdersOnly3',
  'OdersOnly4',
  'OdersOnly5',
  'OdersOnly6',
] as const;

/** The row that takes the place of this order tomorrow, on this level of favour. */
export function tomorrowsOrder({ OrderID, OrderQuality }: GardenV2CourtOrderTaskRow, level: number) {
  const today = new Date(Zorv.timeSync.getServerTime() * 1000).getDay();
  const day = days[(today + 1) % days.length]!;
  return Configs.get('GardenV2CourtOrderTask')!.find(
    (row) => row.OrderQuality === OrderQuality && row.LeveL === level && row.OrderID === OrderID && row[day] === 1,
  );
}
