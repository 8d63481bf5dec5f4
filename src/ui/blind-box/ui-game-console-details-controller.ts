/*
 * Sorts the rows of GameConsole by Quality into the three lists that the details window shows.
 * Without a table the lists are empty.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { Configs } from '@/game/common/configs';
import type { Tables } from '@/game/common/rows';

type Rows = readonly Tables['GameConsole'][];

/** Everything that can be in the machine. */
export class UIGameConsoleDetailsController extends UIViewModel {
  goldRewardList: Rows = [];
  pinkRewardList: Rows = [];
  blueRewardList: Rows = [];

  override init() {
    const rows = Configs.get('GameConsole') ?? [];
    this.goldRewardList = rows.filter(({ Quality }) => Quality === 3);
    this.pinkRewardList = rows.filter(({ Quality }) => Quality === 2);
    // Takes in whatever lies below 2, so the lowest group needs no exact number.
    this.blueRewardList = rows.filter(({ Quality }) => Quality < 2);
  }
}
