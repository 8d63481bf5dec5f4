/*
 * Pins down the order of component hooks through loading, switching off, moving and destroying.
 * Each `Witness` writes its label and hook to a shared log, and can run a callback inside the hook
 * to disturb the engine midway. `heard` returns the log and empties it, so an expectation covers
 * just what happened since the previous call.
 */
import { beforeEach, expect, test } from 'vitest';
import { Component } from './component';
import { game } from './game';
import { host } from './host';
import { Node } from './node';

let log: string[] = [];
const heard = () => log.splice(0);

class Witness extends Component {
  label = '';
  onHook: ((hook: string) => void) | null = null;

  override onLoad() {
    this.note('load');
  }
  override onEnable() {
    this.note('enable');
  }
  override start() {
    this.note('start');
  }
  override update() {
    this.note('update');
  }
  override onDisable() {
    this.note('disable');
  }
  override onDestroy() {
    this.note(`destroy${this.alive ? ' alive' : ''}`);
  }
  private note(hook: string) {
    // Logged before the callback, so a hook that throws still leaves its entry, and whatever the
    // callback sets off comes after it.
    log.push(`${this.label} ${hook}`);
    this.onHook?.(hook);
  }
}

/**
 * The node joins its parent before the component is attached, so under a running parent onLoad and
 * onEnable run inside this call.
 */
const witness = (label: string, parent?: Node) => {
  const node = new Node(label);
  parent?.add(node);
  return node.attach(Witness, { label });
};

beforeEach(() => {
  game.reset();
  // After the reset, because destroying the nodes of the previous test logs hooks too.
  log = [];
});

test('a branch loads, is enabled, starts, updates and ends, parents first', () => {
  const parent = witness('parent');
  const child = witness('child', parent.node);
  parent.node.attach(Witness, { label: 'second' });
  // Inactive before the branch runs, so its component never loads and hears no destroy at the end
  // either.
  witness('hidden', parent.node).node.active = false;
  expect(heard()).toEqual([]);

  game.scene.add(parent.node);
  expect(heard()).toEqual([
    'parent load',
    'second load',
    'child load',
    'parent enable',
    'second enable',
    'child enable',
  ]);
  game.step();
  expect(heard()).toEqual([
    'parent start',
    'second start',
    'child start',
    'parent update',
    'second update',
    'child update',
  ]);

  parent.node.active = false;
  // Logs nothing, as the branch is already off, but keeps the child out when the parent comes
  // back.
  child.enabled = false;
  parent.node.active = true;
  child.enabled = true;
  expect(heard()).toEqual([
    ...['parent disable', 'second disable', 'child disable'],
    ...['parent enable', 'second enable', 'child enable'],
  ]);
  game.step();
  expect(heard()).toEqual(['parent update', 'second update', 'child update']);

  const elsewhere = new Node();
  game.stage.add(elsewhere);
  elsewhere.add(parent.node);
  expect(heard()).toEqual([]);

  // Destroys again from inside the disable and destroy hooks; each must still run once.
  parent.onHook = () => parent.node.destroy();
  parent.node.destroy();
  expect(heard()).toEqual([
    ...['parent disable', 'second disable', 'child disable'],
    ...['parent destroy', 'second destroy', 'child destroy'],
  ]);
  game.step();
  expect(heard()).toEqual([]);
});

test('what is added while a branch loads runs inside that call', () => {
  const parent = witness('parent');
  const child = witness('child', parent.node);
  // The guest's parent has loaded, so the guest is enabled at once, even before that parent. The
  // grandchild's parent has not, so it waits for the branch.
  parent.onHook = (hook) => {
    if (hook !== 'load') return;
    witness('guest', parent.node);
    witness('grandchild', child.node);
    parent.node.attach(Witness, { label: 'second' });
  };
  game.scene.add(parent.node);
  expect(heard()).toEqual([
    ...['parent load', 'guest load', 'guest enable', 'second load', 'child load', 'grandchild load'],
    ...['parent enable', 'second enable', 'child enable', 'grandchild enable'],
  ]);
});

test('a component switched off while loading is not enabled, one destroyed hears no more', () => {
  const off = witness('off');
  off.onHook = () => {
    off.enabled = false;
    off.enabled = true;
    off.enabled = false;
  };
  const gone = witness('gone', off.node);
  gone.onHook = (hook) => hook === 'enable' && gone.destroy();
  game.scene.add(off.node);
  game.step();
  expect(heard()).toEqual(['off load', 'gone load', 'gone enable', 'gone disable', 'gone destroy']);
  expect(gone.node.get(Witness)).toBeUndefined();
});

test('updates keep the order of loading; those enabled during an update wait for the next frame', () => {
  const [first, second, third] = ['first', 'second', 'third'].map((label) => witness(label, game.scene)) as [
    Witness,
    Witness,
    Witness,
  ];
  game.step();
  first.enabled = false;
  heard();
  // `first` comes back too late for this frame and `third` loses its turn in it. In the next,
  // `first` is ahead of `second` again, having loaded earlier.
  second.onHook = (hook) => {
    if (hook !== 'update') return;
    first.enabled = true;
    third.enabled = false;
    second.onHook = null;
  };
  game.step();
  expect(heard()).toEqual(['second update', 'first enable', 'third disable']);
  game.step();
  expect(heard()).toEqual(['first update', 'second update']);
});

test('a hook that throws is reported, and the others still run', () => {
  const errors: unknown[] = [];
  host.reportError = (error) => errors.push(error);
  const broken = witness('broken', game.scene);
  witness('sound', game.scene);
  heard();
  // Throws the hook's name, which is what `errors` collects.
  broken.onHook = (hook) => {
    throw hook;
  };
  game.step();
  expect(heard()).toEqual(['broken start', 'sound start', 'broken update', 'sound update']);
  expect(errors).toEqual(['start', 'update']);
});
