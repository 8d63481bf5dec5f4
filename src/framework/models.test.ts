/*
 * Follows a server reply from the net manager to the system models, the held models and the
 * caller, and a property write from a model to its controller. The models and controllers declared
 * here write what reaches them into `heard`, which is emptied before each test together with a
 * fresh framework. `serve` decides what the next requests are answered with, so it has to run
 * before them.
 */
import { host } from '@engine/host';
import { LocalRequest } from '@engine/local-request';
import { scheduler } from '@engine/scheduler';
import { beforeEach, expect, test, vi } from 'vitest';
import { BaseController } from './base-controller';
import { BaseModel } from './base-model';
import { GameSystem } from './game-system';
import { Injectable, Injector } from './injector';
import { ModelBase } from './model-base';
import type { Reply } from './net/reply';
import { freshFramework } from './testing';
import { bridgeable, notify, parse } from './ui/binding-markers';

interface Purse extends Reply {
  coins: number;
}

let heard: string[];

@Injectable
class LateModel extends ModelBase {
  override onNetworkResponse(path: string, reply: Purse) {
    heard.push(`LateModel ${path} ${reply.coins}`);
  }
}

/**
 * Its marker runs after that of `LateModel`, so the first test needs `arrange` to put it in front.
 */
@Injectable
class EarlyModel extends ModelBase {
  override onNetworkResponse() {
    heard.push('EarlyModel');
    throw new Error('The models after this one must still hear the reply');
  }
}

class PurseModel extends BaseModel {
  @notify() coins = 0;
  @notify() @parse('Name') title: string | null = 'purse';
  /**
   * A marked method is called with the value of the row instead of being overwritten: `Size` 4
   * makes `size` 8.
   */
  @parse('Size') grow(size: number) {
    this.size = size * 2;
  }
  size = 1;

  override readonly replies = { '/game/enter': this.take };

  private take({ coins }: Purse) {
    heard.push('PurseModel');
    this.coins = coins;
  }
}

class PurseController extends BaseController {
  /**
   * Differs from the model's 0, so that a 0 after `watch` shows that the value was copied without
   * any write.
   */
  @bridgeable(PurseModel, 'coins') coins = -1;
  @bridgeable(PurseModel, 'title') onTitle(model: PurseModel) {
    heard.push(`title ${model.title}`);
  }
}

beforeEach(() => {
  heard = [];
  freshFramework();
  vi.spyOn(host, 'reportError').mockImplementation(() => {});
  vi.spyOn(console, 'log').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation(() => {});
});

function serve(text: string, status = 200) {
  host.createRequest = () => new LocalRequest(async () => ({ status, text }));
}

test('a reply reaches the system models in the listed order, then the held models, then the caller', async () => {
  Injector.arrange([EarlyModel, LateModel]);
  GameSystem.initialize();
  Zorv.modelManager.addModel(PurseModel);
  serve('{"code":0,"coins":7}');
  await Zorv.netManager.request('/game/enter', {});
  expect(heard).toEqual(['EarlyModel', 'LateModel /game/enter 7', 'PurseModel']);
  expect(Zorv.modelManager.getModel(PurseModel)!.coins).toBe(7);
  // The one report is the error thrown by `EarlyModel`; it stops neither the later models nor the
  // caller.
  expect(host.reportError).toHaveBeenCalledOnce();
});

// Only a `code` of exactly 0 lets the models hear a reply. Valid JSON with another code or none
// still reaches the caller unchanged, while status 500 fails before its body is read, so the 0 in
// it does not count.
test.each([
  ['an error code', '{"code":5,"coins":7}', 200, { code: 5, coins: 7 }],
  ['no code', '{"coins":7}', 200, { coins: 7 }],
  ['a server error', '{"code":0}', 500, { code: 1 }],
  ['what is not JSON', '<html>', 200, { code: 1 }],
  ['null', 'null', 200, { code: 1 }],
])('a reply with %s reaches the caller alone', async (_case, text, status, expected) => {
  Zorv.modelManager.addModel(PurseModel);
  serve(text, status);
  expect(await Zorv.netManager.request('/any', {})).toEqual(expected);
  expect(heard).toEqual([]);
});

test('nobody of the previous game answers in the next one', async () => {
  GameSystem.initialize();
  Zorv.modelManager.addModel(PurseModel);
  Zorv.timerManager.schedule(() => heard.push('old timer'), 1);
  freshFramework();
  serve('{"code":0}');
  await Zorv.netManager.request('/game/enter', {});
  // Far beyond the one second of the old timer, which would have fired by now.
  scheduler.tick(5);
  expect(heard).toEqual([]);
  GameSystem.initialize();
  await Zorv.netManager.request('/game/enter', {});
  // The two system models, created anew. A `PurseModel` left from the previous game would make it
  // three.
  expect(heard).toHaveLength(2);
});

test('every write of a marked property reaches controllers that watch the model, an equal value too', () => {
  Zorv.modelManager.addModel(PurseModel);
  const purse = Zorv.modelManager.getModel(PurseModel)!;
  const controller = new PurseController();
  const seen = vi.spyOn(controller, 'handlerPropertyChanged');
  controller.watch(purse, null);
  expect(controller.coins).toBe(0);
  purse.coins = 3;
  purse.coins = 3;
  expect(controller.coins).toBe(3);
  // Two writes of 3 make two calls. The spy is older than `watch`, so the first filling is not
  // among them.
  expect(seen).toHaveBeenCalledTimes(2);
  controller.unwatchAll();
  purse.coins = 4;
  expect(controller.coins).toBe(3);
});

test('a configuration row fills the marked members that it has', () => {
  const purse = new PurseModel();
  purse.json = null;
  purse.json = { Size: 4 };
  expect([purse.title, purse.size]).toEqual(['purse', 8]);
  // The presence of the key decides, not its value: null is written here, whereas the missing
  // `Name` above left the title alone.
  purse.json = { Name: null };
  expect([purse.title, purse.size]).toEqual([null, 8]);
});
