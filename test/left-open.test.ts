/*
 * Opens each page that counts something down, leaves it open while hours go by, and looks for
 * clocks stuck at zero. What is counted is set anew on the server before each page, and the client
 * fetches it before the page opens. After each absence the visible texts are searched and the
 * requests counted, since a page that reloads at zero could also ask without end.
 */
import { game } from '@engine/game';
import type { Node } from '@engine/node';
import { Label } from '@engine/text';
import { expect, test, vi } from 'vitest';
import { ShopTabType, ShopVipIds, UIName } from '@/game/common/vocabulary';
import { whileAway } from './fixtures/logged-in';
import { openMainScreen, viewOf } from './fixtures/main-screen';

const HOUR = 3600;
/**
 * Matches 00:00 and 00:00:00 standing alone, but not 10:00:00 or 00:00:05, where a digit or colon
 * adjoins the zeros.
 */
const AT_ZERO = /(^|[^\d:])(00:)?00:00($|[^\d:])/;
/** More questions of a kind in a few seconds are a loop. */
const MOST_QUESTIONS = 3;

/** Where something is counted down. */
const pages: readonly [name: UIName, ...args: unknown[]][] = [
  [UIName.DAILY_TASK],
  [UIName.DAILY_SALE],
  [UIName.BUFF],
  [UIName.DISH_INSPIRATION],
  [UIName.STAFF_RESUME],
  [UIName.GARDEN_ORDER],
  [UIName.TRAVEL_SHOP],
  [UIName.PRIVILEGE],
  [UIName.SHOP, ShopTabType.Currency],
  [UIName.SHOP, ShopTabType.LuckyWheel],
];

test('whoever comes back to an open page finds no clock that stands at zero', async () => {
  const { server, player, net } = await openMainScreen({
    level: 16,
    change: ({ mainTask }) => Object.assign(mainTask, { id: 200 }),
  });
  for (const [name, ...args] of pages) {
    // Repeated for each page, because the hour granted here has run out during the absences of the
    // page before.
    server.change(player, ({ now, player, sinceMidnight }) => {
      player.solicit.readyAt = now + HOUR;
      player.buffs = [{ id: 1, startTime: now, duration: HOUR }];
      player.shop.cards[ShopVipIds.VIP_NEW_LONG_AD_CARD] = { expireTime: now + HOUR, dueSince: player.day + 1 };
      sinceMidnight.set(9, 'resumeVideos');
    });
    await net.reqShopSync(0);
    await (Zorv.uiManager.show as (...args: unknown[]) => Promise<void>)(name, ...args);
    await game.run(2);
    // Some clock must be visible first; a page without one would pass the search for zeros below.
    expect(textsIn(viewOf(name).node).join(), name).toMatch(/\d\d:\d\d/);
    for (const seconds of [2 * HOUR, untilHour(0) - 1, untilHour(3) - 1]) {
      const ask = vi.spyOn(Zorv.netManager, 'request');
      whileAway(seconds);
      await game.run(6);
      expect(
        textsIn(viewOf(name).node).filter((text) => AT_ZERO.test(text)),
        `${name} after ${seconds}`,
      ).toEqual([]);
      const paths = ask.mock.calls.map(([path]) => path);
      expect(paths.filter((path) => paths.filter((other) => other === path).length > MOST_QUESTIONS)).toEqual([]);
      // Without this the next spy would be the same one and still hold these calls.
      ask.mockRestore();
    }
    Zorv.uiManager.closeAll();
    // Moves on to noon, so that the next page does not depend on how long this one took.
    whileAway(untilHour(12));
    await game.run(1);
  }
});

/** Seconds until it is that hour again. */
function untilHour(hour: number) {
  // Server time is in seconds, while Date counts milliseconds and sets hours in the local time
  // zone.
  const date = new Date(Zorv.timeSync.getServerTime() * 1000);
  const seconds = date.setHours(hour, 0, 0, 0) / 1000 - Zorv.timeSync.getServerTime();
  // An hour already past today means tomorrow's: at 23:59:00 the way to hour 0 is first -86340 and
  // becomes 60. Exactly on the hour the answer is a whole day.
  return seconds > 1 ? seconds : seconds + 24 * HOUR;
}

function textsIn(node: Node): string[] {
  // A node that is not running hides its children too, so texts of closed parts are not collected.
  if (!node.running) return [];
  return [node.get(Label)?.text ?? '', ...node.children.flatMap(textsIn)].filter(Boolean);
}
