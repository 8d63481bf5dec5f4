/** Something that can be entered and then carried out. Not in use: the game has no commands. */
export class BaseCommand {
  onEnter() {}

  execute() {}
}
