import type { DinerData } from '@/models/diners/diner-data';
import { UIDinerItem } from './ui-diner-item';

/** A guest like any other. Who has not been here yet stays a surprise. */
export class UIGeneralDinerItem extends UIDinerItem {
  protected override display(diner: DinerData) {
    super.display(diner);
    if (!diner.isUnlock()) this.lbName.text = '？？？';
  }
}
