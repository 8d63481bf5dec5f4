// What makes a character out of a drawing: the nodes that code looks for, and the components that let it live.
import { Collider, type Descriptions, ref, Skeleton } from '@engine';
import { SafeSpine } from '@/framework/safe-spine';
import { CollisionTag } from '@/world/actors/collision-component';
import { Diner } from '@/world/diners/diner';
import { MoveComponent } from '@/world/map/move-component';
import { BuffComponent } from '@/world/skills/buff-component';
import { SkillComponent } from '@/world/skills/skill-component';
import { Staff } from '@/world/staff/staff';
import { StatsComponent } from '@/world/stats/stats-component';
import { favourUp } from './effects';

/** Bubbles float 50 above it. */
const HEIGHT = 165;

interface Settings {
  children?: Descriptions;
}

/** The drawing, with room for effects behind it ("Effect2") and in front of it ("Effect1"). Who it is comes with its skin. */
export const Renderer = ({ children }: Settings) => (
  <node name="Renderer">
    <node name="Effect2" />
    <node name="Skin">
      <Skeleton motion="idle_1" />
      <SafeSpine />
    </node>
    {children}
    <node name="Effect1" />
  </node>
);

/** A diner. `children`: its behaviour. */
export const Guest = ({ children }: Settings) => (
  <node width={100} height={HEIGHT} anchorY={0}>
    <Collider tag={CollisionTag.Diner} />
    {children}
    <StatsComponent />
    <MoveComponent />
    <SkillComponent />
    <BuffComponent />
    <Diner renderer={ref('Renderer')} favorUp={ref('FavorUp', Skeleton)} />
    <Renderer />
    <node name="FavorUp" y={HEIGHT + 40} active={false}>
      <Skeleton data={favourUp} />
    </node>
  </node>
);

/** An employee. `children`: the job; `held`: what else the drawing needs for it. */
export const Employee = ({ held, children }: Settings & { held?: Descriptions }) => (
  <node width={100} height={HEIGHT} anchorY={0}>
    <StatsComponent />
    <MoveComponent />
    <SkillComponent />
    <BuffComponent />
    <Staff renderer={ref('Renderer')} />
    {children}
    <Renderer>{held}</Renderer>
  </node>
);
