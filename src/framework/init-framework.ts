/*
 * Fills one global object, `Zorv`, with the framework's classes and its long-lived managers, so
 * that game code can reach them without imports. initFramework makes a new object on each call but
 * takes the managers from their own getters, which hand back the existing instances.
 * resetFramework builds on this: it empties three managers and then runs initFramework again, so
 * subscriptions and other manager state outlive a reset.
 */
import { AssetUtility } from './asset-utility';
import { AudioManager } from './audio-manager';
import { BaseController } from './base-controller';
import { BaseModel } from './base-model';
import { ControllerManager } from './controller-manager';
import { DelayTaskQueueAsync } from './delay-task-queue-async';
import { EventManager } from './event-manager';
import { FSM, FSMState } from './fsm';
import { GameSystem } from './game-system';
import { HotfixManager } from './hotfix-manager';
import { ModelManager } from './model-manager';
import { NetManager } from './net/net-manager';
import { ProcedureBase } from './procedure-base';
import { ProcedureManager } from './procedure-manager';
import { ResourceManager } from './resource-manager';
import { StateMachine, StateMachineState } from './state-machine';
import { Storage } from './storage';
import { TimeSync } from './time-sync';
import { TimerManager } from './timer-manager';
import { bindable, bridgeable, notify, parse, uiChild } from './ui/binding-markers';
import { UIBaseButtonView } from './ui/ui-base-button-view';
import { UIBaseSubView } from './ui/ui-base-sub-view';
import { UIBaseWindow } from './ui/ui-base-window';
import { UIManager } from './ui/ui-manager';
import { UIViewModel } from './ui/ui-view-model';
import { Utility } from './utility';
import { DragDropManager } from './world/drag-drop-manager';
import { Entity } from './world/entity';
import { EntityBase, EntityComponentBase } from './world/entity-base';
import { EntityManager } from './world/entity-manager';
import { GameMapBase } from './world/game-map-base';
import { MovementEntity } from './world/movement-entity';
import { Pathfinding } from './world/pathfinding';
import type { Framework } from './zorv';

/** Builds the global `Zorv`. Runs before any other code of the game. */
export function initFramework() {
  console.log('initFramework');
  // The cast hides that the members are still missing; until the end of this function, reading a
  // later one gives undefined.
  const framework = {} as Framework;
  // Set before it is filled, so that a singleton can reach the earlier members through the global
  // while it is being made.
  globalThis.Zorv = framework;
  // `classes` is declared further down, so this function must not be called before the module has
  // finished loading.
  Object.assign(framework, classes);
  // One after another: a singleton may use the earlier ones while it is made.
  framework.resourceManager = ResourceManager.getInstance();
  framework.netManager = NetManager.getInstance();
  framework.hotfixManager = HotfixManager.getInstance();
  // The event manager is a system, not a singleton of its own class. GameSystem.get creates it the
  // first time and finds it again on a reset, which keeps its subscriptions. It is updated ahead
  // of systems created later.
  framework.eventManager = GameSystem.get(EventManager);
  framework.modelManager = ModelManager.getInstance();
  framework.controllerManager = ControllerManager.getInstance();
  framework.uiManager = UIManager.getInstance();
  framework.timerManager = TimerManager.getInstance();
  framework.audioManager = AudioManager.getInstance();
  framework.entityManager = EntityManager.getInstance();
  framework.timeSync = TimeSync.getInstance();
  framework.storage = Storage.getInstance();
  framework.dragDropManager = DragDropManager.getInstance();
  framework.procedureManager = ProcedureManager.getInstance();
  framework.BindingMarkers = { notify, bindable, bridgeable, uiChild, parse };
}

/** Ends all windows, held models and controllers before the game starts again. Systems and singletons stay. */
export function resetFramework() {
  console.log('resetFramework');
  // The managers are reached through the present global, so initFramework must have run before.
  Zorv.uiManager.clear();
  Zorv.modelManager.clear();
  Zorv.controllerManager.clear();
  // A reference to the old `Zorv` kept elsewhere still points to the old object, though its
  // managers are the same.
  initFramework();
}

/**
 * The keys are the names game code uses, and one differs from its class: Pathfinding is offered as
 * `Pathfinder`. A class added here needs its entry in the Framework type as well to be visible
 * through `Zorv`.
 */
const classes = {
  BaseModel,
  UIBaseButtonView,
  UIBaseSubView,
  BaseController,
  UIBaseWindow,
  UIViewModel,
  FSM,
  FSMState,
  Pathfinder: Pathfinding,
  Utility,
  AssetUtility,
  DelayTaskQueueAsync,
  Entity,
  MovementEntity,
  ProcedureBase,
  GameMapBase,
  EntityBase,
  EntityComponentBase,
  StateMachineState,
  StateMachine,
};
