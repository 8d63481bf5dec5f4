/*
 * Holds the UI packages against the code that uses them. The packages are loaded once, then each
 * test walks them in its own way: building every component, looking up fixed addresses, comparing
 * texts with the translations, and matching marked members and button names with the source. Types
 * and names are partly gone at run time, so the source is read as text and searched with patterns;
 * code written in a shape that the patterns do not match goes unchecked.
 */
import { dirname } from 'node:path';
import { game } from '@engine/game';
import { host } from '@engine/host';
import {
  createObject,
  type Description,
  definitionOf,
  fixedAddresses,
  itemAddress,
  setClass,
  UIList,
  type UIObject,
  type UIPackage,
  UIPanel,
  UIRoot,
} from '@uikit';
import { beforeAll, expect, test, vi } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import type { UIChildOptions } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { loadPackages, saidByPackages } from '../tools/said-texts';
import { isTranslated, readStrings, stringFiles, translations } from '../tools/text-files.js';

/**
 * Both maps hold functions that load a file on demand: this one gives its text, the next its
 * exports.
 */
const sources = import.meta.glob<string>(['/src/**/*.ts', '!/src/**/*.test.ts'], { query: '?raw', import: 'default' });
const modules = import.meta.glob<Record<string, unknown>>(['/src/**/*.ts', '!/src/**/*.test.ts', '!/src/main.ts']);

let packages: UIPackage[];
beforeAll(async () => {
  freshGame();
  packages = await loadPackages();
});

/**
 * A function, because `packages` is filled only in `beforeAll`, after the module has loaded.
 */
const components = () =>
  packages.flatMap(({ name, components }) => components.map((component) => itemAddress(name, component.name)));

test('every component of every package can be built and shown', () => {
  // An error that is merely reported would go unnoticed, so it is thrown and fails the test.
  vi.spyOn(host, 'reportError').mockImplementation((error) => {
    throw error;
  });
  const root = new UIRoot(game.stage);
  for (const address of components()) {
    const view = createObject(address);
    expect(view, address).not.toBeNull();
    root.add(view!);
    game.step();
    view!.destroy();
  }
  vi.restoreAllMocks();
});

test('every item that code names by its id is there', () => {
  const drawn = new Set(packages.map(({ id }) => id));
  for (const address of Object.values(fixedAddresses)) {
    const [, id, item] = /^ui:\/\/(.{8})(.+)$/.exec(address)!;
    const owner = packages.find((one) => one.id === id);
    // Addresses in packages that were not loaded are passed over.
    if (drawn.has(id!)) expect(owner!.find(item!), address).toBeDefined();
  }
});

test.each(translations)('what the packages say is translated in "%s", once each', (language) => {
  const translated = stringFiles(language).flatMap((file) => Object.entries(readStrings(file)));
  const known = translated.filter(([, text]) => isTranslated(text)).map(([chinese]) => chinese);
  // `npm run texts` writes them into the files.
  expect([...saidByPackages(packages).keys()].filter((text) => !known.includes(text))).toEqual([]);
  // Keeps each text that has stood earlier in the list: of a, b, a the second a remains, at index
  // 2 while `indexOf` gives 0.
  expect(known.filter((text, index) => known.indexOf(text) !== index)).toEqual([]);
});

// Members marked `uiChild`

/** A member, with the path and the type that its source names. */
interface ChildMember {
  member: string;
  path: string;
  type: string;
}

/**
 * Finds only classes that start at the beginning of a line, so nested or indented ones are not
 * seen.
 */
