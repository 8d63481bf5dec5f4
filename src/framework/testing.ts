import { game } from '@engine/game';
import { host } from '@engine/host';
import { scheduler } from '@engine/scheduler';
import { BaseController } from './base-controller';
import { BaseModel } from './base-model';
import { ControllerManager } from './controller-manager';
import { DelayTaskQueueAsync } from './delay-task-queue-async';
import { EventManager } from './event-manager';
import { GameSystem } from './game-system';
import { GeneralUtility } from './general-utility';
import { Injector } from './injector';
import { ModelManager } from './model-manager';
import { HttpUtility } from './net/http-utility';
import { NetManager } from './net/net-manager';
import { forgetSingletons } from './singleton';
import { Storage } from './storage';
import { TimeSync } from './time-sync';
import { TimerManager } from './timer-manager';
import * as BindingMarkers from './ui/binding-markers';
import type { UIManager } from './ui/ui-manager';
import type { Framework } from './zorv';

/** What was asked of the window manager: the operation, then its arguments. */
export type WindowCall = [operation: string, ...args: unknown[]];

/**
 * A framework without a past: no system, singleton or timer of an earlier game is left, nor what the device stored, unless
 * it is to be kept. By default there is what models need, which draws nothing, and the calls to the window manager are
 * noted in the list that is returned. For a whole game see `freshGame`.
 */
export function freshFramework(init: () => void = initModelsPart, { keepStorage = false } = {}): WindowCall[] {
  const injectable = [...Injector.injectableSet].map(Injector.classOf);
  GameSystem.clear();
  Injector.arrange(injectable);
  forgetSingletons();
  HttpUtility.initialize('');
  scheduler.clear();
  game.offAll();
  if (!keepStorage) host.storage.clear();
  windowCalls = [];
  init();
  return windowCalls;
}

let windowCalls: WindowCall[] = [];

function initModelsPart() {
  const framework: Partial<Framework> = {
    BindingMarkers,
    BaseModel,
    BaseController,
    Utility: GeneralUtility as Framework['Utility'],
    DelayTaskQueueAsync,
    netManager: NetManager.getInstance(),
    eventManager: GameSystem.get(EventManager),
    modelManager: ModelManager.getInstance(),
    controllerManager: ControllerManager.getInstance(),
    uiManager: noteCalls(windowCalls),
    timerManager: TimerManager.getInstance(),
    timeSync: TimeSync.getInstance(),
    storage: Storage.getInstance(),
  };
  globalThis.Zorv = framework as Framework;
}

function noteCalls(calls: WindowCall[]) {
  const note = (own: object, operation: string | symbol) => {
    if (operation in own) return Reflect.get(own, operation);
    return (...args: unknown[]) => void calls.push([String(operation), ...args]);
  };
  return new Proxy({}, { get: note }) as unknown as UIManager;
}
