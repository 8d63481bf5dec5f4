/*
 * Sells the head hunter's next level for experience and coins. Showing the window picks up her
 * record and watches the bag, so that changed items lead to a new isReady. A tap checks both
 * conditions again, and one upgrade at a time goes out. After a success the record is set anew and
 * the sparks are switched on.
 */
import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { I18n } from '@/game/common/i18n';
import { ItemId, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { BagModel } from '@/models/bag/bag-model';
import type { StaffHrData } from '@/models/staff/staff-hr-data';
import { StaffModel } from '@/models/staff/staff-model';
import { oneAtATime } from '@/services/one-at-a-time';
import { showMoreOf } from '@/services/show-more-of';

/** What the head hunter can do, and what she will be able to with the next level. */
export class UIStaffHrController extends UIViewModel {
  hrData: StaffHrData | null = null;
  isPlayAnimation = false;
  /** The next level can be had now. */
  isReady = false;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'upgrade', handler: this.onBtnUpgradeClicked },
      { eventType: 'tips', handler: () => void Zorv.uiManager.show(UIName.STAFF_QUALITY_DETAILS) },
    ];
  }

  override onShow() {
    this.hrData = this.getSystem(StaffModel).hr;
    this.isPlayAnimation = false;
    this.watch(Zorv.modelManager.getModel(BagModel));
  }

  override onClose() {
    this.unwatchAll();
    this.hrData = null;
    this.isPlayAnimation = false;
  }

  /**
   * Experience equal to UpgradeResume is enough: with 10 needed, 9 gives false however many coins
   * there are. A missing price counts as 0.
   */
  @bridgeable(BagModel, 'items')
  protected checkCost() {
    const { levelCfg, exp } = this.hrData!;
    const [, , price = 0] = levelCfg.UpgradeCost;
    this.isReady = exp >= levelCfg.UpgradeResume && Utils.checkCoinEnough(price);
  }

  private onBtnUpgradeClicked() {
    const { levelCfg, exp } = this.hrData!;
    const [, , price] = levelCfg.UpgradeCost;
    // A level without a price can't be left, so the tap has no effect.
    if (!price) return;
    if (exp < levelCfg.UpgradeResume) messages.toast(I18n.t('经验不足，先去刷新简历吧'));
    else if (!Utils.checkCoinEnough(price)) showMoreOf(ItemId.COIN);
    else void this.once(() => this.upgrade());
  }

  private async upgrade() {
    if (!(await NetRequest.getInstance().reqHrUpgrade())) return;
    void Zorv.audioManager.playOneShot('Employee@Levelup');
    messages.toast(I18n.t('KEY_HR_LEVEL_UP'));
    // The window may close while the reply is on its way. Sound and toast still come, but the
    // state that onClose cleared must stay cleared.
    if (!this.view) return;
    this.hrData = this.getSystem(StaffModel).hr;
    // The level has changed as well as the bag, so isReady must be worked out from the new record.
    this.checkCost();
    this.isPlayAnimation = true;
  }
}
