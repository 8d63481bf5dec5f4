import { UIViewModel } from '@/framework/ui/ui-view-model';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import type { FuncConfigRow, RestaurantRow } from '@/game/common/rows';
import { GuideKey } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { RestaurantModel } from '@/models/restaurant/restaurant-model';
import { oneAtATime } from '@/services/one-at-a-time';
import { TutorialManager } from '@/services/tutorial-manager';
import { showCheapestFurniture } from '@/ui/decoration/show-cheapest-furniture';
import { functionsOpenedAt } from '@/ui/main-screen/opened-functions';

/** The restaurant's level: what the next one asks for and brings. The player may leaf through all levels. */
export class UIRestaurantDetailsController extends UIViewModel {
  environmentScore = 0;
  serviceScore = 0;
  tasteScore = 0;
  level = 0;
  /** The level on display. */
  temporaryLevel = 0;
  maxEnvironmentScore = 0;
  maxServiceScore = 0;
  maxTasteScore = 0;
  /** The scores suffice to leave the level on display. */
  unUpgrade = false;
  restaurantConf: RestaurantRow | null = null;
  nextRestaurantConf: RestaurantRow | null = null;
  /** What the level above opens. Assigned last: the window then redraws all that belongs to the level on display. */
  openFuncList: readonly FuncConfigRow[] = [];
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'prev_lv', handler: () => this.show(Math.max(1, this.temporaryLevel - 1)) },
      { eventType: 'next_lv', handler: () => this.show(Math.min(topLevel(), this.temporaryLevel + 1)) },
      { eventType: 'open_decoration', handler: showCheapestFurniture },
      { eventType: 'Upgrade_shop', handler: this.onUpgradeShop },
    ];
  }

  override onShow() {
    const { level, environmentScore, serviceScore, tasteScore } = Zorv.modelManager.getModel(RestaurantModel)!;
    this.level = level;
    this.environmentScore = environmentScore;
    this.serviceScore = serviceScore;
    this.tasteScore = tasteScore;
    this.show(level);
    TutorialManager.getInstance().onTutorialStart(GuideKey.RESTAURANT_UPGRADE);
  }

  private show(level: number) {
    this.temporaryLevel = level;
    this.updateLevelAttri(level);
  }

  private updateLevelAttri(level: number) {
    const row = Configs.get('Restaurant', 'Level', level);
    if (!row) return;
    this.restaurantConf = row;
    this.maxEnvironmentScore = row.EnvironmentScore;
    this.maxServiceScore = row.ServiceScore;
    this.maxTasteScore = row.TasteScore;
    this.unUpgrade =
      this.serviceScore >= row.ServiceScore &&
      this.tasteScore >= row.TasteScore &&
      this.environmentScore >= row.EnvironmentScore;
    this.nextRestaurantConf = Configs.get('Restaurant', 'Level', level + 1);
    this.openFuncList = functionsOpenedAt(level + 1);
  }

  /** The news of the new level waits until no window is open. */
  private async onUpgradeShop() {
    if (!this.unUpgrade) {
      messages.toast(I18n.t('KEY_UI_SHOP_010'));
      return;
    }
    const reply = await this.once(() => NetRequest.getInstance().reqUserUpgradeRestaurant());
    if (reply && this.view) Zorv.uiManager.closeAll();
  }
}

export const topLevel = () => Configs.getLength('Restaurant');
