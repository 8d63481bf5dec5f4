import type { PageController, UIButton, UIList, UILoader, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import type { RewardRecord } from '@/game/items/reward-record';
import { rewardIcon, showQuality } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import { centreFewCells } from '@/game/widgets/centre-few-cells';
import { AdsUtility } from '@/services/ads-utility';
import { UIMultipleRewardsController, type UIMultipleRewardsInfo } from './ui-multiple-rewards-controller';

const COLUMNS = 3;
const tells = (event: string) => (window: UIMultipleRewardsWindow) => () => window.tell(event);

enum Offer {
  NONE = 0,
  VIDEO = 1,
  FAVOUR = 4,
}

export class UIMultipleRewardsWindow extends UIBaseWindow {
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild({ name: 'list', onRender: (window: UIMultipleRewardsWindow) => window.renderItem }) private list!: UIList;
  @uiChild({ name: 'btnGet', onClick: tells('on_get_clicked') }) protected btnGet!: UIButton;
  @uiChild({ name: 'btnAdDouble', onClick: tells('on_ads_double_clicked') }) protected btnAdDouble!: UIButton;
  @uiChild({ name: 'btnGemDouble', onClick: tells('on_gem_double_clicked') }) protected btnGemDouble!: UIButton;
  @uiChild({ name: 'btnGemThree', onClick: tells('on_gem_three_clicked') }) protected btnGemThree!: UIButton;
  @uiChild('btnGemDouble.nums') private doublePrice!: UIText;
  @uiChild('btnGemThree.nums') private triplePrice!: UIText;

  protected override _assetConfig = { pkgName: 'UIPrompt', resName: 'MultipleRewards' };
  private items: readonly RewardRecord[] = [];

  @bindable(UIMultipleRewardsController, 'items')
  protected showItems({ items }: UIMultipleRewardsController) {
    this.items = items ?? [];
    this.list.count = this.items.length;
    centreFewCells(this.list, COLUMNS);
  }

  @bindable(UIMultipleRewardsController, 'info')
  protected showOffer({ info }: UIMultipleRewardsController) {
    if (!info) return;
    this.stateCtrl.page = offerOf(info) ?? this.stateCtrl.page;
    this.doublePrice.text = `${info.gems ?? ''}`;
    this.triplePrice.text = `${info.gems ?? ''}`;
  }

  tell(event: string) {
    playClick();
    this.notify(event);
  }

  private renderItem(index: number, cell: UIPanel) {
    const reward = this.items[index]!;
    const { id, nums, rewardType } = reward;
    cell.child<UIText>('nums')!.text = `x${nums}`;
    cell.child<UIText>('name')!.text = Utils.getItemNameByType(id, rewardType, nums);
    cell.child<UILoader>('icon')!.url = rewardIcon(reward);
    showQuality(cell, reward);
    cell.data = reward;
    cell.on('tap', this.onItemTapped, this);
  }

  private onItemTapped(cell: UIPanel) {
    playClick();
    void Utils.showItemDetails(cell.data as RewardRecord);
  }
}

/** The page of the offer; undefined leaves it as it is. */
function offerOf({ adsId, gems, multiple, favorability }: UIMultipleRewardsInfo): number | undefined {
  if (typeof adsId === 'number') return AdsUtility.checkTodayAdsLimit(adsId) ? Offer.NONE : Offer.VIDEO;
  if (gems === 0 || (multiple !== undefined && multiple <= 1)) return Offer.NONE;
  if (gems && multiple) return multiple;
  return favorability === 1 ? Offer.FAVOUR : undefined;
}
