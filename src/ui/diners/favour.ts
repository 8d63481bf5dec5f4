import type { UILoader, UIPanel, UIProgressBar, UIText } from '@uikit';
import { GameSystem } from '@/framework/game-system';
import { player } from '@/game/common/player';
import { UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import type { DinerData } from '@/models/diners/diner-data';
import { DinerModel } from '@/models/diners/diner-model';
import { oneAtATime } from '@/services/one-at-a-time';

/** The bonus that the server offers with the next level. */
enum Offer {
  NONE,
  VIDEO,
  GEMS,
}

/** Shared, because a diner can be raised both from the guest book and from their own page. */
const once = oneAtATime();

/** The next level can be taken now. */
export const isFavourDue = (diner: DinerData) =>
  diner.isFavorLevelUnlock(player.restaurantLevel()) && diner.isFavorLevelUpgrade();

/** Takes the next level of favour and its reward, which some upgrades multiply for a video or for gems. */
export function raiseFavour(diner: DinerData) {
  const offer = GameSystem.get(DinerModel).getFavorUpgradeMultipleIndex();
  const multiple = diner.getUpgradeFavorMultiple(offer);
  const claim = (costType: number) => void once(() => askForLevel(diner.id, costType));
  if (multiple === 1) claim(0);
  else if (multiple > 1) {
    void Zorv.uiManager.show(UIName.MULTIPLE_REWARDS, {
      itemInfo: diner.getUpgradeFavorRewards(),
      adsId: offer === Offer.VIDEO ? 0 : undefined,
      gems: offer === Offer.GEMS ? diner.getUpgradeFavorCost().nums : 0,
      multiple,
      callback: claim,
    });
  }
}

async function askForLevel(id: number, costType: number) {
  const reply = await NetRequest.getInstance().reqNewCustomerLikeUpgrade(id, costType !== 0, costType);
  if (reply) void Utils.showRewards(reply.rewardChangeInfo);
}

export function showFavour(bar: UIProgressBar, diner: DinerData) {
  if (diner.isFullFavorLevel()) {
    bar.max = 0;
    bar.value = 0;
    bar.title = 'max';
  } else {
    bar.max = diner.getUpgradeFavorExp();
    bar.moveTo(diner.favorExp, 0.5);
  }
}

/** What the next level brings first. */
export function showFavourReward(badge: UIPanel, diner: DinerData) {
  const [first] = diner.getUpgradeFavorRewards();
  if (!first) return;
  badge.child<UILoader>('icon')!.url = Utils.getItemMiniIconById(first.id);
  badge.child<UIText>('nums')!.text = `x${first.nums}`;
}
