/*
 * Carries out what the settings window asks for: redeeming a code, changing the language and
 * deleting the account. Requests pass through one shared guard, and without a reply nothing
 * further happens. The last two end in a restart of the game.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { ChannelManager } from '@/game/channel/channel-manager';
import { GameUtil } from '@/game/channel/game-util';
import { I18n } from '@/game/common/i18n';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { RestaurantModel } from '@/models/restaurant/restaurant-model';
import { oneAtATime } from '@/services/one-at-a-time';
import { PromptUtil } from '@/services/prompt-util';

const SECONDS_UNTIL_RESTART = 1;

export class UISettingController extends UIViewModel {
  userId = 0;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'get', handler: this.onRedeem },
      { eventType: 'language', handler: this.onLanguage },
      { eventType: 'logout', handler: this.onLogout },
    ];
  }

  override onShow() {
    this.userId = Zorv.modelManager.getModel(RestaurantModel)!.userId;
  }

  /**
   * The window passes the code already trimmed. onUsed runs only after a reply, so a refused code
   * stays in the box.
   */
  private async onRedeem(code: string, onUsed: () => void) {
    if (!code) {
      messages.toast(I18n.t('KEY_REDEEM_EMPTY'));
      return;
    }
    const reply = await this.once(() => NetRequest.getInstance().reqGetRedeemCode(code));
    if (!reply) return;
    messages.toast(I18n.t('KEY_NOTICE_004'));
    onUsed();
  }

  /** Screens are written in one language: the game starts again. */
  private onLanguage(code: string) {
    // Choosing the current language again must not cost a restart.
    if (code === I18n.getLanguage()) return;
    I18n.setLanguage(code);
    void GameUtil.restart();
  }

  private onLogout() {
    PromptUtil.showPrompt(I18n.t('KEY_LOGOUT_CONFIRM'), () => void this.deleteAccount());
  }

  private async deleteAccount() {
    const reply = await this.once(() => NetRequest.getInstance().reqLogout());
    if (!reply) return;
    await Zorv.Utility.waitSync(SECONDS_UNTIL_RESTART);
    // Taken before the restart, so that logout reaches the channel instance that was current until
    // then.
    const { instance } = ChannelManager;
    await GameUtil.restart();
    instance.logout();
  }
}
