// What `npm run bench` measures. Each function gives milliseconds: ours, and those of a reference that does the same by hand.
import { Component, emoji, game, Prefab, Skeleton, SkeletonData, Sprite } from '@engine';
import { canvas } from '@engine/canvas';
import { textureOf } from '@engine/texture';
import { createObject, type UIList, UIPackage, type UIPanel, UIRoot, type UIText } from '@uikit';
import { Container, Sprite as PixiSprite, type Texture, type WebGLRenderer } from 'pixi.js';
import { BareCopy, bareTexture } from './bare-copy';

export interface Figure {
  ours: number;
  reference: number;
}

/**
 * Sorts the given array in place. An even count yields the upper of the two middle values: of 30,
 * the sixteenth smallest.
 */
export const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1]!;

/**
 * Both sides take turns, so that whatever else the machine does hits them alike. `afterwards` follows each run and does not
 * count.
 */
export function compare(
  turns: number,
  runs: number,
  ours: () => void,
  reference: () => void,
  afterwards = () => {},
): Figure {
  // Gives the mean of one run. The clock is read around the work alone, which keeps `afterwards`
  // out of the sum.
  const time = (work: () => void) => {
    let taken = 0;
    for (let run = 0; run < runs; run++) {
      const start = performance.now();
      work();
      taken += performance.now() - start;
      afterwards();
    }
    return taken / runs;
  };
  // One turn more than asked for is measured and the first is dropped, so that the costs of a
  // first run, such as compiling, stay out of the median.
  const times = Array.from({ length: turns + 1 }, () => ({ ours: time(ours), reference: time(reference) })).slice(1);
  return { ours: median(times.map((turn) => turn.ours)), reference: median(times.map((turn) => turn.reference)) };
}

// Walking figures of nine nodes

const parts = ['LegFar', 'LegNear', 'ArmFar', 'Body', 'Head', 'ArmNear', 'Held'];
/**
 * In the order of `parts`, since both scenes find a part's picture by its index.
 */
const looks = [
  emoji('cactus'),
  emoji('cat'),
  emoji('pizza'),
  emoji('coin'),
  emoji('cook'),
  emoji('star'),
  emoji('tent'),
];
const size = 60;
const stride = 100;
const heightOf = (part: number) => part * 20;
/**
 * In degrees, for a progress from 0 to 1: 20 at a quarter, 0 at a half, -20 at three quarters.
 */
const swingAt = (progress: number) => 20 * Math.sin(2 * Math.PI * progress);

const figure = new SkeletonData({
  parts: (
    <node name="Figure">
      {parts.map((name, part) => (
        <node name={name} y={heightOf(part)} width={size} height={size}>
          <Sprite picture={looks[part]!} />
        </node>
      ))}
    </node>
  ),
  motions: {
    run: {
      seconds: 0.5,
      // Each arm swings against the leg of its own side. The head moves by 2 units at most.
      pose: (progress, part) => {
        const swing = swingAt(progress);
        part('LegFar').angle = swing;
        part('LegNear').angle = -swing;
        part('ArmFar').angle = -swing;
        part('ArmNear').angle = swing;
        part('Head').y += swing / 10;
      },
    },
  },
});

/** Walks to and fro. */
class Walker extends Component {
  private speed = stride;

  override update(seconds: number): void {
    // The direction comes from the side the walker is on. Merely flipping the speed could turn it
    // round again while it is still beyond 500.
    if (Math.abs(this.node.x) > 500) this.speed = -Math.sign(this.node.x) * stride;
    this.node.x += this.speed * seconds;
  }
}

const walker = new Prefab(
  <node name="Walker">
    <Walker />
    <Skeleton data={figure} motion="run" />
  </node>,
);
/**
 * Spreads walkers without chance, so both scenes start alike: index 0 stands at (-500, 900), index
 * 28 at (-464, 648).
 */
const placeOf = (index: number) => ({ x: ((index * 37) % 1000) - 500, y: 900 - index * 9 });

function addWalkers(count: number): void {
  for (let index = 0; index < count; index++) {
    const node = walker.instantiate();
    node.position = placeOf(index);
    game.scene.add(node);
  }
}

