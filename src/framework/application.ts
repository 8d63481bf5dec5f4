/** Base of the game's composition root. */
export class Application {
  /** Runs before the player logs in. */
  init() {
    this.onInitModels();
  }

  /** Runs once the player is in the game. */
  start() {
    this.onInitControllers();
    this.onInitUI();
  }

  onInitModels() {}

  onInitControllers() {}

  onInitUI() {}
}
