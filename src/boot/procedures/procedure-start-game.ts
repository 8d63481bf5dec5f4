import type { DelayTaskQueueAsync } from '@/framework/delay-task-queue-async';
import { GameSystem } from '@/framework/game-system';
import { ProcedureBase } from '@/framework/procedure-base';
import { ChannelManager } from '@/game/channel/channel-manager';
import { I18n } from '@/game/common/i18n';
import { EventType, UIName } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { OfflineRevenueModel } from '@/models/offline-revenue/offline-revenue-model';
import { PaymentUtility } from '@/ui/common/payment-utility';

export const PAUSE = 0.5;

interface Notice {
  id: number;
}

/** Puts the player in front of the game: music, the main screen, and what there is to tell. */
export class ProcedureStartGame extends ProcedureBase {
  onEnter() {
    Zorv.audioManager.pushBGM('bgm', 1, 1);
    const tasks = new Zorv.DelayTaskQueueAsync();
    this.addTasks(tasks);
    tasks.start();
  }

  onLeave() {}

  protected addTasks(tasks: DelayTaskQueueAsync) {
    tasks
      .add(async () => {
        await this.showRestaurant();
        ChannelManager.instance.reportFeedScene();
      })
      .add(() => this.showNotice(), PAUSE)
      .add(() => this.showOfflineRevenue(), PAUSE)
      .add(() => this.showBuffList());
  }

  protected showRestaurant() {
    return Zorv.uiManager.show(UIName.RESTAURANT);
  }

  /** Only when one of the notices is new to this player. */
  protected async showNotice() {
    const reply = await NetRequest.getInstance().reqNoticeList(I18n.getLanguage());
    if (!reply?.notices?.length || !isPopupNotice(reply.notices)) return;
    Zorv.storage.set('notices', JSON.stringify(reply.notices));
    void Zorv.uiManager.push(UIName.NOTICE);
  }

  protected showOfflineRevenue() {
    if (GameSystem.get(OfflineRevenueModel).offlineRevenue > 0) void Zorv.uiManager.push(UIName.OFFLINE_REVENUE);
  }

  protected async showBuffList() {
    await PaymentUtility.initialize();
    Zorv.eventManager.emit(EventType.GET_BUFF_LIST);
  }
}

function isPopupNotice(notices: readonly Notice[]) {
  const shown: readonly Notice[] = Zorv.storage.get('notices') ?? [];
  return notices.some(({ id }) => !shown.some((notice) => notice.id === id));
}
