/*
 * Chooses how a rewarded video is paid for and shows the choice as a controller page, bound to the
 * items of the bag.
 */
import { type PageController, setClass } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { player } from '@/game/common/player';
import { ItemId } from '@/game/common/vocabulary';
import { BagModel } from '@/models/bag/bag-model';

/** With what a rewarded video is paid for. */
export enum VideoMeans {
  /**
   * The values serve as page numbers of 'StateCtrl', so their order has to match its pages.
   */
  VIDEO,
  TICKET,
  CARD,
}

export function videoMeans(bag: BagModel): VideoMeans {
  // A card goes before tickets: with a card and 3 tickets the result is CARD, page 2.
  if (player.rewardedVideos.hasCard()) return VideoMeans.CARD;
  return bag.getItemNumsById(ItemId.AD_FREE) > 0 ? VideoMeans.TICKET : VideoMeans.VIDEO;
}

/** Says on a button whether it plays a video. */
export class UIVideoSign extends UIBaseSubView {
  @uiChild('StateCtrl') private stateCtrl!: PageController;

  override onConstruct() {
    super.onConstruct();
    this.show(Zorv.modelManager.getModel(BagModel));
  }

  @bindable(BagModel, 'items')
  protected showMeans(bag: BagModel) {
    this.stateCtrl.page = videoMeans(bag);
  }
}

setClass('ui://Common/VideoSign', UIVideoSign);
