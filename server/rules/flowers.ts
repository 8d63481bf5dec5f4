import { ItemType } from '@/game/common/vocabulary';
import { Code, demand } from '../refusal';
import type { Turn } from '../turn';

/** The flowers that a gardening level brings: they are listed by the package that is its first reward. */
export function flowersOfLevel({ tables }: Turn, level: number): number[] {
  const [prize] = tables.get('GardenV2LevelWeight', level)?.GetItems_1 ?? [];
  return (prize && tables.get('Item', prize[1])?.ItemPackage.map(([, flower]) => flower)) ?? [];
}

/** Everything up to the gardening level can be grown, also what a level has gained since the player reached it. */
export function findSeeds(turn: Turn): void {
  const { garden } = turn.player;
  const levels = Array.from({ length: garden.level - 1 }, (_, index) => index + 2);
  const known = [...garden.flowers, ...garden.cultivable];
  const seeds = levels.flatMap((level) => flowersOfLevel(turn, level));
  garden.cultivable.push(...seeds.filter((flower) => !known.includes(flower)));
}

/** Refuses a harvest that the warehouse cannot hold. */
export function demandRoom({ player, tables }: Turn, flowers: number): void {
  const held = Object.entries(player.bag).filter(([id]) => tables.get('Item', Number(id))?.Type === ItemType.FLOWER);
  const { BoxHave = 0 } = tables.get('GardenV2FlowerWHLevel', player.garden.houseLevel) ?? {};
  demand(held.reduce((sum, [, nums]) => sum + nums, flowers) <= BoxHave, Code.NO_ROOM);
}
