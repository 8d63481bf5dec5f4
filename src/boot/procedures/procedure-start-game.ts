import { host } from '@engine/host';
import { tutorials } from '@/boot/tutorials';
import type { DelayTaskQueueAsync } from '@/framework/delay-task-queue-async';
import { GameSystem } from '@/framework/game-system';
import { ProcedureBase } from '@/framework/procedure-base';
import { ChannelManager } from '@/game/channel/channel-manager';
import { I18n } from '@/game/common/i18n';
import { isQuiet, Quiet } from '@/game/common/quiet';
import { ActivityId, EventType, FuncId, GuideKey, UIName } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { ActivityModel } from '@/models/events/activity-model';
import { FuncModel } from '@/models/functions/func-model';
import { GemPassModel } from '@/models/gem-pass/gem-pass-model';
import { OfflineRevenueModel } from '@/models/offline-revenue/offline-revenue-model';
import { TaskModel } from '@/models/tasks/task-model';
import { PaymentUtility } from '@/services/payment-utility';
import { PromptUtil } from '@/services/prompt-util';
import { TutorialManager } from '@/services/tutorial-manager';
import { windowsAhead } from '@/ui/main-screen/function-gates';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.GET_BUFF_LIST]: [];
  }
}

export const PAUSE = 0.5;
/** Seconds until the player has looked around. */
const REST = 3;
/** Main tasks. */
const FIRST_TABLE = 1;
const FIRST_GUEST = 2;
/** Seconds between two windows that are loaded ahead. */
const BREATH = 1;
/** The time that a slow phone or network needs for one is followed by so many times as much rest. */
const CALM = 3;
/** Number of windows whose pictures are drawn ahead, too. */
const DRAWN = 6;

interface Notice {
  id: number;
}

/** Puts the player in front of the game: music, the main screen, and what there is to tell. */
export class ProcedureStartGame extends ProcedureBase {
  onEnter() {
    Zorv.audioManager.pushBGM('bgm', 1, 1);
    TutorialManager.getInstance().init(tutorials);
    const tasks = new Zorv.DelayTaskQueueAsync();
    if (TutorialManager.getInstance().isNewbieGuideDone()) this.addTasks(tasks);
    else this.addOpening(tasks);
    tasks.add(() => this.prepareWindows(), REST);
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

  /** The main screen follows when a new player needs it. Purchases are delivered later: nothing opens over the opening. */
  private addOpening(tasks: DelayTaskQueueAsync) {
    tasks.add(async () => {
      TutorialManager.getInstance().onTutorialStart(GuideKey.NEWBIE);
      Zorv.eventManager.emit(EventType.GET_BUFF_LIST);
    });
  }

  /** Players who left before their first guest came still get the lesson about serving. */
  protected async showRestaurant() {
    await Zorv.uiManager.show(UIName.RESTAURANT);
    if (awaitsFirstGuest()) {
      TutorialManager.getInstance().onTutorialStart(GuideKey.ORDER);
    }
  }

  /** Only when one of the notices is new to this player, who has served somebody before. */
  protected async showNotice() {
    if (awaitsFirstGuest()) return;
    const reply = await NetRequest.getInstance().reqNoticeList(I18n.getLanguage());
    if (!reply?.notices?.length || !isPopupNotice(reply.notices)) return;
    void announce(reply.notices);
  }

  /** What the player has paid for comes after it, and so in front of it. */
  protected async showOfflineRevenue() {
    if (GameSystem.get(OfflineRevenueModel).offlineRevenue > 0) await Zorv.uiManager.push(UIName.OFFLINE_REVENUE);
  }

  protected async showBuffList() {
    await PaymentUtility.initialize();
    Zorv.eventManager.emit(EventType.GET_BUFF_LIST);
  }

  /** What the player will open next opens at once then. It is loaded while he looks at the restaurant. The first ones lie beside it. */
  private async prepareWindows() {
    const { uiManager, Utility } = Zorv;
    const isBusy = () => !uiManager.isOpen(UIName.RESTAURANT) || uiManager.isTop();
    for (const [place, window] of [UIName.RESTAURANT, ...windowsAhead()].entries()) {
      while (isBusy()) await Utility.waitSync(BREATH);
      const start = host.clock.now();
      await uiManager.prepare(window, place < DRAWN);
      await Utility.waitSync(BREATH + (CALM * (host.clock.now() - start)) / 1000);
    }
  }

  // Offers that could be tasks of a start, too. Now the player meets them on the main screen.

  showGift() {
    PromptUtil.show3DayGift(GameSystem.get(TaskModel).currentTaskInfo?.id ?? 0);
  }

  showGemPassPop() {
    if (PaymentUtility.isPaymentClosed() || !isOffered(FuncId.GEM_PASS, Quiet.GEM_PASS)) return;
    const pass = GameSystem.get(GemPassModel).getPopGemPassId();
    if (pass !== null) void Zorv.uiManager.push(UIName.GEM_PASS_POP, pass);
  }

  showEntrySummer() {
    if (isOffered(FuncId.SUMMER_ACTIVITY, Quiet.SUMMER)) inviteTo(ActivityId.Summer, UIName.ENTRY_SUMMER);
  }

  showEntrySakura() {
    const isOpen = isOffered(FuncId.SAKURA_ACTIVITY, Quiet.SAKURA);
    if (isOpen) inviteTo(ActivityId.Sakura, UIName.ENTRY_SAKURA);
  }
}

/** The player has not asked for them: he waits for no file, and hears of none that is missing. */
async function announce(notices: readonly Notice[]) {
  if (!(await Zorv.uiManager.prepare(UIName.NOTICE, false))) return;
  Zorv.storage.set('notices', JSON.stringify(notices));
  void Zorv.uiManager.push(UIName.NOTICE);
}

function awaitsFirstGuest() {
  const task = GameSystem.get(TaskModel).currentTaskInfo!;
  return (task.id === FIRST_TABLE && task.isFinished()) || (task.id === FIRST_GUEST && !task.isFinished());
}

/** The function is open, and the player has not put its offer off. */
function isOffered(func: FuncId, offer: Quiet) {
  return GameSystem.get(FuncModel).isUnlockFunc(func) && !isQuiet(offer);
}

function inviteTo(id: ActivityId, window: UIName) {
  const activity = Zorv.modelManager.getModel(ActivityModel)?.getActivityById(id);
  if (activity?.isStart) void Zorv.uiManager.push(window, activity);
}

function isPopupNotice(notices: readonly Notice[]) {
  const shown: readonly Notice[] = Zorv.storage.get('notices') ?? [];
  return notices.some(({ id }) => !shown.some((notice) => notice.id === id));
}
