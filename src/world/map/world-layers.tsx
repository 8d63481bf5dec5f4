import { Camera, type Description, ref } from '@engine';
import { RoomType } from '@/game/common/vocabulary';
import { BubbleLayout } from '@/world/bubbles/bubble-layout';
import { PlantingGestureController } from '@/world/garden/planting-gesture-controller';
import { GameMapSortingLayer } from './game-map-sorting-layer';
import { GameWorldMap } from './game-world-map';
import { RoomCamera } from './room-camera';

/** A room's layers, each at the middle of the room. */
const ROOMS = [
  { room: RoomType.KITCHEN, x: 0 },
  { room: RoomType.BBQ, x: 2048 },
  { room: RoomType.GARDEN, x: -2048 },
];
/** Size of a room with the scenery around it. */
const ROOM_SIZE = { width: 2048, height: 3700 };
/** What the player can bring between the bars of the main screen. */
const YARD_SIZE = { width: 2048, height: 2440 };
const MAIN_SCREEN_BARS = { top: 200, bottom: 324 };

/** One node a room, named after it. Only the dining car shows at first. */
const Scenery = ({ name }: { name: string }) => (
  <node name={name}>
    {ROOMS.map(({ room, x }) => (
      <node name={String(room)} x={x} active={room === RoomType.KITCHEN} />
    ))}
  </node>
);

const refsTo = (name: string) => ROOMS.map(({ room }) => ref(`${name}/${room}`));

/** The world of the game scene: put it below the node "Canvas", beside its "Camera". */
export const worldLayers: readonly Description[] = [
  <node
    name="GameMapLayer"
    width={3 * ROOM_SIZE.width}
    height={ROOM_SIZE.height}
    camera={ref('/Canvas/Camera', Camera)}
  >
    <GameWorldMap
      bgLayers={refsTo('Backgrounds')}
      longShotLayers={refsTo('FarScenery')}
      entityLayers={refsTo('Entities')}
      nearShotLayers={refsTo('NearScenery')}
      diningCarLayer={ref('DiningCarLayer')}
    />
    <RoomCamera camera={ref('/Canvas/Camera', Camera)} mapSize={YARD_SIZE} maxZoom={700} covered={MAIN_SCREEN_BARS} />
    <PlantingGestureController />
    <Scenery name="Backgrounds" />
    <Scenery name="FarScenery" />
    <node name="DiningCarLayer">
      <GameMapSortingLayer gameMapType={RoomType.KITCHEN} />
    </node>
    <node name="Entities">
      {ROOMS.map(({ room, x }) => (
        <node name={String(room)} x={x}>
          <GameMapSortingLayer gameMapType={room} />
        </node>
      ))}
    </node>
    <Scenery name="NearScenery" />
  </node>,
  <node name="BubbleLayer" camera={ref('/Canvas/Camera', Camera)}>
    <BubbleLayout camera={ref('/Canvas/Camera', Camera)} map={ref('/Canvas/GameMapLayer')} />
  </node>,
];
