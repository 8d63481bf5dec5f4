/*
 * Keeps the state of the club window and carries its claims to the server. The window's taps
 * arrive through the handlers listed here. onShow asks the server for the page data, then
 * subscribes to three update events and fills gameCircleModel and typeIndex, to which the window
 * is bound. A claim is first judged by its status on the client, then sent, and the rewards are
 * shown from the reply.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { ChannelManager } from '@/game/channel/channel-manager';
import { I18n } from '@/game/common/i18n';
import type { RewardChangeInfo } from '@/game/common/records';
import { EventType, RedDotNames } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { messages } from '@/game/widgets/messages';
import { GameCircleModel, GameCircleStatus } from '@/models/game-circle/game-circle-model';
import { oneAtATime } from '@/services/one-at-a-time';

const refusals: Partial<Record<GameCircleStatus, string>> = {
  [GameCircleStatus.NotReached]: 'KEY_ERRORCODE_2102',
  [GameCircleStatus.Drawn]: 'KEY_ERRORCODE_2105',
};

/** Tells the server that it is the player who looks. */
const SEEN = 1;

type Claim = () => Promise<{ rewardChangeInfo?: RewardChangeInfo } | null>;

/** The game's club on its platform rewards whoever takes part. The server knows what is due. */
export class UIGamingCircleController extends UIViewModel {
  gameCircleModel: GameCircleModel | null = null;
  /** The page: what it is, the welcome, days, tasks. */
  typeIndex = 0;
  /**
   * One guard for the three kinds of claim, not one for each button.
   */
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    const net = NetRequest.getInstance();
    return [
      { eventType: 'type_changed', handler: this.onTypeChanged },
      { eventType: 'enter_game_circle', handler: this.onBtnEnterClicked },
      {
        eventType: 'receive_reward',
        // The status is read when the tap arrives; the sign-in and task handlers get theirs from
        // the window along with the notification.
        handler: () => this.claim(this.rookieStatus, () => net.reqWechatGameClubDrawRookieReward()),
      },
      {
        eventType: 'sign_reward',
        handler: (status: GameCircleStatus) => this.claim(status, () => net.reqWechatGameClubDrawSignReward()),
      },
      {
        eventType: 'task_reward',
        handler: (status: GameCircleStatus) => this.claim(status, () => net.reqWechatGameClubDrawTaskReward()),
      },
    ];
  }

  /** Shows what the game knows if no answer comes. */
  override async onShow() {
    const reply = await NetRequest.getInstance().reqGetWechatGameClubPageData(SEEN);
    if (reply) RedDotManager.getInstance().setStatus(RedDotNames.WECHAT_GAME_CLUB_LOGIN, false);
    // The window may have closed during the await. Without a view nothing is subscribed and no
    // state is filled in.
    if (!this.view) return;
    for (const event of updates) this.on(event, this.refresh, this);
    this.typeIndex = 0;
    this.refresh();
  }

  override onClose() {
    this.gameCircleModel = null;
  }

  private get rookieStatus() {
    // As long as the model or its welcome info is missing, the gift counts as not reached, and a
    // claim ends in a toast instead of a request.
    return this.gameCircleModel?.rookieRewardInfo?.rewardStatus ?? GameCircleStatus.NotReached;
  }

  private refresh() {
    this.gameCircleModel = this.getSystem(GameCircleModel);
  }

  private onTypeChanged(page: number) {
    this.typeIndex = page;
  }

  private onBtnEnterClicked() {
    this.closeUI();
    ChannelManager.instance.openGameClub();
  }

  private async claim(status: GameCircleStatus, request: Claim) {
    // NotReached and Drawn have a text and end here. A status without one, such as Reached, goes
    // on to the request.
    const refusal = refusals[status];
    if (refusal) {
      messages.toast(I18n.t(refusal));
      return;
    }
    const reply = await this.once(request);
    if (reply) void Utils.showRewards(reply.rewardChangeInfo);
  }
}

/**
 * Stands below the class that uses it, which works because onShow runs after the whole module has
 * been evaluated.
 */
const updates = [
  EventType.UPDATE_GAMECIRCLE_ROOKIE,
  EventType.UPDATE_GAMECIRCLE_SIGN,
  EventType.UPDATE_GAMECIRCLE_TASK,
] as const;
