import { answerAccount, isAccountPath } from './account';
import { routeOf } from './all-routes';
import { copyOf } from './json';
import type { Player } from './player';
import { PlayerStore } from './player-store';
import { Code, demand, Refusal, refuse } from './refusal';
import { changesSince } from './rules/changes';
import { isWithinReach } from './rules/functions';
import { updateTask } from './rules/main-task';
import { noteLook } from './rules/red-points';
import { scoresOf } from './rules/scores';
import { offersSince } from './rules/shop-record';
import { loadTables, type TableStore } from './tables';
import { Turn } from './turn';
import { UnheardAnswers } from './unheard-answers';
import { bringUpToNow } from './upkeep';

const CANCEL_ACCOUNT = '/user/cancelAccount';

/** Longest body in bytes. */
export const BODY_LIMIT = 1024 * 1024;

export type Request = { path: string; headers: Record<string, string | undefined>; body: string };
export type Answer = { status: number; text: string };

export type Options = {
  /** Where players are kept; without it they end with the process. */
  folder?: string;
  /** Milliseconds since 1970. */
  clock?: () => number;
  /** From 0 up to 1, 1 excluded. */
  random?: () => number;
  tables?: TableStore;
  /** New players go through the opening tutorial. Without it, they have done so. */
  hasOpening?: boolean;
};

/** The rules behind the game's API. It knows nothing of sockets. */
export class GameServer {
  readonly players: PlayerStore;
  readonly tables: TableStore;
  readonly random: () => number;
  readonly hasOpening: boolean;
  /** Login token → account. */
  readonly accounts = new Map<string, string>();
  private readonly clock: () => number;
  private readonly unheard = new UnheardAnswers();

  constructor({
    folder,
    clock = Date.now,
    random = Math.random,
    tables = loadTables(),
    hasOpening = false,
  }: Options = {}) {
    this.players = new PlayerStore(folder);
    this.tables = tables;
    this.random = random;
    this.hasOpening = hasOpening;
    this.clock = clock;
  }

  /** Whole seconds since 1970. */
  get now(): number {
    return Math.floor(this.clock() / 1000);
  }

  /** Answers one request. Always with status 200: what went wrong stands in `code`. */
  async answer(request: Request): Promise<Answer> {
    return { status: 200, text: JSON.stringify(this.reply(request)) };
  }

  private reply({ path, headers, body }: Request): object {
    try {
      demand(body.length <= BODY_LIMIT);
      const content = parse(body);
      // The member tells the game that it may name its open requests from now on.
      if (isAccountPath(path)) return { code: 0, ...answerAccount(this, path, content), earlier: [] };
      const names = lowerCase(headers);
      const player = this.playerOf(names);
      if (path === CANCEL_ACCOUNT) {
        this.players.remove(player.roleId);
        return { code: 0 };
      }
      const play = () => ({ code: 0, ...this.play(path, player, content) });
      const open = names['game-requests']?.split(' ').map(Number);
      return open ? this.unheard.answer(player, open, play) : play();
    } catch (error) {
      if (error instanceof Refusal) return { code: error.code };
      console.error(`${path} failed`, error);
      return { code: Code.NOT_VALID };
    }
  }

  private playerOf(headers: Request['headers']): Player {
    const session = headers['game-session'];
    const player = this.players.get(Number(headers['game-roleid']));
    demand(player && session, Code.SESSION);
    demand(session !== player.formerSession, Code.REPLACED);
    demand(session === player.session, Code.SESSION);
    return player;
  }

  private play(path: string, player: Player, content: unknown): object {
    const route = routeOf(path) ?? refuse();
    return this.change(player, (turn, before) => {
      demand(!route.reports || isWithinReach(turn, path), Code.NOT_OPEN);
      const reply = route.answer(turn, content);
      noteLook(turn, path);
      this.settle(turn);
      if (!route.reports) return reply;
      return { rewardChangeInfo: changesSince(before, turn, reply), ...offersSince(before, turn), ...reply };
    });
  }

  /** A transaction: lets `work` change a copy of the player and keeps the copy unless it throws. */
  change<T>(player: Player, work: (turn: Turn, before: Player) => T): T {
    bringUpToNow(this.turnOf(player));
    const turn = this.turnOf(copyOf(player));
    const result = work(turn, player);
    if (turn.isAboutMoney) this.players.putSafely(turn.player);
    else this.players.put(turn.player);
    return result;
  }

  /** Brings everything that follows from what the player owns and did up to date. */
  settle(turn: Turn): void {
    turn.player.scores = scoresOf(turn.player, this.tables);
    updateTask(turn);
  }

  private turnOf(player: Player) {
    return new Turn(player, this.tables, this.now, this.random);
  }
}

function lowerCase(headers: Request['headers']): Request['headers'] {
  return Object.fromEntries(Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value]));
}

function parse(body: string): unknown {
  try {
    return JSON.parse(body || '{}');
  } catch {
    throw new Refusal(Code.NOT_VALID);
  }
}
