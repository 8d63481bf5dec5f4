import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import type { Count } from '@/game/common/records';
import { Utils } from '@/game/items/utils';
import { StatType } from '@/models/skills/stat-type';
import { StatManager } from '@/world/stats/stat-manager';

/** How much of the material is missing; not above 0 if there is enough. */
export const shortageOf = ({ id, nums }: Count) => nums - Utils.getItemNums(id);

/** Gems for one; 0 for what is not sold. */
export function unitPrice(id: number) {
  const [, base = 0] = Configs.get('PropComplete', id)?.Cost ?? [];
  return GameSystem.get(StatManager).getStatValue(StatType.FlowerGrowthPrice, base);
}
