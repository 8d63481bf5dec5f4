/*
 * Draws the upgrade window of the wishing pool: this level beside the next, with yield, storage,
 * progress and price. It keeps no pool data of its own, since the controller fills its fields from
 * the model and two bound methods read them. The button only tells 'upgrade'; after a paid upgrade
 * the controller refills those fields.
 */
import type { PageController, UIButton, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import type { InspirationLevelRow } from '@/game/common/rows';
import { ShopVipIds } from '@/game/common/vocabulary';
import { ShopModel } from '@/models/shop/shop-model';
import { tutorialPause } from '@/services/tutorial-pause';
import { showCost } from '@/ui/widgets/cost-cell';
import { UIDishInspirationUpgradeController } from './ui-dish-inspiration-upgrade-controller';

const HOUR = 3600;

/**
 * Interval counts as minutes here: a Regeneration of 2 with an Interval of 5 gives 60 * 2 / 5 = 24
 * an hour.
 */
const perHour = ({ Regeneration, Interval }: InspirationLevelRow) => (60 * Regeneration) / Interval;

export class UIDishInspirationUpgradeWindow extends UIBaseWindow {
  @uiChild('level1') private level1!: UIText;
  @uiChild('level2') private level2!: UIText;
  @uiChild('levelTisp1.lbCurrentValue') private lbYield!: UIText;
  @uiChild('levelTisp1.lbNextValue') private lbNextYield!: UIText;
  @uiChild('levelTisp2.lbCurrentValue') private lbStorage!: UIText;
  @uiChild('levelTisp2.lbNextValue') private lbNextStorage!: UIText;
  @uiChild('lbFistAddUp') private lbFistAddUp!: UIText;
  @uiChild('lbNextAddUp') private lbNextAddUp!: UIText;
  @uiChild('colorCtrl') private colorCtrl!: PageController;
  @uiChild('TopCtrl') private topCtrl!: PageController;
  @uiChild('consumeNum') private consumeNum!: UIPanel;
  @uiChild({ name: 'btnUse', tells: 'upgrade' }) btnUpgrade!: UIButton;

  protected override _assetConfig = { pkgName: 'UIPrompt', resName: 'InspirationUpgrade' };
  protected override _delayTime = tutorialPause();

  /**
   * updateLevel assigns curLevel after the other fields read here, so they already belong to the
   * new level when it changes.
   */
  @bindable(UIDishInspirationUpgradeController, 'curLevel')
  protected showLevels(pool: UIDishInspirationUpgradeController) {
    const { currentLvCfg: row, nextLvCfg: next, currentAddUpIndpiration } = pool;
    if (!row || !next) return;
    // At the last level updateLevel puts the same row object in both fields, so comparing identity
    // is enough.
    this.topCtrl.page = row === next ? 1 : 0;
    this.level1.fill({ num: row.Level });
    this.level2.fill({ num: next.Level });
    this.lbYield.text = I18n.t('KEY_TAICI_16', `${perHour(row)}/`);
    this.lbNextYield.text = I18n.t('KEY_TAICI_16', `${perHour(next)}/`);
    this.lbStorage.text = String(storageOf(row, pool.inspirationFullStorageTotalTime));
    this.lbNextStorage.text = String(storageOf(next, pool.nextLevelInspirationFullStorageTotalTime));
    this.lbFistAddUp.text = String(currentAddUpIndpiration);
    this.lbNextAddUp.text = `/${row.UpgradeCost2}`;
    this.colorCtrl.page = currentAddUpIndpiration >= row.UpgradeCost2 ? 1 : 0;
    const [id, nums] = row.UpgradeCost;
    if (id && nums) showCost({ id, nums }, this.consumeNum);
  }

  @bindable(UIDishInspirationUpgradeController, 'isReady')
  protected showWhetherPayable({ isReady, currentLvCfg, nextLvCfg }: UIDishInspirationUpgradeController) {
    // At the last level the button is not greyed, whether or not isReady holds.
    this.btnUpgrade.greyed = !isReady && currentLvCfg !== nextLvCfg;
  }
}

/** The owner of the card has as much room as fills in that time. */
function storageOf(row: InspirationLevelRow, seconds: number) {
  // Without the card, or with 0 seconds, the row's MaxStorage counts. With it, 7200 seconds at 24
  // an hour make floor(2 * 24) = 48.
  const hasCard = Zorv.modelManager.getModel(ShopModel)?.getVipCard(ShopVipIds.VIP_NEW_INSPIRATION_CARD)?.isPurchase;
  return hasCard && seconds ? Math.floor((seconds / HOUR) * perHour(row)) : row.MaxStorage;
}
