/*
 * Shows messages in the order they came, as items that slide across the view. A new message starts
 * the slide if none is running; otherwise the end of one slide starts the next, until the queue is
 * empty.
 */
import { tween } from '@engine/tween';
import { createObject, itemAddress, type UIText } from '@uikit';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { I18n } from '@/game/common/i18n';
import { Utils } from '@/game/items/utils';
import type { DistanceBonus } from '@/models/events/activity-mingame-info';

const SLIDE_SECONDS = 5;

enum MsgType {
  DISTANCE,
  SHELLS,
}

/** Praise that slides by, one message after the other. */
export class UIMingameSummerMsgQueue extends UIBaseSubView {
  private readonly waiting: (DistanceBonus | number)[] = [];
  private isBusy = false;

  /** A bonus that the run has earned, or the number of its shells. */
  addMsg(message: DistanceBonus | number) {
    this.waiting.push(message);
    if (!this.isBusy) this.showNext();
  }

  private showNext() {
    const message = this.waiting.shift();
    // An empty queue clears the flag, so that the next addMsg starts the sliding again.
    this.isBusy = message !== undefined;
    if (message === undefined) return;
    const item = createObject(itemAddress('UIActivity', 'ItemMsg'))!;
    const isCount = typeof message === 'number';
    item.controller('MsgCtrl')!.page = isCount ? MsgType.SHELLS : MsgType.DISTANCE;
    item.child<UIText>('lbMsg')!.fill(isCount ? { nums: message } : bonusText(message));
    // Starts just outside the left edge and ends just outside the right one. With a view of 600
    // and an item of 200, x runs from -200 to 600.
    item.x = -item.width;
    this.add(item);
    tween(item)
      .to(SLIDE_SECONDS, { x: this.width })
      .call(() => {
        item.destroy();
        this.showNext();
      });
  }
}

const bonusText = ({ itemId, itemNums, itemType, distance }: DistanceBonus) => ({
  distance,
  nums: I18n.t('KEY_SURF_PRIZE', itemNums, Utils.getItemNameByType(itemId, itemType)),
});
