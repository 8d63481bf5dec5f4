/*
 * Turns component definitions into trees of UI objects. Building goes down recursively: panels
 * build their children, instances start a new component, and other elements come from a table of
 * makers. A chain of scopes goes along, through which children find the controllers they depend on
 * and register their transitions. Each object then gets its properties in a fixed order, and its
 * page tests last. An instance is written twice, first as its component says, then as the place
 * where it stands says.
 */
import { host } from '@engine/host';
import { SkeletonData } from '@engine/skeleton';
import { viewport } from '@engine/viewport';
import { UIProgressBar, UISlider } from './bar';
import { UIBox } from './box';
import { makeButton, makeTab, UIButton } from './button';
import {
  type Address,
  ByPage,
  type ComponentDefinition,
  type Description,
  definitionOf,
  type InstanceProps,
  type Move,
  type ObjectProps,
  type PageSet,
  type PageTest,
  type Source,
} from './description';
import { UIInput } from './input';
import { UIList } from './list';
import { UILoader } from './loader';
import type { UIObject } from './object';
import { PageController } from './pages';
import { UIPanel } from './panel';
import { classOf } from './registry';
import { sizeOf } from './size-of';
import { UISkeleton } from './skeleton';
import { translated } from './strings';
import { UIText } from './text';

type Props = Readonly<Record<string, unknown>>;

/** A panel being built, and those around it in the same component: they have the controllers and transitions. */
class Scope {
  constructor(
    readonly panel: UIPanel,
    private readonly around: Scope | null,
  ) {}

  /**
   * Looks in its own panel first and then outwards, so the nearest controller of that name wins.
   * The search ends at the root of the component, whose scope has none around it; a name not found
   * by then throws.
   */
  controller({ controller: name }: PageSet<never>): PageController {
    const found = this.panel.controller(name) ?? this.around?.controller({ controller: name } as PageSet<never>);
    if (!found) throw new Error(`There is no controller "${name}"`);
    return found;
  }

  /** Every panel around the child can play the transition, the component as well as a button in it. */
  addMoves(moves: Readonly<Record<string, Move>>, child: UIObject): void {
    for (const [name, move] of Object.entries(moves)) this.panel._addMove(name, child, move);
    this.around?.addMoves(moves, child);
  }
}

/** Where an instance stands, and what is said of it there. */
interface Placement {
  readonly props: Props;
  readonly scope: Scope;
}

/** An object of the component, made as the class that is set for it. */
export function makeComponent(definition: ComponentDefinition): UIPanel {
  const object = buildComponent(definition);
  object.name = definition.name;
  return object;
}

/**
 * The placement is already applied when onConstruct runs, so a subclass finds its children, name
 * and texts there. An error in onConstruct is reported and the object still returned, so one
 * faulty component does not stop the tree around it.
 */
function buildComponent(definition: ComponentDefinition, placement?: Placement): UIPanel {
  const { root } = definition;
  const type = classOf(definition) ?? panelClasses[root.element]!;
  const object = buildPanel(root, new type(), null, placement);
  try {
    object.onConstruct();
  } catch (error) {
    host.reportError(error);
  }
  return object;
}

/**
 * The keys also decide in build which elements are panels with children; a class registered for a
 * component takes precedence over the one here.
 */
const panelClasses: Record<string, new () => UIPanel> = {
  panel: UIPanel,
  button: UIButton,
  bar: UIProgressBar,
  slider: UISlider,
};

function build(description: Description, scope: Scope): UIObject {
  const { element, props } = description;
  if (element === 'instance') return buildComponent(props.definition as ComponentDefinition, { props, scope });
  const panelClass = panelClasses[element];
  if (panelClass) {
    const panel = new panelClass();
    // Without a name it only groups: what is in it belongs to the component around.
    panel._isParent = element !== 'panel' || !!props.name;
    return buildPanel(description, panel, scope);
  }
  const object = makers[element]!(props);
  // A text is left out because its size comes from its letters.
  if (!(object instanceof UIText)) setSize(object, description);
  apply(object, props, scope);
  addMoves(object, props, scope);
  showWhile(object, testsOf(props, scope));
  return object;
}

/**
 * The order matters: controllers come before the children that look them up, children before the
 * set-up that searches for them, and the placement after the component's own properties, which it
 * overrides.
 */
function buildPanel(description: Description, panel: UIPanel, around: Scope | null, placement?: Placement): UIPanel {
  const { element, props, children } = description;
  const scope = new Scope(panel, around);
  const isButton = element === 'button' || panel instanceof UIButton;
  for (const { controller } of (props.pages as readonly PageSet<never>[] | undefined) ?? []) {
    panel._addController(new PageController(controller));
  }
  if (isButton) panel._addController(new PageController('selected'));

  setSize(panel, description);
  for (const child of children) panel.add(build(child, scope));
  if (isButton) makeButton(panel, !!props.toggle);
  if (props.selects) {
    const test = props.selects as PageTest;
    // The controller is sought around the tab, since its pages belong to the surrounding panel.
    // This comes after makeButton because it replaces the tap handling that a toggle has set.
    makeTab(panel, (around ?? scope).controller(test.on), test);
  }
  // Needs the size and the child 'bar': a bar 200 wide with a filling of 190 keeps 10 free from
  // now on, also when the properties below resize it.
  if (panel instanceof UIProgressBar) panel._setUp(props);
  panel._grows = !!props.grow;
  panel.node.clip = !!props.clip;

  apply(panel, props, scope);
  if (props.safe) keepSafe(panel);
  // The transition goes to the panels around this one, not to the panel that it moves; a root has
  // none around and keeps its own.
  addMoves(panel, props, around ?? scope);
  const tests = testsOf(props, scope);
  if (placement) {
    place(panel, placement);
    // Both groups must hold: the component's own tests look among its controllers, those of the
    // place among the controllers outside.
    tests.push(...testsOf(placement.props, placement.scope));
  }
  showWhile(panel, tests);
  return panel;
}

