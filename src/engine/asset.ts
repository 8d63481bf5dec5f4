/** Something of a bundle that others use by its path. Assets compare by identity: the same path gives the same object. */
export abstract class Asset {
  /** Last part of its path; the bundle sets it. */
  readonly name: string = '';

  /** For assets that need more than their file: the bundle hands them out once this is fulfilled. */
  ready?(): Promise<void> | void;
}

export class JsonFile extends Asset {
  constructor(readonly data: unknown) {
    super();
  }
}

export class TextFile extends Asset {
  constructor(readonly text: string) {
    super();
  }
}

/** Its bundle gives it once it can be drawn with. */
export class Font extends Asset {
  /**
   * `source`: address of one file with all its letters. `range`: the only letters it is used for, such as "U+AC00-D7AF", so
   * that fonts of one family complete each other.
   */
  constructor(
    readonly family: string,
    private readonly source: string,
    private readonly range = 'U+0-10FFFF',
  ) {
    super();
  }

  override async ready(): Promise<void> {
    if (typeof FontFace === 'undefined') return;
    // It stands for every weight: texts ask for bold, so that letters which it lacks come bold from the system.
    const look = { weight: '100 900', unicodeRange: this.range };
    document.fonts.add(await new FontFace(this.family, `url(${this.source})`, look).load());
  }
}
