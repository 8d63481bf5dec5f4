import { UIViewModel } from '@/framework/ui/ui-view-model';
import { communityLinks } from '@/game/channel/app-config';
import { ChannelManager } from '@/game/channel/channel-manager';
import { TapTapGameCircleModel, TapTapJumpId } from '@/models/game-circle/tap-tap-game-circle-model';

/** The pages, in the order of their tabs. */
export const circlePages = [TapTapJumpId.Normal, TapTapJumpId.SignIn, TapTapJumpId.Lottery] as const;

/** Ways into the game's circle on the platform: its home, and what runs there for a while. */
export class UITapTapGamingCircleController extends UIViewModel {
  tabIndex = 0;

  override listNotificationInterests() {
    return [
      { eventType: 'tab_changed', handler: this.onTabChanged },
      { eventType: 'btn_go_clicked', handler: this.onBtnGoClicked },
    ];
  }

  override onShow() {
    this.tabIndex = 0;
  }

  private onTabChanged(page: number) {
    this.tabIndex = page;
  }

  private onBtnGoClicked() {
    const id = circlePages[this.tabIndex]!;
    const link = this.getSystem(TapTapGameCircleModel).getTapJumpCfgById(id)?.Link;
    ChannelManager.instance.openTapTapLink(link || communityLinks[this.tabIndex]!);
    this.closeUI();
  }
}
