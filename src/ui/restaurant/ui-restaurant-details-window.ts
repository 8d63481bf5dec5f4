/*
 * Draws one restaurant level beside the one above it: scores against their targets, badges, gains
 * and news. The controller assigns openFuncList after the other fields of the level on display,
 * and the single binding on that field redraws everything, so the drawing methods read values that
 * belong together. The arrows and the upgrade button only send notifications; the controller then
 * changes the level on display or asks the server. The score buttons lead away to places where the
 * missing points can be earned.
 */
import type { PageController, UIButton, UIList, UIObject, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import type { FuncConfigRow } from '@/game/common/rows';
import { ItemGetWayId } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { showStill } from '@/game/widgets/show-level';
import { noveltiesAt, renderNovelty, renderOpenedFunction } from '@/ui/main-screen/opened-functions';
import { topLevel, UIRestaurantDetailsController } from './ui-restaurant-details-controller';

/**
 * The values are page indexes of upgradeCtrl, so their order must match the pages in the asset.
 */
enum UpgradePage {
  READY,
  WAITING,
  PASSED,
}

/**
 * Each entry holds the name of the child panel, then the controller's fields for the score reached
 * and for its target. The literal types let showScores index the controller without casts.
 */
const scores = [
  ['EnvironmentScore', 'environmentScore', 'maxEnvironmentScore'],
  ['ServiceScore', 'serviceScore', 'maxServiceScore'],
  ['TasteScore', 'tasteScore', 'maxTasteScore'],
] as const;

/**
 * The outer call fixes the way, the middle one takes the place of the function that receives the
 * window, and the innermost is the click handler itself.
 */
const showsWay = (way: ItemGetWayId) => () => () => {
  playClick();
  void Utils.showItemGetWay(way);
};

export class UIRestaurantDetailsWindow extends UIBaseWindow {
  /** The part that the tutorial explains. */
  @uiChild('guideRect') guideRect!: UIObject;
  @uiChild('CurrentItemLv') private currentItemLv!: UIButton;
  @uiChild('NextItemLv') private nextItemLv!: UIButton;
  @uiChild('lbCurrentLevel') private lbCurrentLevel!: UIText;
  @uiChild('lbNextLevel') private lbNextLevel!: UIText;
  @uiChild('CurrentStarLv') private lbCurrentStarLv!: UIText;
  @uiChild('NextStarLv') private lbNextStarLv!: UIText;
  @uiChild('Name') private lbIncome!: UIText;
  @uiChild('ClosingincomeCurrent') private lbIncomeCurrent!: UIText;
  @uiChild('ClosingincomeAddNum') private lbIncomeGain!: UIText;
  @uiChild('Name2') private lbDuration!: UIText;
  @uiChild('OfflineProfitDurationCurrent') private lbDurationCurrent!: UIText;
  @uiChild('OfflineProfitDurationAddNum') private lbDurationGain!: UIText;
  @uiChild('UpgradeCtrl') private upgradeCtrl!: PageController;
  @uiChild('TopCtrl') private topCtrl!: PageController;
  @uiChild('maxLevelCtrl') private maxLevelCtrl!: PageController;
  @uiChild({ name: 'funcLIst', onRender: () => renderOpenedFunction }) private funcLIst!: UIList<FuncConfigRow>;
  @uiChild('lbNoFunction') private lbNoFunction!: UIText;
  @uiChild({ name: 'novelties', onRender: () => renderNovelty }) private novelties!: UIList<string>;

  /**
   * The name under tells has to equal an eventType in the controller's listNotificationInterests,
   * or the click finds no handler.
   */
  @uiChild({ name: 'btnLeftArrows', tells: 'prev_lv' }) private btnLeftArrows!: UIButton;
  @uiChild({ name: 'btnRightArrows', tells: 'next_lv' }) private btnRightArrows!: UIButton;
  @uiChild({ name: 'btnUpgrade', tells: 'Upgrade_shop' }) protected btnUpgrade!: UIButton;
  @uiChild({
    name: 'EnvironmentScore.btnEnvironment',
    // The method is handed over unbound and uses `this`, so it has to be called on the window.
    onClick: (window: UIRestaurantDetailsWindow) => window.onBtnEnvironmentClicked,
  })
  protected btnEnvironment!: UIButton;
  @uiChild({ name: 'ServiceScore.btnService', onClick: showsWay(ItemGetWayId.SERVICE_NOT_ENOUGH) })
  protected btnService!: UIButton;
  @uiChild({ name: 'TasteScore.btnTaste', onClick: showsWay(ItemGetWayId.TASTE_NOT_ENOUGH) })
  protected btnTaste!: UIButton;

  protected override _assetConfig = { pkgName: 'UIRestaurant', resName: 'Details' };

  override onShow() {
    super.onShow();
    this.lbIncome.text = I18n.t('KEY_LEVELTEXT_001');
    this.lbDuration.text = I18n.t('KEY_LEVELTEXT_002');
  }

  /** Comes last of all that belongs to the level on display. */
  @bindable(UIRestaurantDetailsController, 'openFuncList')
  protected showLevelOnDisplay(details: UIRestaurantDetailsController) {
    this.showScores(details);
    this.showBadges(details);
    this.showGains(details);
    this.showNews(details);
    const { level, temporaryLevel, unUpgrade, nextRestaurantConf } = details;
    this.btnLeftArrows.visible = temporaryLevel > 1;
    this.btnRightArrows.visible = temporaryLevel < topLevel();
    // Despite its name, unUpgrade is true when the scores suffice.
    const ownPage = unUpgrade ? UpgradePage.READY : UpgradePage.WAITING;
    // Levels already left behind win over the score check. With the restaurant at level 5, level 3
    // shows PASSED, while 5 and 7 show READY or WAITING according to the scores.
    this.upgradeCtrl.page = level > temporaryLevel ? UpgradePage.PASSED : ownPage;
    // At the top level there is no next row, and both controllers turn to page 1.
    this.topCtrl.page = nextRestaurantConf ? 0 : 1;
    this.maxLevelCtrl.page = nextRestaurantConf ? 0 : 1;
  }

  private showScores(details: UIRestaurantDetailsController) {
    for (const [name, score, target] of scores) {
      const row = this.view.child<UIPanel>(name)!;
      row.child<UIText>('score')!.text = String(details[score]);
      row.child<UIText>('maxScore')!.text = `/${details[target]}`;
      // Reaching the target exactly counts: 120 of 120 gives page 0, 119 gives page 1. The
      // controller compares in the same way for unUpgrade, so the colours and the upgrade page
      // agree.
      row.controller('Color')!.page = details[score] >= details[target] ? 0 : 1;
    }
  }

  /** Shows the badges of this level and the next; at the top level they are the same. */
  private showBadges({ level, restaurantConf, nextRestaurantConf }: UIRestaurantDetailsController) {
    // The row stays null until the controller has found one; the badges are then left as they are.
    if (!restaurantConf) return;
    const next = nextRestaurantConf ?? restaurantConf;
    showStill(this.currentItemLv, restaurantConf.Level);
    showStill(this.nextItemLv, next.Level);
    this.lbCurrentLevel.text = I18n.t('KEY_UI_014', restaurantConf.Level);
    this.lbNextLevel.text = I18n.t('KEY_UI_014', next.Level);
    this.lbCurrentStarLv.text = I18n.t(restaurantConf.StarLvName);
    this.lbNextStarLv.text = I18n.t(next.StarLvName);
    // The next badge turns grey once the player leafs beyond the own level: at level 5 it is clear
    // while 5 is on display and grey from 6 on.
    this.nextItemLv.greyed = restaurantConf.Level > level;
  }

  private showGains({ restaurantConf: row, nextRestaurantConf: next }: UIRestaurantDetailsController) {
    if (!row) return;
    // A missing next row counts as 0. From 120 to 135 the gain is 15 and is shown; at the top it
    // is 0 - 120 = -120, and the label is hidden.
    const income = (next?.RefreshCostumerTimer ?? 0) - row.RefreshCostumerTimer;
    this.lbIncomeCurrent.text = `${row.RefreshCostumerTimer}%`;
    this.lbIncomeGain.text = ` +${income}%`;
    this.lbIncomeGain.visible = income > 0;
    const duration = (next?.OfflineProfitDuration ?? 0) - row.OfflineProfitDuration;
    this.lbDurationCurrent.text = I18n.t('KEY_UI_TEXT003', row.OfflineProfitDuration);
    this.lbDurationGain.text = I18n.t('KEY_UI_TEXT002', duration);
    // Levels that leave the duration unchanged give 0 and hide the label too.
    this.lbDurationGain.visible = duration > 0;
  }

  /** Late levels open no functions, but never come without new dishes and furniture. */
  private showNews({ openFuncList, temporaryLevel }: UIRestaurantDetailsController) {
    this.funcLIst.items = openFuncList;
    // The scroll position belonged to the entries of the level shown before.
    this.funcLIst.scrolled = 0;
    // Novelties only stand in when no function opens. They are asked for at temporaryLevel + 1,
    // the same level that the controller passes to functionsOpenedAt.
    this.novelties.items = openFuncList.length ? [] : noveltiesAt(temporaryLevel + 1);
    // Reads the count of the list filled just above, so it has to come after that line. No
    // functions and three novelties make 3, and the label stays hidden.
    this.lbNoFunction.visible = openFuncList.length + this.novelties.count === 0;
  }

  /**
   * The controller answers this notification with showCheapestFurniture, which opens the
   * decoration; this window then makes way for it.
   */
  private onBtnEnvironmentClicked() {
    playClick();
    this.notify('open_decoration');
    this.close();
  }
}
