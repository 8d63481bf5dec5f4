import { GameSystem } from '@/framework/game-system';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { I18n } from '@/game/common/i18n';
import { EventType, ItemId, ShopType } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import type { GemPassInfo } from '@/models/gem-pass/gem-pass-info';
import { GemPassModel } from '@/models/gem-pass/gem-pass-model';
import { oneAtATime } from '@/services/one-at-a-time';
import { PaymentUtility } from '@/services/payment-utility';

/** Three ladders of rewards, each open once the one before it is climbed. */
export class UIGemPassController extends UIViewModel {
  /** How many passes are open. The window reads it when the shown pass arrives. */
  unlockedPasses = 0;
  gemPassInfo: GemPassInfo | null = null;
  private passId = ItemId.GEM_PASS;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'tab_changed', handler: this.onTabChanged },
      { eventType: 'buy_gem_pass', handler: () => this.once(() => this.buy()) },
      { eventType: 'one_key_get_pass_reward', handler: this.onClaimClicked },
      { eventType: 'get_pass_reward', handler: this.onClaimClicked },
    ];
  }

  /** Shows what is known of the pass at once, and what the server says as soon as it does. */
  override onShow(id = ItemId.GEM_PASS) {
    this.passId = id;
    this.on(EventType.GEM_PASS_UPDATE, this.showPass, this);
    this.showPass();
    askForPasses();
  }

  override onClose() {
    this.gemPassInfo = null;
    this.unlockedPasses = 0;
  }

  /** Index of the pass among the tabs. */
  get page() {
    return this.passes.item.indexOf(this.passId);
  }

  private showPass() {
    const { passes } = this;
    this.unlockedPasses = passes.item.filter((id) => passes.isUnlock(id)).length;
    this.gemPassInfo = passes.getGemPassData(this.passId);
  }

  /** A pass that is still closed says so, and the tab turns back. */
  private onTabChanged(page: number) {
    const id = this.passes.item[page]!;
    if (id === this.passId || this.passes.isUnlock(id)) this.passId = id;
    else messages.toast(I18n.t('KEY_GEM_PASS_CLOSED'));
    this.showPass();
  }

  /** Everything that waits in the pass, whichever reward was tapped. */
  private async onClaimClicked() {
    const groupID = this.gemPassInfo?.config?.PassID;
    if (groupID === undefined) return;
    const reply = await this.once(() => NetRequest.getInstance().reqDiamondPassportOneKeyDrawRewards(groupID));
    if (reply === null) askForPasses();
    else if (reply?.rewardChangeInfo) void Utils.showRewards(reply.rewardChangeInfo);
  }

  private async buy() {
    const { config, rechargeCfg } = this.gemPassInfo ?? {};
    if (!config) return;
    await PaymentUtility.requestGamePayment(ShopType.SUNDRIES, config.GiftPayId, rechargeCfg);
  }

  private get passes() {
    return GameSystem.get(GemPassModel);
  }
}

const askForPasses = () => void NetRequest.getInstance().reqDiamondPassportData();
