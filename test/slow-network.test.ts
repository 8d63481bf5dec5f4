/*
 * Taps through the buttons of the game's windows with a network that answers late, and collects
 * every tap that asks the server without the player being told to wait. `slowDown` wraps the posts
 * and keeps the paths still open, while `listen` notes either sign of waiting, a toast or an
 * event. For each tap, `touch` clears the sign, begins the delay, taps, looks, and ends the delay
 * again. If a tap only opens a question, its yes is tapped as well.
 */
import { game } from '@engine/game';
import { host } from '@engine/host';
import { tapOn } from '@engine/testing';
import type { UIObject, UIPanel } from '@uikit';
import { expect, test, vi } from 'vitest';
import { HttpUtility } from '@/framework/net/http-utility';
import { UIManager } from '@/framework/ui/ui-manager';
import { I18n } from '@/game/common/i18n';
import { NetHttpApi, UIName } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { everyButton, openWithPlenty } from './fixtures/every-button';
import { settled } from './fixtures/logged-in';

/** What the game asks by itself: the screen shows all there is already. */
const ASKED_BY_ITSELF: readonly string[] = [
  NetHttpApi.HEARTBEAT,
  NetHttpApi.GET_RED_POINT,
  NetHttpApi.SHOP_SYNC,
  NetHttpApi.DIAMOND_PASSPORT_GET_DATA,
  NetHttpApi.INSPECTION_GET_DATA,
  NetHttpApi.CHESSBOARD_SUBMIT_CHESS,
  NetHttpApi.MIX_GAME_SUBMIT_PROPS,
];
/** Questions, and how they are answered with yes. */
const QUESTIONS: readonly string[] = [UIName.PROMPT, UIName.RES_NOT_ENOUGH, UIName.MULTIPLE_REWARDS];
const YES = ['btnConfirm', 'btnConfirmAd', 'btnGet'];

test('wherever a tap in a window asks the server, the player is told when that takes long', async () => {
  await openWithPlenty();
  const network = slowDown();
  const heard = listen();
  const silent: string[] = [];
  let told = 0;

  /** Whether the server was asked for something. */
  const touch = async (button: UIObject, path: string) => {
    heard.sign = false;
    network.begin();
    tapOn(button.node);
    await settled();
    const isAsked = network.isAwaited();
    // Answers take 3 seconds, so after 1.1 the request is still open and the sign must have come.
    if (isAsked) await game.run(1.1);
    if (isAsked && heard.sign) told++;
    if (isAsked && !heard.sign) silent.push(`${path}: ${network.open}`);
    await network.end();
    return isAsked;
  };

  for await (const { name, button, path } of everyButton()) {
    if (name === UIName.RESTAURANT) continue;
    if (await touch(button, path)) {
      Zorv.uiManager.closeAll();
      continue;
    }
    const top = Zorv.uiManager.getTop();
    // Goes on only if the tap has brought up a question.
    if (!top || top.uiname === name || !QUESTIONS.includes(top.uiname)) continue;
    await game.run(1);
    const yes = YES.map((name) => (top.view as UIPanel)?.child(name)).find((button) => button?.node.running);
    if (yes) await touch(yes, `${path}, yes`);
  }
  expect(silent).toEqual([]);
  // Guards against a run in which hardly any tap reached the server, where an empty `silent` would
  // mean little.
  expect(told).toBeGreaterThan(50);
}, 180_000);

/** Between `begin` and `end`, answers take their time. */
function slowDown() {
  const open: string[] = [];
  let seconds = 0;
  // Taken before the spy is set; otherwise the mock would call itself.
  const post = HttpUtility.post.bind(HttpUtility);
  vi.spyOn(HttpUtility, 'post').mockImplementation(async (path, body, options) => {
    open.push(path);
    const reply = await post(path, body, options);
    // `seconds` is read once the real reply is there, so a reply that comes after `end` is not
    // held back.
    await host.clock.wait(1000 * seconds);
    open.splice(open.indexOf(path), 1);
    return reply;
  });
  return {
    open,
    begin: () => {
      // Emptied in place, because the caller holds the same array as `network.open`.
      open.length = 0;
      seconds = 3;
    },
    isAwaited: () => open.some((path) => !ASKED_BY_ITSELF.includes(path)),
    end: async () => {
      seconds = 0;
      // Waits already begun keep their full length; three more seconds see them out.
      if (open.length) await game.run(3);
    },
  };
}

function listen() {
  const heard = { sign: false };
  const hear = () => {
    heard.sign = true;
  };
  vi.spyOn(messages, 'toast').mockImplementation((text) => text === I18n.t('KEY_WINDOW_AWAITED') && hear());
  Zorv.eventManager.on(UIManager.EVENT_WAIT, hear);
  return heard;
}
