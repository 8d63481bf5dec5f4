/*
 * Shows a button for each community page, marked by whether its reward is still open. Taps go to
 * the controller as a notification with the page's type; the controller's list comes back through
 * the binding and sets the marks and amounts.
 */
import type { PageController, UIButton, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import { ShareId } from '@/game/common/vocabulary';
import { ShareAppType, UICommunityController } from './ui-community-controller';

/**
 * The position is the page: 'ja' gives 1 and 'ko' gives 2. A language that is not listed gives -1,
 * which onShow raises to 0.
 */
const areas = ['', 'ja', 'ko'];

/**
 * Takes the type first and the window later, since the decorators run before there is a window.
 */
const visits = (type: ShareAppType) => (window: UICommunityWindow) => () => {
  playClick();
  window.notify('click_open_url', type);
};

export class UICommunityWindow extends UIBaseWindow {
  @uiChild('AreaCtrl') private areaCtrl!: PageController;
  @uiChild({ name: 'btnFacebook', onClick: visits(ShareAppType.Facebook) }) private btnFacebook!: UIButton;
  @uiChild({ name: 'btnInstagram', onClick: visits(ShareAppType.Instagram) }) private btnInstagram!: UIButton;
  @uiChild({ name: 'btnTwitter', onClick: visits(ShareAppType.Twitter) }) private btnTwitter!: UIButton;

  protected override _assetConfig = { pkgName: 'UIRestaurant', resName: 'Community' };

  override onShow() {
    super.onShow();
    this.areaCtrl.page = Math.max(0, areas.indexOf(I18n.getLanguage()));
  }

  @bindable(UICommunityController, 'list')
  protected onBindableList({ list }: UICommunityController) {
    const buttons: Partial<Record<ShareId, UIButton>> = {
      [ShareId.FACEBOOK]: this.btnFacebook,
      [ShareId.INSTAGRAM]: this.btnInstagram,
      [ShareId.TWITTER]: this.btnTwitter,
    };
    for (const { id, hasRewards, rewards } of list) {
      // The list may hold just these three ids; another one would have no button and fail on the
      // next line.
      const button = buttons[id]!;
      button.controller('StateCtrl')!.page = hasRewards ? 0 : 1;
      button.child<UIText>('nums')!.fill({ nums: rewards.nums });
    }
  }
}
