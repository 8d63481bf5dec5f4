/*
 * Announces a level that has been reached: it plays a sound, reports the role to the channel and
 * publishes the level with its functions and novelties for the window to draw. The level comes
 * from RestaurantModel, so the model must hold the new one before the window opens. Closing the
 * window hands over to the tutorial.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { ChannelManager } from '@/game/channel/channel-manager';
import type { FuncConfigRow } from '@/game/common/rows';
import { ShopType } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { RestaurantModel } from '@/models/restaurant/restaurant-model';
import { TutorialManager } from '@/services/tutorial-manager';
import { functionsOpenedAt, noveltiesAt } from '@/ui/main-screen/opened-functions';

/** The moment the restaurant's level has risen. */
export class UIRestaurantUpgradeController extends UIViewModel {
  level = 0;
  openFuncList: readonly FuncConfigRow[] = [];
  novelties: readonly string[] = [];

  /** What the player owns and may buy can depend on the level. */
  override onShow() {
    Zorv.audioManager.playOneShot('Restaurant@UP');
    const { userId: roleId, level, registerTime } = Zorv.modelManager.getModel(RestaurantModel)!;
    const role = { roleId, roleLevel: level, roleCreateTime: String(registerTime), createRole: false };
    ChannelManager.instance.uploadGameRoleInfo(role);
    this.level = level;
    this.openFuncList = functionsOpenedAt(level);
    this.novelties = noveltiesAt(level);
    // Neither answer is awaited: the window draws from the fields set above, and a slow server
    // doesn't hold it up.
    void NetRequest.getInstance().reqGetBag();
    void NetRequest.getInstance().reqShopSync(ShopType.NONE);
  }

  override onClose() {
    TutorialManager.getInstance().onTutorialLevelStart();
  }
}
