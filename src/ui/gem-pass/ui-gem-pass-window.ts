/*
 * Draws one gem pass with its level, experience, steps, price and two star prizes. `showPass` runs
 * when the controller's `gemPassInfo` changes, keeps the pass for later taps and fills every part
 * from it. The prizes of the first and the last level are drawn by `showStar` and opened by
 * `showPrize`; both take the first of `paidPrizes`, so a tap tells about the prize that is seen.
 * Tabs, buying and taking all rewards are only declared with the event they tell, and have no
 * handler here.
 */
import type { PageController, UIButton, UIList, UIPanel, UIProgressBar, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import { UIName } from '@/game/common/vocabulary';
import { frameQuality } from '@/game/items/frame-quality';
import { Utils } from '@/game/items/utils';
import type { GemPassData } from '@/models/gem-pass/gem-pass-data';
import type { GemPassInfo } from '@/models/gem-pass/gem-pass-info';
import { PaymentUtility } from '@/services/payment-utility';
import { paidPrizes } from './paid-prizes';
import { UIGemPassController } from './ui-gem-pass-controller';
import { UIGemPassItem } from './ui-gem-pass-item';

const SECONDS_OF_BAR = 0.5;

export class UIGemPassWindow extends UIBaseWindow {
  @uiChild({ name: 'TabCtrl', tells: 'tab_changed' }) private tabCtrl!: PageController;
  @uiChild('UnLockCtrl') private unlockCtrl!: PageController;
  @uiChild('BuyCtrl') private buyCtrl!: PageController;
  @uiChild('RewardCtrl') private rewardCtrl!: PageController;
  @uiChild('compGemPass.TypeCtrl') private typeCtrl!: PageController;
  @uiChild({ name: 'compGemPass.staff', onClick: (window: UIGemPassWindow) => () => window.showPrize('first') })
  private staff!: UIPanel;
  @uiChild({ name: 'compGemPass.employeeSkin', onClick: (window: UIGemPassWindow) => () => window.showPrize('last') })
  private employeeSkin!: UIPanel;
  @uiChild({ name: 'compGemPass.btnAdd', onClick: (window: UIGemPassWindow) => window.onBtnAddClicked })
  protected btnAdd!: UIButton;
  @uiChild('lbLevel') private lbLevel!: UIText;
  @uiChild('expBar') private expBar!: UIProgressBar;
  @uiChild({ name: 'list', classType: UIGemPassItem }) private list!: UIList<GemPassData>;
  @uiChild({ name: 'btnBuy', tells: 'buy_gem_pass' }) private btnBuy!: UIButton;
  @uiChild({ name: 'btnOneKey', tells: 'one_key_get_pass_reward' }) protected btnOneKey!: UIButton;
  private pass: GemPassInfo | null = null;

  protected override _assetConfig = { pkgName: 'UIRestaurant', resName: 'ZuanshiJiangli' };

  @bindable(UIGemPassController, 'gemPassInfo')
  protected showPass({ gemPassInfo: pass, unlockedPasses, page }: UIGemPassController) {
    if (!pass) return;
    this.pass = pass;
    // Pages count from 0: with one pass unlocked it is page 0, with three it is page 2.
    this.unlockCtrl.page = unlockedPasses - 1;
    this.tabCtrl.showQuietly(page);
    this.typeCtrl.page = page;
    const waiting = pass.getScorllLevel();
    this.list.items = [...pass.passMap.values()];
    // Levels count from 1 and cells from 0, so level 5 is cell 4. This holds while `passMap` keeps
    // its steps in order and without gaps. The items must be set first, or there is no such cell
    // to scroll to.
    if (waiting) this.list.scrollTo(waiting - 1, true);
    this.rewardCtrl.page = waiting ? 0 : 1;
    this.lbLevel.text = I18n.t('KEY_UI_014', pass.level);
    this.showExp(pass);
    showStar(this.staff, pass.passMap.get(1), pass.staffName, pass.staffQuality);
    showStar(this.employeeSkin, pass.passMap.get(pass.maxLevel), pass.employeeSkinName, pass.employeeSkinQuality);
    this.btnBuy.title = PaymentUtility.toPriceString(pass.rechargeCfg);
    this.buyCtrl.page = pass.isPurchase ? 1 : 0;
  }

  private showExp(pass: GemPassInfo) {
    // After the last level no next amount is asked for; the bar gets a fixed title instead.
    if (pass.isFullLevel) {
      this.expBar.max = 0;
      this.expBar.title = 'max';
      return;
    }
    this.expBar.max = pass.getNextExp();
    this.expBar.moveTo(pass.exp, SECONDS_OF_BAR);
  }

  private showPrize(level: 'first' | 'last') {
    // Without a pass the `?.` skips the whole call with its argument, so `maxLevel` is not read
    // from null.
    const step = this.pass?.passMap.get(level === 'first' ? 1 : this.pass.maxLevel);
    playClick();
    // The click sounds even if there is no such step; only the details are left out.
    if (step) void Utils.showItemDetails(paidPrizes(step)[0]!);
  }

  private onBtnAddClicked() {
    playClick();
    void Zorv.uiManager.show(UIName.DAILY_TASK);
    this.close();
  }
}

function showStar(star: UIPanel, step: GemPassData | undefined, name: string, quality: number) {
  const [prize] = step ? paidPrizes(step) : [];
  // Without a step both sides are undefined, so nothing counts as owned, the plain name is shown
  // and `prize!` is not touched. Otherwise another record than the first of `pass1Rewards` means
  // that a substitute is given, written with its amount, as "Name x3".
  const isOwned = prize !== step?.pass1Rewards[0];
  star.controller('PrizeCtrl')!.page = isOwned ? 1 : 0;
  star.controller('Quality')!.page = frameQuality(quality) - 1;
  star.child<UIText>('lbName')!.fill({ name: isOwned ? `${Utils.getItemNameById(prize!.id)} x${prize!.nums}` : name });
}
