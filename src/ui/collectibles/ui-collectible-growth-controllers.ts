/*
 * Pays for the next star or the next quality of a collectible and then opens the window that shows
 * the result. Both ways send the same request and differ in the result window. The upgrade also
 * lists the levels of the current quality and, when the price cannot be paid, leads to a source
 * instead of asking the server.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { Configs } from '@/game/common/configs';
import type { CollectionLevelRow } from '@/game/common/rows';
import { UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import type { CollectibleData } from '@/models/collectibles/collectible-data';
import { oneAtATime } from '@/services/one-at-a-time';
import { showMoreOf } from '@/services/show-more-of';
import { findCollectible } from './find-collectible';

/**
 * Both result windows take a collectible as their argument, so show can be called with either
 * name.
 */
type Result = UIName.COLLECTIBLE_UPGRADE_UP | UIName.COLLECTIBLE_ASCEND_UP;

/** A collectible that can become finer, for a price. */
abstract class UICollectibleGrowthController extends UIViewModel {
  collectible: CollectibleData | null = null;
  protected abstract readonly result: Result;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [{ eventType: 'upgrade', handler: this.onBtnUpgradeClicked }];
  }

  override onShow(collectible: CollectibleData) {
    this.collectible = collectible;
  }

  override onClose() {
    this.collectible = null;
  }

  protected async onBtnUpgradeClicked() {
    // Both are taken before the wait, since onClose may clear the field in the meantime and
    // closeUI needs the view that the press came from.
    const { collectible, view } = this;
    if (!collectible) return;
    // A falsy answer leaves the window open and shows no result.
    if (!(await this.once(() => NetRequest.getInstance().collectionUpgrade(collectible.id)))) return;
    void Zorv.uiManager.show(this.result, collectible);
    this.closeUI(view);
  }
}

export class UICollectibleAscendController extends UICollectibleGrowthController {
  protected override readonly result = UIName.COLLECTIBLE_ASCEND_UP;
}

export class UICollectibleUpgradeController extends UICollectibleGrowthController {
  protected override readonly result = UIName.COLLECTIBLE_UPGRADE_UP;
  /** The levels of its quality. */
  levelCfgList: readonly CollectionLevelRow[] = [];

  override onShow(collectible: CollectibleData) {
    // The window compares the steps of the list below with the level it took from collectible, so
    // that field is set first.
    super.onShow(collectible);
    const rows = Configs.list('CollectionLevel', 'ID', collectible.id);
    // Filtered once on opening. A successful upgrade closes the window, so the list need not
    // follow a change of quality.
    this.levelCfgList = rows.filter(({ Quali }) => Quali === collectible.quality);
  }

  override onClose() {
    super.onClose();
    this.levelCfgList = [];
  }

  /** Who cannot pay is shown where there is more: of the collectible, or of what its next star costs when it was given to him. */
  protected override async onBtnUpgradeClicked() {
    const { collectible } = this;
    // Without a collectible the base method returns at once, so the code below can rely on one.
    if (!collectible || Utils.checkItemEnough(collectible.upgradeCost)) {
      await super.onBtnUpgradeClicked();
      return;
    }
    // The first entry that falls short: with 10 of 10 and 3 of 5 in hand it is the second.
    const short = collectible.upgradeCost.find(({ id, nums }) => !Utils.checkItemEnough(id, nums));
    // A GetMethod leads to the collectible itself, even if one item is clearly short. The test of
    // short also makes sure that short.id exists in the other branch.
    if (collectible.baseCfg.GetMethod || !short) findCollectible(collectible);
    else showMoreOf(short.id);
  }
}
