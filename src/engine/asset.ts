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

/** The assets of an index that joins JSON files: './Maps/Yard.json' → contents, as `import.meta.glob` gives them. */
export function jsonFiles(contents: Record<string, unknown>): Record<string, JsonFile> {
  return Object.fromEntries(
    Object.entries(contents).map(([file, data]) => [file.slice('./'.length, -'.json'.length), new JsonFile(data)]),
  );
}

export interface LetterFile {
  /** Address of the file. */
  source: string;
  /** The only letters it is used for, such as "U+AC00-D7AF". */
  range?: string;
}

/** Letters under one name. Its bundle gives it once it can be drawn with. */
export class Font extends Asset {
  private readonly faces = new Map<string, FontFace>();

  /**
   * `files`: the last one comes at once. Any other comes when a text shows a letter that it may have and those after it lack.
   * The answer may change, say with the language.
   */
  constructor(
    readonly family: string,
    private readonly files: () => readonly LetterFile[],
  ) {
    super();
  }

  /** Call it again when `files` has changed. */
  override async ready(): Promise<void> {
    if (typeof FontFace === 'undefined') return;
    const faces = this.files().map((file) => this.faceOf(file));
    await faces.at(-1)?.load();
  }

  private faceOf({ source, range }: LetterFile): FontFace {
    let face = this.faces.get(source);
    if (!face || face.status === 'error') {
      // It stands for every weight: texts ask for bold, so that letters which it lacks come bold from the system.
      face = new FontFace(this.family, `url(${source})`, { weight: '100 900', unicodeRange: range ?? 'U+0-10FFFF' });
      this.faces.set(source, face);
      document.fonts.add(face);
    }
    return face;
  }
}
