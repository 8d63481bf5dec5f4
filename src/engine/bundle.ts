import { Asset, TextFile } from './asset';
import { Picture } from './picture';
import { underWay } from './under-way';

/**
 * One folder of `assets/`. Assets are named by their path in it, without extension. The asset of a .ts or .tsx file is its
 * default export; .txt and .svg files become a TextFile and a Picture. A default export that is a plain record of assets
 * stands for a folder of that name (in an index.ts: for the folder it lies in), so that one file can hold all sounds or
 * icons, or join the .json files beside it (`jsonFiles`).
 */
export interface Bundle {
  readonly name: string;
  /** Rejects when there is no such asset of that class. The same path gives the same object. */
  load<A extends Asset>(path: string, type: abstract new (...args: never[]) => A): Promise<A>;
  /** Every asset of the class in the folder ('' for all) and below it, in the order of their paths. */
  loadFolder<A extends Asset>(folder: string, type: abstract new (...args: never[]) => A): Promise<A[]>;
}

type AssetClass = abstract new (...args: never[]) => Asset;

/** What a file holds: path of each asset → the asset. */
type Contents = ReadonlyMap<string, Asset>;

/** Extension → the class and how the file becomes an asset of it. Files of other kinds say themselves what they hold. */
const kinds: Record<string, { type: AssetClass; make: (content: unknown) => Asset }> = {
  txt: { type: TextFile, make: (text) => new TextFile(text as string) },
  svg: { type: Picture, make: (source) => drawnPicture(source as string) },
};

export class AssetFile {
  private contents: Promise<Contents> | undefined;

  constructor(
    private readonly bundle: string,
    /** Path in the bundle, without extension. */
    readonly path: string,
    private readonly extension: string,
    readonly download: () => Promise<unknown>,
  ) {}

  mayHold(type: AssetClass): boolean {
    const kind = kinds[this.extension]?.type;
    return !kind || kind === type || kind.prototype instanceof type || type.prototype instanceof kind;
  }

  open(): Promise<Contents> {
    this.contents ??= this.read().catch((error: unknown) => {
      this.contents = undefined;
      const reason = error instanceof Error ? error.message : String(error);
      throw new Error(`assets/${this.bundle}/${this.path}.${this.extension}: ${reason}`, { cause: error });
    });
    return this.contents;
  }

  private async read(): Promise<Contents> {
    const content = await this.download();
    const kind = kinds[this.extension];
    const contents = this.unfold(kind ? kind.make(content) : content);
    for (const [path, asset] of contents) {
      (asset as { name: string }).name ||= path.slice(path.lastIndexOf('/') + 1);
      await asset.ready?.();
    }
    return contents;
  }

  private unfold(content: unknown): Contents {
    if (content instanceof Asset) return new Map([[this.path, content]]);
    if (!content || Object.getPrototypeOf(content) !== Object.prototype) return new Map();
    const folder = this.path.replace(/(^|\/)index$/, '');
    const assets = Object.entries(content).filter((entry): entry is [string, Asset] => entry[1] instanceof Asset);
    return new Map(assets.map(([name, asset]) => [join(folder, name), asset]));
  }
}

export class AssetBundle implements Bundle {
  constructor(
    readonly name: string,
    private readonly files: readonly AssetFile[],
  ) {}

  load<A extends Asset>(path: string, type: abstract new (...args: never[]) => A): Promise<A> {
    return underWay(this.find(path, type));
  }

  loadFolder<A extends Asset>(folder: string, type: abstract new (...args: never[]) => A): Promise<A[]> {
    return underWay(this.collect(folder, type));
  }

  private async find<A extends Asset>(path: string, type: abstract new (...args: never[]) => A): Promise<A> {
    for (const file of this.files) {
      if (!file.mayHold(type) || !(file.path === path || coversFolder(file, parentOf(path)))) continue;
      const asset = (await file.open()).get(path);
      if (asset instanceof type) return asset;
    }
    throw new Error(`The bundle "${this.name}" has no ${type.name} "${path}"`);
  }

  private async collect<A extends Asset>(folder: string, type: abstract new (...args: never[]) => A): Promise<A[]> {
    const files = this.files.filter(
      (file) => file.mayHold(type) && (isIn(folder, file.path) || coversFolder(file, folder)),
    );
    const contents = await Promise.all(files.map((file) => file.open()));
    return contents
      .flatMap((assets) => [...assets])
      .filter((entry): entry is [string, A] => entry[1] instanceof type && isIn(folder, entry[0]))
      .sort(([a], [b]) => (a < b ? -1 : a > b ? 1 : 0))
      .map(([, asset]) => asset);
  }
}

const join = (folder: string, name: string): string => (folder ? `${folder}/${name}` : name);
const parentOf = (path: string): string => path.slice(0, Math.max(0, path.lastIndexOf('/')));
const isIn = (folder: string, path: string): boolean => !folder || path.startsWith(`${folder}/`);

/** Whether the file may be a record that stands for the folder. */
const coversFolder = (file: AssetFile, folder: string): boolean =>
  file.path === folder || file.path === join(folder, 'index');

/** Sorts the build's files, address → download, into bundles. */
export function sortFiles(downloads: Record<string, () => Promise<unknown>>): Map<string, AssetFile[]> {
  const found = new Map<string, AssetFile[]>();
  for (const [address, download] of Object.entries(downloads)) {
    const [, bundle, path, extension] = /^\/assets\/([^/]+)\/(.+)\.(\w+)$/.exec(address) ?? [];
    if (!bundle || !path || !extension) continue;
    if (!found.has(bundle)) found.set(bundle, []);
    found.get(bundle)!.push(new AssetFile(bundle, path, extension, download));
  }
  return found;
}

/** An SVG file says its size itself: by width and height, else by its view box. */
function drawnPicture(source: string): Picture {
  const head = /<svg[^>]*>/.exec(source)?.[0] ?? '';
  const side = (name: string) => Number.parseFloat(new RegExp(`\\s${name}="([\\d.]+)`).exec(head)?.[1] ?? '');
  const box =
    /viewBox="([^"]+)"/
      .exec(head)?.[1]
      ?.trim()
      .split(/[\s,]+/)
      .map(Number) ?? [];
  const width = side('width') || box[2];
  const height = side('height') || box[3];
  if (!width || !height) throw new Error('the drawing needs a view box, or a width and a height');
  return new Picture(source, width, height);
}
