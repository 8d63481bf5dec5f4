/*
 * Builds the rows of the shelf window for one room and answers its taps on tabs, sorting and
 * collectibles. onShow waits for the server, picks a room and fills the list; from then on
 * COLLECTIBLE_UPDATE builds it again. The room and the sorting are kept in fields, so that such a
 * rebuild leaves the player's choice as it was.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { EventType, RoomType, UIName } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import type { CollectibleData } from '@/models/collectibles/collectible-data';
import { CollectibleModel } from '@/models/collectibles/collectible-model';
import { oneAtATime } from '@/services/one-at-a-time';

/** Three places of a shelf. The row without places is the heading of what is still missing. */
export type CollectibleRow = readonly (CollectibleData | null)[];

/**
 * The numbers are also the pages of the window's sort control, which sends its page as the sort: 0
 * for ALL, 1 for MISSING.
 */
export enum CollectibleSort {
  ALL,
  MISSING,
}

const ROW = 3;
/** Order in which a room to open is looked for. */
const ROOMS = [RoomType.KITCHEN, RoomType.GARDEN, RoomType.BBQ];

/** What stands on the shelves of a room, and what could. */
export class UICollectibleController extends UIViewModel {
  collectibles: readonly CollectibleRow[] = [];
  defaultTabCtrl = RoomType.KITCHEN;
  private _defaultRoomType = RoomType.KITCHEN;
  private sort = CollectibleSort.ALL;
  /**
   * One guard for both the loading in onShow and the taps on collectibles.
   */
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'tab_changed', handler: this.onTabChanged },
      { eventType: 'sort', handler: this.setCollectibleList },
      { eventType: 'collectible', handler: this.onCollectibleClicked },
    ];
  }

  override async onShow(room = RoomType.NONE) {
    await this.once(() => NetRequest.getInstance().getCollectionInfos());
    // The view can be gone after the wait; then no list is built and no listener is added.
    if (!this.view) return;
    // A room given by the caller wins; a falsy one leaves the choice to getDefaultRoom.
    this.defaultTabCtrl = room || this.getDefaultRoom();
    this.onTabChanged(this.defaultTabCtrl);
    this.on(EventType.COLLECTIBLE_UPDATE, this.refresh, this);
  }

  override onClose() {
    this.collectibles = [];
  }

  /** The first one where something can be put up or improved. */
  private getDefaultRoom() {
    const model = this.getSystem(CollectibleModel);
    // A collectible that could only gain quality does not count here, as checkUpgradeQuality is
    // not asked.
    const isWaiting = (own: CollectibleData) => own.isUnlocked && (!own.isActive || own.checkUpgrade());
    return ROOMS.find((room) => model.getCollectibleList(room).some(isWaiting)) ?? RoomType.KITCHEN;
  }

  private onTabChanged(room: RoomType) {
    this._defaultRoomType = room;
    // Each change of tab starts with ALL again; the window sets its sort control to page 0 to
    // match.
    this.setCollectibleList(CollectibleSort.ALL);
  }

  private refresh() {
    this.setCollectibleList(this.sort);
  }

  private setCollectibleList(sort: CollectibleSort) {
    this.sort = sort;
    const model = this.getSystem(CollectibleModel);
    const list =
      sort === CollectibleSort.ALL
        ? model.getCollectibleList(this._defaultRoomType).sort((a, b) => getSort(b) - getSort(a))
        : model.getLockedCollectibleList(this._defaultRoomType).sort((a, b) => getSortExist(b) - getSortExist(a));
    // Four unlocked and two missing ones give firstMissing 4 and the rows [a, b, c], [d, null,
    // null], [], [e, f, null]. With nothing missing the result is -1 and there is no heading; with
    // 0 the heading is the first row.
    const firstMissing = list.findIndex(({ isUnlocked }) => !isUnlocked);
    if (firstMissing < 0) this.collectibles = toRows(list);
    else this.collectibles = [...toRows(list.slice(0, firstMissing)), [], ...toRows(list.slice(firstMissing))];
  }

  /** What is owned is put up; all else tells about itself. */
  private async onCollectibleClicked(collectible: CollectibleData) {
    await this.once(async () => {
      const { id, isUnlocked, isActive } = collectible;
      // A missing or an active collectible opens its details; only one that is unlocked and not
      // yet active goes on to the server.
      if (!isUnlocked || isActive) {
        void Zorv.uiManager.show(UIName.COLLECTIBLE_DETAILS, collectible);
        return;
      }
      if (!(await NetRequest.getInstance().collectionActivate(id))) return;
      // The record is looked up by its id after the server has answered, not taken from the tap.
      void Zorv.uiManager.show(UIName.COLLECTIBLE_ACTIVE, this.getSystem(CollectibleModel).getCollectibleById(id)!);
    });
  }
}

function toRows(collectibles: readonly CollectibleData[]): CollectibleRow[] {
  const rows: CollectibleRow[] = [];
  for (let start = 0; start < collectibles.length; start += ROW) {
    // The last row is filled up with null, so that each row has a value for all three columns. An
    // empty list gives no rows, hence the heading stays the only row of length 0.
    rows.push(Array.from({ length: ROW }, (_, column) => collectibles[start + column] ?? null));
  }
  return rows;
}

/** First what can be put up, then what can be improved. */
function getSort(own: CollectibleData) {
  // The caller sorts from high to low. Quality 4 gives 3004 when it can be put up, 2004 when it
  // can be improved and 1004 otherwise, while a missing one with maxQuality 5 gives 5. The groups
  // stay apart as long as qualities are below 1000.
  if (!own.isUnlocked) return own.maxQuality;
  if (!own.isActive) return own.quality + 3000;
  return own.quality + (own.checkUpgrade() || own.checkUpgradeQuality() ? 2000 : 1000);
}

const getSortExist = ({ id, isUnlocked, quality, maxQuality }: CollectibleData) =>
  isUnlocked ? id + quality : maxQuality + 1000;
