/*
 * Shows one to five prizes, each in its own slot, popping up one after another. The controller's
 * list sets the page for the number of prizes and then fills the slots in order.
 */
import type { PageController, UILoader, UIPanel, UISkeleton, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { Utils } from '@/game/items/utils';
import { TweenUtil } from '@/services/tween-util';
import { type Prize, UIGameConsoleRewardsController } from './ui-game-console-rewards-controller';

/**
 * As many slots as the machine draws at once; a sixth prize would find none.
 */
const SLOTS = ['n8', 'n9', 'n10', 'n11', 'n12'];
/** By quality. */
const SKINS: Readonly<Record<number, string>> = { 2: 'f', 3: 'j' };
const POP_SECONDS = 0.08;

export class UIGameConsoleRewardsWindow extends UIBaseWindow {
  @uiChild('StateCtrl') private stateCtrl!: PageController;

  protected override _assetConfig = { pkgName: 'UIGameConsole', resName: 'GetRewards' };
  protected override _delayTime = 2;

  /** That he may go on is said as soon as he may. */
  override onShow() {
    super.onShow();
    this.view.transition('invite').play();
  }

  @bindable(UIGameConsoleRewardsController, 'listRewards')
  protected showPrizes({ listRewards }: UIGameConsoleRewardsController) {
    // Five prizes show page 4. An empty list would give -1, so it is held at 0.
    this.stateCtrl.page = Math.max(0, listRewards.length - 1);
    for (const [index, prize] of listRewards.entries()) this.showPrize(this.view.child(SLOTS[index]!)!, prize, index);
  }

  private showPrize(slot: UIPanel, { id, nums, quality }: Prize, index: number) {
    slot.child<UILoader>('icon')!.url = Utils.getItemIconById(id);
    slot.child<UIText>('blNums')!.text = `${Utils.getItemNameById(id)} x${nums}`;
    slot.child<UISkeleton>('n2')!.skin = SKINS[quality] ?? '';
    // Shrunk to nothing first, so a slot stays unseen until its turn: the fifth pops up after 0.32
    // seconds.
    Object.assign(slot, { scaleX: 0, scaleY: 0 });
    this.waitAsync(POP_SECONDS * index, () => TweenUtil.guiPopup(slot));
  }
}
