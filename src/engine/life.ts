import type { Component } from './component';
import { host } from './host';
import type { Node } from './node';

type Hook = 'onLoad' | 'onEnable' | 'start' | 'onDisable' | 'onDestroy' | 'onGone';

/**
 * The `update` of a component, ready to be called. There are a hundred classes of components, and looking it up in them would
 * take longer than many an update.
 */
export class Turn {
  isOn = false;
  private readonly update: (seconds: number) => void;
  /** @internal */ readonly place: number;

  constructor(private readonly component: Component) {
    this.update = component.update!;
    this.place = component._loaded;
  }

  take(seconds: number): void {
    try {
      this.update.call(this.component, seconds);
    } catch (error) {
      host.reportError(error);
    }
  }
}

let loads = 0;
let starting: Component[] = [];
/** In the order of loading. Copied before a change while the frame walks over it. */
let updating: Turn[] = [];
let walking = false;

/** The branch has just come under a running parent, or was switched on there. */
export function beginBranch(branch: Node): void {
  loadBranch(branch);
  enableBranch(branch);
}

/** The branch has left the running tree, or was switched off. */
export function endBranch(branch: Node): void {
  markStopped(branch);
  disableBranch(branch);
}

/** A component was put on a running node. */
export function beginComponent(component: Component): void {
  load(component);
  enable(component);
}

/** The nodes, parents first, are no longer alive, and neither are their components. */
export function endForever(nodes: readonly Node[]): void {
  for (const node of nodes) node._components.forEach(disable);
  for (const node of nodes) node._components.forEach(bury);
}

export function endComponent(component: Component): void {
  disable(component);
  bury(component);
}

export function enable(component: Component): void {
  if (component._on || !component._enabled || !component._loaded || !component.alive || !component.node._ready) return;
  component._on = true;
  if (!component._started) starting.push(component);
  else joinUpdates(component);
  call(component, 'onEnable');
}

export function disable(component: Component): void {
  if (!component._on) return;
  component._on = false;
  leaveUpdates(component);
  call(component, 'onDisable');
}

/** Start phase. Components enabled meanwhile wait for the next one. */
export function startComponents(): void {
  if (!starting.length) return;
  const batch = starting;
  starting = [];
  for (const component of batch) {
    if (!component._on || component._started) continue;
    component._started = true;
    call(component, 'start');
    if (component._on) joinUpdates(component);
  }
}

export function updateComponents(seconds: number): void {
  walking = true;
  for (const turn of updating) if (turn.isOn) turn.take(seconds);
  walking = false;
}

function loadBranch(node: Node): void {
  node._running = true;
  for (const component of node._components) {
    if (!node._running) return;
    load(component);
  }
  for (const child of node.children) {
    if (node._running && child.parent === node && child.active && !child._running) loadBranch(child);
  }
}

function enableBranch(node: Node): void {
  node._ready = true;
  node._components.forEach(enable);
  for (const child of node.children) {
    if (child._running && child.parent === node) enableBranch(child);
  }
}

function markStopped(node: Node): void {
  node._running = false;
  node._ready = false;
  for (const child of node.children) if (child._running) markStopped(child);
}

function disableBranch(node: Node): void {
  if (node._running) return;
  node._components.forEach(disable);
  for (const child of node.children) if (child.parent === node) disableBranch(child);
}

function load(component: Component): void {
  if (component._loaded || !component.alive) return;
  component._loaded = ++loads;
  call(component, 'onLoad');
}

function bury(component: Component): void {
  if (component._loaded) call(component, 'onDestroy');
  call(component, 'onGone');
}

function call(component: Component, hook: Hook): void {
  if (!component[hook]) return;
  try {
    component[hook]();
  } catch (error) {
    host.reportError(error);
  }
}

function joinUpdates(component: Component): void {
  if (!component.update) return;
  component._turn ??= new Turn(component);
  component._turn.isOn = true;
  const place = placeInUpdates(component._turn);
  if (updating[place] !== component._turn) ownUpdates().splice(place, 0, component._turn);
}

function leaveUpdates({ _turn: turn }: Component): void {
  if (!turn) return;
  turn.isOn = false;
  const place = placeInUpdates(turn);
  if (updating[place] === turn) ownUpdates().splice(place, 1);
}

function ownUpdates(): Turn[] {
  if (walking) updating = updating.slice();
  walking = false;
  return updating;
}

/** Where the turn stands, or would stand, in the order of loading. */
function placeInUpdates(turn: Turn): number {
  let low = 0;
  let high = updating.length;
  while (low < high) {
    const middle = (low + high) >> 1;
    if (updating[middle]!.place < turn.place) low = middle + 1;
    else high = middle;
  }
  return low;
}
