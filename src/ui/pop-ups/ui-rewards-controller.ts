import { UIViewModel } from '@/framework/ui/ui-view-model';
import { Configs } from '@/game/common/configs';
import { player } from '@/game/common/player';
import type { PetSkinRow } from '@/game/common/rows';
import { EventType, RewardsTypeItem } from '@/game/common/vocabulary';
import type { RewardRecord } from '@/game/items/reward-record';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.PET_REWARDS_SKIN]: [skins: PetSkinRow[]];
  }
}

/** Shows what the player has just got. */
export class UIRewardsController extends UIViewModel {
  items: readonly RewardRecord[] = [];
  addTasteScore = 0;

  override onShow(rewards: RewardRecord | readonly RewardRecord[]) {
    Zorv.audioManager.playOneShot('Item@Get');
    this.items = [rewards].flat();
    this.addTasteScore = this.getAddTasteScore();
    const petSkins = this.getPetSkinCfgRewards();
    if (petSkins.length) this.emit(EventType.PET_REWARDS_SKIN, petSkins);
  }

  /** What the dishes among the rewards add to the restaurant's taste. */
  getAddTasteScore() {
    return this.ofType(RewardsTypeItem.DISH).reduce((sum, { id }) => sum + player.tasteGain(id), 0);
  }

  getPetSkinCfgRewards() {
    const rows = this.ofType(RewardsTypeItem.PET_SKIN).map(({ id }) => Configs.get('PetSkin', 'ID', id));
    return rows.filter((row) => row !== null);
  }

  private ofType(type: RewardsTypeItem) {
    return this.items.filter(({ rewardType }) => rewardType === type);
  }
}
