import { UIViewModel } from '@/framework/ui/ui-view-model';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { QuickShopType } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { InspirationModel } from '@/models/dishes/inspiration-model';
import { AdsUtility } from '@/services/ads-utility';
import { offerQuickShop } from '@/services/offer-quick-shop';
import { oneAtATime } from '@/services/one-at-a-time';

const CONFIG_ROW_ID = 1;
const COST_INDEX_ITEM_ID = 2;
const COST_INDEX_ITEM_AMOUNT = 3;
/** `statusOfInspirationQuickReturn` when none are left today. */
const NONE_LEFT = 99;

/** What the wishing pool would give in some hours, at once, a few times a day. */
export class UIDishQuickReturnsController extends UIViewModel {
  static readonly DRAW_TYPE_FREE = 0;
  static readonly DRAW_TYPE_AD = 1;
  static readonly DRAW_TYPE_GEM = 2;

  /** How the next one is paid. */
  drawType = UIDishQuickReturnsController.DRAW_TYPE_FREE;
  gemNum = 0;
  /** Inspiration in one of them. */
  drawNum = 0;
  maxCountOfQuickReturn = 0;
  /** Left today. The window draws everything with it. */
  drawCount = 0;
  private _onUICloseCallback: () => void = () => {};
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [{ eventType: 'get_rewards', handler: this.onBtnDrawClicked }];
  }

  override onShow(onClaimed: () => void) {
    this._onUICloseCallback = onClaimed;
    this.update();
  }

  private update() {
    const info = this.getSystem(InspirationModel).baseInfo;
    if (!info) return;
    // The last price stays for whatever else the server may say.
    if (prices()[info.statusOfInspirationQuickReturn]) this.drawType = info.statusOfInspirationQuickReturn;
    this.gemNum = gemPrice()[1];
    this.drawNum = info.inspirationQuickReturn;
    this.maxCountOfQuickReturn = info.maxCountOfQuickReturn;
    this.drawCount = info.maxCountOfQuickReturn - info.drawnCountOfQuickReturn;
  }

  private async onBtnDrawClicked() {
    if (this.getSystem(InspirationModel).baseInfo?.statusOfInspirationQuickReturn === NONE_LEFT) {
      messages.toast(I18n.t('KEY_ERRORCODE_58'));
      return;
    }
    const [item, nums] = gemPrice();
    if (this.drawType === UIDishQuickReturnsController.DRAW_TYPE_GEM && !Utils.checkItemEnough(item, nums)) {
      offerQuickShop(QuickShopType.GEM);
      return;
    }
    const { view } = this;
    const reply = await this.once(() => this.claim());
    if (reply === null) await this.refresh();
    if (!reply?.rewardChangeInfo) return;
    messages.toast(I18n.t('KEY_TIPS_DESC_17'));
    this.update();
    void Utils.showRewards(reply.rewardChangeInfo);
    this._onUICloseCallback();
    this.closeUI(view);
  }

  /** It is refused when a new day has begun: then it has another price. */
  private async refresh() {
    if (await NetRequest.getInstance().reqGetInspirationV3PageData()) this.update();
  }

  private async claim() {
    const isVideo = this.drawType === UIDishQuickReturnsController.DRAW_TYPE_AD;
    const costType = isVideo ? await AdsUtility.watch({ reportName: 'ADGiftGiving' }) : 0;
    if (costType === undefined) return undefined;
    return NetRequest.getInstance().reqGetInspirationV3DrawQuickReturnRewardsData(this.drawType, costType);
  }
}

/** What each draw type costs. */
const prices = () => Configs.get('Inspiration', CONFIG_ROW_ID)?.Cost ?? [];

function gemPrice(): [item: number, nums: number] {
  const cost = prices()[UIDishQuickReturnsController.DRAW_TYPE_GEM] ?? [];
  return [cost[COST_INDEX_ITEM_ID] ?? 0, cost[COST_INDEX_ITEM_AMOUNT] ?? 0];
}
