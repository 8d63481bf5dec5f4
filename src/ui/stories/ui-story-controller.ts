import { UIViewModel } from '@/framework/ui/ui-view-model';
import type { PlotDialogueRow } from '@/game/common/rows';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import type { StoryData } from '@/models/stories/story-data';

/** Plays a story. Having heard it for the first time is rewarded. */
export class UIStoryController extends UIViewModel {
  dialogs: readonly PlotDialogueRow[] = [];
  story: StoryData | null = null;

  override onShow(story: StoryData, dialogs: readonly PlotDialogueRow[]) {
    this.dialogs = dialogs;
    this.story = story;
  }

  /** The answer may come while the next story plays. */
  override onClose() {
    const { story } = this;
    this.dialogs = [];
    this.story = null;
    if (story && !story.isRead) void claim(story);
  }
}

async function claim({ id, type, ownerId }: StoryData) {
  const reply = await NetRequest.getInstance().reqGetPlotReward(ownerId, type, id);
  void Utils.showItemRewards(reply?.rewardList);
}
