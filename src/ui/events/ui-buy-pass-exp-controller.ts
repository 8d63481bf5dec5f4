/*
 * Lets the player choose how many units of pass experience to buy, and pays for them in gems.
 * Opening takes the pass, works out the price and the upper limit and chooses one unit; the
 * buttons then go through the same choose, which keeps the amount between 1 and maxNums. Buying
 * checks the gems first, sends the request, and closes the window once a reply has come.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { I18n } from '@/game/common/i18n';
import { ActivityId } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import type { ActivityPassInfo } from '@/models/events/activity-pass-info';
import { canPayGems } from '@/services/can-pay-gems';
import { oneAtATime } from '@/services/one-at-a-time';

/** Sells experience for the pass of an event, in units that bring about a level each. */
export class UIBuyPassExpController extends UIViewModel {
  /** Gems for one unit. */
  needGems = 0;
  buyNums = 0;
  /** Where they lead: in summer the level, among the blossoms how many levels further. */
  buyLevel = 0;
  level = 0;
  private pass: ActivityPassInfo | null = null;
  private maxNums = 1;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'btn_min', handler: () => this.choose(1) },
      { eventType: 'btn_max', handler: () => this.choose(this.maxNums) },
      { eventType: 'btn_sub', handler: () => this.choose(this.buyNums - 1) },
      { eventType: 'btn_add', handler: () => this.choose(this.buyNums + 1) },
      { eventType: 'btn_gem_buy', handler: this.onBuyClicked },
    ];
  }

  override onShow(pass: ActivityPassInfo) {
    const { curTotalExp, maxTotalExp } = pass.getMaxExpDiff();
    // The pass comes first, since unit reads the price and the experience from it.
    this.pass = pass;
    this.level = pass.level;
    this.needGems = this.unit.gems;
    // With 250 experience missing and 100 to a unit this is ceil(2.5) = 3; with nothing missing it
    // is still 1, so that choose(1) is accepted.
    this.maxNums = Math.max(1, Math.ceil((maxTotalExp - curTotalExp) / this.unit.exp));
    this.choose(1);
  }

  override onClose() {
    this.pass = null;
  }

  private get unit() {
    // Without a config a unit costs 0 and brings 1, which keeps onShow from dividing by zero.
    const [gems = 0, exp = 1] = this.pass?.config?.BuyExp ?? [];
    return { gems, exp };
  }

  private choose(nums: number) {
    const { pass } = this;
    if (!pass || nums < 1 || nums > this.maxNums) return;
    const level = pass.getLevelDiff(nums * this.unit.exp);
    // From level 4, a getLevelDiff of 6 shows 2 for Sakura and 6 for summer.
    this.buyLevel = pass.id === ActivityId.Sakura ? level - pass.level : level;
    // The windows are bound to buyNums, so buyLevel is set before it.
    this.buyNums = nums;
  }

  private async onBuyClicked() {
    const { buyNums, needGems, pass, view } = this;
    if (!pass) return;
    if (!canPayGems(needGems * buyNums)) {
      messages.toast(I18n.t('KEY_ERRORCODE_4'));
      return;
    }
    const reply = await this.once(() => NetRequest.getInstance().reqBuyActivityPassExp(pass.funcIdInfo, buyNums));
    if (!reply) return;
    void Utils.showRewards(reply.rewardChangeInfo);
    this.closeUI(view);
  }
}
