import { createObject, itemAddress, type UIObject, type UIPanel } from '@uikit';
import type { SurfLine } from './surf-lines';

const OBSTACLE = 'ItemGameObstacle';
const SHELL = 'ItemGameProp';
const OBSTACLE_LOOKS = 4;
const BATCH = 30;
/** Beyond the lower edge of the screen, nothing of a thing is seen any more. */
const OUT_OF_SIGHT = 270;
/** The screen may shake, and between two copies of the water no line may show. */
const SPARE_WATER = 24;
const OVERLAP = 8;

/** The water that scrolls by, with all that floats on it. */
export class SurfSea {
  private readonly _bgList: readonly UIPanel[];
  /** Obstacles and shells, the oldest first. */
  private _obstacles: UIPanel[] = [];
  private readonly pools = { [OBSTACLE]: new Pool(OBSTACLE), [SHELL]: new Pool(SHELL) };
  /** Obstacles that have hit or passed the surfer: they do no more harm. */
  private readonly met = new Set<UIPanel>();
  private looks = 0;

  /** `lanes`: objects of the screen that stand on the middle of each lane. */
  constructor(
    private readonly screen: UIPanel,
    private readonly lanes: readonly UIObject[],
  ) {
    this._bgList = [0, 1].map((copy) => {
      const water = createPart('BgMingame');
      Object.assign(water, { x: -SPARE_WATER, y: -copy * screen.height });
      Object.assign(water, { width: screen.width + 2 * SPARE_WATER, height: screen.height + OVERLAP });
      Object.assign(water, { pinX: 'stretch', pinY: 'stretch' });
      screen.add(water, copy);
      return water;
    });
  }

  get things(): readonly UIPanel[] {
    return this._obstacles;
  }

  scroll(distance: number) {
    const { height } = this.screen;
    for (const water of this._bgList) water.y += water.y >= height ? distance - 2 * height : distance;
    for (const thing of [...this._obstacles]) {
      if (thing.y > height + OUT_OF_SIGHT) this.remove(thing);
      else thing.y += distance;
    }
  }

  /** One screen above the upper edge. */
  add({ obstacles, shells }: SurfLine) {
    for (const lane of obstacles) this.put(OBSTACLE, lane);
    for (const lane of shells) this.put(SHELL, lane);
  }

  /** Collects the shells that the surfer touches, up to the first obstacle, which may hide older ones behind it. */
  touch(surfer: UIPanel) {
    const body = bodyOf(surfer);
    let shells = 0;
    for (const thing of this._obstacles.toReversed()) {
      if (!overlap(bodyOf(thing), body)) continue;
      if (thing.name === OBSTACLE) return { shells, isHit: this.meet(thing) };
      this.remove(thing);
      shells++;
    }
    return { shells, isHit: false };
  }

  /** What is on the screen ends with it. */
  destroy() {
    for (const pool of Object.values(this.pools)) pool.destroy();
  }

  private put(name: keyof typeof this.pools, lane: number) {
    const thing = this.pools[name].take();
    const look = thing.controller('LookCtrl');
    if (look) look.page = this.looks++ % OBSTACLE_LOOKS;
    Object.assign(thing, { x: this.lanes[lane]!.x, y: -this.screen.height, pinX: 'center' });
    this.screen.add(thing, this._bgList.length);
    this._obstacles.push(thing);
  }

  private meet(obstacle: UIPanel) {
    const isNew = !this.met.has(obstacle);
    this.met.add(obstacle);
    return isNew;
  }

  private remove(thing: UIPanel) {
    this.met.delete(thing);
    this._obstacles.splice(this._obstacles.indexOf(thing), 1);
    this.pools[thing.name as keyof typeof this.pools].giveBack(thing);
  }
}

class Pool {
  private spare: UIPanel[] = [];

  constructor(private readonly name: string) {}

  take() {
    if (!this.spare.length) this.spare = Array.from({ length: BATCH }, () => createPart(this.name));
    return this.spare.pop()!;
  }

  giveBack(thing: UIPanel) {
    thing.detach();
    this.spare.push(thing);
  }

  destroy() {
    for (const thing of this.spare) thing.destroy();
    this.spare = [];
  }
}

const createPart = (name: string): UIPanel => createObject(itemAddress('UIActivity', name))!;

/** What of a thing can be hit, on the screen that it lies on. */
function bodyOf(thing: UIPanel) {
  const { x, y, width, height } = thing.child('body')!;
  return { left: thing.x + x, top: thing.y + y, right: thing.x + x + width, bottom: thing.y + y + height };
}

type Body = ReturnType<typeof bodyOf>;

const overlap = (a: Body, b: Body) => a.left < b.right && b.left < a.right && a.top < b.bottom && b.top < a.bottom;
