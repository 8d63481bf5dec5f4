import type { NodeTouch } from '@engine/touch';
import { type PageController, setClass, UIList, type UIObject, type UIPanel } from '@uikit';
import type { BindableMark, SubView, UIChildOptions } from './binding-markers';
import { playClick, playPage } from './play-click';
import { showValue } from './show-value';

/** A window, or a part of one. */
interface Owner {
  readonly _uiChildList?: ReadonlyMap<string, UIChildOptions>;
  notify(event: string, ...args: unknown[]): void;
}

/** Gives every member marked `uiChild` its child or page controller of `root`; a member without one keeps its value. */
export function bindChildren(owner: Owner, root: UIPanel) {
  for (const [member, mark] of owner._uiChildList ?? []) {
    const found = bindChild(owner, root, mark) ?? bindController(owner, root, mark);
    if (found) Object.assign(owner, { [member]: found });
  }
}

/** Brings a property of the source to the member: a method gets the source; a handler, a child or a field the value. */
export function deliver(owner: Owner, member: string, mark: BindableMark, source: object) {
  const members = owner as unknown as Record<string, unknown>;
  const value = (source as Record<string, unknown>)[mark.propertyKey];
  const held = members[member];
  if (typeof held === 'function') held.call(owner, source);
  else if (mark.handler) mark.handler.call(owner, held, value);
  else if (owner._uiChildList?.has(member)) showValue(held, value);
  else members[member] = value;
}

function bindChild(owner: Owner, root: UIPanel, mark: UIChildOptions): UIObject | null {
  const child = root.child(mark.name);
  if (child instanceof UIList) bindList(owner, child, mark);
  else if (child) bindTap(owner, child, mark);
  return child;
}

function bindList(owner: Owner, list: UIList<unknown>, { classType, onRender, onClick, tells }: UIChildOptions) {
  if (classType && list.cellAddress) setClass(list.cellAddress, classType);
  if (onRender) list.renderer = onRender.call(owner, owner).bind(owner);
  else if (classType) list.renderer = (item, cell: SubView) => cell.show(item);
  if (onClick) list.on('celltap', onClick.call(owner, owner), owner);
  if (tells) list.on('celltap', (item, _cell, touch) => tell(owner, touch, tells, item), owner);
}

/** What a window wants of a tap takes the place of what the child does by itself, as counters do. */
function bindTap(owner: Owner, child: UIObject, { onClick, tells }: UIChildOptions) {
  if (onClick || tells) child.offAll(child);
  if (onClick) child.on('tap', onClick.call(owner, owner), owner);
  if (tells) child.on('tap', (_child, touch) => tell(owner, touch, tells), owner);
}

function bindController(
  owner: Owner,
  root: UIPanel,
  { name, onChanged, tells }: UIChildOptions,
): PageController | null {
  const controller = root.controller(name);
  if (onChanged) controller?.on('change', onChanged.call(owner, owner), owner);
  if (tells) {
    controller?.on('change', (page) => {
      playPage();
      owner.notify(tells, page);
    });
  }
  return controller;
}

/** What lies around has nothing more to do with the tap. */
function tell(owner: Owner, touch: NodeTouch, event: string, ...args: unknown[]) {
  touch.stop();
  playClick();
  owner.notify(event, ...args);
}
