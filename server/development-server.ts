import { setTimeout as pause } from 'node:timers/promises';
import { newcomer } from './account';
import { furnishPlayer } from './furnished-player';
import { type Answer, GameServer, type Request } from './game-server';
import { endOpening, TUTORIAL_DONE } from './new-player';
import { Refusal, refuse } from './refusal';
import { beginTask } from './rules/main-task';
import { orderOf } from './rules/orders';
import { grant } from './rules/rewards';
import { fields, flag, integer, listOf, oneOf, optional, text, whole } from './shapes';

const setting = fields({
  user: text,
  furnished: optional(flag, false),
  level: optional(whole, 0),
  task: optional(whole, 0),
  guideStep: optional(integer, -1),
  rewards: optional(listOf(listOf(whole, 3)), []),
});
const trouble = fields({
  path: text,
  user: optional(text, ''),
  code: optional(whole, 0),
  isBroken: optional((value) => value === true, false),
  delay: optional(whole, 0),
  times: optional(whole, 1),
});
const outcome = oneOf('paid', 'held', 'refused');
const payment = fields({ orderId: optional(text, ''), outcome: optional(outcome, '') });

type Trouble = { -readonly [Name in keyof ReturnType<typeof trouble>]: ReturnType<typeof trouble>[Name] };

/**
 * The game server with three more paths, for people and tests that want to see a certain moment at once:
 * - "/development/player" { user, furnished?, level?, task?, guideStep?, rewards? } changes the player of a development login;
 *   rewards are [kind, id, n] as in the tables. `furnished` begins anew, with all that somebody of the level would have.
 *   The opening tutorial is over, unless `guideStep` names the last step of it that is.
 * - "/development/trouble" { path, user?, code?, isBroken?, delay?, times? } makes the next requests of a path fail or wait
 *   (milliseconds): those of a development login, or anybody's.
 * - "/development/payment" { orderId, outcome? } is what a simulated platform asks when the player pays. The order is "paid",
 *   "held" (the player has paid, but the platform has not told the game server yet) or "refused". Without an order, the outcome
 *   holds for all payments to come that name none.
 */
export class DevelopmentServer extends GameServer {
  private readonly troubles: Trouble[] = [];
  private outcome: ReturnType<typeof outcome> = 'paid';

  override async answer(request: Request): Promise<Answer> {
    if (request.path.startsWith('/development/')) return { status: 200, text: JSON.stringify(this.develop(request)) };
    const waiting = this.troubles.find(
      ({ path, user, times }) =>
        path === request.path && times > 0 && (!user || this.senderOf(request) === accountOf(user)),
    );
    if (!waiting) return super.answer(request);
    waiting.times--;
    await pause(waiting.delay);
    if (waiting.isBroken) return { status: 200, text: '{"code":' };
    if (waiting.code) return { status: 200, text: JSON.stringify({ code: waiting.code }) };
    return super.answer(request);
  }

  /** The account that a request comes from: by its role, and before there is one, by what a login sends. */
  private senderOf({ headers, body }: Request): string {
    const { third_plat, third_token, token } = JSON.parse(body || '{}');
    const player = this.players.get(Number(headers['game-roleid']));
    return player?.account ?? this.accounts.get(token) ?? `${third_plat}:${third_token}`;
  }

  private develop({ path, body }: Request): object {
    try {
      const content = JSON.parse(body);
      if (path === '/development/payment') return { code: 0, outcome: this.pay(payment(content)) };
      if (path !== '/development/trouble') return { code: 0, roleId: this.changePlayer(setting(content)) };
      this.troubles.unshift(trouble(content));
      return { code: 0 };
    } catch (error) {
      return { code: error instanceof Refusal ? error.code : 3, message: String(error) };
    }
  }

  private pay({ orderId, outcome }: ReturnType<typeof payment>) {
    const result = outcome || this.outcome;
    if (!orderId) this.outcome = result;
    else {
      this.change(this.players.findBuyer(orderId) ?? refuse(), (turn) => {
        orderOf(turn.player, orderId).isPaid = result === 'paid';
        turn.isAboutMoney = true;
      });
    }
    return result;
  }

  private changePlayer({ user, furnished, level, task, guideStep, rewards }: ReturnType<typeof setting>) {
    const account = accountOf(user);
    const known = this.players.find(account);
    if (known && furnished) this.players.remove(known.roleId);
    return this.change((!furnished && known) || newcomer(this, account), (turn) => {
      const { player } = turn;
      if (guideStep !== 0 && player.guideStep < TUTORIAL_DONE) endOpening(turn);
      if (furnished) furnishPlayer(turn, level || 1);
      else if (level) player.level = turn.row('Restaurant', level).Level;
      if (guideStep >= 0) Object.assign(player, { guideStep, guideRecords: [] });
      grant(turn, rewards);
      if (task) beginTask(turn, task);
      return player.roleId;
    });
  }
}

/** The account behind a development login. */
export const accountOf = (user: string) => `visitor:2${user}`;
