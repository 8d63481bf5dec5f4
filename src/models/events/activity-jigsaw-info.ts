/*
 * Works out which pictures can be claimed, from the pieces in the bag and the server's list of
 * rewards taken. A page reply, a reward reply and a bag change all lead to updatePictures, which
 * refreshes the items, tells observers and sets the red dot.
 */
import { notify } from '@/framework/ui/binding-markers';
import { Configs } from '@/game/common/configs';
import { EventType, NetHttpApi } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { kept } from '@/models/kept';
import { ActivityFuncInfo } from './activity-func-info';
import { ActivityJigsawItemModel, ActivityJigsawStatus } from './activity-jigsaw-item-model';

/** The pictures of an event that are collected piece by piece. */
export class ActivityJigsawInfo extends ActivityFuncInfo {
  /** By id. */
  @notify() jigsawItemMap = new Map(this.jigsawCfgList.map((row) => [row.ID, new ActivityJigsawItemModel(row)]));
  /** Pictures whose reward was taken; null before the page has been asked for. */
  private received: readonly number[] | null = null;

  @kept get config() {
    return Configs.get('NewEventPicBoard', this.instanceId);
  }

  @kept get jigsawCfgList() {
    return Configs.list('NewEventPic', 'PicGroupID', this.config?.PicGroupID ?? 0);
  }

  getJigsawList() {
    return [...this.jigsawItemMap.values()];
  }

  override onInit() {
    super.onInit();
    Zorv.eventManager.on(EventType.BAG_UPDATE, this.updatePictures, this);
  }

  override onDestroy() {
    super.onDestroy();
    Zorv.eventManager.off(EventType.BAG_UPDATE, this.updatePictures, this);
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.NEW_ACTIVITY_GET_PIC_INFO]: ({ picIdsOfDrawn }) => {
      this.received = picIdsOfDrawn;
      this.updatePictures();
    },
    [NetHttpApi.NEW_ACTIVITY_PIC_REWARDS]: ({ picId }) => {
      // Makes a new array, so the list that came with the page reply stays as it was.
      this.received = [...(this.received ?? []), picId];
      this.updatePictures();
    },
  };

  private updatePictures() {
    // Before the page reply, a complete picture might already have been claimed. Bag changes
    // skipped here are made up for when that reply comes.
    if (!this.received) return;
    for (const item of this.getJigsawList()) item.update(this.received.includes(item.id));
    this.notify('jigsawItemMap');
    // Has to follow the loop, since it reads the new statuses. With 8 of 9 pieces a picture lights
    // nothing; the ninth makes it FINISHED.
    this.showRedDot(this.getJigsawList().some(({ status }) => status === ActivityJigsawStatus.FINISHED));
  }
}
