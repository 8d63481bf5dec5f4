import type { Component } from './component';
import { host } from './host';
import type { Node } from './node';

type Hook = 'onLoad' | 'onEnable' | 'start' | 'onDisable' | 'onDestroy' | 'onGone';

let loads = 0;
let starting: Component[] = [];
/** In the order of loading. Copied before a change while the frame walks over it. */
let updating: Component[] = [];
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
  const batch = updating;
  walking = true;
  for (const component of batch) {
    if (!component._on) continue;
    try {
      component.update!(seconds);
    } catch (error) {
      host.reportError(error);
    }
  }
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
  const place = placeInUpdates(component);
  if (updating[place] !== component) ownUpdates().splice(place, 0, component);
}

function leaveUpdates(component: Component): void {
  const place = placeInUpdates(component);
  if (updating[place] === component) ownUpdates().splice(place, 1);
}

function ownUpdates(): Component[] {
  if (walking) updating = updating.slice();
  walking = false;
  return updating;
}

/** Where the component stands, or would stand, in the order of loading. */
function placeInUpdates(component: Component): number {
  let low = 0;
  let high = updating.length;
  while (low < high) {
    const middle = (low + high) >> 1;
    if (updating[middle]!._loaded < component._loaded) low = middle + 1;
    else high = middle;
  }
  return low;
}
