// The furniture of the dining car. Code finds parts by their names, in every level.
import { ref, Sprite } from '@engine';
import { AdjustLayerComponent } from '@/world/map/adjust-layer-component';
import { orSeaside, SEASIDE } from '../../common_bundle/World/finish';
import {
  choppingBoard,
  counter,
  drinksMachine,
  roofSign,
  Stove,
  spiceShelf,
  toaster,
} from '../../common_bundle/World/kitchen';
import { Piece } from '../../common_bundle/World/paint';
import { Effect, levels, still } from '../../common_bundle/World/piece';
import {
  invitationBoard,
  letterBox,
  menuBoard,
  TipJar,
  toyMachine,
  wishingPool,
} from '../../common_bundle/World/service-things';
import { Table } from '../../common_bundle/World/tables';
import { TruckBody, trash, truckAwning } from '../../common_bundle/World/truck';
import { letterBird, poolIdeas } from '../../common_bundle/World/yard-effects';
import { Campfire, FlowerBeds, GardenFence, stringLights, tent } from '../../common_bundle/World/yard-things';

/**
 * The effect is handed to the table as a child, so its height of 90 is meant within the table and
 * follows wherever the table is put. Its name has to stay the same in every level, since that is
 * how it is found. It gets no data of its own here, unlike the bird of the letter box or the ideas
 * in the pool, which name theirs.
 */
const DiningTable = ({ level }: { level: number }) => (
  <Table level={level}>
    <Effect name="CleanEffect" y={90} />
  </Table>
);

/** Awning and dishes hide the chefs, so their part of the truck lies in the layer of the things in front. */
const FoodTruck = ({ level }: { level: number }) => (
  <node width={900} height={530} anchorY={0}>
    <AdjustLayerComponent isKitchenCat flowerpot={ref('DiningCar3')} />
    <TruckBody level={level} />
    <node name="DiningCar3" x={-30} y={235}>
      {level > 0 && <Piece {...truckAwning(level)} />}
      {[0, 1, 2, 3].map((point) => (
        <node name={`FoodPoint${point}`} x={-110 + point * 97} y={190} width={150} height={150} anchorY={0}>
          <Sprite />
        </node>
      ))}
    </node>
    {level === 0 &&
      trash.map(({ x, y, size, picture }, index) => (
        <node name={`Trash_${index + 1}`} x={x} y={y} width={size} height={size} anchorY={0.08}>
          <Sprite picture={picture} />
        </node>
      ))}
    <Effect name="CleanerEffect" y={250} />
    <Effect name="DecorationEffect" y={250} />
    <Effect name="BornEffect" y={250} />
  </node>
);

/** "Effect": on the board, while the first chef gets things ready. */
const Counter = ({ level }: { level: number }) => (
  <node>
    <Piece {...counter(level)} />
    <node name="Effect" x={-62} y={197} active={false}>
      <Piece {...choppingBoard} />
    </node>
  </node>
);

/** "Effect": the bird that brings letters. */
const LetterBox = ({ level }: { level: number }) => (
  <node width={110} height={150} anchorY={0}>
    <Piece {...letterBox(level)} />
    <Effect name="Effect" y={150} data={letterBird} />
  </node>
);

/** "Effect2": ideas in the water. */
const WishingPool = ({ level }: { level: number }) => (
  <node width={230} height={130} anchorY={0}>
    <Piece {...wishingPool(level)} />
    <Effect name="Effect2" y={66} data={poolIdeas} />
  </node>
);

/**
 * The key is the name a thing is asked for, and it can differ from the component, as Fence does
 * from GardenFence. The truck starts at 0, the level with the trash and without an awning; its
 * four food points exist there too, at x -110, -13, 84 and 181. Campfire, Fence and FlowerBeds
 * pass their level through orSeaside first, while the others hand it on as it is. The range of
 * Table is bound to SEASIDE, so it moves when that constant changes. Plain drawings use still, and
 * those with effects or other named nodes need a component.
 */
export default {
  ...levels('FoodTruck', 0, 8, (level) => <FoodTruck level={level} />),
  ...levels('RoofSign', 1, 5, still(roofSign, 320, 140)),
  ...levels('Counter', 1, 8, (level) => <Counter level={level} />),
  ...levels('Stove', 1, 8, (level) => <Stove level={level} />),
  ...levels('SpiceShelf', 1, 7, still(spiceShelf, 0, 0)),
  ...levels('Toaster', 1, 7, still(toaster, 70, 70)),
  ...levels('DrinksMachine', 1, 7, still(drinksMachine, 70, 110)),

  ...levels('Table', 1, SEASIDE, (level) => <DiningTable level={level} />),

  ...levels('Campfire', 1, 8, (level) => <Campfire level={orSeaside(level)} />),
  ...levels('Fence', 1, 8, (level) => <GardenFence level={orSeaside(level)} />),
  ...levels('FlowerBeds', 1, 8, (level) => <FlowerBeds level={orSeaside(level)} />),
  ...levels('InvitationBoard', 1, 4, still(invitationBoard, 140, 150)),
  ...levels('LetterBox', 1, 5, (level) => <LetterBox level={level} />),
  ...levels('MenuBoard', 1, 8, still(menuBoard, 110, 150)),
  ...levels('StringLights', 1, 8, still(stringLights, 0, 0)),
  ...levels('Tent', 1, 7, still(tent, 260, 200)),
  ...levels('TipJar', 1, 6, (level) => <TipJar level={level} />),
  ...levels('ToyMachine', 1, 4, still(toyMachine, 100, 160)),
  ...levels('WishingPool', 1, 6, (level) => <WishingPool level={level} />),
};
