import { Asset, loadBundle } from '@engine/assets';
import { host } from '@engine/host';
import { Picture } from '@engine/picture';
import { makeComponent } from './build';
import { checkComponent } from './check';
import {
  type Address,
  ByPage,
  ComponentDefinition,
  type Description,
  definitionOf,
  type LazyPictures,
} from './description';
import type { UIPanel } from './panel';
import { findItem, packages } from './registry';
import { sizeOf } from './size-of';

export { setClass } from './registry';

type Item = ComponentDefinition | Picture;
type MakeItem = () => Picture;

/** Milliseconds between two pictures that are drawn ahead. */
const PAUSE = 30;

/** Components and pictures under one name. What `definePackage` makes; a file of an asset bundle. */
export class UIPackage extends Asset {
  /** Free for a count of users; the kit does not touch it. */
  ref?: number;

  constructor(
    /** Name given to `definePackage`. */
    override readonly name: string,
    readonly id: string,
    private readonly items: Map<string, Item | MakeItem>,
  ) {
    super();
  }

  /** Rejects when the bundle has no such package. Loaded: the same one. */
  static async load(bundle: string, name: string): Promise<UIPackage> {
    const loaded = UIPackage.find(name);
    if (loaded) return loaded;
    const asset = await fetchPackage(bundle, name);
    packages.set(asset.name, asset);
    return asset;
  }

  /** Fetches it, and draws its pictures one after another, so that nobody notices; `drawPictures` has little left to do then. */
  static async prepare(bundle: string, name: string, isDrawn = true): Promise<void> {
    const asset = await fetchPackage(bundle, name);
    if (!isDrawn) return;
    for (const { picture, width, height } of asset.parts().flatMap(picturesOf)) {
      if (picture.isReady(width, height)) continue;
      await host.clock.wait(PAUSE);
      await picture.prepare(width, height);
    }
  }

  /** The package if it is loaded, or null. */
  static find(name: string): UIPackage | null {
    return (packages.get(name) as UIPackage | undefined) ?? null;
  }

  static removeAll(): void {
    packages.clear();
  }

  /** Forgets it. Objects made from it live on. */
  remove(): void {
    if (packages.get(this.name) === this) packages.delete(this.name);
  }

  /** Names of the packages whose components it uses. */
  get dependencies(): readonly string[] {
    const names = new Set<string>();
    for (const { packageName } of this.parts().flatMap(componentsIn)) if (packageName) names.add(packageName);
    names.delete(this.name);
    return [...names];
  }

  /** The components it holds, by name. */
  get components(): readonly ComponentDefinition[] {
    return [...this.items.values()].filter((item) => item instanceof ComponentDefinition);
  }

  /** What its descriptions say in Chinese, for whoever translates it. */
  get texts(): readonly string[] {
    const texts = this.parts().flatMap(({ props }) =>
      [props.text, props.title, props.placeholder].flatMap((text) => (text instanceof ByPage ? text.values : [text])),
    );
    return [...new Set(texts)].filter((text): text is string => /\p{Script=Han}/u.test(`${text ?? ''}`));
  }

  find(item: string): Item | undefined {
    const found = this.items.get(item);
    if (typeof found !== 'function') return found ?? this.components.find(({ id }) => id === item);
    const made = found();
    this.items.set(item, made);
    return made;
  }

  private parts(): Description[] {
    return this.components.flatMap(({ root }) => partsOf(root));
  }
}

async function fetchPackage(bundle: string, name: string): Promise<UIPackage> {
  return (await loadBundle(bundle)).load(`${name}/package`, UIPackage);
}

/**
 * The whole text of `assets/<bundle>/<Package>/package.ts`:
 * `export default definePackage('UIEmployee', import.meta.glob('./*.tsx', { eager: true }), 'gibx9lnq')`.
 * To the package belong all components that its files export, and the pictures of every export named `pictures`.
 */
export function definePackage(name: string, files: Record<string, unknown>, id = ''): UIPackage {
  const items = new Map<string, Item | MakeItem>();
  for (const [path, exports] of Object.entries(files)) {
    const file = `${name}/${path.replace('./', '')}`;
    for (const [key, item] of itemsOf(exports as object)) {
      if (items.has(key)) throw new Error(`${file}: another file of the package has a "${key}" too`);
      items.set(key, item);
      if (!(item instanceof ComponentDefinition)) continue;
      if (item.packageName) throw new Error(`${file}: "${key}" belongs to ${item.packageName}`);
      Object.assign(item, { name: key, packageName: name, packageId: id });
      // Builds have been tested: players do not wait for it.
      if (import.meta.env.DEV) checkComponent(item, file);
    }
  }
  return new UIPackage(name, id, items);
}

function itemsOf(exports: object): [name: string, item: Item | MakeItem][] {
  return Object.entries(exports).flatMap(([name, value]): [string, Item | MakeItem][] => {
    const definition = definitionOf(value);
    if (definition) return [[name, definition]];
    return name === 'pictures' ? Object.entries(value as LazyPictures) : [];
  });
}

/** The description and all that is in it. One list for all: a screen has thousands, and opening it waits for this. */
function partsOf(description: Description, found: Description[] = []): Description[] {
  found.push(description);
  for (const child of description.children) partsOf(child, found);
  return found;
}

/** The component that the part is, or that the cells of the list are. */
function componentsIn({ element, props }: Description): ComponentDefinition[] {
  const component =
    element === 'list' ? definitionOf(props.item) : (props.definition as ComponentDefinition | undefined);
  return component ? [component] : [];
}

function picturesOf(part: Description) {
  const { src, icon } = part.props;
  return [src, icon]
    .flatMap((source) => (source instanceof ByPage ? source.values : [source]))
    .map((source) => (typeof source === 'string' ? findItem(source) : source))
    .filter((source) => source instanceof Picture)
    .map((picture) => ({ picture, ...sizeOf(part) }));
}

/** The address of a component or picture by names; '' when the package is not loaded or has no such item. */
export function itemAddress(packageName: string, item: string): Address {
  return packages.get(packageName)?.find(item) ? `ui://${packageName}/${item}` : '';
}

/** A new object of the component, without a parent; null when its package is not loaded or lacks it. */
export function createObject<T extends UIPanel = UIPanel>(component: Address): T | null {
  const item = findItem(component);
  return item instanceof ComponentDefinition ? (makeComponent(item) as T) : null;
}

/** Draws all pictures that the component shows, also those of the components in it: it then appears without holes. */
export async function drawPictures(component: Address): Promise<void> {
  const item = findItem(component);
  if (!(item instanceof ComponentDefinition)) return;
  const work = picturesBelow(item.root).map(({ picture, width, height }) => picture.prepare(width, height));
  for (const result of await Promise.allSettled(work)) {
    if (result.status === 'rejected') host.reportError(result.reason);
  }
}

function picturesBelow(root: Description): ReturnType<typeof picturesOf> {
  return partsOf(root).flatMap((part) => [
    ...picturesOf(part),
    ...componentsIn(part).flatMap((component) => picturesBelow(component.root)),
  ]);
}
