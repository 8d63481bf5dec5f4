/*
 * Holds the guest or employee whose profile is open, with their stories, and answers the profile's
 * buttons. Opening sets both fields and begins to listen for diner updates. Taps arrive as named
 * events, which match the names that the window's buttons tell.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { I18n } from '@/game/common/i18n';
import { player } from '@/game/common/player';
import { EventType } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { messages } from '@/game/widgets/messages';
import { DinerData } from '@/models/diners/diner-data';
import type { StaffData } from '@/models/staff/staff-data';
import { type StoryData, StoryType } from '@/models/stories/story-data';
import { StoryModel } from '@/models/stories/story-model';
import { buyDiner } from './diner-offer';
import { raiseFavour } from './favour';

/** Profile of a guest or an employee, with their stories. */
export class UIDinerAndStaffDetailsController extends UIViewModel {
  data: DinerData | StaffData | null = null;
  stroys: readonly StoryData[] = [];

  override listNotificationInterests() {
    return [
      { eventType: 'diner_like_upgrade', handler: this.onDinerLikeUpgradeClicked },
      { eventType: 'buy_diner', handler: () => buyDiner(this.data as DinerData) },
    ];
  }

  override onShow(data: DinerData | StaffData) {
    const type = data instanceof DinerData ? StoryType.Diner : StoryType.Staff;
    this.stroys = this.getSystem(StoryModel).getStorys(data.baseCfg.Plot, type, data.id);
    // Set after the stories, because the window is bound to data alone and reads the stories in
    // the same drawing.
    this.data = data;
    this.on(EventType.DINER_UPDATE, this.onDinerUpdate, this);
  }

  override onClose() {
    this.data = null;
    this.stroys = [];
  }

  private onDinerUpdate(id: number) {
    const { data } = this;
    // No new object comes with an update; the assignment itself is the point, since the window is
    // bound to this field. Employees and other diners are passed over.
    if (data instanceof DinerData && data.id === id) this.data = data;
  }

  private onDinerLikeUpgradeClicked() {
    const { data } = this;
    if (!(data instanceof DinerData)) return;
    // Who fails both checks gets this message, as experience comes before the restaurant's level.
    // The last branch names the level that UnlockLv asks for.
    if (!data.isFavorLevelUpgrade()) messages.toast(I18n.t('KEY_LEVEL_CUSLIKE_02'));
    else if (data.isFavorLevelUnlock(player.restaurantLevel())) raiseFavour(data);
    else messages.toast(I18n.t('KEY_LEVEL_CUSLIKE_01', Utils.getRestaurantStarLevelName(data.favorCfg!.UnlockLv)));
  }
}
