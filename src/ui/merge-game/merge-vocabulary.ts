import { Configs } from '@/game/common/configs';

export enum PropType {
  NONE = 0,
  FARM = 1,
  FISHER = 2,
  VEGETABLE = 3,
  ORCHARD = 4,
  GEM = 5,
  TREASURE_CHEST = 6,
}

export enum OperateType {
  MOVE = 0,
  SWAP = 1,
  COMPOSABLE = 2,
  DELETE = 3,
  CLICK = 4,
}

export const propRow = (id: number) => Configs.get('MixGame', id);

/** What a generator gives: rows of a kind begin with its first level. */
export const firstOf = (type: PropType) => Configs.get('MixGame')?.find((row) => row.Type === type);
