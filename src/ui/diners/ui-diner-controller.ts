/*
 * Sorts the guests into the lists and counts that the book shows, and decides what a tap on a
 * guest does. Opening takes all diners once from the model; each change of tab then filters that
 * same array again.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { I18n } from '@/game/common/i18n';
import { DinerType, UIName } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import type { DinerData } from '@/models/diners/diner-data';
import { DinerModel } from '@/models/diners/diner-model';
import { buyDiner } from './diner-offer';
import { isFavourDue, raiseFavour } from './favour';

/** The guests' book: everybody who has been here, and everybody who may still come. */
export class UIDinerController extends UIViewModel {
  /** Diners of the current tab. */
  diners: readonly DinerData[] = [];
  /** How many of them have been here. */
  unlockNums = 0;
  totalNums = 0;
  /** The tab to begin with. */
  type = 0;
  private all: readonly DinerData[] = [];

  override listNotificationInterests() {
    return [
      { eventType: 'tab_changed', handler: this.onTabChanged },
      { eventType: 'diner_detail', handler: this.onDinerClicked },
      { eventType: 'buy_diner', handler: buyDiner },
    ];
  }

  override onShow(type: DinerType = DinerType.GENERAL) {
    // Diner types count from 1 and tabs from 0.
    this.type = type - 1;
    this.all = this.getSystem(DinerModel).getAllDiners();
    // The first tab is filled to begin with; when the window turns to another one, its tab event
    // fills the lists again.
    this.onTabChanged(0);
  }

  override onClose() {
    this.all = [];
    this.diners = [];
  }

  private onTabChanged(tab: number) {
    const diners = this.all.filter(({ baseCfg }) => baseCfg.Type === tab + 1);
    const met = diners.filter((diner) => diner.isUnlock());
    // Filtering keeps the order within each group: 20 met, 21 not, 22 met gives 20, 22, 21.
    this.diners = [...met, ...diners.filter((diner) => !diner.isUnlock())];
    this.unlockNums = met.length;
    // Assigned last, because the window is bound to this field and reads the other two along with
    // it.
    this.totalNums = diners.length;
  }

  private onDinerClicked(diner: DinerData) {
    if (diner.baseCfg.Type === DinerType.GENERAL && !diner.isUnlock()) messages.toast(I18n.t('KEY_TIPS_13'));
    else if (isFavourDue(diner)) raiseFavour(diner);
    else void Zorv.uiManager.show(UIName.DINER_AND_STAFF_DETAILS, diner);
  }
}
