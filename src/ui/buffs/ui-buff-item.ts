/*
 * Fills one cell of the buff list from a BuffData: its texts, whether it is unlocked, the
 * countdown and one of three prices. The buttons report a tap as 'buy_buff', and the controller
 * then works out the price by itself. Between two calls of onShow only the clock and the running
 * state change here.
 */
import type { PageController, UIButton, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { GameConfigUtil } from '@/game/common/game-config';
import { I18n } from '@/game/common/i18n';
import { Utils } from '@/game/items/utils';
import { FuncModel } from '@/models/functions/func-model';
import { type BuffData, SOLICIT_BUFF } from '@/models/skills/buff-data';
import { StatType } from '@/models/skills/stat-type';
import { TweenUtil } from '@/services/tween-util';
import { StatManager } from '@/world/stats/stat-manager';

const STAFF_BUFF = 2;
/**
 * Buffs whose length a stat can change; one without an entry runs for its configured Duration.
 */
const durationStats: Readonly<Record<number, StatType>> = {
  [SOLICIT_BUFF]: StatType.RecruitmentCustomerTime,
  [STAFF_BUFF]: StatType.WorkAccelerationTime,
};

/**
 * The values are page numbers of LookCtrl, so their order must match the pages.
 */
enum Price {
  FREE,
  VIDEO,
  GEMS,
}

/**
 * Page numbers of EnoughCtrl, bound to their order in the same way.
 */
enum Gems {
  ENOUGH,
  SHORT,
  NONE_TODAY,
}

/** What a buff does, how long it still runs, and what it costs now. */
export class UIBuffItem extends UIBaseSubView {
  @uiChild('TypeCtrl') private typeCtrl!: PageController;
  @uiChild('UnlockCtrl') private unlockCtrl!: PageController;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('LookCtrl') private lookCtrl!: PageController;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbDesc') private lbDesc!: UIText;
  @uiChild('lbTime') private lbTime!: UIText;
  @uiChild('lbLocked') private lbLocked!: UIText;
  @uiChild({ name: 'btnFree', tells: 'buy_buff' }) protected btnFree!: UIButton;
  @uiChild({ name: 'btnBuy', tells: 'buy_buff' }) private btnBuy!: UIButton;
  @uiChild({ name: 'btnGem', tells: 'buy_buff' }) private btnGem!: UIButton;
  @uiChild('btnGem.nums') private gems!: UIText;
  @uiChild('btnGem.EnoughCtrl') private enoughCtrl!: PageController;

  /** The one of its buttons that can start it now. */
  get btnStart() {
    // Gives undefined when none of the three is running, so a caller has to check.
    return [this.btnFree, this.btnBuy, this.btnGem].find(({ node }) => node.running);
  }

  override onShow(buff: BuffData) {
    const { Name, Description, FuncOpenId } = buff.baseCfg;
    const minutes = this.minutesOf(buff);
    this.typeCtrl.page = buff.id === SOLICIT_BUFF ? 0 : 1;
    this.lbName.text = I18n.t(Name);
    this.lbDesc.text = I18n.t(Description, minutes);
    const functions = this.getSystem(FuncModel);
    const isUnlocked = functions.isUnlockFunc(FuncOpenId);
    this.unlockCtrl.page = isUnlocked ? 1 : 0;
    this.lbLocked.text = isUnlocked ? '' : functions.whyLocked(FuncOpenId);
    this.stateCtrl.page = buff.isRunning ? 1 : 0;
    // The end of the countdown turns the page back without reading the buff again.
    TweenUtil.guiCountdown(this.lbTime, buff.leftTime, () => {
      this.stateCtrl.page = 0;
    });
    this.showPrice(buff, I18n.t('KEY_UI_TEXT002', minutes));
  }

  private showPrice(buff: BuffData, gain: string) {
    this.lookCtrl.page = priceOf(buff);
    this.btnBuy.title = gain;
    this.btnGem.title = gain;
    const { gems } = GameConfigUtil.manageCost;
    this.gems.text = String(gems);
    // The limit goes first: once it is reached, even a player with enough gems sees NONE_TODAY.
    if (buff.checkTodayGemLimit()) this.enoughCtrl.page = Gems.NONE_TODAY;
    else this.enoughCtrl.page = Utils.checkGemEnough(gems) ? Gems.ENOUGH : Gems.SHORT;
  }

  private minutesOf({ id, skillBufffg: { Duration } }: BuffData) {
    // Seconds become minutes: 600 gives 10. The comparison is with undefined because an enum
    // member can be 0.
    const stat = durationStats[id];
    return (stat === undefined ? Duration : this.getSystem(StatManager).getStatValue(stat, Duration)) / 60;
  }
}

function priceOf(buff: BuffData) {
  // Same order as payFor() in the controller; if they differed, the button would promise another
  // price than is charged.
  if (buff.isFree) return Price.FREE;
  return buff.checkTodayAdsLimit() ? Price.GEMS : Price.VIDEO;
}
