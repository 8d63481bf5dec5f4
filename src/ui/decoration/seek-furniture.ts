import type { Piece } from '@/game/common/records';
import { RewardsTypeItem } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { ShopWardrobeModel } from '@/models/shop/shop-wardrobe-model';
import { JumpUtil } from '@/ui/jump-util';

/** Leads to where pieces come from that are not sold here: to their event, or while it has no season, to packs with one of them. */
export function seekFurniture(link: string, pieces: readonly Pick<Piece, 'id' | 'level'>[]) {
  const packed = JumpUtil.isOpen(link) ? undefined : pieces.find(({ id, level }) => isInPack(id, level));
  JumpUtil.jump(packed ? `Wardrobe.jump.${packed.id}` : link, true);
}

function isInPack(id: number, level: number) {
  const packs = Zorv.modelManager.getModel(ShopWardrobeModel)?.wardrobeList.values() ?? [];
  return [...packs].some(
    ({ bought, config, itemDetails }) =>
      !bought &&
      config.RewardsType === RewardsTypeItem.FURNITURE &&
      Utils.checkTargetUnlock(config.UnlockLv) &&
      itemDetails.some((reward) => reward.id === id && reward.nums === level),
  );
}
