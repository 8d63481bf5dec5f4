/*
 * Tells the player what a gem pass offers: selling points in three bubbles and the first prize of
 * its first level, with a button that leads on to the pass. The binding on `autoOpen` starts all
 * drawing, and `showPass` takes `id` and `typeCtrl` from the controller along with it. It stores
 * the id before anything else, because `showPoints` looks up its row by it and the button later
 * passes it on.
 */
import type { PageController, UIButton, UILoader, UIObject, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { keepQuiet, Quiet } from '@/game/common/quiet';
import { type ItemId, UIName } from '@/game/common/vocabulary';
import type { RewardRecord } from '@/game/items/reward-record';
import { Utils } from '@/game/items/utils';
import type { GemPassData } from '@/models/gem-pass/gem-pass-data';
import { GemPassModel } from '@/models/gem-pass/gem-pass-model';
import { StaffUtility } from '@/models/staff/staff-utility';
import { paidPrizes } from './paid-prizes';
import { UIGemPassPopController } from './ui-gem-pass-pop-controller';

/**
 * The numbers are the pages of a bubble's `Arrow` controller, so the order counts.
 */
enum Arrow {
  LEFT,
  RIGHT,
}

export class UIGemPassPopWindow extends UIBaseWindow {
  @uiChild('TypeCtrl') private typeCtrl!: PageController;
  @uiChild('PrizeCtrl') private prizeCtrl!: PageController;
  @uiChild('bubble1') private bubble1!: UIPanel;
  @uiChild('bubble2') private bubble2!: UIPanel;
  @uiChild('bubble3') private bubble3!: UIPanel;
  @uiChild('lbAttribute') private lbAttribute!: UIText;
  @uiChild('compTodayNoTip') private compTodayNoTip!: UIObject;
  /**
   * The tap itself only makes the sound; what was ticked is read when the window closes.
   */
  @uiChild({ name: 'compTodayNoTip.btnNoTip', onClick: () => playClick }) private btnNoTip!: UIButton;
  @uiChild({ name: 'btnGo', onClick: (window: UIGemPassPopWindow) => window.onBtnGoClicked })
  protected btnGo!: UIButton;
  private id!: ItemId;

  protected override _assetConfig = { pkgName: 'UIRestaurant', resName: 'XingzuanTongxingzhengtishi' };

  override onClose() {
    // A window opened without the tick box leaves the stored choice as it is.
    if (this.compTodayNoTip.visible) keepQuiet(Quiet.GEM_PASS, this.btnNoTip.selected);
    super.onClose();
  }

  @bindable(UIGemPassPopController, 'autoOpen')
  protected showPass({ id, typeCtrl, autoOpen }: UIGemPassPopController) {
    this.id = id;
    this.typeCtrl.page = typeCtrl;
    this.compTodayNoTip.visible = autoOpen;
    this.showPoints();
    const first = this.getSystem(GemPassModel).getGemPassData(id)?.passMap.get(1);
    if (first) this.showEmployee(first);
  }

  private showEmployee(step: GemPassData) {
    const [prize] = paidPrizes(step) as [RewardRecord];
    // Compared by identity: `paidPrizes` hands out the very record of `pass1Rewards` unless
    // another prize takes its place. A copy with the same content would count as owned here.
    const isOwned = prize !== step.pass1Rewards[0];
    this.prizeCtrl.page = isOwned ? 1 : 0;
    this.bubble1.visible = !isOwned;
    this.lbAttribute.text = isOwned
      ? I18n.t('KEY_GEM_PASS_OWNED', prize.nums)
      : I18n.t('KEY_UI_TEXT004', StaffUtility.getInitServiceScore(prize.id, prize.nums));
  }

  private showPoints() {
    const row = Configs.get('DiamondPassBoard', 'ItemId', this.id);
    // Without a row the bubbles stay as they are, and `showPass` still goes on to the employee.
    if (!row) return;
    showPoint(this.bubble1, row.Bubble1Icon, row.Bubble1Desc, Arrow.LEFT);
    showPoint(this.bubble2, row.Bubble2Icon, row.Bubble2Desc, Arrow.RIGHT);
    showPoint(this.bubble3, row.Bubble3Icon, row.Bubble3Desc, Arrow.LEFT);
  }

  private onBtnGoClicked() {
    playClick();
    // Not awaited, so this window closes without waiting for the pass to open.
    void Zorv.uiManager.show(UIName.GEM_PASS, this.id);
    this.close();
  }
}

function showPoint(bubble: UIPanel, icon: string, text: string, arrow: Arrow) {
  bubble.child<UILoader>('icon')!.url = Utils.getIconURL(icon, 'UIRestaurant');
  bubble.child<UIText>('text')!.text = I18n.t(text);
  bubble.controller('Arrow')!.page = arrow;
}
