import { Component } from '@engine/component';
import { game } from '@engine/game';
import { GameSystem } from './game-system';

/** Creates the systems at the start of the game and gives them their frames, in every scene. */
export class GameSystemComponent extends Component {
  override start() {
    game.stage.add(this.node);
    GameSystem.initialize();
  }

  override update(seconds: number) {
    GameSystem.update(seconds);
  }
}
