import type { UIButton, UIList, UILoader, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { textOf } from '@/game/common/text-of';
import type { RewardRecord } from '@/game/items/reward-record';
import { rewardIcon } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import type { TimeLimitGiftData } from '@/models/time-limit-gift/time-limit-gift-data';
import { PaymentUtility } from '@/services/payment-utility';
import { TweenUtil } from '@/services/tween-util';
import { frameOfReward } from './reward-quality';
import { UITimeLimitGiftController } from './ui-time-limit-gift-controller';

export class UITimeLimitGiftWindow extends UIBaseWindow {
  @uiChild('name') private lbName!: UIText;
  @uiChild('time') private lbTime!: UIText;
  @uiChild('bonusNum') private bonusNum!: UIText;
  @uiChild('rewardIcon') protected rewardIcon!: UILoader;
  @uiChild({
    name: 'rewardList',
    onRender: (window: UITimeLimitGiftWindow) => window.renderReward,
    onClick: (window: UITimeLimitGiftWindow) => window.onRewardClicked,
  })
  private rewardList!: UIList<RewardRecord>;
  @uiChild({ name: 'btnBuy', tells: 'time_limit_buy_clicked' }) private btnBuy!: UIButton;

  private gift!: TimeLimitGiftData;

  protected override _assetConfig = { pkgName: 'UIShop', resName: 'TimeLimit' };

  @bindable(UITimeLimitGiftController, 'gift')
  protected onBindableGift({ gift }: UITimeLimitGiftController) {
    if (gift) this.showGift(gift);
  }

  protected showGift(gift: TimeLimitGiftData) {
    this.gift = gift;
    this.lbName.text = textOf(gift.config?.Name);
    this.rewardIcon.url = Utils.iconOf(gift.config?.Icon, 'Icons');
    this.bonusNum.fill({ num: gift.config?.Bonus ?? 0 });
    this.btnBuy.title = PaymentUtility.toPriceString(gift.rechargeCfg);
    TweenUtil.guiCountdown(this.lbTime, gift.leftTime);
    this.rewardList.items = gift.rewards;
  }

  protected renderReward(reward: RewardRecord, cell: UIPanel) {
    const { id, nums, rewardType } = reward;
    cell.child<UIText>('nums')!.text = `x${nums}`;
    cell.child<UIText>('name')!.text = Utils.getItemNameByType(id, rewardType, nums);
    cell.child<UILoader>('icon')!.url = rewardIcon(reward);
    cell.controller('QualityCtrl')!.page = this.frameOf(reward);
  }

  protected frameOf(reward: RewardRecord) {
    return frameOfReward(reward);
  }

  protected onRewardClicked(_reward: RewardRecord, cell: UIPanel) {
    playClick();
    void Utils.showItemDetails(this.gift.itemInfos[this.rewardList.indexOf(cell)]!);
  }
}
