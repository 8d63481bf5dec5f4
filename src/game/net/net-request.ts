import { host } from '@engine/host';
import { singleton } from '@/framework/singleton';
import { AppConfig } from '@/game/channel/app-config';
import { ChannelManager } from '@/game/channel/channel-manager';
import { ReportLogger } from '@/game/channel/report-logger';
import { ErrorCode, NetHttpApi } from '@/game/common/vocabulary';
import type { Answer, Api } from './api';
import { handleCode } from './handle-code';
import { dishRequests } from './requests/dish-requests';
import { eventRequests } from './requests/event-requests';
import { gardenRequests } from './requests/garden-requests';
import { playerRequests } from './requests/player-requests';
import { type Request, request } from './requests/request';
import { shopRequests } from './requests/shop-requests';
import { taskRequests } from './requests/task-requests';
import { safeGate } from './safe-gate';

const BUNDLE_ID = 'game.camping.restaurant';
const RELEASE = 'Release';
const HEARTBEAT_SECONDS = 60;
/** How long a phone that woke up may take to find its network, and how often it is tried meanwhile. */
const MILLISECONDS_TO_RECONNECT = 10_000;
const MILLISECONDS_BETWEEN_TRIES = 500;

const catalogue = {
  ...playerRequests,
  ...dishRequests,
  ...gardenRequests,
  ...shopRequests,
  ...taskRequests,
  ...eventRequests,
};
type Catalogue = typeof catalogue;
type PathOf<Build> = Build extends (...args: never[]) => Request<infer Path> ? Path : never;
type Requests = {
  [Name in keyof Catalogue]: (...args: Parameters<Catalogue[Name]>) => Promise<Answer<PathOf<Catalogue[Name]>> | null>;
};

/** Has one method for each request of the catalogue. */
const CatalogueSender = class {} as new () => Requests;
for (const [name, build] of Object.entries(catalogue)) {
  const send = function (this: NetRequest, ...args: unknown[]) {
    const { path, body } = (build as (...args: unknown[]) => Request)(...args);
    return this.post(path, body);
  };
  Object.defineProperty(CatalogueSender.prototype, name, { value: send });
}

/**
 * The only way to the game server. Every method resolves to the reply, or to null once the player has been told what went
 * wrong. The models have taken in a reply before the caller sees it. Nothing is tried twice.
 */
export class NetRequest extends CatalogueSender {
  static getInstance() {
    return singleton(NetRequest);
  }

  private session: string | undefined;
  private roleId: number | undefined;
  /** Seconds. */
  private loginTime = 0;
  /** Set from the moment in which the phone wakes up until its network is back. What is asked meanwhile is sent then. */
  private reconnecting: Promise<void> | null = null;
  /** Paths of what has no answer yet, sent or not, by the order in which it was asked. */
  private readonly open = new Map<number, NetHttpApi>();
  private asked = 0;

  constructor() {
    super();
    Zorv.netManager.init(safeGate(AppConfig.serverIP));
  }

  async post<Path extends NetHttpApi>(path: Path, body: Api[Path]['request']): Promise<Answer<Path> | null> {
    const number = ++this.asked;
    this.open.set(number, path);
    // The phone may have slept again meanwhile.
    while (this.reconnecting) await this.reconnecting;
    const reply = await this.send(path, body);
    this.open.delete(number);
    if (!this.handlerCode(reply.code, path, reply.statusText)) return null;
    if (path === NetHttpApi.CANCEL_ACCOUNT) forgetSession();
    return reply as Answer<Path>;
  }

  /** Follows what is asked for from now on: the paths that still wait for their answer. */
  follow() {
    const before = this.asked;
    return () => [...this.open].filter(([number]) => number > before).map(([, path]) => path);
  }

  /** Whether the reply is a success. If not, the player is told. */
  handlerCode(code: number | undefined, path: string, statusText?: string) {
    return handleCode({ code, path, statusText, hasEntered: Number.isInteger(this.roleId) });
  }

  async reqLogin(third_plat: 'visitor', third_token: string) {
    const reply = await this.post(NetHttpApi.LOGIN, {
      third_plat,
      third_token,
      sub_plat: third_plat,
      client: {},
      game: { channel: RELEASE },
      logicServerGroupId: AppConfig.logicServerGroupId,
    });
    return this.complete(NetHttpApi.LOGIN, reply, reply?.token);
  }

