import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { isQuiet, keepQuiet, Quiet } from '@/game/common/quiet';
import type { Count } from '@/game/common/records';
import { ItemGetWayId, ItemId } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { StatType } from '@/models/skills/stat-type';
import { PromptUtil } from '@/services/prompt-util';
import { StatManager } from '@/world/stats/stat-manager';

/** Where the materials come from. */
export const sources: Partial<Record<number, ItemGetWayId>> = {
  [ItemId.SOIL_FOR_CULTIVATION]: ItemGetWayId.SOIL_FOR_CULTIVATION,
  [ItemId.ROOTING_POWDER]: ItemGetWayId.ROOTING_POWDER,
  [ItemId.FLOWERS_BLOOM_ROOTS_GROW_DEEPLY]: ItemGetWayId.FLOWERS_BLOOM_ROOTS_GROW_DEEPLY,
};

/** How much of the material is missing; not above 0 if there is enough. */
export const shortageOf = ({ id, nums }: Count) => nums - Utils.getItemNums(id);

/** Gems for one; 0 for what is not sold. */
export function unitPrice(id: number) {
  const [, base = 0] = Configs.get('PropComplete', id)?.Cost ?? [];
  return GameSystem.get(StatManager).getStatValue(StatType.FlowerGrowthPrice, base);
}

/** Asks whether to pay for what is missing, unless the player wants no more questions today. */
export function agreeToBuy(material: Count, onConfirm: () => void) {
  if (isQuiet(Quiet.GEMS_FOR_MATERIAL)) {
    onConfirm();
    return;
  }
  const { id } = material;
  const name = Utils.getItemNameById(id);
  const shortage = shortageOf(material);
  const question = I18n.t('KEY_FLOWERITEMTEXT_13', name, unitPrice(id) * shortage, shortage, name);
  const onTick = (isTicked: boolean) => keepQuiet(Quiet.GEMS_FOR_MATERIAL, isTicked);
  PromptUtil.showResNotEnough(question, id, `x${Utils.getItemNums(id)}`, true, onConfirm, undefined, onTick);
}
