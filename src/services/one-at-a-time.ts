import { scheduler } from '@engine/scheduler';
import { I18n } from '@/game/common/i18n';
import { NetHttpApi } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { WaitingForNext } from '@/game/widgets/waiting-for-next';

/** Seconds between two looks at what the player waits for: at the second he wonders whether his tap has counted. */
const LOOK = 0.5;
/** The restaurant asks for these while it runs, whatever the player does. */
const ASKED_BY_ITSELF: readonly string[] = [
  NetHttpApi.DISH_SELL,
  NetHttpApi.NEW_CUSTOMER_UPDATE_CLIENT_CUSTOM_DATA,
  NetHttpApi.HEARTBEAT,
];

/**
 * The lock against double taps, for everything that pays: `const once = oneAtATime(); await once(() => request())`. What is
 * asked for while another request runs is dropped and gives undefined. Whatever the outcome, the next one may run. Rows that are
 * paid for one by one do not wait for each other: `once(() => request(row.id), row.id)`. Who waits long for the server is told
 * so, and again when he taps meanwhile. Questions and videos that come first are no waiting.
 */
export function oneAtATime() {
  const running = new Map<unknown, () => void>();
  return async <T>(work: () => Promise<T>, row?: unknown): Promise<T | undefined> => {
    const tellAgain = running.get(row);
    if (tellAgain) {
      tellAgain();
      return undefined;
    }
    const listAwaited = Zorv.netManager.follow();
    const isAwaited = () => listAwaited().some((path) => !ASKED_BY_ITSELF.includes(path));
    let isSeen = false;
    let isLong = false;
    const tellIfLong = () => {
      if (isLong && isAwaited() && !WaitingForNext.isShown) messages.toast(I18n.t('KEY_WINDOW_AWAITED'));
    };
    const endTelling = () => {
      if (isLong) messages.endToast(I18n.t('KEY_WINDOW_AWAITED'));
      isLong = false;
    };
    const timer = scheduler.every(LOOK, () => {
      const wasSeen = isSeen;
      isSeen = isAwaited();
      if (!isSeen) endTelling();
      if (!isSeen || !wasSeen || isLong) return;
      isLong = true;
      // Once for all rows.
      if (running.values().next().value === tellIfLong) tellIfLong();
    });
    running.set(row, tellIfLong);
    try {
      return await work();
    } finally {
      timer.cancel();
      endTelling();
      running.delete(row);
    }
  };
}
