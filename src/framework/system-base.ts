import { GameSystem, type ISystem, type SystemClass } from './game-system';

export class SystemBase implements ISystem {
  onInitialize() {}

  /** Not called again: a system that does not override it has no work in a frame. */
  onUpdate(_seconds: number) {
    GameSystem.spare(this);
  }

  onDestroy() {}

  onLowMemory() {
    console.log('onLowMemory');
  }

  getSystem<S extends ISystem>(type: SystemClass<S>): S {
    return GameSystem.get(type);
  }
}
