/*
 * Starts the world's managers and then takes one of two ways into the game: through the prologue
 * or straight on. Both end in `changeInGame`, which starts the tune, sees that the launch panel
 * leaves and emits `CHANGE_IN_GAME`. With a prologue the panel leaves earlier, as soon as the
 * prologue is in the scene.
 */
import { Component } from '@engine/component';
import type { Node } from '@engine/node';
import type { Prefab } from '@engine/prefab';
import { prepareSprites } from '@engine/sprite';
import { UIRoot } from '@uikit';
import { GameSystem } from '@/framework/game-system';
import { EventType } from '@/game/common/vocabulary';
import { BubbleManager } from '@/world/bubbles/bubble-manager';
import { GameMapManager } from '@/world/map/game-map-manager';
import { LaunchSceneUtility } from './launch-scene-utility';
import { playTuneOfRoom } from './room-music';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.CHANGE_IN_GAME]: [];
  }
}

const PROLOGUE = 'first_entry_bundle://Prefabs/Prologue';

/** Builds the world and, after the prologue of a new player, lets the game begin. */
export class GameScene extends Component {
  /** The clouds that hide the change from room to room. */
  transaction!: Prefab;

  override start() {
    GameSystem.get(GameMapManager).setup();
    void GameSystem.get(BubbleManager).setup();
    this.createShowPrologue();
    new UIRoot(this.canvas);
    this.createTransaction();
  }

  private get canvas(): Node {
    return this.node.find('Canvas')!;
  }

  private createShowPrologue() {
    if (this.canShowPrologue()) void this.showPrologue();
    else this.changeInGame();
  }

  private canShowPrologue() {
    // Both must hold: a player at level 2 without the stored mark goes straight into the game.
    return !Zorv.storage.get('prologue') && Zorv.storage.get('restaurantLevel') === 1;
  }

  private async showPrologue() {
    const prologue = await Zorv.resourceManager.instantiateSync(PROLOGUE).catch(() => null);
    if (!prologue) {
      console.error('load prologue error');
      // A prologue that does not load counts as one that has ended, so the game still begins.
      this.onEventPrologueEnd();
      return;
    }
    // Listening starts before the prologue enters the scene, so its end cannot be missed.
    Zorv.eventManager.on(EventType.PROLOGUE_END, this.onEventPrologueEnd, this);
    // The launch panel still covers the screen during this wait and leaves only after the prologue
    // has been added.
    await prepareSprites(prologue);
    this.canvas.add(prologue);
    LaunchSceneUtility.leave();
  }

  private onEventPrologueEnd() {
    Zorv.eventManager.off(EventType.PROLOGUE_END, this.onEventPrologueEnd, this);
    Zorv.timerManager.scheduleOnce(this.changeInGame, 0, this);
  }

  private changeInGame() {
    void playTuneOfRoom();
    // While the map is not open, the panel stays until the clouds open. `leave` can be passed
    // without its class because it names `LaunchSceneUtility` itself instead of using `this`.
    if (GameSystem.get(GameMapManager).isOpen) LaunchSceneUtility.leave();
    else Zorv.eventManager.on(EventType.CLOUDS_OPEN, LaunchSceneUtility.leave, this);
    Zorv.eventManager.emit(EventType.CHANGE_IN_GAME);
  }

  /** Creates the clouds that hide the change between rooms. The game also runs without them. */
  private createTransaction() {
    try {
      this.canvas.add(this.transaction.instantiate());
    } catch (error) {
      console.error('load transaction error', error);
    }
  }
}
