/*
 * Draws one actor of a list. onShow first decides whose data to show, then fills name, coins,
 * picture, quality and styles from that one record, while the lock page depends on the record
 * passed in. coinsOf gives the real stat of an unlocked actor, or the least a preview would begin
 * with.
 */
import type { PageController, UIButton, UIList, UILoader, UIText } from '@uikit';
import { GameSystem } from '@/framework/game-system';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { I18n } from '@/game/common/i18n';
import type { ShowTitleRow } from '@/game/common/rows';
import { frameQuality } from '@/game/items/frame-quality';
import { Utils } from '@/game/items/utils';
import { StatType } from '@/models/skills/stat-type';
import type { StaffData } from '@/models/staff/staff-data';
import { StaffModel } from '@/models/staff/staff-model';
import { showStyles } from './show-program';

/** Somebody who could go on the stage, or would have to be found first. */
export class UIPerformActorItem extends UIBaseSubView {
  @uiChild('QualityCtrl') private qualityCtrl!: PageController;
  @uiChild('LockCtrl') private lockCtrl!: PageController;
  @uiChild('RecommendCtrl') private recommendCtrl!: PageController;
  @uiChild('RestCtrl') private restCtrl!: PageController;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbCoins') private lbCoins!: UIText;
  @uiChild('compActor.icon') private icon!: UILoader;
  @uiChild('styleList') private styleList!: UIList<ShowTitleRow>;
  @uiChild({ name: 'LockPanel', tells: 'lock_actor_clicked' }) protected lockPanel!: UIButton;

  override onShow(actor: StaffData, isRecommended: boolean) {
    // Whoever rests is listed as a preview, but the player knows what he can do by now.
    const resting = actor.isUnlock ? undefined : GameSystem.get(StaffModel).getStaffById(actor.id);
    const shown = resting ?? actor;
    // Read from the record passed in, not from the one shown: whoever rests stays locked and gets
    // the rest page as well.
    this.lockCtrl.page = actor.isUnlock ? 0 : 1;
    this.restCtrl.page = resting ? 1 : 0;
    this.recommendCtrl.page = isRecommended ? 1 : 0;
    // Qualities count from 1, pages from 0.
    this.qualityCtrl.page = frameQuality(shown.quality) - 1;
    this.lbName.text = I18n.t(shown.name);
    this.lbCoins.fill({ nums: coinsOf(shown) });
    this.icon.url = Utils.getIconURL(shown.picture, 'Icons');
    showStyles(this.styleList, shown.performStyleCfgs);
  }
}

/** Coins that an actor brings; for a preview, the minimum. */
function coinsOf({ isUnlock, baseStats, levelCfg, qualityCfg }: StaffData) {
  if (isUnlock) return baseStats.get(StatType.ActorCoinRevenue)?.value ?? 0;
  // Additions are pairs of stat and gain; without a pair for coins the gain is 0.
  const [, gain = 0] = levelCfg?.Addition.find(([stat]) => stat === StatType.ActorCoinRevenue) ?? [];
  // Adds the lower end of the first range: a gain of 20 with [[30, 60]] gives 50. A missing range
  // adds nothing.
  return gain + (qualityCfg?.Attribute04Range[0]?.[0] ?? 0);
}
