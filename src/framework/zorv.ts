/*
 * Describes the one global object through which game code gets at the framework, without loading
 * any of it. The interface has two halves: classes, to be extended or constructed, and ready
 * instances that are shared by all who use the global. The declaration at the end gives the global
 * its type but creates no value.
 */
import type { AssetUtility } from './asset-utility';
import type { AudioManager } from './audio-manager';
import type { BaseController } from './base-controller';
import type { BaseModel } from './base-model';
import type { ControllerManager } from './controller-manager';
import type { DelayTaskQueueAsync } from './delay-task-queue-async';
import type { EventManager } from './event-manager';
import type { FSM, FSMState } from './fsm';
import type { HotfixManager } from './hotfix-manager';
import type { ModelManager } from './model-manager';
import type { NetManager } from './net/net-manager';
import type { ProcedureBase } from './procedure-base';
import type { ProcedureManager } from './procedure-manager';
import type { ResourceManager } from './resource-manager';
import type { StateMachine, StateMachineState } from './state-machine';
import type { Storage } from './storage';
import type { TimeSync } from './time-sync';
import type { TimerManager } from './timer-manager';
import type * as markers from './ui/binding-markers';
import type { UIBaseButtonView } from './ui/ui-base-button-view';
import type { UIBaseSubView } from './ui/ui-base-sub-view';
import type { UIBaseWindow } from './ui/ui-base-window';
import type { UIManager } from './ui/ui-manager';
import type { UIViewModel } from './ui/ui-view-model';
import type { Utility } from './utility';
import type { DragDropManager } from './world/drag-drop-manager';
import type { Entity } from './world/entity';
import type { EntityBase, EntityComponentBase } from './world/entity-base';
import type { EntityManager } from './world/entity-manager';
import type { GameMapBase } from './world/game-map-base';
import type { MovementEntity } from './world/movement-entity';
import type { Pathfinding } from './world/pathfinding';

/** What all game code reaches through the global `Zorv`. Only types are imported here, so that it costs nothing. */
export interface Framework {
  /**
   * A choice of five exports; others of that module do not show through the global.
   */
  BindingMarkers: Pick<typeof markers, 'notify' | 'bindable' | 'bridgeable' | 'uiChild' | 'parse'>;
  /**
   * `typeof` stands for the class itself, so `extends Zorv.BaseModel` type-checks. Without it the
   * member would be an instance.
   */
  BaseModel: typeof BaseModel;
  UIBaseButtonView: typeof UIBaseButtonView;
  UIBaseSubView: typeof UIBaseSubView;
  BaseController: typeof BaseController;
  UIBaseWindow: typeof UIBaseWindow;
  UIViewModel: typeof UIViewModel;
  FSM: typeof FSM;
  FSMState: typeof FSMState;
  /**
   * The name differs from that of the class: `new Zorv.Pathfinder()` gives a `Pathfinding`.
   */
  Pathfinder: typeof Pathfinding;
  Utility: typeof Utility;
  AssetUtility: typeof AssetUtility;
  DelayTaskQueueAsync: typeof DelayTaskQueueAsync;
  Entity: typeof Entity;
  /**
   * An abstract class, so it can be extended but not constructed; a concrete subclass has to
   * supply `gameMap`.
   */
  MovementEntity: typeof MovementEntity;
  ProcedureBase: typeof ProcedureBase;
  GameMapBase: typeof GameMapBase;
  EntityBase: typeof EntityBase;
  EntityComponentBase: typeof EntityComponentBase;
  StateMachineState: typeof StateMachineState;
  StateMachine: typeof StateMachine;

  /**
   * From here on the members are instances, without `typeof`.
   */
  resourceManager: ResourceManager;
  netManager: NetManager;
  hotfixManager: HotfixManager;
  eventManager: EventManager;
  modelManager: ModelManager;
  controllerManager: ControllerManager;
  uiManager: UIManager;
  timerManager: TimerManager;
  audioManager: AudioManager;
  entityManager: EntityManager;
  timeSync: TimeSync;
  storage: Storage;
  dragDropManager: DragDropManager;
  procedureManager: ProcedureManager;
}

/**
 * Possible only in a module, which the imports and the export make this. `var` also types
 * `globalThis.Zorv`, which `let` or `const` would not.
 */
declare global {
  /** Defined once `initFramework` has run. */
  var Zorv: Framework;
}
