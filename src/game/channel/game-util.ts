import { game } from '@engine/game';
import { resetFramework } from '@/framework/init-framework';
import { ChannelManager } from './channel-manager';

export class GameUtil {
  /** Starts the game again from its launch scene, with a fresh framework. */
  static restart() {
    game.resume();
    resetFramework();
    ChannelManager.instance.restart();
  }
}
