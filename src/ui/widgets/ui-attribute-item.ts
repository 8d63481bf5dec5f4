/*
 * Fills a line with the translated name and the value of an attribute model. show notes the level
 * flag and hands the model to the base class; the bindings write the texts.
 */
import type { UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { Utils } from '@/game/items/utils';
import { AttributeInfoModel } from '@/models/furniture/attribute-info-model';

/** What an attribute does now. Not in use: no window has such a line. */
export class UIAttributeItem extends UIBaseSubView {
  @bindable(AttributeInfoModel, 'name', Utils.bindI18Text) @uiChild('lbName') protected lbName!: UIText;
  @uiChild('lbCurr') private lbCurr!: UIText;
  private isMaxLevel = false;

  override show(attribute: AttributeInfoModel, isMaxLevel = false) {
    // Set before super.show, because showValue reads it.
    this.isMaxLevel = isMaxLevel;
    super.show(attribute);
  }

  @bindable(AttributeInfoModel, 'value')
  protected showValue({ id, value, nextValue }: AttributeInfoModel) {
    // At the highest level value stands in for the next one: 7 is passed as 7 and 7.
    this.lbCurr.text = Utils.getBuffValueString(id, value, this.isMaxLevel ? value : nextValue);
  }
}
