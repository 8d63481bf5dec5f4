import { I18n } from '@/game/common/i18n';
import type { ActivityBaseInfo } from '@/models/events/activity-base-info';

/** First and last day of an event as text. */
export function eventDates({ startTime, endTime }: ActivityBaseInfo) {
  return I18n.t('KEY_UI_016', ...[startTime, endTime].map(Zorv.Utility.timestampToDate));
}
