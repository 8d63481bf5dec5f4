import type { DelayTaskQueueAsync } from '@/framework/delay-task-queue-async';
import { ChannelManager } from '@/game/channel/channel-manager';
import { UIName } from '@/game/common/vocabulary';
import { PAUSE, ProcedureStartGame } from './procedure-start-game';

/** What the player came for from the feed, in the order of the window's pages. */
const feedOptions = ['stamina_full', 'cat_rewards', 'lucky_wheel', 'mixgame_box', 'offline_rewards'];
const OFFLINE_REWARDS = feedOptions.indexOf('offline_rewards');

export class ProcedureDouyinStartGame extends ProcedureStartGame {
  protected override addTasks(tasks: DelayTaskQueueAsync) {
    const page = feedOptions.indexOf(ChannelManager.instance.getFeedOptions() ?? '');
    tasks.add(() => this.showRestaurant());
    if (page < 0) tasks.add(() => this.showNotice(), PAUSE);
    else tasks.add(() => this.showFeed(page));
    // The feed's own page leads to the offline revenue.
    if (page !== OFFLINE_REWARDS) tasks.add(() => this.showOfflineRevenue(), PAUSE);
    tasks.add(() => this.showBuffList());
  }

  private async showFeed(page: number) {
    await Zorv.uiManager.show(UIName.DOUYIN_FEED, page);
    ChannelManager.instance.reportFeedScene();
  }
}
