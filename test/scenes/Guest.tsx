/*
 * Builds a guest from a collider, a walking component and a figure of two discs with an idle and a
 * run motion. Setting a goal starts the run; each update then moves the node closer until it
 * arrives and falls back to idle. The walker reaches its drawing through references by node name,
 * so renaming a child means changing the path as well.
 */
import {
  Collider,
  Component,
  type Node,
  Picture,
  type Point,
  Prefab,
  ref,
  Skeleton,
  SkeletonData,
  Sprite,
} from '@engine';

/** Walks straight to a point of its parent, facing the way it goes. */
export class Walker extends Component {
  /** Carries the drawing and is mirrored with it; the node itself is not. */
  renderer!: Node;
  skeleton!: Skeleton;
  speed = 120;
  private goal: Point | null = null;

  walkTo(goal: Point): void {
    this.goal = goal;
    this.renderer.scaleX = goal.x < this.node.x ? -1 : 1;
    this.skeleton.motion = 'run';
  }

  override update(seconds: number): void {
    if (!this.goal) return;
    const { x, y } = this.node;
    const way = Math.hypot(this.goal.x - x, this.goal.y - y);
    // The share of the remaining way that this step covers: at speed 150, with 0.1 seconds and 60
    // units to go, 15 / 60 = 0.25. The cap at 1 prevents overshooting. A goal that is already
    // reached divides by zero, which also ends in the arrival below.
    const part = Math.min(1, (this.speed * seconds) / way);
    if (part < 1) {
      this.node.position = { x: x + (this.goal.x - x) * part, y: y + (this.goal.y - y) * part };
      return;
    }
    this.node.position = this.goal;
    this.goal = null;
    this.skeleton.motion = 'idle';
  }
}

const disc = (color: string) =>
  new Picture(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 80 80"><circle cx="40" cy="40" r="38" fill="${color}"/></svg>`,
    80,
    80,
  );

const figure = new SkeletonData({
  parts: (
    <node>
      <node name="Body" y={60} width={90} height={120}>
        <Sprite picture={disc('#d66a4a')} />
      </node>
      <node name="Head" y={150} width={70} height={70}>
        <Sprite picture={disc('#f5d0a9')} />
      </node>
    </node>
  ),
  skins: { default: {}, chef: { Body: disc('#ffffff') } },
  motions: {
    idle: {
      seconds: 1.2,
      pose: (p, part) => {
        part('Head').y += 3 * Math.sin(2 * Math.PI * p);
      },
    },
    run: {
      seconds: 0.5,
      pose: (p, part) => {
        part('Body').angle = 8 * Math.sin(2 * Math.PI * p);
      },
    },
  },
});

export default new Prefab(
  <node width={100} height={190} anchorY={0}>
    <Collider tag={2} />
    <Walker renderer={ref('Renderer')} skeleton={ref('Renderer/Skin', Skeleton)} speed={150} />
    <node name="Renderer">
      <node name="Skin">
        <Skeleton data={figure} motion="idle" />
      </node>
    </node>
  </node>,
);
