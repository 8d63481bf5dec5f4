import { guardTaps } from '@/framework/tap-guard';
import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { I18n } from '@/game/common/i18n';
import type { InspirationLevelRow } from '@/game/common/rows';
import { ItemGetWayId } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { BagModel } from '@/models/bag/bag-model';
import { InspirationModel } from '@/models/dishes/inspiration-model';
import { oneAtATime } from '@/services/one-at-a-time';

/** The wishing pool as it is and as it will be. */
export class UIDishInspirationUpgradeController extends UIViewModel {
  currentLvCfg: InspirationLevelRow | null = null;
  /** Row of the next level or, at the last one, of that level. */
  nextLvCfg: InspirationLevelRow | null = null;
  /** Inspiration collected at this level. */
  currentAddUpIndpiration = 0;
  /** Seconds until the pool is full, at this and at the next level. */
  inspirationFullStorageTotalTime = 0;
  nextLevelInspirationFullStorageTotalTime = 0;
  /** The window draws everything with it. */
  curLevel = 0;
  /** The next level can be had now. */
  isReady = false;
  private onUpgraded: () => void = () => {};
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [{ eventType: 'upgrade', handler: this.onBtnUpgradeClicked }];
  }

  override onShow(onUpgraded: () => void) {
    this.onUpgraded = onUpgraded;
    this.updateLevel();
    this.watch(Zorv.modelManager.getModel(BagModel));
  }

  override onClose() {
    this.unwatchAll();
  }

  @bridgeable(BagModel, 'items')
  protected checkCost() {
    const [item = 0, nums] = this.currentLvCfg?.UpgradeCost ?? [];
    this.isReady = this.isPracticed && Utils.checkItemEnough(item, nums);
  }

  /** The pool has given what this level asks for. */
  private get isPracticed() {
    return this.currentAddUpIndpiration >= (this.currentLvCfg?.UpgradeCost2 ?? 0);
  }

  private updateLevel() {
    const model = this.getSystem(InspirationModel);
    const info = model.baseInfo;
    if (!info) return;
    this.currentLvCfg = model.getInsDataByLevel(info.level)!.levelCfg;
    this.nextLvCfg = model.getCurrentLevelNext() ?? this.currentLvCfg;
    this.currentAddUpIndpiration = info.exp;
    this.inspirationFullStorageTotalTime = info.inspirationFullStorageTotalTime;
    this.nextLevelInspirationFullStorageTotalTime = info.nextLevelInspirationFullStorageTotalTime;
    this.curLevel = info.level;
    this.checkCost();
  }

  private async onBtnUpgradeClicked() {
    const { currentLvCfg, nextLvCfg } = this;
    if (!currentLvCfg || currentLvCfg === nextLvCfg) return;
    const [item = 0, nums] = currentLvCfg.UpgradeCost;
    if (!this.isPracticed) {
      void Utils.showItemGetWay(ItemGetWayId.INSPIRATION_EXP_NOT_ENOUGH);
      return;
    }
    if (!Utils.checkItemEnough(item, nums)) {
      void Utils.showItemGetWay(ItemGetWayId.INSPIRATION_NOT_ENOUGH);
      return;
    }
    if (!(await this.once(() => NetRequest.getInstance().reqGetInspirationV3UpgradeData()))) return;
    // The next level asks for more.
    guardTaps('paid');
    void Zorv.audioManager.playOneShot('Employee@Levelup');
    messages.toast(I18n.t('KEY_TIPS_DESC_29'));
    this.onUpgraded();
    this.updateLevel();
  }
}
