import { GameSystem } from '@/framework/game-system';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { ItemId } from '@/game/common/vocabulary';
import { GemPassModel } from '@/models/gem-pass/gem-pass-model';

/** Tells of a gem pass that the player does not have. */
export class UIGemPassPopController extends UIViewModel {
  id = ItemId.GEM_PASS;
  typeCtrl = 0;
  /** It may come by itself again, unless the player wants none today. The window draws when it hears of this. */
  autoOpen = true;

  override onShow(id = ItemId.GEM_PASS, autoOpen = true) {
    this.id = id;
    this.typeCtrl = GameSystem.get(GemPassModel).item.indexOf(id);
    this.autoOpen = autoOpen;
  }
}
