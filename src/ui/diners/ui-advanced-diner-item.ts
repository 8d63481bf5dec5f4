import type { UIButton } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import type { DinerData } from '@/models/diners/diner-data';
import { showOffer } from './diner-offer';
import { UIDinerItem } from './ui-diner-item';

/** A special guest. Who has not been here yet can be won. */
export class UIAdvancedDinerItem extends UIDinerItem {
  @uiChild({ name: 'BtnUnlock', tells: 'buy_diner' }) protected btnUnlock!: UIButton;

  protected override display(diner: DinerData) {
    super.display(diner);
    if (!diner.isUnlock()) showOffer(this, diner);
  }
}
