/*
 * Plays fingers and the wheel into the game at stage points and compares, as one string, the order
 * in which squares hear the events. The squares share one log. What `press`, `move` and `release`
 * bring in is heard at the next `game.step()`, so a test steps before it reads.
 */
import { beforeEach, expect, test } from 'vitest';
import { Camera } from './camera';
import { game } from './game';
import { Node } from './node';
import { tapOn } from './testing';
import type { NodeTouch } from './touch';

const events = ['touchstart', 'touchmove', 'touchend', 'touchcancel', 'tap'] as const;
let log: string[] = [];
/**
 * Reading empties the log, so each expectation sees only what came since the last reading.
 */
const heard = () => log.splice(0).join(', ');

/** A square of side 100 that writes down what it hears. */
function square(name: string, parent: Node, x = 0, onTouch: (touch: NodeTouch) => void = () => {}): Node {
  const node = new Node(name);
  node.width = node.height = 100;
  node.x = x;
  parent.add(node);
  for (const event of events) {
    node.on(event, (touch) => {
      log.push(`${name} ${event}`);
      if (event === 'touchstart') onTouch(touch);
    });
  }
  return node;
}

beforeEach(() => {
  // This must also take off listeners set on the game itself, or the 'game touchend' of one test
  // would show up in later ones.
  game.reset();
  log = [];
});

test('the topmost node takes the finger, those above it hear it too, those behind do not', () => {
  const panel = square('panel', game.scene);
  square('behind', panel);
  square('button', panel);
  tapOn(panel);
  expect(heard()).toBe('button touchstart, panel touchstart, button touchend, panel touchend, button tap, panel tap');

  panel.find('button')!.touchable = false;
  // A scale of 0 leaves no way into the node's own space, so the hit test skips it and comes to
  // the panel.
  panel.find('behind')!.scaleX = 0;
  tapOn(panel);
  expect(heard()).toBe('panel touchstart, panel touchend, panel tap');
});

test('stop ends the climb, pass offers the finger to what lies behind', () => {
  const panel = square('panel', game.scene);
  square('behind', panel);
  square('glass', panel, 0, (touch) => touch.pass());
  square('lid', panel, 0, (touch) => {
    touch.pass();
    touch.stop();
  });
  game.press(1, { x: 0, y: 0 });
  game.step();
  expect(heard()).toBe('lid touchstart, glass touchstart, panel touchstart, behind touchstart');
  game.release(1, { x: 0, y: 0 });
  game.step();
  // A stop counts for one event only. The lid's whole way was kept at the press, so on release the
  // panel hears right after the lid, and not again on the glass's way.
  expect(heard()).toBe(
    'lid touchend, panel touchend, glass touchend, behind touchend, lid tap, panel tap, glass tap, behind tap',
  );
});

test('lifted elsewhere, or scrolled with, a finger makes no tap', () => {
  square('button', game.scene);
  game.on('touchend', () => log.push('game touchend'));
  game.press(1, { x: 0, y: 0 });
  game.move(1, { x: 200, y: 0 });
  game.release(1, { x: 200, y: 0 });
  game.step();
  // At 200 the finger has left the button's box. Its `tap` is still true, but no way remains to
  // hear one.
  expect(heard()).toBe('button touchstart, button touchmove, game touchend, button touchcancel');

  game.once('touchmove', (finger) => {
    finger.tap = false;
  });
  game.press(1, { x: 0, y: 0 });
  game.move(1, { x: 30, y: 0 });
  game.release(1, { x: 30, y: 0 });
  game.step();
  expect(heard()).toBe('button touchstart, button touchmove, game touchend, button touchend');
  expect(game.lastTap).toBe(null);
});

test('two fingers on a map, one of them on furniture that goes away', () => {
  const map = square('map', game.scene);
  map.width = 1000;
  const stool = square('stool', map, 200);
  const seen: string[] = [];
  map.on('touchmove', ({ finger, fingers }) => {
    // Compared by identity: before each event `previous` becomes the very object in `point`, and
    // only the moving finger then gets a new one.
    const moved = fingers.filter(({ point, previous }) => point !== previous);
    seen.push(`${finger.id} of ${fingers.map(({ id }) => id)}, moved ${moved.map(({ id }) => id)}`);
  });
  game.press(1, { x: 0, y: 0 });
  game.press(2, { x: 200, y: 0 });
  game.move(2, { x: 210, y: 0 });
  game.move(1, { x: 5, y: 0 });
  game.step();
  expect(seen).toEqual(['2 of 1,2, moved 2', '1 of 1,2, moved 1']);
  heard();
  // Finger 2 is then over nothing it took, so its release reaches the map, higher on the same way,
  // as a cancel.
  stool.destroy();
  game.release(2, { x: 210, y: 0 });
  game.cancel(1);
  game.step();
  expect(heard()).toBe('map touchcancel, map touchcancel');
});

test('a lock stops everything but the dialog above it, also while the game is paused', () => {
  const button = square('button', game.scene);
  const lock = new Node();
  lock.width = lock.height = 2000;
  // The lock has no listeners, so it takes fingers only through 'box' or a function.
  lock.touchArea = 'box';
  lock.rank = 4;
  const dialog = square('dialog', game.scene, 300);
  dialog.rank = 6;
  game.scene.add(lock);
  game.pause();
  tapOn(button);
  expect(heard()).toBe('');
  tapOn(dialog);
  expect(heard()).toBe('dialog touchstart, dialog touchend, dialog tap');
  lock.touchArea = ({ x }) => x > 1000;
  tapOn(button);
  expect(heard()).toBe('button touchstart, button touchend, button tap');
});

test('fingers and wheel reach what a camera shows, but nothing that is clipped away', () => {
  const eye = new Node();
  eye.position = { x: 5000, y: 300 };
  game.scene.add(eye);
  const world = new Node('world');
  world.camera = eye.attach(Camera, { halfHeight: 480 });
  game.scene.add(world);
  const room = square('room', world, 5000);
  room.y = 300;
  const stool = square('stool', room, 40);
  room.on('wheel', ({ scroll, fingers }) => log.push(`wheel ${scroll} ${fingers.length}`));
  tapOn(stool);
  expect(heard()).toContain('stool tap');
  game.wheel({ x: 80, y: 0 }, 120);
  game.step();
  expect(heard()).toBe('wheel 120 0');
  // From now on a point must lie in the room's box before the stool is even asked.
  room.clip = true;
  game.press(0, { x: 170, y: 0 });
  game.step();
  expect(heard()).toBe('');
});

test('touches go on to the node that was named, in place of the parent', () => {
  const panel = square('panel', game.scene);
  const map = square('map', game.scene, 500);
  square('bubble', panel).touchParent = map;
  tapOn(panel);
  // Only the bubble, first on the way, must be under the lifted finger; the map hears the end and
  // the tap from 500 away.
  expect(heard()).toBe('bubble touchstart, map touchstart, bubble touchend, map touchend, bubble tap, map tap');
});
