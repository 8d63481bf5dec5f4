/*
 * Keeps the reading and box state of stories as the server reports it, and derives from it which
 * boxes to announce and which red dots to show. Plot replies run through updateShelves(), which
 * stores each story, emits STORY_UPDATE, announces a new box and finally refreshes the dots.
 * Whether a story is open is not stored but worked out from the diner and staff models on demand.
 * Changes to dishes, diners and staff therefore refresh the dots too, once the first stories have
 * arrived.
 */
import type { IEventHandler } from '@/framework/event-manager';
import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import { Configs } from '@/game/common/configs';
import type { StoryShelf } from '@/game/common/records';
import type { PlotBoxRow } from '@/game/common/rows';
import { DinerType, EventType, NetHttpApi, RedDotNames, RoomType } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { DinerModel } from '@/models/diners/diner-model';
import type { DishData } from '@/models/dishes/dish-data';
import { StaffModel } from '@/models/staff/staff-model';
import { StoryData, type StoryType } from './story-data';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.STORY_UPDATE]: [story: StoryData];
    [EventType.CREATE_PLOT_BOX]: [box: StoryBox, room: RoomType];
  }
}

/** A box with a reward that a story has left in a room. */
export interface StoryBox {
  /**
   * The ownerId of the story: a diner's or an employee's id, depending on type.
   */
  roleId: number;
  type: StoryType;
  storyId: number;
  boxCfg: PlotBoxRow;
  /** Opening it takes a video. */
  lookAd: boolean;
}

const dinerDots = new Map([
  [DinerType.GENERAL, RedDotNames.DINER_GENERAL_STORY],
  [DinerType.ADVANCED, RedDotNames.DINER_ADVANCED_STORY],
]);
const staffDots = new Map([
  [RoomType.KITCHEN, RedDotNames.STAFF_DININGCAR_STORY],
  [RoomType.BBQ, RedDotNames.STAFF_BBQ_STORY],
  [RoomType.GARDEN, RedDotNames.STAFF_GARDEN_STORY],
]);

/** Which stories of diners and staff have been read, and the boxes that they leave. */
@Injectable
export class StoryModel extends ModelBase {
  /**
   * Keyed by story id alone, and filled only by updateShelf(). Being empty means that no story
   * state has come from the server yet.
   */
  private _storys = new Map<number, StoryData>();
  /** The boxes that the world knows of, by story. */
  private _boxMap = new Map<number, StoryBox>();

  /** A story that the server has not named is a record of its own, unread. */
  getStory(id: number, type: StoryType, ownerId: number) {
    // The new record is not stored, so merely looking at a story does not make the map non-empty
    // and wake lookForNews(). For a known id the given type and owner are ignored.
    return this._storys.get(id) ?? new StoryData(id, type, ownerId);
  }

  getStorys(ids: readonly number[], type: StoryType, ownerId: number) {
    return ids.map((id) => this.getStory(id, type, ownerId));
  }

  /** Opens with the diner's favourite dishes. */
  isUnlockDinerStory(dinerId: number, storyId: number) {
    return this.getSystem(DinerModel).getDishCountById(dinerId) >= unlockNum(storyId);
  }

  /** Opens with the employee's level. */
  isUnlockStaffStory(staffId: number, storyId: number) {
    const staff = this.getSystem(StaffModel).getStaffById(staffId);
    return staff !== null && staff.level >= unlockNum(storyId);
  }

  getDinerStoryRedDot(dinerId: number, storyIds: readonly number[]) {
    // A story missing from the map counts as unread, so one that has just opened lights the dot
    // before the server has ever named it.
    return storyIds.some((id) => !this._storys.get(id)?.isRead && this.isUnlockDinerStory(dinerId, id));
  }

  getStaffStoryRedDot(staffId: number, storyIds: readonly number[]) {
    return storyIds.some((id) => !this._storys.get(id)?.isRead && this.isUnlockStaffStory(staffId, id));
  }

