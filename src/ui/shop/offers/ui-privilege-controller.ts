import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { GameConfigUtil } from '@/game/common/game-config';
import { ShopType } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { CombinationReward, ShopModel } from '@/models/shop/shop-model';
import type { ShopVipInfo } from '@/models/shop/shop-vip-info';
import { oneAtATime } from '@/services/one-at-a-time';

/** The cards with privileges, and what there is for their owners each day. */
export class UIPrivilegeController extends UIViewModel {
  /** 1: the gems that everybody gets each day wait; 0: they are taken. */
  receiveCtrl = 0;
  vipList: readonly ShopVipInfo[] = [];
  /** The player has come for the card against videos, which stands near the top. */
  isForVideos = false;
  /** The reward for owning a card of every kind. */
  unOperable = CombinationReward.NONE;
  private readonly once = oneAtATime();

  get reward() {
    const [id = 0, nums = 0] = GameConfigUtil.monthCardMixReward?.paramNumArr ?? [];
    return { id, nums };
  }

  override listNotificationInterests() {
    return [
      { eventType: 'receive_free_diamond', handler: this.onBtnGetDayReward },
      { eventType: 'show_reward', handler: () => void Utils.showItemDetails(this.reward) },
      { eventType: 'all_activate_reward', handler: this.onBtnAllActivateReward },
    ];
  }

  override onShow(isForVideos = false) {
    this.isForVideos = isForVideos;
    this.watch(Zorv.modelManager.getModel(ShopModel));
    // What was taken yesterday may wait again.
    void NetRequest.getInstance().reqShopSync(ShopType.VIP);
  }

  override onClose() {
    this.unwatchAll();
  }

  @bridgeable(ShopModel, 'isDrawnFreeDiamond')
  protected onBridgeableFreeDiamond({ isDrawnFreeDiamond }: ShopModel) {
    this.receiveCtrl = isDrawnFreeDiamond ? 0 : 1;
  }

  @bridgeable(ShopModel, 'vipList')
  protected onBridgeableVipList(shop: ShopModel) {
    this.vipList = shop.getPrivileges();
    this.onBridgeableUnOperable(shop);
  }

  @bridgeable(ShopModel, 'unOperable')
  protected onBridgeableUnOperable({ unOperable }: ShopModel) {
    this.unOperable = this.vipList.length ? unOperable : CombinationReward.NONE;
  }

  /** Called by the cards. */
  readonly onBtnGetVipRewardClicked = async ({ id }: ShopVipInfo) => {
    const reply = await this.once(() => NetRequest.getInstance().reqShopVipDayReward(id), id);
    if (reply) void Utils.showItemRewards(reply.rewards);
  };

  private async onBtnGetDayReward() {
    if (!this.receiveCtrl) return;
    const reply = await this.once(() => NetRequest.getInstance().reqShopVipDailyFreeDiamondReward());
    if (reply) void Utils.showRewards(reply.rewardChangeInfo);
  }

  private async onBtnAllActivateReward() {
    if (this.unOperable !== CombinationReward.CLAIMABLE) return;
    const reply = await this.once(() => NetRequest.getInstance().reqGetVipCombinationDayRewardReq());
    if (reply) void Utils.showRewards(reply.rewardChangeInfo);
  }
}
