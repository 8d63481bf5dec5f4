import { game } from '@engine/game';
import { host } from '@engine/host';
import { middleOf, tapOn } from '@engine/testing';
import { takersAt } from '@engine/touch';
import type { UIObject, UIPanel } from '@uikit';
import { expect, test, vi } from 'vitest';
import { HttpUtility } from '@/framework/net/http-utility';
import { UIManager } from '@/framework/ui/ui-manager';
import { I18n } from '@/game/common/i18n';
import { ItemId, NetHttpApi, UIName } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { childrenOf } from '../tools/ui-tree';
import { openings } from '../tools/windows';
import { settled } from './fixtures/logged-in';
import { openMainScreen } from './fixtures/main-screen';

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
const PLENTY = 1e6;

test('wherever a tap in a window asks the server, the player is told when that takes long', async () => {
  await openMainScreen({
    level: 16,
    change: ({ bag, mainTask }) => {
      mainTask.id = 300;
      for (const id of [...Object.keys(bag), ItemId.AD_FREE]) bag[Number(id)] = PLENTY;
    },
  });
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
    if (isAsked) await game.run(1.1);
    if (isAsked && heard.sign) told++;
    if (isAsked && !heard.sign) silent.push(`${path}: ${network.open}`);
    await network.end();
    return isAsked;
  };

  for (const [key, name] of Object.entries(UIName)) {
    if (!Zorv.uiManager.has(name) || name === UIName.RESTAURANT) continue;
    const open = async () => {
      Zorv.uiManager.clearWaiting();
      Zorv.uiManager.closeAll();
      game.resume();
      await game.run(0.5);
      const args = (await openings[name]?.()) ?? [];
      await (Zorv.uiManager.show as (...args: unknown[]) => Promise<void>)(name, ...args);
      await game.run(1);
      return Zorv.uiManager.get(name)?.view;
    };
    let view = await open();
    for (const way of view ? waysToButtons(view) : []) {
      if (Zorv.uiManager.getTop()?.view !== view) view = await open();
      const button = view && follow(view, way);
      if (!button?.node.running) continue;
      const isAsked = await touch(button, `${key} ${button.name}`);
      const top = Zorv.uiManager.getTop();
      if (isAsked) view = await open();
      else if (top && QUESTIONS.includes(top.uiname) && top.uiname !== name) {
        await game.run(1);
        const yes = YES.map((name) => (top.view as UIPanel)?.child(name)).find((button) => button?.node.running);
        if (yes) await touch(yes, `${key} ${button.name}, yes`);
      }
    }
  }
  expect(silent).toEqual([]);
  expect(told).toBeGreaterThan(50);
}, 180_000);

/** Between `begin` and `end`, answers take their time. */
function slowDown() {
  const open: string[] = [];
  let seconds = 0;
  const post = HttpUtility.post.bind(HttpUtility);
  vi.spyOn(HttpUtility, 'post').mockImplementation(async (path, body, options) => {
    open.push(path);
    const reply = await post(path, body, options);
    await host.clock.wait(1000 * seconds);
    open.splice(open.indexOf(path), 1);
    return reply;
  });
  return {
    open,
    begin: () => {
      open.length = 0;
      seconds = 3;
    },
    isAwaited: () => open.some((path) => !ASKED_BY_ITSELF.includes(path)),
    end: async () => {
      seconds = 0;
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

const follow = (view: UIObject, way: readonly number[]) =>
  way.reduce<UIObject | undefined>((object, index) => object && childrenOf(object)[index], view);

/** Everything that takes a tap by itself. */
function waysToButtons(view: UIObject) {
  const takers = new Set();
  const find = (object: UIObject, way: number[]): number[][] => {
    if (!object.node.running) return [];
    const taker = takersAt(game.stage, middleOf(object.node)).next().value;
    const own = !taker || takers.has(taker) ? [] : [way];
    takers.add(taker);
    return [...own, ...childrenOf(object).flatMap((child, index) => find(child, [...way, index]))];
  };
  return find(view, []);
}
