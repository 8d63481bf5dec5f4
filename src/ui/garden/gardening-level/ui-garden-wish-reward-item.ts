/*
 * Fills one cell of the list of gardening levels: its state, its number, what it opens and its
 * rewards. The first reward always goes to the main place. The others go to two more places at the
 * first level, and to a list at every other level.
 */
import type { PageController, UIList, UILoader, UIPanel, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { Configs } from '@/game/common/configs';
import { textOf } from '@/game/common/text-of';
import type { RewardRecord } from '@/game/items/reward-record';
import { showReward, tellAboutReward } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import type { WishingBottleInfo } from '@/models/garden/gardening-level/wishing-bottle-info';

/**
 * The level that has places for its seeds instead of a list.
 */
const FIRST = 1;

/** A gardening level: its seeds, what comes with them, and what it opens. */
export class UIGardenWishRewardItem extends UIBaseSubView {
  @uiChild('unLockCtrl') private unlockCtrl!: PageController;
  @uiChild('choosectrl') private chooseCtrl!: PageController;
  @uiChild('levelCtrl') private levelCtrl!: PageController;
  @uiChild('lbLevel') private lbLevel!: UIText;
  @uiChild('lbOpens') private lbOpens!: UIText;
  @uiChild('ICON') private seeds!: UIPanel;
  @uiChild('ICON1') private second!: UIPanel;
  @uiChild('ICON2') private third!: UIPanel;
  @uiChild({ name: 'list', onRender: () => showReward, onClick: () => tellAboutReward })
  private list!: UIList<RewardRecord>;

  override onShow(level: WishingBottleInfo) {
    // The order of the rewards matters: from a, b and c, the main place takes a, and b and c are
    // left as others.
    const [seeds, ...others] = level.rewards;
    this.unlockCtrl.page = level.isUnlock() ? 0 : 1;
    this.chooseCtrl.page = level.isCurrentLevel() ? 1 : 0;
    this.levelCtrl.page = level.id === FIRST ? 1 : 0;
    this.lbLevel.text = String(level.id);
    // Finds the function whose GardenLevel is this level; without one, textOf is given undefined.
    this.lbOpens.text = textOf(Configs.get('FuncConfig', 'GardenLevel', level.id)?.FunName);
    showSeeds(this.seeds, seeds);
    // Only the part that belongs to the level is filled. The other keeps what it had, so the page
    // of levelCtrl set above has to agree with this choice.
    if (level.id === FIRST) {
      showSeeds(this.second, others[0]);
      showSeeds(this.third, others[1]);
    } else this.list.items = others;
  }
}

/**
 * Hides the place when there is no reward, as when the first level has fewer than three. Shows the
 * item's picture and name, but not its number.
 */
function showSeeds(slot: UIPanel, reward?: RewardRecord) {
  slot.visible = reward !== undefined;
  if (!reward) return;
  slot.child<UILoader>('icon')!.url = Utils.getItemIconById(reward.id);
  slot.child<UIText>('lbName')!.text = Utils.getItemNameById(reward.id);
}
