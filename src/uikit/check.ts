/*
 * Walks a component's description from its root and throws at the first thing that cannot be
 * built, so one run names one problem. The path and the list of known controllers grow on the way
 * down: a child may follow what its ancestors and it itself have, but nothing of a sibling.
 * Controllers are compared by name. An instance is a leaf here; of its own component only the
 * names of the children are looked at.
 */
import {
  ByPage,
  type ComponentDefinition,
  type Description,
  type InstanceProps,
  type ObjectProps,
  type PageSet,
  type PageTest,
} from './description';
import { sizeOf } from './size-of';

const rootElements = ['panel', 'button', 'bar', 'slider'];
const needSides = ['box', 'image', 'list', 'input'];

/** Throws with the file and the path of what cannot be built. */
export function checkComponent({ root, name }: ComponentDefinition, file: string): void {
  const fail = (path: string, problem: string) => {
    throw new Error(`${file}: ${path}: ${problem}`);
  };
  if (!rootElements.includes(root.element)) {
    fail(name, `a component is one ${rootElements.join(', ')}, not <${root.element}>`);
  }
  const { width, height } = sizeOf(root);
  if (!width || !height) fail(name, 'it has no size');
  // Nothing is known at the root, so a component cannot follow a controller of the place where it
  // will stand.
  check(root, name, [], fail);
}

type Fail = (path: string, problem: string) => void;

/** `known`: the controllers of everything around. */
function check(description: Description, path: string, known: readonly string[], fail: Fail): void {
  const { element, props, children } = description;
  const own = ((props.pages as readonly PageSet<never>[] | undefined) ?? []).map((set) => set.controller);
  // A button has 'selected' without listing it in `pages`, so it is added for the button and all
  // inside it.
  const controllers = [...known, ...own, ...(element === 'button' ? ['selected'] : [])];
  for (const { controller } of followed(props)) {
    if (!controllers.includes(controller)) fail(path, `nothing around it has the controller "${controller}"`);
  }
  checkSides(description, path, fail);
  if (element === 'instance') checkInstance(props, path, fail);

  checkNames(children, path, fail);
  children.forEach((child, index) => {
    // An empty name counts as none: the third child, an unnamed image, appears as `image[2]`.
    const name = (child.props.name as string | undefined) || `${child.element}[${index}]`;
    check(child, `${path}.${name}`, controllers, fail);
  });
}

/** The controllers that a description follows. */
function followed(props: Readonly<Record<string, unknown>>): PageSet<never>[] {
  const { when, selects } = props as ObjectProps & { selects?: PageTest };
  // `when` may be one test or a list of them; `flat` makes one list of both forms.
  const tests = [when ?? [], selects ?? []].flat() as PageTest[];
  const values = Object.values(props).filter((value) => value instanceof ByPage);
  return [...tests, ...values].map(({ on }) => on);
}

function checkSides(description: Description, path: string, fail: Fail): void {
  const { element, props } = description;
  if (needSides.includes(element)) {
    const { width, height } = sizeOf(description);
    if (!width || !height) fail(path, `<${element}> needs a width and a height`);
  }
  if (element === 'text' && props.height !== undefined && props.width === undefined) {
    fail(path, 'a text with a height needs a width too');
  }
}

function checkInstance(props: InstanceProps & { definition?: ComponentDefinition }, path: string, fail: Fail): void {
  for (const name of ['title', 'icon'] as const) {
    if (props[name] === undefined || namesIn(props.definition!.root.children).includes(name)) continue;
    fail(path, `its component has no child "${name}"`);
  }
}

function checkNames(children: readonly Description[], path: string, fail: Fail): void {
  const names = namesIn(children);
  // A name is double when it was found earlier: in a, b, a the last one has index 2, but `indexOf`
  // gives 0.
  const double = names.find((name, index) => names.indexOf(name) !== index);
  if (double) fail(path, `two children are named "${double}"`);
  const dotted = names.find((name) => name.includes('.'));
  if (dotted) fail(path, `the name "${dotted}" holds a dot, which stands between the names of a path`);
}

/** Unnamed panels only group, so that names in them count as well. */
function namesIn(children: readonly Description[]): string[] {
  return children.flatMap(({ element, props, children: inside }) => {
    if (props.name) return [props.name as string];
    return element === 'panel' ? namesIn(inside) : [];
  });
}
