import { copyOf } from './json';
import type { Player } from './player';

/** `request` is the number that the game has given the request. */
type Answer = { request: number; reply: object };

/** Far more than a game waits for at once. */
const MOST_ANSWERS = 100;

/**
 * What each player was answered lately and may not have heard yet. Answers carry totals and can overtake one another, so each
 * brings along those made before it for which the game still waits. Browsers send a request again by themselves when its connection
 * ends without a word: what was done already is only told again.
 */
export class UnheardAnswers {
  private readonly sessions = new Map<number, { session: string; answers: Answer[] }>();

  /** `open`: the numbers of the game's requests without an answer, that of this one last. `work` does what it asks for. */
  answer({ roleId, session }: Player, open: readonly number[], work: () => object): object {
    const own = open.at(-1)!;
    const known = this.sessions.get(roleId);
    const former = known?.session === session ? known.answers : [];
    const place = former.findIndex(({ request }) => request === own);
    if (place >= 0) return bringing(former.slice(0, place), former[place]!.reply);
    const reply = work();
    const earlier = former.filter(({ request }) => request > own || open.includes(request)).slice(-MOST_ANSWERS);
    this.sessions.set(roleId, { session, answers: [...earlier, { request: own, reply: copyOf(reply) }] });
    return bringing(earlier, reply);
  }
}

const bringing = (earlier: readonly Answer[], reply: object) => (earlier.length ? { ...reply, earlier } : reply);
