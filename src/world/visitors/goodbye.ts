/*
 * Picks by the visitor's id what follows a paid reward: flying coins, an offer made once, or a
 * window with the rewards. The translated tip goes back to the caller, who shows it; other ids
 * give undefined and so no banner.
 */
import { I18n } from '@/game/common/i18n';
import type { RewardChangeInfo } from '@/game/common/records';
import { ItemId, NpcId, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { EffectManager, GAIN_DEPTH } from '@/services/effect-manager';
import { PaymentUtility } from '@/services/payment-utility';
import type { Npc } from './npc';

const FIRST_SKUNK = 'firstSkunk';

/** Shows what the visitor has left behind. Returns what the banner says, if anything. */
export function sayGoodbye(npc: Npc, byButler: boolean, gain?: RewardChangeInfo): string | undefined {
  const { id, baseCfg } = npc.npcData;
  const tip = byButler ? baseCfg.ChamberlainLeaveTipText : baseCfg.LeaveTipText;
  switch (id) {
    case NpcId.MAMMON: {
      const coins = npc.npcData.getTotalRewardsNum();
      // With a total of 100 and a ClickNum of 8, 12 coins fly while the banner names 100. They
      // start at the visitor's node, so none fly once it is gone.
      if (npc.alive) flyCoins(npc, Math.floor(coins / baseCfg.ClickNum));
      return I18n.t(tip, coins);
    }
    case NpcId.SKUNK:
      // A skunk driven off by the butler does not use up the offer.
      if (!byButler && !PaymentUtility.isPaymentClosed()) offerGemPassOnce();
      return I18n.t(tip);
    case NpcId.HAPPY_FROG:
      void Utils.showRewards(gain);
      return I18n.t(tip);
    default:
      return undefined;
  }
}

function flyCoins({ node }: Npc, coins: number) {
  const effects = EffectManager.getInstance();
  effects.itemFlyInMainUI(ItemId.COIN, coins, node.toWorld(), () => {
    // Looked up in the callback, as the window may have closed by then; the numbers are dropped in
    // that case.
    const counter = Zorv.uiManager.get(UIName.RESTAURANT)?.view?.child('coins');
    if (!counter) return;
    const { x, y } = Utils.toWorldPosition(counter);
    effects.numbersFlyInMainUI('Common/icon_jinbi', coins, { x, y: y - GAIN_DEPTH });
  });
}

/** The first skunk that a player has chased away. */
function offerGemPassOnce() {
  if (Zorv.storage.get(FIRST_SKUNK)) return;
  // Noted before the window is shown, so a failure to show it does not bring the offer back.
  Zorv.storage.set(FIRST_SKUNK, 1);
  void Zorv.uiManager.show(UIName.GEM_PASS_POP);
}
