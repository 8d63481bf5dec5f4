/*
 * Turns the draws into the prizes that the window shows, and two seconds later shows what the
 * packages among them held, together with the lucky coins the draw brought.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { Configs } from '@/game/common/configs';
import type { Count } from '@/game/common/records';
import { ItemId } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import type { Draw } from './ui-game-console-controller';

export interface Prize extends Count {
  quality: number;
}

const SECONDS = 2;

/** What came out of the machine, and then what was in it. */
export class UIGameConsoleRewardsController extends UIViewModel {
  listRewards: readonly Prize[] = [];

  override onShow(draws: readonly Draw[], incLuckyCoin: number) {
    this.listRewards = draws.flatMap(({ id }) => {
      const row = Configs.get('GameConsole', id);
      return row ? [{ id: row.Rewards[0]!, nums: row.Rewards[1]!, quality: row.Quality }] : [];
    });
    // An item that is no package adds nothing here.
    const contents = this.listRewards.flatMap(({ id }) => Utils.checkItemPackage(id) ?? []);
    if (incLuckyCoin > 0) contents.push({ id: ItemId.LUCKY_COIN, nums: incLuckyCoin });
    // The lock lasts as long as the wait below, so the prizes cannot be tapped away before their
    // contents appear.
    Zorv.Utility.lockScreen(SECONDS);
    if (contents.length) Zorv.Utility.waitAsync(SECONDS, () => void Utils.showItemRewards(contents));
  }
}
