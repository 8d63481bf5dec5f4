import { GameSystem, type ISystem, type SystemClass } from './game-system';

export class SystemBase implements ISystem {
  onInitialize() {}

  onUpdate(_seconds: number) {}

  onDestroy() {}

  onLowMemory() {
    console.log('onLowMemory');
  }

  getSystem<S extends ISystem>(type: SystemClass<S>): S {
    return GameSystem.get(type);
  }
}
