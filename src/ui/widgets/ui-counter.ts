import type { NodeTouch } from '@engine/touch';
import { setClass } from '@uikit';
import { bindable } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseButtonView } from '@/framework/ui/ui-base-button-view';
import type { ItemId } from '@/game/common/vocabulary';
import { BagModel } from '@/models/bag/bag-model';
import { isThereMoreOf, showMoreOf } from '@/services/show-more-of';
import { JumpUtil } from '@/ui/jump-util';

interface Counted {
  /** Without one, code fills the counter. */
  item?: ItemId;
  link?: string | boolean;
  /** Code fills it all the same: what was just won is not to be read from it yet. */
  late?: boolean;
}

/** Shows how much the player has of the item that its description names. */
export class UICounter extends UIBaseButtonView {
  private counted: Counted = {};
  private isWaiting = false;

  override onConstruct() {
    super.onConstruct();
    this.counted = (this.data as Counted | undefined) ?? {};
    if (!this.leadsOn()) this.hideWay();
    if (!this.counted.item || this.counted.late) return;
    this.show(Zorv.modelManager.getModel(BagModel));
    this.on('tap', this.onTap, this);
  }

  get item() {
    return this.counted.item;
  }

  /** Keeps the number that it shows until what was just won has been told. */
  set waits(isWaiting: boolean) {
    this.isWaiting = isWaiting;
    if (this.alive) this.showCount(Zorv.modelManager.getModel(BagModel)!);
  }

  @bindable(BagModel, 'items')
  protected showCount(bag: BagModel) {
    if (this.isWaiting) return;
    this.title = String(bag.getItemNumsById(this.counted.item!));
  }

  private leadsOn() {
    const { item, link } = this.counted;
    if (typeof link === 'string') return JumpUtil.isOffered(link);
    return !item || isThereMoreOf(item);
  }

  private hideWay() {
    this.touchable = false;
    const plus = this.child('plus');
    if (plus) plus.visible = false;
  }

  private onTap(_counter: this, touch: NodeTouch) {
    touch.stop();
    playClick();
    const { item, link } = this.counted;
    if (typeof link === 'string') JumpUtil.jump(link);
    else showMoreOf(item!);
  }
}

for (const face of ['PlainCounter', 'PlusCounter', 'SmallCounter']) setClass(`ui://Common/${face}`, UICounter);
