import { setClass, UIList, type UIObject, type UIPanel } from '@uikit';
import type { BindableMark, UIChildOptions } from './binding-markers';

/** Gives every member marked `uiChild` its child or page controller of `root`; a member without one keeps its value. */
export function bindChildren(owner: object, root: UIPanel, marks?: ReadonlyMap<string, UIChildOptions>) {
  for (const [member, mark] of marks ?? []) {
    const found = bindChild(owner, root, mark) ?? bindController(owner, root, mark);
    if (found) Object.assign(owner, { [member]: found });
  }
}

/** Brings a property of the source to the member: a method gets the source, a handler or a field the value. */
export function deliver(owner: object, member: string, mark: BindableMark, source: object) {
  const members = owner as Record<string, unknown>;
  const value = (source as Record<string, unknown>)[mark.propertyKey];
  const held = members[member];
  if (typeof held === 'function') held.call(owner, source);
  else if (mark.handler) mark.handler.call(owner, held, value);
  else members[member] = value;
}

function bindChild(owner: object, root: UIPanel, mark: UIChildOptions): UIObject | null {
  const child = root.child(mark.name);
  if (child instanceof UIList) bindList(owner, child, mark);
  else if (mark.onClick) child?.on('tap', mark.onClick.call(owner, owner), owner);
  return child;
}

function bindList(owner: object, list: UIList, { classType, onRender, onClick }: UIChildOptions) {
  if (classType && list.cellAddress) setClass(list.cellAddress, classType as new () => UIPanel);
  if (onRender) list.renderer = onRender.call(owner, owner).bind(owner);
  if (onClick) list.on('celltap', onClick.call(owner, owner), owner);
}

function bindController(owner: object, root: UIPanel, mark: UIChildOptions) {
  const controller = root.controller(mark.name);
  if (mark.onChanged) controller?.on('change', mark.onChanged.call(owner, owner), owner);
  return controller;
}
