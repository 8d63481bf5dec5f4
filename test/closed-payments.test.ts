import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { UIButton, type UIObject, UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { HttpUtility } from '@/framework/net/http-utility';
import { player } from '@/game/common/player';
import { UIName } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { PaymentUtility } from '@/services/payment-utility';
import type { Player } from '../server/player';
import { childrenOf } from '../tools/ui-tree';
import { openings } from '../tools/windows';
import { openMainScreen, viewOf } from './fixtures/main-screen';

// While payments are closed, as when a store reviews the app, nothing shows that only leads to paying: every button of every window
// is tapped, and those that look whether payments are closed have to do something else.

/** Only opened from where payments are open. */
const SOLD = /Shop(Wardrobe\w*)?Window|Privilege|GemPass|3DayGift|LimitGift|PaiLian|CashVoucher|RewardsForRecharge/;
const SEASONS = /Summer|Sakura|NewYear|General|Surf/;
/** One ends the session, the other the game's time. */
const LAST = [UIName.SETTING, UIName.SLEEP];
const TAPS = 60;

type Place = [path: string, object: UIObject];

test('while payments are closed, no button only leads to paying', { timeout: 240_000 }, async () => {
  await openMainScreen({ level: 20, change: lackEverything });
  let questions = 0;
  let answers = 0;
  const isClosed = () => ++questions > 0;
  vi.spyOn(PaymentUtility, 'isPaymentClosed').mockImplementation(isClosed);
  vi.spyOn(player, 'isPaymentClosed').mockImplementation(isClosed);
  vi.spyOn(messages, 'toast').mockImplementation(() => void answers++);
  const post = HttpUtility.post.bind(HttpUtility);
  vi.spyOn(HttpUtility, 'post').mockImplementation((path, body) => {
    answers++;
    return post(path, body);
  });
  await Zorv.uiManager.close(UIName.RESTAURANT);

  const useless = new Set<string>();
  for (const name of Object.values(UIName)) {
    if (!Zorv.uiManager.has(name) || SOLD.test(name) || SEASONS.test(name) || LAST.includes(name)) continue;
    await openAlone(name);
    const tapped = new Set<string>();
    while (tapped.size < TAPS) {
      const [path, button] = buttonsOf(name).find(([place]) => !tapped.has(place)) ?? [];
      if (!path) break;
      tapped.add(path);
      const before = screen();
      [questions, answers] = [0, 0];
      tapOn(button!.node);
      await game.run(0.1);
      if (questions) {
        await game.run(0.3);
        if (!answers && screen() === before) useless.add(`${name}${path}`);
      }
      await comeBack(name);
    }
  }
  expect([...useless]).toEqual([]);
});

/** Whoever lacks something is led to where there is more. */
function lackEverything(owner: Player) {
  owner.mainTask.id = 150;
  owner.bag = {};
}

const openWindows = () => Object.values(UIName).filter((name) => viewOf(name));

/** Another window has opened above it, or in its place. For a moment after that, taps are not heard. */
async function comeBack(name: UIName) {
  const others = openWindows().filter((open) => open !== name && open !== UIName.RESTAURANT);
  if (!viewOf(name)) await openAlone(name);
  else if (others.length) {
    for (const other of others) await Zorv.uiManager.close(other);
    game.resume();
    await game.run(0.4);
  }
}

async function openAlone(name: UIName) {
  Zorv.uiManager.clearWaiting();
  Zorv.uiManager.closeAll();
  game.resume();
  await game.run(0.1);
  await Zorv.uiManager.show(name, ...(((await openings[name]?.()) ?? []) as []));
  await game.run(0.5);
}

const buttonsOf = (name: UIName) =>
  placesIn(viewOf(name)).filter(([, object]) => object instanceof UIButton && object.touchable && object.node.running);

/** All that can be seen, as text; clocks go on by themselves. */
const screen = () => {
  const places = openWindows().flatMap((name) => placesIn(viewOf(name)));
  return places
    .map(([path, object]) => (object instanceof UIText ? path + object.text.replace(/\d/g, '') : path))
    .join();
};

function placesIn(object: UIObject | undefined, path = ''): Place[] {
  if (!object?.node.active) return [];
  const children = childrenOf(object).filter(({ node }) => node.active);
  return children.flatMap((child, index): Place[] => {
    const place = `${path}.${child.name}${index}`;
    return [[place, child], ...placesIn(child, place)];
  });
}
