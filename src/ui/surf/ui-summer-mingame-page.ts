/*
 * Shows the state of the surf event and starts its runs. init stores the info, waits for its
 * update and then fills in the records and the price of the next run; it is repeated when a window
 * is shown. The start button first settles how the run is paid, then has the info start it, and
 * opens the game if that worked. refresh and payRun test the ways to pay in the same order, so
 * that the button shows what a click will do.
 */
import { type PageController, setClass, type UIButton, type UISkeleton, type UIText } from '@uikit';
import type { IEventHandler } from '@/framework/event-manager';
import { uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { UIManager } from '@/framework/ui/ui-manager';
import { CostType } from '@/game/common/cost-type';
import { I18n } from '@/game/common/i18n';
import { player } from '@/game/common/player';
import { ActivityId, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { messages } from '@/game/widgets/messages';
import type { ActivityMingameInfo } from '@/models/events/activity-mingame-info';
import { ActivityModel } from '@/models/events/activity-model';
import { AdsUtility } from '@/services/ads-utility';
import { oneAtATime } from '@/services/one-at-a-time';
import { eventDates } from '@/ui/events/event-dates';

/**
 * The values are page numbers of the start button's controller, so they have to match its pages.
 */
enum StartPage {
  FREE = 1,
  VIDEO = 2,
  TICKET = 3,
  AGAIN = 4,
  /** A card stands in for the video. */
  SPARED = 5,
}

/** Where surf runs begin. The main window of the event builds it, and hands over what it shows. */
export class UISummerMingamePage extends UIBaseSubView {
  @uiChild({ name: 'btnStartGame', onClick: (page: UISummerMingamePage) => page.onStartClicked })
  protected btnStartGame!: UIButton;
  @uiChild('btnStartGame.StateCtrl') private startCtrl!: PageController;
  @uiChild('btnStartGame.title') private startTitle!: UIText;
  @uiChild({ name: 'BtnBuyTicket', onClick: (page: UISummerMingamePage) => page.onBuyTicketClicked })
  protected btnBuyTicket!: UIButton;
  @uiChild('BtnBuyTicket.StateCtrl') private stockCtrl!: PageController;
  @uiChild('BtnBuyTicket.lbLeftCount') private lbLeftCount!: UIText;
  @uiChild({ name: 'btnInstructions', onClick: (page: UISummerMingamePage) => page.onInstructionsClicked })
  protected btnInstructions!: UIButton;
  @uiChild({ name: 'btnSummerDetails', onClick: (page: UISummerMingamePage) => page.onDetailsClicked })
  protected btnDetails!: UIButton;
  @uiChild('btnSummerDetails.TypeCtrl') private detailsCtrl!: PageController;
  @uiChild({ name: 'compRank.btnRank', onClick: (page: UISummerMingamePage) => page.onRankClicked })
  protected btnRank!: UIButton;
  @uiChild('compRank.compShell.title') private bestShells!: UIText;
  @uiChild('compRank.compLife.title') private bestDistance!: UIText;
  @uiChild('gameSpine') private gameSpine!: UISkeleton;
  @uiChild('lbDate') private lbDate!: UIText;
  @uiChild('lbTicket') private lbTicket!: UIText;

  /**
   * Null until the first init, which is also how init recognises its first call.
   */
  private _info: ActivityMingameInfo | null = null;
  private _onRank: (() => void) | null = null;
  /**
   * Shared by the start button and the handing over of an old reward, so both pass through the
   * same guard.
   */
  private readonly startOnce = oneAtATime();

  override listEventInterests(): IEventHandler[] {
    return [{ eventType: UIManager.EVENT_SHOW, callback: this.onWindowShown }];
  }

  /** `onRank` opens the ranking. */
  async init(info: ActivityMingameInfo, onRank: () => void) {
    // Has to be read before _info is set in the next line.
    const isFirst = !this._info;
    this._info = info;
    this._onRank = onRank;
    if (isFirst) this.gameSpine.setAnimation('idle', true);
    this.lbDate.text = eventDates(info);
    this.detailsCtrl.page = 0;
    // Not awaited yet, because on the first call the main window gets the same promise to wait for
    // its content.
    const answer = info.update();
    const window = Zorv.uiManager.get(UIName.MAIN_SUMMER);
    if (isFirst && window) void Zorv.uiManager.awaitContent(window, answer);
    await answer;
    // The page may be gone by the time the answer comes, and its texts must not be touched then.
    if (!this.alive) return;
    this.showRecords(info);
    this.refresh();
    // Tied to the first call, since showing the result window leads back to init through
    // onWindowShown and would offer the reward again.
    if (isFirst && info.unclaimed) void this.startOnce(() => handOver(info));
  }

  setTicketNums(nums: number) {
    if (this._info) this.lbTicket.fill({ nums });
  }

  /** What the next run costs. */
  refresh() {
    // Needs an earlier init, as the info is taken to be there.
    const info = this._info!;
    this.startTitle.fill({ nums: info.leftFreeCount, need: info.config?.FreeTimes ?? 0 });
    if (info.isUnderWay) this.startCtrl.page = StartPage.AGAIN;
    else if (info.isFreePlay()) this.startCtrl.page = StartPage.FREE;
    else if (hasTicket(info) || !info.isAdPlay()) this.startCtrl.page = StartPage.TICKET;
    else this.startCtrl.page = player.rewardedVideos.hasCard() ? StartPage.SPARED : StartPage.VIDEO;
  }

  private showRecords(info: ActivityMingameInfo) {
    const most = info.payConfig?.NumMax ?? 0;
    // With 5 for sale and 2 bought, the label reads "3/5". More purchases than the limit give 0,
    // not a negative number, and 0 switches to page 1.
    const left = Math.max(0, most - info.getGiftNumberOfPurchased());
    this.bestShells.text = String(info.maxShell ?? 0);
    this.bestDistance.text = String(info.maxWave ?? 0);
    this.lbLeftCount.fill({ nums: `${left}/${most}` });
    this.stockCtrl.page = left > 0 ? 0 : 1;
  }

  private onWindowShown() {
    // A page that is not running, or was never given its info, ignores shown windows. Otherwise
    // the stored arguments are used again.
    if (this.node.running && this._info && this._onRank) void this.init(this._info, this._onRank);
  }

  private onStartClicked() {
    playClick();
    if (this._info) void this.startOnce(() => this.start(this._info!));
  }

  private async start(info: ActivityMingameInfo) {
    // The way to pay is settled before the server is asked, and undefined ends the attempt without
    // starting a run.
    const costType = await this.payRun(info);
    if (costType === undefined) return;
    const isStarted = await info.startGame(costType);
    if (!this.alive) return;
    // Done even if the start failed, since the price may have changed with the attempt.
    this.refresh();
    if (isStarted) await Zorv.uiManager.show(UIName.MINGAME_SUMMER, info);
  }

  /** Undefined when there is no way to pay now. */
  private async payRun(info: ActivityMingameInfo) {
    // The checks below read the info, so it is fetched first if it is not known yet.
    if (!info.isKnown) await info.update();
    // A run that is already under way is taken up again without a new price.
    if (info.isUnderWay || info.isFreePlay()) return CostType.FREE;
    if (hasTicket(info)) return CostType.EVENT_TICKET;
    // The result of the video serves as the cost type; if it is undefined, start gives up.
    if (info.isAdPlay()) return AdsUtility.watch({ reportName: 'ADSummerMingamePlay' });
    if (info.checkGiftPurchased()) messages.toast(I18n.t('没有门票！！！！！'));
    else await this.offerTickets(info);
    // Buying tickets does not start the run by itself; the player has to press start again.
    return undefined;
  }

  private onBuyTicketClicked() {
    // Once the gift is bought out, a click does nothing.
    if (this._info && !this._info.checkGiftPurchased()) void this.offerTickets(this._info);
  }

  private offerTickets(info: ActivityMingameInfo) {
    return Zorv.uiManager.show(UIName.SUMMER_GIFT, info);
  }

  private onInstructionsClicked() {
    playClick();
    void Zorv.uiManager.show(UIName.SUMMER_GAME_INSTRUCTIONS);
  }

  private onRankClicked() {
    playClick();
    this._onRank?.();
  }

  private onDetailsClicked() {
    playClick();
    // Without the model or the event, the click is heard but no details open.
    const summer = Zorv.modelManager.getModel(ActivityModel)?.getActivityById(ActivityId.Summer);
    if (summer) void Zorv.uiManager.show(UIName.ENTRY_DETAILS, summer);
  }
}

// Runs when the module is imported, so the import has to come before the page is created.
setClass('ui://UIActivity/SummerMingamePage', UISummerMingamePage);

/** Hands over the reward of a run if the player left before claiming it. */
async function handOver({ funcIdInfo, unclaimed }: ActivityMingameInfo) {
  // The caller has checked that there is an unclaimed reward.
  const { itemsOfBase, itemsOfExtra, wave } = unclaimed!;
  await Zorv.uiManager.show(UIName.SUMMER_END_OF_GAME, funcIdInfo, itemsOfBase, itemsOfExtra, wave);
}

const hasTicket = ({ ticket }: ActivityMingameInfo) => Utils.checkItemEnough(ticket.id, ticket.nums);
