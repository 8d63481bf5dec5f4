import { UIViewModel } from '@/framework/ui/ui-view-model';
import type { Count } from '@/game/common/records';

/** The page with what travellers take along. */
const TRAVEL = 2;
const BENTOS = [70010, 70011, 70012, 70013, 70014, 70015, 70016, 70018];
const CHARMS = [70100, 70101, 70102, 70103, 70105, 70106];

const asCounts = (items: readonly number[]) => items.map((id) => ({ id, nums: 1 }));

/** The rules of the merge game; also all that can be packed for a journey. */
export class UIMixGamDetailsController extends UIViewModel {
  stateCtrl = 0;
  bentoList: readonly Count[] = [];
  luckyList: readonly Count[] = [];

  override onShow(state = 0) {
    this.stateCtrl = state;
    if (state !== TRAVEL) return;
    this.bentoList = asCounts(BENTOS);
    this.luckyList = asCounts(CHARMS);
  }
}
