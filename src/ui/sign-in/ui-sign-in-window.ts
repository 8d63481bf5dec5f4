/*
 * Shows the days of sign-in: the array that the controller puts into signRewardsList becomes the
 * items of the list, and a UISignInItem draws each day.
 */
import type { UIList } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import type { SignInData } from '@/models/sign-in/sign-in-data';
import { UISignInController } from './ui-sign-in-controller';
import { UISignInItem } from './ui-sign-in-item';

export class UISignInWindow extends UIBaseWindow {
  @bindable(UISignInController, 'signRewardsList')
  @uiChild({ name: 'list', classType: UISignInItem })
  protected list!: UIList<SignInData>;

  protected override _assetConfig = { pkgName: 'UIRestaurant', resName: 'SignIn7Days' };
}
