export type RedDotCallback = (status: boolean, fullName: string, type: number) => void;

/** One red dot. Its one listener and all who watch it hear every write, also those that change nothing. */
export class RedDotNode {
  status = false;
  /** What kind of status it is, for listeners that tell them apart. */
  type = 0;
  callback: RedDotCallback | null = null;
  readonly watchers = new Set<RedDotCallback>();
  readonly children: RedDotNode[] = [];
  readonly fullName: string;

  constructor(
    readonly name: string,
    readonly parent: RedDotNode | null = null,
  ) {
    this.fullName = parent ? `${parent.fullName}.${name}` : name;
  }

  setStatus(status: boolean, type = 0) {
    this.status = status;
    this.type = type;
    this.announce();
  }

  /** The listener hears the current status at once. */
  setCallback(callback: RedDotCallback | null) {
    this.callback = callback;
    callback?.(this.status, this.fullName, this.type);
  }

  addChild(child: RedDotNode) {
    if (!this.isChildExists(child.name)) this.children.push(child);
  }

  getChildrenByName(name: string) {
    return this.children.find((child) => child.name === name) ?? null;
  }

  isChildExists(name: string) {
    return this.getChildrenByName(name) !== null;
  }

  private announce() {
    for (const hear of [this.callback, ...this.watchers]) hear?.(this.status, this.fullName, this.type);
  }
}
