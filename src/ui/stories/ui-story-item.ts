/*
 * Shows one story as a row and opens it on a tap. onShow and the update event both end in display,
 * which keeps the story and sets name, condition and state; both buttons share open, which plays
 * whichever story was displayed last.
 */
import type { PageController, UIButton, UIText } from '@uikit';
import type { IEventHandler } from '@/framework/event-manager';
import { uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { I18n } from '@/game/common/i18n';
import { EventType, UIName } from '@/game/common/vocabulary';
import { DinerModel } from '@/models/diners/diner-model';
import { type StoryData, StoryType } from '@/models/stories/story-data';
import { StoryModel } from '@/models/stories/story-model';
import { dialogsOf } from './dialogs-of';

/**
 * The values are the pages of StateCtrl, so their order is fixed by the asset.
 */
enum State {
  LOCKED,
  HEARD,
  NEW,
}

/** One story among those that somebody can tell. */
export class UIStoryItem extends UIBaseSubView {
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('lbIndex') private lbIndex!: UIText;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbUnlock') private lbUnlock!: UIText;
  @uiChild({ name: 'btnStartPlot', onClick: (row: UIStoryItem) => row.open })
  protected _btnStartPlot!: UIButton;
  @uiChild({ name: 'btnBacktrackPlot', onClick: (row: UIStoryItem) => row.open })
  protected _btnBacktrackPlot!: UIButton;
  private story: StoryData | null = null;

  override listEventInterests(): IEventHandler[] {
    return [{ eventType: EventType.STORY_UPDATE, callback: this.onStoryUpdate }];
  }

  override onShow(index: number, story: StoryData) {
    // Indexes start at 0, the numbers shown at 1.
    this.lbIndex.text = String(index + 1);
    this.display(story);
  }

  private display(story: StoryData) {
    this.story = story;
    this.lbName.text = I18n.t(story.config!.StoryTitle);
    this.lbUnlock.text = I18n.t(this.conditionOf(story));
    // Being locked comes first: the read mark counts only for an unlocked story.
    if (this.isUnlocked(story)) this.stateCtrl.page = story.isRead ? State.HEARD : State.NEW;
    else this.stateCtrl.page = State.LOCKED;
  }

  private isUnlocked({ type, ownerId, id }: StoryData) {
    const stories = this.getSystem(StoryModel);
    return type === StoryType.Diner ? stories.isUnlockDinerStory(ownerId, id) : stories.isUnlockStaffStory(ownerId, id);
  }

  private conditionOf({ type, ownerId }: StoryData) {
    // A staff story has one condition text. A guest's story has two, depending on whether the
    // model knows the guest yet.
    if (type === StoryType.Staff) return 'Story_8';
    return this.getSystem(DinerModel).getDinerById(ownerId) ? 'Story_7' : 'Story_9';
  }

  private onStoryUpdate(story: StoryData) {
    // The event carries whichever story changed, so a row answers only to its own id and takes
    // over the object that came with it.
    if (story.id === this.story?.id) this.display(story);
  }

  private open() {
    playClick();
    void Zorv.uiManager.show(UIName.STORY, this.story!, dialogsOf(this.story!.config!.UnlockPlot));
  }
}
