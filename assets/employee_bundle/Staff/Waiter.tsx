/*
 * Adds a node for the carried dish to the shared `Employee` body and hands its sprite to
 * `ServingComponent`.
 */
import { Prefab, ref, Sprite } from '@engine';
import { ServingComponent } from '@/world/staff/serving-component';
import { Employee } from '../../common_bundle/World/actors';

/** What the waiter carries; empty between two ways. */
const Dish = () => (
  <node name="Dish" x={46} y={66} width={56} height={56} anchorY={0}>
    <Sprite />
  </node>
);

/**
 * The path ends in the name that `Dish` gives its node; change both together.
 */
export default new Prefab(
  <Employee held={<Dish />}>
    <ServingComponent dish={ref('Renderer/Dish', Sprite)} />
  </Employee>,
);