  async reqLogin2(
    third_plat: Api[NetHttpApi.LOGIN2]['request']['third_plat'],
    third_uid?: string | null,
    third_code?: string | null,
    extend?: string,
    app_version = AppConfig.versions,
    third_plat_checkHotUpdate?: string,
  ) {
    const { logicServerGroupId } = AppConfig;
    const { path, body } = request(NetHttpApi.LOGIN2, {
      third_plat,
      third_code,
      third_uid,
      app_version,
      extend,
      logicServerGroupId,
      third_plat_checkHotUpdate,
    });
    const reply = await this.post(path, body);
    return this.complete(path, reply, reply?.token);
  }

  /** Enters the game: starts the session and the heartbeat. */
  async reqEnterGame(token: string, avatarUrl3rd: string, nick3rd: string) {
    const { runtime, language } = host.platform;
    const answer = await this.post(NetHttpApi.ENTER_GAME, {
      token,
      client: { session_id: Zorv.Utility.generateUUID() },
      game: { bundle_id: BUNDLE_ID, platform: runtime, channel: RELEASE, language, avatarUrl3rd, nick3rd },
    });
    const reply = this.complete(NetHttpApi.ENTER_GAME, answer, answer?.session && answer.roleId);
    if (reply) this.remember(reply.session, reply.roleId);
    return reply;
  }

  /** Sets the server's clock. */
  async onTickHeartbeat() {
    const reply = await this.post(NetHttpApi.HEARTBEAT, {});
    if (reply) this.afterHeartbeat(reply);
  }

  private afterHeartbeat(reply: Answer<NetHttpApi.HEARTBEAT>) {
    Zorv.timeSync.serverTimeSync(reply.serverTime);
    ChannelManager.instance.triggerGC();
    const minutes = Math.floor((Zorv.timeSync.now() - this.loginTime) / 60);
    ReportLogger.event('online_time', { play_times: Math.max(0, minutes) });
  }

  private send<Path extends NetHttpApi>(path: Path, body: Api[Path]['request']) {
    if (path !== NetHttpApi.ENTER_GAME) {
      Zorv.netManager.addHeader('Game-RoleId', String(this.roleId));
      Zorv.netManager.addHeader('Game-Session', String(this.session));
    }
    return Zorv.netManager.request(path, body);
  }

  /** Whoever comes back to the game does not wait for the next heartbeat, and hears nothing of a network that comes back, too. */
  private onWake() {
    const back = Promise.race([this.reconnect(), host.clock.wait(MILLISECONDS_TO_RECONNECT)]).then(() => {
      if (this.reconnecting === back) this.reconnecting = null;
    });
    this.reconnecting = back;
    return back;
  }

  private async reconnect() {
    const end = host.clock.now() + MILLISECONDS_TO_RECONNECT;
    while (host.clock.now() < end) {
      const reply = await this.send(NetHttpApi.HEARTBEAT, {});
      if (reply.code !== ErrorCode.DISCONNECT_CODE) {
        if (this.handlerCode(reply.code, NetHttpApi.HEARTBEAT))
          this.afterHeartbeat(reply as Answer<NetHttpApi.HEARTBEAT>);
        return;
      }
      await host.clock.wait(MILLISECONDS_BETWEEN_TRIES);
    }
  }

  /** A reply without what the next step needs is a failure, and the player is told so. */
  private complete<Reply>(path: NetHttpApi, reply: Reply | null, needed: unknown) {
    if (!reply || needed) return reply;
    this.handlerCode(ErrorCode.DISCONNECT_CODE, path);
    return null;
  }

  /** The payment of native builds reads the two entries of the storage. */
  private remember(session: string, roleId: number) {
    this.session = session;
    this.roleId = roleId;
    this.loginTime = Zorv.timeSync.now();
    Zorv.netManager.setHeartbeat(
      () => this.onTickHeartbeat(),
      HEARTBEAT_SECONDS,
      () => this.onWake(),
    );
    host.storage.setItem('session', session);
    host.storage.setItem('roleId', String(roleId));
  }
}

function forgetSession() {
  host.storage.removeItem('session');
  host.storage.removeItem('roleId');
}
