/*
 * Offers two buttons and no logic: each tap becomes a notification, and the view model maps it to
 * a scene, shares and closes.
 */
import type { UIButton } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';

export class UIShareToWechatWindow extends UIBaseWindow {
  @uiChild({ name: 'btnWeChatFriend', tells: 'share_to_wechat_friend' }) protected btnWeChatFriend!: UIButton;
  @uiChild({ name: 'btnWeChatMoments', tells: 'share_to_wechat_moments' }) protected btnWeChatMoments!: UIButton;

  protected override _assetConfig = { pkgName: 'UIRestaurant', resName: 'NativeShareWeChat' };
}
