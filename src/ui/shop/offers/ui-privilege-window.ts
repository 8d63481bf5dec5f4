/*
 * Lists the cards and shows the reward for owning them in combination. The window draws from three
 * bound fields of the controller: `receiveCtrl` turns a page directly, `vipList` redraws the
 * cards, and `unOperable` redraws the combined reward. Its buttons answer through the events in
 * `tells`, while the cells get the controller's claim handler directly.
 */
import type { PageController, UIButton, UIList, UISkeleton } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { GameConfigUtil } from '@/game/common/game-config';
import { player } from '@/game/common/player';
import { Utils } from '@/game/items/utils';
import { CombinationReward } from '@/models/shop/shop-model';
import type { ShopVipInfo } from '@/models/shop/shop-vip-info';
import { UIPrivilegeController } from './ui-privilege-controller';
import { UIShopVipItem } from './ui-shop-vip-item';

/** Seconds from one card to the next when they come in. */
const STAGGER = 0.1;
/**
 * The last page of the button's QualityCtrl that a reward may turn to.
 */
const BEST_QUALITY = 5;

export class UIPrivilegeWindow extends UIBaseWindow {
  @bindable(UIPrivilegeController, 'receiveCtrl') @uiChild('ReceiveCtrl') protected receiveCtrl!: PageController;
  @uiChild('RewardCtrl') private rewardCtrl!: PageController;
  @uiChild({ name: 'list', classType: UIShopVipItem }) private list!: UIList<ShopVipInfo>;
  @uiChild({ name: 'btnDayReward', tells: 'receive_free_diamond' }) protected btnDayReward!: UIButton;
  @uiChild({ name: 'btnAllActivateReward', tells: 'show_reward' }) private btnReward!: UIButton;
  @uiChild('btnAllActivateReward.effect') private effect!: UISkeleton;
  @uiChild({ name: 'btnOperable', tells: 'all_activate_reward' }) protected btnOperable!: UIButton;

  /**
   * Turns true with the first list that has cards in it, so that later updates redraw without the
   * entrance.
   */
  private hasCards = false;

  protected override _assetConfig = { pkgName: 'UIShop', resName: 'Privilege' };

  @bindable(UIPrivilegeController, 'vipList')
  protected showCards({ vipList, isForVideos, onBtnGetVipRewardClicked }: UIPrivilegeController) {
    this.list.renderer = (card, cell: UIShopVipItem) => cell.show(card, onBtnGetVipRewardClicked);
    this.list.items = vipList;
    this.showNeeded(vipList);
    if (!this.hasCards) this.bringInCards(isForVideos);
  }

  @bindable(UIPrivilegeController, 'unOperable')
  protected showReward({ reward, unOperable }: UIPrivilegeController) {
    // The enum's value is the page number, here and in TypeCtrl below.
    this.rewardCtrl.page = unOperable;
    this.btnReward.icon = Utils.getItemIconById(reward.id);
    this.btnReward.title = `x${reward.nums}`;
    // Quality 1 is page 0. Both ends are held: quality 0 gives -1 and stays at 0, quality 7 gives
    // 6 and stays at 5.
    this.turnReward('QualityCtrl', Math.max(0, Math.min(BEST_QUALITY, Utils.getItemQualityById(reward.id) - 1)));
    this.turnReward('TypeCtrl', unOperable);
    this.effect.visible = unOperable === CombinationReward.CLAIMABLE;
    const hop = this.btnReward.transition('t1');
    if (unOperable === CombinationReward.CLAIMABLE) hop.play();
    if (unOperable === CombinationReward.CLAIMED) hop.stop();
  }

  private turnReward(controller: string, page: number) {
    this.btnReward.controller(controller)!.page = page;
  }

  /** The two cards that bring the reward together. Of those against videos, the one for some days counts, too. */
  private showNeeded(cards: readonly ShopVipInfo[]) {
    // The first number of the first group is the id of the monthly card. Without the config it is
    // undefined, matches no card, and the picture stays locked.
    const monthly = GameConfigUtil.monthCardMixReward?.paramNumArrs[0]?.[0];
    this.unlock(
      'monthlyCard',
      cards.some(({ id, isPurchase }) => id === monthly && isPurchase),
    );
    this.unlock('adFreeCard', player.rewardedVideos.hasCard());
  }

  private unlock(picture: string, isOwned: boolean) {
    this.view.controller(`${picture}.LockCtrl`)!.page = isOwned ? 0 : 1;
  }

  /** Only when the window opens: a card that is claimed stays where it is. */
  private bringInCards(staysAtTop: boolean) {
    // The card at index 3 starts after 0.3 seconds. An index that has no cell is skipped.
    for (const index of this.list.items.keys()) {
      this.list
        .cellAt(index)
        ?.transition('show')
        .play({ delay: index * STAGGER });
    }
    // An empty list leaves this false, so cards that arrive later still get their entrance.
    this.hasCards = this.list.count > 0;
    const due = this.list.items.findIndex((card) => card.isDayRewardDue);
    // -1 means that no reward is due, and index 0 is at the top already.
    if (due > 0 && !staysAtTop) this.list.scrollTo(due, true);
  }
}
