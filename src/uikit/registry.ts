import { type Asset, loadBundle } from '@engine/assets';
import { fetchPicture, Picture } from '@engine/picture';
import { RichText } from '@engine/text';
import type { Address, ComponentDefinition } from './description';
import type { UIPanel } from './panel';

/** What a package offers by name, or by the id that some of its components have. */
export interface PackageContents {
  readonly name: string;
  readonly id: string;
  find(item: string): ComponentDefinition | Picture | undefined;
}

/** The packages loaded now. */
export const packages = new Map<string, PackageContents>();

const scheme = 'ui://';
const idLength = 8;

export function findItem(address: Address): ComponentDefinition | Picture | undefined {
  if (!address?.startsWith(scheme)) return undefined;
  const path = address.slice(scheme.length);
  const slash = path.indexOf('/');
  if (slash >= 0) return packages.get(path.slice(0, slash))?.find(path.slice(slash + 1));
  const id = path.slice(0, idLength);
  for (const contents of packages.values()) if (contents.id === id) return contents.find(path.slice(idLength));
  return undefined;
}

/** A picture of a package is there at once, one of a bundle or from the web comes later. */
export function findPicture(address: Address): Picture | Promise<Picture> | undefined {
  if (/^https?:\/\//.test(address)) return fetchPicture(address);
  if (!address.startsWith(scheme)) return loadAsset(address, Picture);
  const item = findItem(address);
  return item instanceof Picture ? item : undefined;
}

/** `bundle://path` */
export async function loadAsset<A extends Asset>(
  address: Address,
  type: abstract new (...args: never[]) => A,
): Promise<A> {
  const [bundle = '', path] = address.split('://');
  if (!path) throw new Error(`"${address}" is no address`);
  return (await loadBundle(bundle)).load(path, type);
}

RichText.pictureAt = (address) => {
  const item = findItem(address);
  return item instanceof Picture ? item : undefined;
};

// Classes of components

/** Classes by each form of their address; the later call wins. */
const classes = new Map<Address, { type: new () => UIPanel; call: number }>();
let calls = 0;

/**
 * From now on objects of the component are made as this class, everywhere; the last call wins, whichever form of the address
 * it used. Objects that exist keep theirs. The package need not be loaded yet. A class for a `<button>` may derive from
 * UIPanel: it works as a button all the same.
 */
export function setClass(component: Address, type: new () => UIPanel): void {
  classes.set(component, { type, call: ++calls });
}

export function classOf({ packageId, id, address }: ComponentDefinition): (new () => UIPanel) | undefined {
  const byName = classes.get(address);
  const byId = id ? classes.get(`${scheme}${packageId}${id}`) : undefined;
  return (byId?.call ?? 0) > (byName?.call ?? 0) ? byId?.type : byName?.type;
}
