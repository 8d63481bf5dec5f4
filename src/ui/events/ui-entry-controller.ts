/*
 * Shows the announcement of an event and opens one of its windows from there: both buttons pass
 * through enter, which refuses with a message while isStart is false, and otherwise picks the
 * windows by the event's id, opens one and closes this window.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { I18n } from '@/game/common/i18n';
import { messages } from '@/game/widgets/messages';
import type { ActivityInfo } from '@/models/events/activity-info';
import { type Season, seasons } from './season';

/** Announces an event, and leads into it once it has begun. */
export class UIEntryController extends UIViewModel {
  activity: ActivityInfo | null = null;

  override listNotificationInterests() {
    return [
      { eventType: 'go', handler: () => this.enter((season, _event) => Zorv.uiManager.show(season.main)) },
      {
        eventType: 'details',
        handler: () => this.enter((season, event) => Zorv.uiManager.show(season.details, event)),
      },
    ];
  }

  override onShow(activity: ActivityInfo) {
    this.activity = activity;
  }

  private enter(open: (season: (typeof seasons)[Season], event: ActivityInfo) => void) {
    const { activity } = this;
    if (!activity?.isStart) {
      // A missing activity gets the same message as one that is not over yet.
      messages.toast(I18n.t(activity?.isOver ? 'KEY_ERRORCODE_89' : 'KEY_ERRORCODE_109'));
      return;
    }
    open(seasons[activity.id as Season], activity);
    this.closeUI();
  }
}
