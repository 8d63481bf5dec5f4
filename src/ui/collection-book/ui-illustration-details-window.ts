/*
 * Draws the sheet of one entry from the bound fields of its controller. Postcard texts go through
 * the typewriter, other texts appear at once. `tips` becomes visible when the text is complete,
 * and a tap beside the sheet asks the pen whether it has to finish first. The pen is made in
 * `onShow` and must exist before the description is written or a tap arrives.
 */
import type { PageController, UILoader, UIObject, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { I18n } from '@/game/common/i18n';
import { Utils } from '@/game/items/utils';
import { Typewriter } from '@/ui/widgets/typewriter';
import { UISharedMomentWindow } from '@/ui/widgets/ui-shared-moment-window';
import { EntryLook, UIIllustrationDetailsController } from './ui-illustration-details-controller';

/**
 * A text of 30 letters takes three seconds.
 */
const SECONDS_PER_LETTER = 0.1;

/** A postcard writes itself. The first tap beside it ends the writing, the next one closes it. */
export class UIIllustrationDetailsWindow extends UISharedMomentWindow {
  @bindable(UIIllustrationDetailsController, 'stateCtrl') @uiChild('StateCtrl') protected stateCtrl!: PageController;
  @uiChild('icon') private icon!: UILoader;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbDesc') private lbDesc!: UIText;
  @uiChild('lbTime') private lbTime!: UIText;
  @uiChild('tips') private tips!: UIObject;

  protected override _assetConfig = { pkgName: 'UICollect', resName: 'Details' };
  /**
   * Not made with the field, because it needs `this.view`.
   */
  private pen!: Typewriter;

  override onShow() {
    super.onShow();
    this.tips.visible = false;
    const write = (text: string) => {
      this.lbDesc.text = text;
    };
    // The pen gets `allowClosing` as its callback, because the binding below does not call it for
    // a postcard.
    this.pen = new Typewriter(this.view, SECONDS_PER_LETTER, write, () => this.allowClosing());
  }

  override onDelayClose() {
    // For the other looks the pen has nothing to write, so the first tap already closes.
    if (this.pen.isWriting) this.pen.finish();
    else super.onDelayClose();
  }

  @bindable(UIIllustrationDetailsController, 'icon')
  protected onBindableIcon({ icon }: UIIllustrationDetailsController) {
    this.icon.url = Utils.iconOf(icon, 'Icons');
  }

  @bindable(UIIllustrationDetailsController, 'name')
  protected onBindableName({ name }: UIIllustrationDetailsController) {
    this.lbName.text = I18n.t(name);
  }

  @bindable(UIIllustrationDetailsController, 'time')
  protected onBindableTime({ time }: UIIllustrationDetailsController) {
    // 0 stands for an unknown time and must not be turned into a date.
    if (time) this.lbTime.fill({ time: Zorv.Utility.timestampToDate(time) });
    else this.lbTime.text = '';
  }

  @bindable(UIIllustrationDetailsController, 'description')
  protected onBindableDescription({ description, stateCtrl }: UIIllustrationDetailsController) {
    // The look is read together with the text, so the controller sets `stateCtrl` before
    // `description`.
    this.lbDesc.align = stateCtrl === EntryLook.STORY ? 'left' : 'center';
    if (stateCtrl === EntryLook.POSTCARD) this.pen.write(description);
    else {
      this.lbDesc.text = description;
      this.allowClosing();
    }
  }

  private allowClosing() {
    this.tips.visible = true;
  }
}
