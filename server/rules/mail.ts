/*
 * Keeps a player's mails, notices and gift codes. The player stores only ids, flags and sending
 * times, while the texts come from the JSON tables and are joined to them by received, which the
 * mail routes and isMailWaiting share. Mails to everybody are entered there on first sight, and
 * sendLeftBehind adds those to one player, which carry their own affix.
 */
import type { Reward } from '@/game/common/records';
import { DAY } from '../calendar';
import type { LeftFrom, Player } from '../player';
import { Code, demand } from '../refusal';
import { act, ask, type Routes } from '../routes';
import { listOf, oneOf, text, whole } from '../shapes';
import leftBehind from '../texts/left-behind.json';
import mails from '../texts/mails.json';
import notices from '../texts/notices.json';
import type { Turn } from '../turn';
import { asPrize, grant, withoutDoubles } from './rewards';

type Text = { title: string; text: string };
type Translated = { en: Text } & Record<string, Text>;
type Letterhead = { id: number; days: number; affix?: Reward[]; content: Translated };

const MAILS: Letterhead[] = mails;
/** Mails to single players have greater numbers than those to everybody. */
const FIRST_OWN = 10_000;

/** Codes that players find outside the game, each good once. */
const GIFT_CODES: Record<string, [number, number, number][]> = {
  CAMPFIRE: [[1, 2, 50]],
  GOODMORNING: [[1, 3, 100]],
};

export const mailRoutes: Routes = {
  '/mail/list': ask({ language: text }, (turn, { language }) => ({
    mails: received(turn).map(({ id, read, taken, sent, mail }) => ({
      id,
      read_flag: read ? 1 : 0,
      reward_flag: taken ? 1 : 0,
      affix: mail.affix,
      content: inLanguage(mail.content, language),
      send_time: sent,
      expire_time: sent + mail.days * DAY,
    })),
  })),

  '/mail/read': act({ mails: listOf(whole) }, (turn, { mails }) => {
    // received returns copies, so the flag must be set on the stored entry that each of them
    // carries along.
    for (const entry of received(turn)) if (mails.includes(entry.id)) entry.entry.read = true;
    return {};
  }),

  '/mail/reward': act({ mails: listOf(whole) }, (turn, { mails }) => {
    const due = received(turn).filter(({ id, taken, mail }) => mails.includes(id) && !taken && mail.affix);
    demand(due.length > 0, Code.CLAIMED);
    for (const { entry, mail } of due) {
      // Runs anew for each mail, so what one mail has just granted can count as a double in the
      // next.
      grant(turn, withoutDoubles(turn, mail.affix!.map(asPrize)));
      Object.assign(entry, { read: true, taken: true });
    }
    return {};
  }),

  '/user/getNotice': ask({ language: text }, ({ player }, { language }) => ({
    notices: notices.map(({ id, type, content }) => ({
      id,
      type,
      send_time: player.registerTime,
      content: inLanguage(content, language),
    })),
  })),

  '/user/lookAtNotice': act({ type: oneOf(1, 2, 3) }, ({ player }, { type }) => {
    const seen = notices.filter((notice) => notice.type === type).map(({ id }) => id);
    // The set keeps each id once, however often the notices are looked at.
    player.noticesSeen = [...new Set([...player.noticesSeen, ...seen])];
    return {};
  }),

  '/user/useRedeemCode': act({ code: text }, (turn, { code }) => {
    // Spaces around the code and small letters don't matter: " campfire " becomes CAMPFIRE, and
    // this form is also the one remembered as redeemed.
    const name = code.trim().toUpperCase();
    demand(Object.hasOwn(GIFT_CODES, name), Code.NO_SUCH_CODE);
    demand(!turn.player.redeemed.includes(name), Code.CLAIMED);
    turn.player.redeemed.push(name);
    grant(turn, GIFT_CODES[name]!);
    return {};
  }),
};

export function isMailWaiting(turn: Turn): boolean {
  // A mail that has been read still counts while its gift is untaken.
  return received(turn).some(({ read, taken, mail }) => !read || (mail.affix && !taken));
}

export function isNoticeNew({ player }: Turn, type: number): boolean {
  return notices.some((notice) => notice.type === type && !player.noticesSeen.includes(notice.id));
}

/** Sends what the player has earned, but not taken while there was time. */
export function sendLeftBehind({ player, now }: Turn, from: LeftFrom, affix: Reward[]): void {
  // With 4 mails stored the new id is 10004. Ids stay unique only as long as entries are never
  // removed from the list, not even expired ones.
  player.mails.push({ id: FIRST_OWN + player.mails.length, read: false, taken: false, sent: now, affix, from });
}

/** The mails of a player that have not expired. */
function received({ player, now }: Turn) {
  for (const { id } of MAILS) {
    // The time runs from when the player first gets the mail, not from a common date. The entry
    // stays after it has expired, which keeps the mail from being sent again.
    if (!player.mails.some((entry) => entry.id === id)) player.mails.push({ id, read: false, taken: false, sent: now });
  }
  return player.mails.flatMap((entry) => {
    const mail = letterheadOf(entry);
    // A mail with 7 days is gone at the very moment when 7 days have passed. One whose text is no
    // longer in the tables is left out as well.
    return mail && entry.sent + mail.days * DAY > now ? [{ ...entry, entry, mail }] : [];
  });
}

function letterheadOf({ id, affix, from = 'event' }: Player['mails'][number]): Letterhead | undefined {
  // Only a player's own mails store an affix, so its absence leads to the common table. For the
  // others the text is chosen by their origin, and id and affix come from the entry.
  if (!affix) return MAILS.find((mail) => mail.id === id);
  const mail = leftBehind.find((mail) => mail.from === from);
  return mail && { ...mail, id, affix };
}

function inLanguage(content: Translated, language: string): Text {
  return content[language] ?? content.en;
}
