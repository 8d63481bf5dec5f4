/** Something that can be entered and then carried out. */
export class BaseCommand {
  onEnter() {}

  execute() {}
}
