/*
 * Builds prefabs from JSX descriptions and checks the trees that `instantiate` returns: separate
 * nodes and resolved references per instance, errors that name the faulty place, and the sizes and
 * positions rows and columns work out. `Lamp` supplies settings of each kind: a plain number, a
 * single reference and an array of references.
 */
import { expect, test } from 'vitest';
import { Component } from './component';
import type { Node } from './node';
import { Prefab } from './prefab';
import { ref } from './ref';

class Lamp extends Component {
  bulb: Node | null = null;
  others: readonly Lamp[] = [];
  watts = 40;
}

test('every instance has its own nodes, components and references', () => {
  // `ref('Bulb')` is looked up below "Left", `/Right` from the root, and `ref('')` is the node
  // carrying the lamp. The `false` child must be gone before `build`, which would attach any child
  // that isn't a node as a component.
  const street = new Prefab(
    <node name="Street">
      <node name="Left">
        <Lamp bulb={ref('Bulb')} others={[ref('/Right', Lamp)]} watts={60} />
        <node name="Bulb" x={5} />
      </node>
      <node name="Right">
        <Lamp bulb={ref('')} />
      </node>
      {false}
    </node>,
  );
  const [one, two] = [street.instantiate(), street.instantiate()];
  const left = one.find('Left')!.get(Lamp)!;
  expect([left.watts, left.bulb!.x]).toEqual([60, 5]);
  expect(left.bulb).toBe(one.find('Left/Bulb'));
  expect(left.others).toEqual([one.find('Right')!.get(Lamp)]);
  expect(two.find('Left')!.get(Lamp)!.bulb).not.toBe(left.bulb);
  expect(one.prefab).toBe(street);
});

test('a wrong description names the place', () => {
  const dark = new Prefab(
    <node name="Street">
      <node name="Left">
        <Lamp bulb={ref('Bulb')} />
      </node>
    </node>,
  );
  // The prefab itself has no name here, so the message falls back to that of the root node.
  expect(() => dark.instantiate()).toThrow('Prefab "Street": "bulb" of "Street/Left" refers to no node at "Bulb"');
  const twins = new Prefab(
    <node name="Street">
      <node name="Left">
        <node name="Bulb" />
        <node name="Bulb" />
      </node>
    </node>,
  );
  expect(() => twins.instantiate()).toThrow('two children of "/Left" are named "Bulb"');
});

test('rows and columns place their children by size', () => {
  const shelf = new Prefab(
    <column gap={10}>
      <row name="Top" gap={20}>
        <node name="A" width={100} height={40} />
        <node name="B" width={50} height={60} anchorX={0} />
      </row>
      <node name="Bottom" width={80} height={30} anchorY={0} />
    </column>,
  ).instantiate();
  // Width is 100 + 20 + 50 = 170 and height 60 + 10 + 30 = 100. Positions are anchor points
  // measured from the parent's centre with y upwards: "A" starts at -85, so its centre is at -35,
  // while "B" with `anchorX` 0 sits at its left edge, -85 + 100 + 20 = 35.
  expect([shelf.width, shelf.height]).toEqual([170, 100]);
  const places = ['Top', 'Top/A', 'Top/B', 'Bottom'].map((path) => shelf.find(path)!.position);
  expect(places).toEqual([
    { x: 0, y: 20 },
    { x: -35, y: 0 },
    { x: 35, y: 0 },
    { x: 0, y: -50 },
  ]);
  // The error comes from evaluating the JSX itself, before any prefab exists, hence the function
  // around it.
  expect(() => (
    <row>
      <node name="C" width={5} />
    </row>
  )).toThrow('"C" stands in a row or column and needs a height');
});
