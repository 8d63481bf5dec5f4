/*
 * Sends what happens in the game to an analytics client. `initialize` creates the client, waits
 * for its answer and keeps it only after a success. The reports then go through `report`, which
 * does nothing without a client and catches what a call throws; `count` goes to `event` instead,
 * which the subclass defines. Reports made before `initialize` has its answer are lost, not
 * queued.
 */
import type { LoggerParameters } from '@/game/channel/app-config';
import { Logger, type Properties } from '@/game/channel/logger';
import { firstAnswer, SOON } from '@/platform/first-answer';
import { analyticsSdks, type GravityClient } from './analytics-sdks';

/** Reports to the analytics software that the build of a mini-game brings. Until that has started, reports are dropped. */
export abstract class MiniGameLogger extends Logger {
  /** Where the player comes from, for the analytics. */
  protected abstract readonly channel: string;
  protected abstract readonly payMethod: string;
  private client: GravityClient | null = null;

  /** Completes in any case. What goes wrong is not shown: it could quote a key. */
  override async initialize(params: LoggerParameters) {
    await super.initialize(params);
    try {
      // Throws when the build has brought no analytics software; the catch below then leaves the
      // client null.
      const client = this.createClient(params);
      if (await isReady(client, params)) this.client = client;
    } catch {}
    console.log(`GravityAnalytics initialization ${this.client ? 'success' : 'failed'}: `);
    this.report((client) => client.userSet({ user_role_id: params.name, channel: this.channel }));
  }

  protected createClient({ accessToken, clientId, debugMode }: LoggerParameters, settings?: object) {
    const { GravityAnalyticsAPI } = analyticsSdks();
    // `settings` comes last, so a subclass can add to these values or replace them.
    const client = new GravityAnalyticsAPI!({ accessToken, clientId, name: 'ge', debugMode, ...settings });
    client.setupAndStart();
    return client;
  }

  /** No report can stop the game. */
  protected report(send: (client: GravityClient) => void) {
    try {
      if (this.client) send(this.client);
    } catch {
      console.log(`[${this.channel}] A report has failed`);
    }
  }

  register() {
    this.report((client) => client.registerEvent());
  }

  login(roleId: string) {
    this.report((client) => client.login(roleId));
  }

  pay(amount: number, currency: string, orderId: string, reason: string) {
    this.report((client) => client.payEvent(amount, currency, orderId, reason, this.payMethod));
  }

  tutorial(step_id: number) {
    this.report((client) => client.track('$TutorialFinish', { step_id }));
  }

  count(name: string, user_count: number) {
    this.event(name, { user_count });
  }

  abstract override event(name: string, properties?: Properties): void;
}

function isReady(client: GravityClient, { name, version, openid }: LoggerParameters) {
  return new Promise<boolean>((resolve) => {
    // A client that stays silent counts as not ready, so `initialize` cannot hang on it.
    const first = firstAnswer(SOON, () => resolve(false));
    const player = { name, version: numberOf(version), openid, enable_sync_attribution: false };
    client.initialize(player).then(
      first(() => resolve(true)),
      first(() => resolve(false)),
    );
  });
}

/** 1.2.3.4 is 10203. */
function numberOf(version: string) {
  // Absent parts are 0 and a fourth is ignored: 1.2 gives 10000 + 200 + 0 = 10200. Order holds
  // while minor and patch stay below 100: 1.0.100 and 1.1.0 both give 10100.
  const [major = 0, minor = 0, patch = 0] = version.split('.').map(Number);
  return 10000 * major + 100 * minor + patch;
}
