import { game } from '@engine/game';
import { host } from '@engine/host';
import { resetFramework } from '@/framework/init-framework';
import { I18n } from '@/game/common/i18n';
import { messages } from '@/game/widgets/messages';
import { ChannelManager } from './channel-manager';

const MILLISECONDS_BETWEEN_TRIES = 3000;

export class GameUtil {
  /** Starts the game again from its launch scene, with a fresh framework. */
  static async restart() {
    await GameUtil.awaitNetwork();
    game.resume();
    resetFramework();
    ChannelManager.instance.restart();
  }

  /** Resolves once the game can be had again. Until then everything stays, and the player is told what he waits for. */
  static async awaitNetwork() {
    while (!(await host.canRestart())) {
      messages.wait(I18n.t('KEY_RESTART_WAITS'));
      await host.clock.wait(MILLISECONDS_BETWEEN_TRIES);
    }
  }
}
