import { randomInt, randomUUID } from 'node:crypto';
import { enterReply } from './enter-reply';
import type { GameServer } from './game-server';
import { createPlayer } from './new-player';
import type { Player, ShopOrder } from './player';
import { Code, refuse } from './refusal';
import { keepTime } from './rules/opening-hours';
import { deliver, waitingOrders } from './rules/orders';
import { fields, name, optional, type Shape, text } from './shapes';

const maybeName: Shape<string> = (value) => (value === undefined || value === null || value === '' ? '' : name(value));

/** Of one account, at the same time. */
const LOGINS = 10;

const login = fields({ third_plat: name, third_token: name });
const platformLogin = fields({
  third_plat: name,
  third_uid: maybeName,
  extend: optional(text, ''),
  app_version: maybeName,
});
const entry = fields({ token: name });

/** Requests that come before there is a session. */
const ACCOUNT_PATHS: Record<string, (server: GameServer, body: unknown) => object> = {
  '/game/login': (server, body) => {
    const { third_plat, third_token } = login(body);
    return { token: tokenFor(server, `${third_plat}:${third_token}`) };
  },

  '/game/login2': (server, body) => {
    const { third_plat, third_uid, extend, app_version } = platformLogin(body);
    const id = third_uid || appleIdIn(extend);
    const account = `${third_plat}:${id}`;
    if (id) claimNameless(server, `${third_plat}:`, account);
    const client_version = [...app_version.split('.'), '0', '0', '0', '0'].slice(0, 4).join('.');
    return {
      token: tokenFor(server, account),
      verify_mark: 0,
      openId: id || third_plat,
      client_version,
    };
  },

  '/game/enter': (server, body) => {
    const account = server.accounts.get(entry(body).token) ?? refuse(Code.SESSION);
    const known = server.players.find(account);
    const purchases = known ? deliverOrders(server, known) : [];
    return server.change(known ? server.players.get(known.roleId)! : newcomer(server, account), (turn) => {
      const { player } = turn;
      server.settle(turn);
      keepTime(turn);
      Object.assign(player, { formerSession: player.session, session: randomUUID() });
      return enterReply(turn, !known, purchases);
    });
  },
};

/** Hands over what was paid for but not fetched. Each order by itself: one that cannot be delivered waits, and keeps nobody out. */
function deliverOrders(server: GameServer, player: Player): ShopOrder[] {
  return waitingOrders(player).flatMap(({ orderId }) => {
    try {
      return server.change(server.players.get(player.roleId)!, (turn) => deliver(turn, orderId));
    } catch (error) {
      console.error(`Player ${player.roleId} has paid for order ${orderId}, which cannot be delivered`, error);
      return [];
    }
  });
}

export function isAccountPath(path: string): boolean {
  return Object.hasOwn(ACCOUNT_PATHS, path);
}

export function answerAccount(server: GameServer, path: string, body: unknown): object {
  return ACCOUNT_PATHS[path]!(server, body);
}

/** Beside a fresh token of Apple, only the credential names the player; without one, `third_uid` does. */
function appleIdIn(credential: string) {
  try {
    return maybeName(JSON.parse(credential).userIdentifier);
  } catch {
    return '';
  }
}

/** Players of Apple once were stored without their name: whoever comes first has that restaurant. */
function claimNameless(server: GameServer, nameless: string, account: string) {
  const former = server.players.find(nameless);
  if (!former || server.players.find(account)) return;
  server.change(former, ({ player }) => {
    player.account = account;
  });
}

/** A login leaves those before it valid: they may be about to enter, in other tabs. */
function tokenFor({ accounts }: GameServer, account: string) {
  const former = [...accounts].flatMap(([token, owner]) => (owner === account ? token : []));
  for (const token of former.slice(0, 1 - LOGINS)) accounts.delete(token);
  const token = randomUUID();
  accounts.set(token, account);
  return token;
}

export function newcomer({ players, tables, now, random, hasOpening }: GameServer, account: string) {
  let roleId = 0;
  do roleId = randomInt(10_000_000, 100_000_000);
  while (players.get(roleId));
  return createPlayer(roleId, account, { tables, now, random, hasOpening });
}
