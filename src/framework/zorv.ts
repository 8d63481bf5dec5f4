import type { BaseController } from './base-controller';
import type { BaseModel } from './base-model';
import type { ControllerManager } from './controller-manager';
import type { DelayTaskQueueAsync } from './delay-task-queue-async';
import type { EventManager } from './event-manager';
import type { GeneralUtility } from './general-utility';
import type { ModelManager } from './model-manager';
import type { NetManager } from './net/net-manager';
import type { ResourceManager } from './resource-manager';
import type { Storage } from './storage';
import type { TimeSync } from './time-sync';
import type { TimerManager } from './timer-manager';
import type * as BindingMarkers from './ui/binding-markers';
import type { UIManager } from './ui/ui-manager';

type Markers = Pick<typeof BindingMarkers, 'notify' | 'bindable' | 'bridgeable' | 'uiChild' | 'parse'>;

/** What all game code reaches through the global `Zorv`. */
export interface Framework {
  BindingMarkers: Markers;
  BaseModel: typeof BaseModel;
  BaseController: typeof BaseController;
  Utility: typeof GeneralUtility;
  DelayTaskQueueAsync: typeof DelayTaskQueueAsync;

  resourceManager: ResourceManager;
  netManager: NetManager;
  eventManager: EventManager;
  modelManager: ModelManager;
  controllerManager: ControllerManager;
  uiManager: UIManager;
  timerManager: TimerManager;
  timeSync: TimeSync;
  storage: Storage;
}

declare global {
  /** There once `initFramework` has run. */
  var Zorv: Framework;
}