const classPattern = /^(?:export )?(?:abstract )?class (\w+)/gm;
const memberPattern =
  /@uiChild\(\s*(?:\{\s*(?:[^']*?\b)?name:\s*)?'([^']+)'(?:(?!@uiChild)[\s\S])*?\)\s+(?:(?:private|protected|public|override|readonly|declare)\s+)*(\w+)[!?]?:\s*(\w+)/g;

/** Class → its own members. Types are gone at run time, so they are read from the source. */
function childMembers(source: string): [name: string, members: ChildMember[]][] {
  const starts = [...source.matchAll(classPattern)];
  return starts.map((start, index) => {
    // A class reaches to the start of the next one, the last to the end of the file.
    const body = source.slice(start.index, starts[index + 1]?.index);
    const members = [...body.matchAll(memberPattern)];
    return [start[1]!, members.map(([, path, member, type]) => ({ path: path!, member: member!, type: type! }))];
  });
}

function classNames(object: object): string[] {
  const names: string[] = [];
  // Climbs from the object's class to its bases. For `class B extends A` the result is B, then A,
  // so the first name is the object's own kind.
  for (let type = object.constructor; type !== Function.prototype; type = Object.getPrototypeOf(type))
    names.push(type.name);
  return names;
}

/** One line for each member of `owner` whose path leads nowhere in `view`, or to something of another kind. */
function wrongChildren(owner: object, view: UIPanel, marked: ReadonlyMap<string, ChildMember[]>): string[] {
  return classNames(owner).flatMap((name) =>
    (marked.get(name) ?? []).flatMap(({ member, path, type }) => {
      // A path may name a child or a controller; the child is tried first.
      const found = view.child(path) ?? view.controller(path);
      if (!found) return [`${name}.${member}: there is no "${path}" in ${view.name}`];
      const kinds = classNames(found);
      // Kinds are compared by name, and a base class will do: a member typed `UIPanel` accepts any
      // subclass of it.
      return kinds.includes(type) ? [] : [`${name}.${member}: "${path}" is a ${kinds[0]}, not a ${type}`];
    }),
  );
}

function* objectsIn(object: UIObject): Generator<UIObject> {
  yield object;
  if (object instanceof UIPanel) for (const child of object.children) yield* objectsIn(child);
}

test('every child that a window or cell is bound to is there, and of its kind', async () => {
  // Models are missing here; only what is where counts.
  vi.spyOn(host, 'reportError').mockImplementation(() => {});
  const marked = new Map<string, ChildMember[]>();
  const windows: UIBaseWindow[] = [];
  for (const [file, read] of Object.entries(sources)) {
    const source = await read();
    if (!source.includes('@uiChild(')) continue;
    // Keyed by the bare class name, which `wrongChildren` looks up for the owner and each of its
    // bases, so inherited members are checked too.
    for (const [name, members] of childMembers(source)) marked.set(name, members);
    for (const type of Object.values(await modules[file]!())) {
      if (typeof type === 'function' && type.prototype instanceof UIBaseWindow) {
        windows.push(new (type as new () => UIBaseWindow)());
      }
    }
  }

  const problems: string[] = [];
  for (const window of windows) {
    const { pkgName, resName } = window.assetConfig;
    // A window that names no component has nothing to be checked against.
    if (!resName) continue;
    const view = createObject(itemAddress(pkgName, resName));
    if (!view) problems.push(`${classNames(window)[0]}: there is no component ${pkgName}/${resName}`);
    else problems.push(...wrongChildren(window, view, marked));
    for (const { name, classType } of (window._uiChildList ?? new Map<string, UIChildOptions>()).values()) {
      const list = classType && view?.child(name);
      // Ties the class to the list's cells. This must be done before the loop below builds the
      // components, so that the cells come out as that class and their own marked members are
      // checked.
      if (list instanceof UIList) setClass(list.cellAddress, classType as new () => UIPanel);
    }
  }
  for (const address of components()) {
    for (const object of objectsIn(createObject(address)!)) {
      if (object instanceof UIPanel) problems.push(...wrongChildren(object, object, marked));
    }
  }
  // The same component can sit inside several others, so its faults are listed once.
  expect([...new Set(problems)]).toEqual([]);
});

// Buttons

/** Names of the buttons that a component has, and those of its lists' cells. Tabs and ticks work without code. */
function buttonsIn({ element, props, children }: Description): string[] {
  // The cells of a list are not among its children; their definition is looked up through `item`.
  const cells = element === 'list' ? [definitionOf(props.item)!.root] : [];
  const isBound = element !== 'button' || !props.name || props.selects || props.toggle || props.name === 'BtnClose';
  return [...(isBound ? [] : [props.name as string]), ...[...children, ...cells].flatMap(buttonsIn)];
}

/** The file, and those it names from its own folder or from other screens. */
async function codeOf(file: string): Promise<string> {
  const source = await sources[file]!();
  // Goes one step deep: the imports of imported files are not followed. In
  // `/src/ui/a/b-window.ts`, `./c` becomes `/src/ui/a/c.ts` and `@/ui/d/e` becomes
  // `/src/ui/d/e.ts`.
  const others = [...source.matchAll(/from '(\.|@\/ui)\/([^']+)'/g)].map(
    ([, place, name]) => `${place === '.' ? dirname(file) : '/src/ui'}/${name}.ts`,
  );
  return [source, ...(await Promise.all(others.map((other) => sources[other]!())))].join('\n');
}

test('the code of a window knows every button that has a name', async () => {
  const dead: string[] = [];
  for (const file of Object.keys(sources).filter((name) => name.endsWith('-window.ts'))) {
    const code = await codeOf(file);
    // The window's own text stands first in `code`, so its own names are found before those of
    // imported files. Without a match there is no component, and the file adds nothing.
    const [, pkgName, resName] = /pkgName: '(\w+)', resName: '(\w+)'/.exec(code) ?? [];
    const component = packages.find(({ name }) => name === pkgName)?.find(resName!);
    const buttons = component && 'root' in component ? buttonsIn(component.root) : [];
    // A button counts as known if its name ends a quoted string, alone or after a dot: `'btnBuy'`
    // and `'panel.btnBuy'` both do for `btnBuy`.
    dead.push(
      ...buttons
        .filter((name) => !new RegExp(`['.]${name}'`).test(code))
        .map((name) => `${pkgName}/${resName}: ${name}`),
    );
  }
  expect([...new Set(dead)]).toEqual([]);
});
