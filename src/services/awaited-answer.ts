import { scheduler } from '@engine/scheduler';
import { singleton } from '@/framework/singleton';
import { I18n } from '@/game/common/i18n';
import { NetHttpApi } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { WaitingForNext } from '@/game/widgets/waiting-for-next';

/** Seconds between two looks at what the player waits for: at the second he wonders whether his tap has counted. */
const LOOK = 0.5;
/** The game asks for these while it runs, whatever the player does; also for what he has paid for long ago. */
const ASKED_BY_ITSELF: readonly NetHttpApi[] = [
  NetHttpApi.SHOP_ORDER_REWARD,
  NetHttpApi.DISH_SELL,
  NetHttpApi.NEW_CUSTOMER_UPDATE_CLIENT_CUSTOM_DATA,
  NetHttpApi.HEARTBEAT,
  NetHttpApi.GET_RED_POINT,
];

/** Those who have waited long. One sign speaks for all of them. */
class LongWaits extends Set<AwaitedAnswer> {}

/**
 * Made before something is asked of the server: who waits long for the answer is told so until it has come. Questions and videos that
 * come first are no waiting.
 */
export class AwaitedAnswer {
  private isSeen = false;
  private readonly timer = scheduler.every(LOOK, () => this.look());

  /** `isQuiet`: somebody else tells the player already. `listOpen`: paths of the requests that count, by default all from now on. */
  constructor(
    private readonly isQuiet: () => boolean,
    private readonly listOpen = NetRequest.getInstance().follow(),
  ) {}

  /** Also for whoever taps again meanwhile. */
  tell() {
    if (this.isLong && this.isOpen) messages.toast(I18n.t('KEY_WINDOW_AWAITED'), true);
  }

  end() {
    this.timer.cancel();
    this.fallSilent();
  }

  private get isLong() {
    return singleton(LongWaits).has(this);
  }

  private get isOpen() {
    return this.listOpen().some((path) => !ASKED_BY_ITSELF.includes(path));
  }

  private look() {
    const wasSeen = this.isSeen;
    this.isSeen = this.isOpen;
    if (!this.isSeen) this.fallSilent();
    // What covers the screen says it, but perhaps not as long.
    if (!this.isSeen || !wasSeen || this.isLong || WaitingForNext.isShown || this.isQuiet()) return;
    singleton(LongWaits).add(this);
    this.tell();
  }

  private fallSilent() {
    const waits = singleton(LongWaits);
    if (waits.delete(this) && !waits.size) messages.endToast(I18n.t('KEY_WINDOW_AWAITED'));
  }
}

/** For requests with a lock of their own; others are made through `oneAtATime`. */
export async function tellIfLong<T>(work: () => Promise<T>, listOpen?: () => NetHttpApi[]): Promise<T> {
  const answer = new AwaitedAnswer(() => false, listOpen);
  try {
    return await work();
  } finally {
    answer.end();
  }
}
