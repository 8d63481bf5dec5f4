import { Component } from '@engine/component';
import { game } from '@engine/game';
import { host } from '@engine/host';
import { Node } from '@engine/node';
import { startAnew } from './start-anew';

/** The few calls of the mini-game runtimes that are needed before there is a channel. */
interface MiniGame {
  showModal(modal: { title: string; content: string; showCancel: boolean; success: () => void }): void;
  restartMiniProgram?(options: object): void;
  restartMiniProgramSync?(): void;
}

/** The first code of the game: loads all the rest and hands over to the launch scene's own component. */
export class GameBootstrap extends Component {
  override async start() {
    const scripts = await this.loadScriptSubpackage();
    if (!scripts) return this.showLoadScriptsError();
    this.initGameSystem(scripts);
    this.initSceneComponent(scripts);
  }

  async loadScriptSubpackage() {
    try {
      return await import('./scripts');
    } catch (error) {
      console.error('load scripts bundle failed.', error);
      return null;
    }
  }

  private initGameSystem({ GameSystemComponent }: Scripts) {
    const node = new Node('GameSystemComponent');
    game.scene.add(node);
    node.attach(GameSystemComponent);
  }

  private initSceneComponent({ LaunchScene, ScreenAdapt }: Scripts) {
    const canvas = game.scene.find('Canvas')!;
    canvas.attach(LaunchScene);
    canvas.attach(ScreenAdapt);
  }

  /** Elsewhere nobody has to tap for a new start. */
  private showLoadScriptsError() {
    const { runtime } = host.platform;
    if (runtime !== 'wechat' && runtime !== 'bytedance') return void startAnew();
    const miniGame = host.miniGame as MiniGame;
    const success = () =>
      runtime === 'wechat' ? miniGame.restartMiniProgram?.({}) : miniGame.restartMiniProgramSync?.();
    miniGame.showModal({ title: '提示', content: '加载游戏资源失败，请重新进入', showCancel: false, success });
  }
}

type Scripts = typeof import('./scripts');
