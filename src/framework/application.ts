/** Base of the game's composition root. */
export class Application {
  /** Before the player logs in. */
  init() {
    this.onInitModels();
  }

  /** Once the player is in the game. */
  start() {
    this.onInitControllers();
    this.onInitUI();
  }

  onInitModels() {}

  onInitControllers() {}

  onInitUI() {}
}
