import type { PageController, UIButton, UIList, UILoader, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { player } from '@/game/common/player';
import { ItemId } from '@/game/common/vocabulary';
import type { RewardRecord } from '@/game/items/reward-record';
import { isSingle, rewardIcon, showQuality } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import { messages } from '@/game/widgets/messages';
import { UIMomentWindow } from '@/game/widgets/ui-moment-window';
import { UIRewardsController } from './ui-rewards-controller';

const COLUMNS = 3;

export class UIRewardsWindow extends UIMomentWindow {
  @uiChild({ name: 'list', onRender: () => renderReward }) private list!: UIList<RewardRecord>;
  @uiChild('BtnClose') private btnClose!: UIButton;
  @uiChild('RowsCtrl') private rowsCtrl!: PageController;

  protected override _assetConfig = { pkgName: 'UIRestaurant', resName: 'Rewards' };

  @bindable(UIRewardsController, 'items')
  protected showItems({ items }: UIRewardsController) {
    this.rowsCtrl.page = items.length > COLUMNS ? 1 : 0;
    this.list.items = items;
  }

  @bindable(UIRewardsController, 'addTasteScore')
  protected flyTasteScore({ addTasteScore }: UIRewardsController) {
    if (addTasteScore <= 0) return;
    const { x, y } = Utils.toWorldPosition(this.btnClose);
    player.showScore(I18n.t('KEY_PROPERTIES_6'), { x, y: y + this.btnClose.height / 2 }, addTasteScore);
  }
}

function renderReward(item: RewardRecord, cell: UIPanel) {
  const { reward, count } = unpacked(item);
  const name = Utils.getItemNameByType(reward.id, reward.rewardType, reward.nums);
  cell.child<UILoader>('icon')!.url = rewardIcon(reward);
  cell.child<UIText>('lbNums')!.text = isSingle(reward) ? name : `${name} x${count}`;
  showQuality(cell, reward);
}

/** The box with an outfit that the player owns already holds something else. */
function unpacked(reward: RewardRecord): { reward: RewardRecord; count: number } {
  const box = reward.id === ItemId.RANDOM_SKIN ? Configs.get('Item', reward.id) : null;
  const [content] = box?.SkinTag ? box.Package : [];
  if (!content) return { reward, count: reward.nums };
  messages.toast(I18n.t('KEY_TIPS_15'));
  const [id, count] = content;
  return { reward: reward.rewardType ? reward : { id, nums: count }, count };
}
