/*
 * Plays the app around the game. What the game sends goes to the desk, which decides the manner;
 * the reply comes back through onMessage under the same method name. On iOS there is also a video
 * plugin, which reports through its own onEvent.
 */
import type { NativeHost, Updater, VideoPlugin } from '@engine/host';
import type { Desk } from './desk';

/**
 * Has the members that either channel looks for, so one account serves both.
 */
const account = {
  openId: 'simulated',
  tokenType: 'mac',
  macKey: 'simulated-key',
  macAlgorithm: 'hmac-sha-1',
  kid: 'simulated-kid',
  quickUid: 'simulated',
  quickToken: 'simulated-token',
};

/** The data that come with a success. */
const data: Record<string, object> = {
  Login: account,
  LoginStatus: account,
  LoginApple: { userIdentifier: 'simulated-apple', identityToken: 'simulated-token' },
};

/** Reports get no answer. */
const isReport = (method: string) => method.startsWith('Report');

/** What surrounds the game in an app. */
export class SimulatedApp implements NativeHost {
  onMessage: NativeHost['onMessage'] = null;
  readonly writableFolder = '';
  searchPaths: readonly string[] = [];
  readonly videos?: VideoPlugin;

  constructor(
    private readonly desk: Desk,
    isIos: boolean,
  ) {
    if (isIos) this.videos = new SimulatedVideos(desk);
  }

  send(method: string, text?: string) {
    // Only objects are parsed; a bare text such as the role id of ReportLogin is noted as it is.
    const argument = text?.startsWith('{') ? JSON.parse(text) : text;
    if (isReport(method)) return this.desk.note(method, argument);
    // The data are a JSON text within the JSON reply, and they come with a failure code too.
    const reply = (code: number) =>
      this.onMessage?.(method, JSON.stringify({ code, data: JSON.stringify(data[method] ?? {}) }));
    // A grant from the desk only lets the customer decide: a payment he declines still gives code
    // 1. These two replies come after a promise, the others during send itself.
    const grant = () => {
      if (method === 'Payment') void this.desk.customer.pay(argument.orderId).then((isPaid) => reply(isPaid ? 0 : 1));
      else if (method === 'RewardedVideoAd') void this.desk.customer.watch().then((isSeen) => reply(isSeen ? 0 : 1));
      else reply(method === 'checkForceUpdate' ? 1 : 0);
    };
    // For checkForceUpdate the codes are reversed, since 1 announces an update.
    this.desk.receive(method, argument, grant, () => reply(method === 'checkForceUpdate' ? 0 : 1));
  }

  readFile() {
    return undefined;
  }

  removeFolder() {}

  createUpdater(): Updater {
    return new NoUpdates();
  }
}

class NoUpdates implements Updater {
  readonly localVersion = '1.0.0.0';
  readonly searchPaths = [];
  onEvent: Updater['onEvent'] = null;

  setManifest() {}
  download() {}

  check() {
    this.onEvent?.('upToDate', 0, 0);
  }
}

class SimulatedVideos implements VideoPlugin {
  onEvent: VideoPlugin['onEvent'] = null;

  constructor(private readonly desk: Desk) {}

  start() {}
  keepLoaded() {}
  enterScenario() {}

  isLoaded() {
    // Looks at the manner without noting a call. Only 'grant' counts as loaded, so 'late' and
    // 'twice' do not.
    return this.desk.mannerOf('loadVideo') === 'grant';
  }

  show(placement: string, scenario: string) {
    // The order is started, rewarded, closed. A video left early skips rewarded, and one that does
    // not play ends with notPlayed alone.
    const end = async (isPlayed: boolean) => {
      this.onEvent?.(isPlayed ? 'started' : 'notPlayed', placement);
      if (!isPlayed) return;
      if (await this.desk.customer.watch()) this.onEvent?.('rewarded', placement);
      this.onEvent?.('closed', placement);
    };
    this.desk.receive(
      'showVideo',
      { placement, scenario },
      () => end(true),
      () => end(false),
    );
  }
}