/** The same scene drawn with PixiJS alone. Returns the function that moves the walkers. */
function addBareWalkers(stage: Container, count: number, textures: readonly Texture[]): (seconds: number) => void {
  // Heights are negated because y grows downwards in PixiJS, while the figure above counts them
  // upwards.
  const walkers = Array.from({ length: count }, (_, index) => {
    const body = new Container({ position: placeOf(index), parent: stage });
    const pieces = textures.map(
      (texture, part) =>
        new PixiSprite({ texture, anchor: 0.5, width: size, height: size, y: -heightOf(part), parent: body }),
    );
    return { body, pieces, speed: stride };
  });
  let time = 0;
  return (seconds) => {
    // The motion lasts half a second, so the remainder divided by 0.5 is its progress.
    time = (time + seconds) % 0.5;
    // PixiJS takes `rotation` in radians.
    const swing = (swingAt(time / 0.5) * Math.PI) / 180;
    for (const walker of walkers) {
      const { body, pieces } = walker;
      if (Math.abs(body.x) > 500) walker.speed = -Math.sign(body.x) * stride;
      body.x += walker.speed * seconds;
      // Follows the order of `parts`. The gap is the body, which keeps still, as does the last
      // piece.
      const [legFar, legNear, armFar, , head, armNear] = pieces;
      if (!legFar || !legNear || !armFar || !head || !armNear) continue;
      // The signs are the reverse of those in the motion, as the axis points the other way.
      legFar.rotation = armNear.rotation = -swing;
      legNear.rotation = armFar.rotation = swing;
      // 4 is the index of the head. A swing of 20 degrees is 0.349 here, and six times that gives
      // about the 2 units of the motion.
      head.y = -heightOf(4) - swing * 6;
    }
  };
}

/** 200 of them behind a full screen of the UI, drawn. For one frame. */
export async function drawnFrame(): Promise<Figure> {
  const renderer = canvas.renderer as WebGLRenderer;
  await UIPackage.load('ui_bundle', 'UIEmployee');
  game.reset();
  addWalkers(200);
  new UIRoot(game.scene).add(createObject('ui://UIEmployee/Roster')!);
  // The pictures are prepared before the first frame and before their drawings are taken for the
  // bare scene, where each is assumed to exist.
  await Promise.all(looks.map((look) => look.prepare(size, size)));
  await game.run(1);
  const stage = rootOf(game.stage.container);

  const bareStage = new Container({ scale: canvas.density });
  const textures = looks.map((look) => bareTexture(textureOf(look.drawing(size, size, () => {})!)));
  const moveBare = addBareWalkers(bareStage, 200, textures);
  // Added after the walkers, so the window covers them here too. It is copied once and never moved
  // afterwards, so the reference pays only for drawing it.
  bareStage.addChild(new BareCopy(UIRoot.current!.node.container).stage);

  const { gl } = renderer;
  // Room for one pixel of four bytes. Reading it back makes the program wait until the card has
  // finished drawing.
  const pixel = new Uint8Array(4);
  const result = compare(
    30,
    20,
    () => {
      game.step();
      renderer.render(stage);
    },
    () => {
      moveBare(1 / 60);
      renderer.render(bareStage);
    },
    // The graphics card, here a slow imitation of one, must not be waited for in the next turn.
    () => gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, pixel),
  );
  game.reset();
  return result;
}

export function rootOf(view: Container): Container {
  return view.parent ? rootOf(view.parent) : view;
}

/** Scrolls the same distance through lists of 5,000 and of 50 items, and counts the most cells that either had. */
export async function scrolledList(): Promise<Figure & { cells: number; view: number }> {
  await UIPackage.load('ui_bundle', 'UIEmployee');
  game.reset();
  const root = new UIRoot(game.scene);
  // Each row shows three numbers: row 10 has 30, 31 and 32.
  const makeList = (count: number) => {
    const window = createObject('ui://UIEmployee/Roster')!;
    root.add(window);
    const list = window.child<UIList>('list')!;
    list.renderer = (index, row: UIPanel) => {
      for (let item = 0; item < 3; item++) row.child<UIText>(`item${item}.lbName`)!.text = `${index * 3 + item}`;
    };
    list.count = count;
    return list;
  };
  let cells = 0;
  // Returns the work to be timed: 400 steps of 45 units, with a frame after each. Cells are
  // counted once at the end of a run, and the larger count of the two lists is kept.
  const scroll = (list: UIList) => () => {
    for (let way = 0; way < 18_000; way += 45) {
      list.scrolled = way;
      game.step();
    }
    cells = Math.max(cells, list.node.find('view/content')!.children.length);
  };
  // Both windows stay in the scene throughout, so each frame carries the same load and the sides
  // differ only in which list is scrolled.
  const [long, short] = [makeList(5000), makeList(50)];
  // A row that fits only in part counts as a whole one.
  const view = Math.ceil(short.height / short.cellAt(0)!.height);
  const figure = compare(99, 1, scroll(long), scroll(short));
  game.reset();
  return { ...figure, cells, view };
}
