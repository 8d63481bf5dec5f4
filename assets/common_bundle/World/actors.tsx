// What makes a character out of a drawing: the nodes that code looks for, and the components that let it live.
import { Collider, type Descriptions, emoji, ref, Skeleton, SkeletonData, Sprite } from '@engine';
import { SafeSpine } from '@/framework/safe-spine';
import { CollisionTag } from '@/world/actors/collision-component';
import { Diner } from '@/world/diners/diner';
import { DinerCollisionComponent } from '@/world/diners/diner-collision-component';
import { MoveComponent } from '@/world/map/move-component';
import { BuffComponent } from '@/world/skills/buff-component';
import { SkillComponent } from '@/world/skills/skill-component';
import { Staff } from '@/world/staff/staff';
import { StatsComponent } from '@/world/stats/stats-component';

/** Bubbles float 50 above it. */
const HEIGHT = 165;

interface Settings {
  /** Until the character's own skin has loaded. */
  figure: SkeletonData;
  children?: Descriptions;
}

/** The drawing, with room for effects behind it ("Effect2") and in front of it ("Effect1"). */
export const Renderer = ({ figure, children }: Settings) => (
  <node name="Renderer">
    <node name="Effect2" />
    <node name="Skin">
      <Skeleton data={figure} motion="idle_1" />
      <SafeSpine />
    </node>
    {children}
    <node name="Effect1" />
  </node>
);

/** A diner. `children`: its behaviour. */
export const Guest = ({ figure, children }: Settings) => (
  <node width={100} height={HEIGHT} anchorY={0}>
    <Collider tag={CollisionTag.Diner} />
    {children}
    <StatsComponent />
    <MoveComponent />
    <SkillComponent />
    <BuffComponent />
    <DinerCollisionComponent />
    <Diner renderer={ref('Renderer')} favorUp={ref('FavorUp', Skeleton)} />
    <Renderer figure={figure} />
    <node name="FavorUp" y={HEIGHT + 40} active={false}>
      <Skeleton data={heart} />
    </node>
  </node>
);

/** An employee. `children`: the job; `held`: what else the drawing needs for it. */
export const Employee = ({ figure, held, children }: Settings & { held?: Descriptions }) => (
  <node width={100} height={HEIGHT} anchorY={0}>
    <StatsComponent />
    <MoveComponent />
    <SkillComponent />
    <BuffComponent />
    <Staff renderer={ref('Renderer')} />
    {children}
    <Renderer figure={figure}>{held}</Renderer>
  </node>
);

/** Rises and fades when somebody likes the restaurant better than before. */
const heart = new SkeletonData({
  parts: (
    <node name="Heart" width={64} height={64}>
      <Sprite picture={emoji('red-heart')} />
    </node>
  ),
  motions: {
    show: {
      seconds: 1.4,
      pose(progress, part) {
        const node = part('Heart');
        node.y = 70 * progress;
        node.scale = Math.min(1, 5 * progress) * (1 + 0.12 * Math.sin(12 * progress));
        node.opacity = 255 * Math.min(1, 3 * (1 - progress));
      },
    },
  },
});