  /** Null if the world knows of the box already, or there is none to show. */
  getCreateBoxInfo(story: StoryData): StoryBox | null {
    // canCreateBox implies that boxCfg is not null, which the assertion below relies on.
    if (this._boxMap.has(story.id) || !story.canCreateBox) return null;
    return { roleId: story.ownerId, type: story.type, storyId: story.id, boxCfg: story.boxCfg!, lookAd: true };
  }

  override listEventInterests(): IEventHandler[] {
    return [
      { eventType: EventType.DISH_UPDATE, callback: this.onDishUpdate },
      { eventType: EventType.DINER_UPDATE, callback: this.onDinerUpdate },
      { eventType: EventType.UPDATE_STAFFS, callback: this.lookForNews },
    ];
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: this.clear,
    [NetHttpApi.PLOT_GET_INFO]: ({ storyList }) => this.updateShelves(storyList),
    [NetHttpApi.PLOT_GET_REWARD]: ({ storyList }) => this.updateShelves(storyList),
  };

  private clear() {
    this._storys.clear();
    this._boxMap.clear();
  }

  private updateShelves(shelves: StoryShelf[] = []) {
    for (const shelf of shelves) this.updateShelf(shelf);
    // Runs once after all shelves, and also when the list is empty or absent, so a first reply
    // without stories still sets the dots.
    this.updateRedDots();
  }

  private updateShelf({ type, id: ownerId, storyList }: StoryShelf) {
    for (const entry of storyList) {
      const story = this.getStory(entry.storyId, type, ownerId);
      // Stored before the event goes out, so that listeners asking for the story get this record
      // and not a fresh unread one.
      this._storys.set(story.id, story);
      story.update(entry);
      this.emit(EventType.STORY_UPDATE, story);
      // Once taken, the box is forgotten here, and createBox() does nothing because canCreateBox
      // is false. A story that is read but not taken goes the other way: it stays in the map and
      // is not announced again with later replies.
      if (story.isDeleteBox) this._boxMap.delete(story.id);
      this.createBox(story);
    }
  }

  private createBox(story: StoryData) {
    const box = this.getCreateBoxInfo(story);
    if (!box) return;
    // Remembered before the event, so a listener that calls getCreateBoxInfo() gets null instead
    // of the same box a second time.
    this._boxMap.set(story.id, box);
    this.emit(EventType.CREATE_PLOT_BOX, box, box.boxCfg.BoxScene);
  }

  private onDishUpdate({ isUpgrade }: DishData) {
    if (isUpgrade) this.lookForNews();
  }

  private onDinerUpdate(id: number) {
    if (this.getSystem(DinerModel).getDinerById(id)!.isNew) this.lookForNews();
  }

  /** Looks for new stories, but only after the server has told which ones were read. */
  private lookForNews() {
    // Without the server's word every open story would pass for unread and light its dot.
    if (this._storys.size) this.updateRedDots();
  }

  private updateRedDots() {
    const dots = RedDotManager.getInstance();
    // Each dot is set to true or false on every run, so reading the last open story also puts it
    // out. Diner types and rooms without an entry in the two maps have no dot.
    for (const [type, dot] of dinerDots) {
      const diners = this.getSystem(DinerModel).getDinersByType(type);
      dots.setStatus(
        dot,
        diners.some(({ id, baseCfg }) => this.getDinerStoryRedDot(id, baseCfg.Plot)),
      );
    }
    for (const [room, dot] of staffDots) {
      const staffs = this.getSystem(StaffModel).getStaffsByType(room);
      dots.setStatus(
        dot,
        staffs.some(({ id, baseCfg }) => this.getStaffStoryRedDot(id, baseCfg.Plot)),
      );
    }
  }
}

function unlockNum(storyId: number) {
  // A story without a row needs 0: it is open for any diner, and for any employee the player has.
  // With an UnlockNum of 3, a count or level of 3 is enough.
  return Configs.get('Plot', storyId)?.UnlockNum ?? 0;
}
