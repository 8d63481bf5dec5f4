// The furniture of the dining car. Code finds parts by their names, in every level.
import { type Description, emoji, Prefab, ref, Skeleton, SkeletonData, Sprite } from '@engine';
import { SafeSpine } from '@/framework/safe-spine';
import { AdjustLayerComponent } from '@/world/map/adjust-layer-component';
import { LetterBox, Stove, Table, TipJar, TruckBody, TruckCounter } from '../../common_bundle/World/places';

/** One prefab a level: "Table_1", "Table_2" … */
const levels = (name: string, first: number, last: number, draw: (level: number) => Description) =>
  Object.fromEntries(
    Array.from({ length: last - first + 1 }, (_, index) => [
      `${name}_${first + index}`,
      new Prefab(draw(first + index)),
    ]),
  );

const smoke = new SkeletonData({
  parts: (
    <node name="Cloud" width={150} height={90}>
      <Sprite picture={emoji('dashing-away')} />
    </node>
  ),
  motions: {
    yanwu: {
      seconds: 0.8,
      pose(progress, part) {
        part('Cloud').scale = 0.8 + 0.3 * Math.sin(2 * Math.PI * progress);
      },
    },
    chuizi: { seconds: 0.6 },
  },
});

/** Off until code plays a motion on it. */
const Effect = ({ name, y = 0 }: { name: string; y?: number }) => (
  <node name={name} y={y} active={false}>
    <Skeleton data={smoke} />
    <SafeSpine />
  </node>
);

/** Code shows dishes at half their size. */
const DiningTable = ({ level }: { level: number }) => {
  const complete = (part: Description): Description => {
    const { name = '', width, height } = part.settings as { name?: string; width?: number; height?: number };
    const children = part.children.map(complete);
    if (name === 'Body') return { ...part, children: [...children, <Effect name="CleanEffect" y={90} />] };
    if (!name.startsWith('Food')) return { ...part, children };
    return { ...part, settings: { ...part.settings, width: 2 * width!, height: 2 * height! }, children: [<Sprite />] };
  };
  return complete(<Table level={level < 3 ? 1 : level < 6 ? 2 : 3} />);
};

/** Dishes stand before the counter's edge, so their part of the truck lies in the layer of the things in front. */
const FoodTruck = ({ level }: { level: number }) => (
  <node width={600} height={500} anchorY={0}>
    <AdjustLayerComponent isKitchenCat flowerpot={ref('DiningCar3')} />
    <TruckBody level={level < 3 ? 1 : 2} />
    <node name="DiningCar3" x={-30} y={160}>
      {[0, 1, 2, 3].map((point) => (
        <node name={`FoodPoint${point}`} x={-110 + point * 117} y={190} width={124} height={124} anchorY={0}>
          <Sprite />
        </node>
      ))}
    </node>
    <Effect name="CleanerEffect" y={250} />
    <Effect name="DecorationEffect" y={250} />
    <Effect name="BornEffect" y={250} />
  </node>
);

export default {
  ...levels('Table', 1, 8, (level) => <DiningTable level={level} />),
  ...levels('FoodTruck', 0, 8, (level) => <FoodTruck level={level} />),
  ...levels('Counter', 1, 8, (level) => <TruckCounter level={level < 3 ? 1 : 2} />),
  ...levels('Stove', 1, 8, () => <Stove />),
  ...levels('TipJar', 1, 6, () => <TipJar />),
  ...levels('LetterBox', 1, 5, () => <LetterBox />),
};
