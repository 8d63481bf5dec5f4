import type { Point, Size } from '@engine/geometry';
import { BaseModel } from '@/framework/base-model';
import { parse } from '@/framework/ui/binding-markers';
import { Configs } from '@/game/common/configs';
import type { CoordType, RoomType } from '@/game/common/vocabulary';

type Pair = readonly number[];

/** A piece of furniture at one level. What its level says takes the place of what the piece says. */
export class FurnitureInfoModel extends BaseModel {
  /** This level is the one in the room. */
  inUse = false;
  unlock = false;

  /** Address of the prefab. */
  @parse('Pic') resources = '';
  @parse('LongShotAsset') longShotAsset = '';
  @parse('NearShotAsset') nearShotAsset = '';
  @parse('LeftVegetation') leftVegetation = '';
  @parse('RightVegetation') rightVegetation = '';
  /** What `coord` and the points are counted in. */
  @parse('CoordType') coordType: CoordType = 0 as CoordType;
  coord: Point = { x: 0, y: 0 };
  gridSize: Size = { width: 0, height: 0 };
  /** Restaurant level from which the piece can be bought. */
  @parse('Unlockcondition') unlockLevel = 0;
  @parse('Sort') sequence = 0;
  @parse('Icon') icon = '';
  @parse('Name') name = '';
  @parse('CanUpgrade') canUpgrade = 0;
  @parse('Room') room: RoomType = 0;
  @parse('ZOrder') zOrder = 0;
  @parse('AddAttri') attriList: readonly Pair[] = [];
  /** Where diners sit, and where staff stand. */
  seatPoints: Point[] = [];
  workPoints: Point[] = [];

  private _level = 0;

  constructor(readonly id: number) {
    super();
    this.json = Configs.get('Furniture', id);
  }

  get level() {
    return this._level;
  }

  /** Reads both rows anew, so that nothing of an earlier level stays. */
  setLevel(level: number) {
    this.json = Configs.get('Furniture', this.id);
    this.json = Configs.get('FurnitureLevel', level, this.id);
    this._level = level;
  }

  @parse('Coord') protected setCoord([x, y]: Pair) {
    if (x !== undefined && y !== undefined) this.coord = { x, y };
  }

  @parse('Size') protected setSize([width, height, ...rest]: Pair) {
    if (width !== undefined && height !== undefined && !rest.length) this.gridSize = { width, height };
  }

  @parse('SeatPoints') protected setSeatPoints(points: readonly Pair[]) {
    this.seatPoints = points.map(toPoint);
  }

  @parse('WorkPoints') protected setWorkPoints(points: readonly Pair[]) {
    this.workPoints = points.map(toPoint);
  }
}

const toPoint = ([x, y]: Pair): Point => ({ x: x!, y: y! });
