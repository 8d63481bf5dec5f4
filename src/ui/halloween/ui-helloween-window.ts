/*
 * Binds six buttons of the 'Helloween' asset to fields. All six tell the same 'pay', so the
 * message name alone does not say which one was tapped.
 */
import type { UIButton } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';

/** A preview: nothing leads to it, and its buttons only click. */
export class UIHelloweenWindow extends UIBaseWindow {
  /**
   * `name` is a plain string beside the field name, so renaming the field alone leaves the lookup
   * as it was.
   */
  @uiChild({ name: 'btnPayCookbook', tells: 'pay' }) protected btnPayCookbook!: UIButton;
  @uiChild({ name: 'btnPayBossSkin', tells: 'pay' }) protected btnPayBossSkin!: UIButton;
  @uiChild({ name: 'btnPayCashierSkin', tells: 'pay' }) protected btnPayCashierSkin!: UIButton;
  @uiChild({ name: 'btnPayPet1', tells: 'pay' }) protected btnPayPet1!: UIButton;
  @uiChild({ name: 'btnPayPet2', tells: 'pay' }) protected btnPayPet2!: UIButton;
  @uiChild({ name: 'btnPayPet3', tells: 'pay' }) protected btnPayPet3!: UIButton;

  protected override _assetConfig = { bundleName: 'ui_activity_bundle', pkgName: 'UIActivity', resName: 'Helloween' };
}
