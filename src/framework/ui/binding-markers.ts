import type { UIPanel } from '@uikit';
import type { BaseModel } from '@/framework/base-model';
import type { Callback } from '@/framework/callback';
import type { ClassOf } from '@/framework/class-of';

/*
 * Markers write down what a member of a class is bound to; the bases of models, view models and windows act on it.
 * The records lie on the class, in the order of the members in its body.
 */

export interface NotifyMark {
  changed: boolean;
  propertyKey: string;
}

export interface ParseMark {
  /** Column of a configuration row. */
  key: string;
  propertyKey: string;
}

export interface BridgeableMark {
  model: ClassOf<object>;
  propertyKey: string;
}

/** Called with what the member holds now and the new value of the property. */
export type BindableHandler = Callback;

export interface BindableMark extends BridgeableMark {
  handler?: BindableHandler;
}

/**
 * Called once, when the member is bound, on the window or sub view, which is also its argument. Returns the function that
 * is registered; that one is called on the window or sub view too.
 */
// biome-ignore lint/suspicious/noExplicitAny: the owner is whatever class the marker stands in
export type HandlerFactory = (this: any, owner: any) => Callback;

/** A part of a window with code of its own. */
export interface SubView extends UIPanel {
  show(...args: unknown[]): void;
}

export interface UIChildOptions {
  /** Names of children joined by "."; the last one may be that of a page controller. */
  name: string;
  /**
   * The window's event that a tap raises, with the click sound: `tells: 'buy'` calls the view model's handler of 'buy'. In a cell
   * or another part, the handler gets what that part shows; for a list, the item that was tapped; for a page controller, the page.
   */
  tells?: string;
  /** For a list: the class of its cells, from the next one that is made. Without `onRender`, each is shown with its item. */
  classType?: new () => SubView;
  /** For a list: what renders a cell, with (item, cell, index). */
  onRender?: HandlerFactory;
  /** For a list, what hears a tap on a cell, with (item, cell); else what hears a tap on the object. */
  onClick?: HandlerFactory;
  /** For a page controller: what hears a change of page. */
  onChanged?: HandlerFactory;
}

type Mark = (prototype: object, member: string) => void;

/** The property tells its observers about every write. */
export function notify(changed = false): Mark {
  return (prototype, propertyKey) => {
    listOf<NotifyMark>(prototype, '_notifyList').push({ changed, propertyKey });
  };
}

/** The member is filled from this column when the model is given a configuration row. */
export function parse(key: string): Mark {
  return (prototype, propertyKey) => {
    listOf<ParseMark>(prototype, '_parseOptionsList').push({ key, propertyKey });
  };
}

/** The member of a view model or controller follows a property of the models that it watches. */
export function bridgeable<M extends BaseModel>(model: ClassOf<M>, propertyKey: keyof M & string): Mark {
  return (prototype, member) => {
    mapOf<BridgeableMark>(prototype, '_bridgeableList').set(member, { model, propertyKey });
  };
}

/**
 * The member of a window follows a field of its view model; that of a sub view, a property of the models it shows.
 * A method is called with the source itself; else the handler is called with (member, value). Without one, a member that is
 * marked `uiChild` too shows the value: texts and buttons write it, pages turn, lists take it as their items, pictures as their
 * address. Any other member is assigned.
 */
export function bindable<S extends object>(
  source: ClassOf<S>,
  propertyKey: keyof S & string,
  handler?: BindableHandler,
) {
  const mark: BindableMark = { model: source, propertyKey, handler };
  return (prototype: object, member: string) => {
    mapOf<BindableMark>(prototype, '_bindableList').set(member, mark);
  };
}

/** The member holds a child or page controller of the window or sub view. */
export function uiChild(options: string | UIChildOptions): Mark {
  const entry = typeof options === 'string' ? { name: options } : options;
  return (prototype, member) => {
    mapOf<UIChildOptions>(prototype, '_uiChildList').set(member, entry);
  };
}

function listOf<T>(prototype: object, record: string): T[] {
  return ownRecord<T[]>(prototype, record, (inherited) => [...(inherited ?? [])]);
}

function mapOf<T>(prototype: object, record: string): Map<string, T> {
  return ownRecord<Map<string, T>>(prototype, record, (inherited) => new Map(inherited));
}

/** A class starts with the marks of the class it derives from. */
function ownRecord<R>(prototype: object, record: string, copy: (inherited?: R) => R): R {
  const records = prototype as Record<string, R | undefined>;
  if (!Object.hasOwn(prototype, record)) Object.defineProperty(prototype, record, { value: copy(records[record]) });
  return records[record]!;
}