/** From then on it follows the screen as any other panel does. */
function keepSafe(panel: UIPanel): void {
  // Adds to the position and height written before, so it has to follow apply. With edges of 40
  // and 20, a panel at 0 with height 1000 ends at 40 with height 940.
  const { top, bottom } = viewport.edges;
  panel.y += top;
  panel.height -= top + bottom;
}

function setSize(object: UIObject, description: Description): void {
  const { width, height } = sizeOf(description);
  object.width = width;
  object.height = height;
}

/** What is said where the instance stands comes on top of what its component says itself. */
function place(panel: UIPanel, { props, scope }: Placement): void {
  // An empty name is written on purpose: apply skips undefined, and the component's own name would
  // stay. Title and icon are not among the listed properties, so they go to the children below;
  // left out, they keep what the component says.
  const { name = '', title, icon } = props as InstanceProps;
  apply(panel, { ...props, name }, scope);
  addMoves(panel, props, scope);
  const label = panel.child('title');
  if (label) apply(label, { text: title }, scope);
  const picture = panel.child('icon');
  if (picture) apply(picture, { src: icon }, scope);
}

// Elements without children

const makers: Record<string, (props: Props) => UIObject> = {
  text: (props) => new UIText(!!props.scroll),
  image: () => new UILoader(),
  box: () => new UIBox(),
  skeleton: () => new UISkeleton(),
  input: () => new UIInput(),
  // Items are built on their own, without a placement, so they cannot reach controllers around the
  // list.
  list: (props) => new UIList({ ...props, definition: definitionOf(props.item)!, make: makeComponent }),
};

// Properties

/** How to write what is not simply a member of that name. */
const writers: Record<string, (object: UIObject, value: unknown) => void> = {
  text: (object, source) => (object as UIText).setTemplate(translated(source as string)),
  placeholder: (object, source) => {
    (object as UIInput).placeholder = translated(source as string);
  },
  cover: (object, covers) => covers && (object as UILoader).cover(),
  src: (object, source) => {
    // A loader takes any source; a skeleton takes either loaded data or an address to load from.
    if (object instanceof UILoader) object.source = source as Source;
    else if (source instanceof SkeletonData) (object as UISkeleton).content = source;
    else (object as UISkeleton).url = source as Address;
  },
  play: (object, animation) => (object as UISkeleton).setAnimation(animation as string, true),
};

/** In this order: a text has its size from its letters, and moves with it once it is aligned. */
const properties = [
  ...['name', 'data', 'size', 'color', 'outline', 'written', 'plain', 'maxLength', 'placeholder', 'text'],
  ...['fill', 'radius', 'border', 'borderWidth', 'shadow', 'scale', 'cover', 'floor', 'src', 'play'],
  ...[
    'width',
    'height',
    'x',
    'y',
    'angle',
    'alpha',
    'visible',
    'touchable',
    'greyed',
    'pinX',
    'pinY',
    'align',
    'count',
  ],
];

function apply(object: UIObject, props: Props, scope: Scope): void {
  const members = object as unknown as Props & Record<string, unknown>;
  // Goes through the list and not through the props, so the order in a description has no effect,
  // and keys such as 'when' or 'moves' are passed over.
  for (const key of properties) {
    const value = props[key];
    if (value === undefined) continue;
    const writer = writers[key];
    const set = (one: unknown) => {
      if (writer) writer(object, one);
      else members[key] = one;
    };
    // A value by page is written through the same setter, with the page that the controller hands
    // over.
    if (value instanceof ByPage) scope.controller(value.on).addLook((page) => set(value.at(page)));
    else set(value);
  }
}

function addMoves(object: UIObject, { moves }: ObjectProps, scope: Scope): void {
  if (moves) scope.addMoves(moves, object);
}

interface BoundTest {
  readonly controller: PageController;
  readonly test: PageTest;
}

function testsOf({ when }: ObjectProps, scope: Scope): BoundTest[] {
  // Takes no test, a single one or a list: absent gives [], t gives [t], and [t, u] stays as it
  // is.
  return ([when ?? []].flat() as PageTest[]).map((test) => ({ controller: scope.controller(test.on), test }));
}

function showWhile(object: UIObject, tests: readonly BoundTest[]): void {
  const follow = () => object._showOnPage(tests.every(({ controller, test }) => test.holds(controller.page)));
  // The set makes an object with two tests on one controller follow it once. Without tests nothing
  // is registered, and pages do not affect whether it shows.
  for (const controller of new Set(tests.map((test) => test.controller))) controller.addLook(follow);
}
