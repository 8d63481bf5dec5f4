import { scheduler } from '@engine/scheduler';
import { I18n } from '@/game/common/i18n';
import { messages } from '@/game/widgets/messages';
import { WaitingForNext } from '@/game/widgets/waiting-for-next';

/** Seconds after which a player wonders whether his tap has counted. */
const PATIENCE = 1;

/**
 * The lock against double taps, for everything that pays: `const once = oneAtATime(); await once(() => request())`. What is
 * asked for while another request runs is dropped and gives undefined. Whatever the outcome, the next one may run. Who waits long
 * for the server is told so, and again when he taps meanwhile.
 */
export function oneAtATime() {
  let tellIfLong: (() => void) | null = null;
  return async <T>(work: () => Promise<T>): Promise<T | undefined> => {
    if (tellIfLong) {
      tellIfLong();
      return undefined;
    }
    const isAwaited = Zorv.netManager.followNext();
    let isLong = false;
    tellIfLong = () => {
      if (isLong && isAwaited() && !WaitingForNext.isShown) messages.toast(I18n.t('KEY_WINDOW_AWAITED'));
    };
    const timer = scheduler.after(PATIENCE, () => {
      isLong = true;
      tellIfLong?.();
    });
    try {
      return await work();
    } finally {
      timer.cancel();
      tellIfLong = null;
    }
  };
}
