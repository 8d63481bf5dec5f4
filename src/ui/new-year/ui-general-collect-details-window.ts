/*
 * Shows a picture's name and icon while its story appears letter by letter. `onShow` makes the
 * pen, `tellStory` gives it the text, and the end of the writing brings up the signs that the
 * window can be closed.
 */
import type { UILoader, UIObject, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { Utils } from '@/game/items/utils';
import { Typewriter } from '@/ui/widgets/typewriter';
import { UIGeneralCollectDetailsController } from './ui-general-collect-details-controller';

/**
 * A story of 50 letters takes 4 seconds.
 */
const SECONDS_PER_LETTER = 0.08;

/** The story writes itself. The first tap ends the writing, the next one closes the window. */
export class UIGeneralCollectDetailsWindow extends UIBaseWindow {
  @bindable(UIGeneralCollectDetailsController, 'name', Utils.bindI18Text) @uiChild('lbName') protected lbName!: UIText;
  @uiChild('icon') private icon!: UILoader;
  @uiChild('lbDecs') private lbDecs!: UIText;
  @uiChild('closeHand') private closeHand!: UIObject;
  @uiChild('lbClose') private lbClose!: UIObject;
  private pen!: Typewriter;

  protected override _assetConfig = { bundleName: 'ui_xmas_bundle', pkgName: 'UIXmas', resName: 'CollectDetails' };

  override onShow() {
    super.onShow();
    this.allowClosing(false);
    const write = (text: string) => {
      this.lbDecs.text = text;
    };
    // A new pen for each opening; `tellStory` and `onDelayClose` rely on it. Its last argument is
    // called when the writing is over.
    this.pen = new Typewriter(this.view, SECONDS_PER_LETTER, write, () => this.allowClosing(true));
  }

  override onDelayClose() {
    // Decides by the pen, not by whether the signs are visible.
    if (this.pen.isWriting) this.pen.finish();
    else this.close();
  }

  @bindable(UIGeneralCollectDetailsController, 'nameColor')
  protected showColor({ nameColor }: UIGeneralCollectDetailsController) {
    this.lbName.color = nameColor;
  }

  @bindable(UIGeneralCollectDetailsController, 'icon')
  protected showIcon({ icon }: UIGeneralCollectDetailsController) {
    this.icon.url = Utils.iconOf(icon);
  }

  @bindable(UIGeneralCollectDetailsController, 'description')
  protected tellStory({ description }: UIGeneralCollectDetailsController) {
    this.pen.write(description);
  }

  /**
   * Changes just the two signs; what a tap does is settled in `onDelayClose`.
   */
  private allowClosing(isAllowed: boolean) {
    this.closeHand.visible = isAllowed;
    this.lbClose.visible = isAllowed;
  }
}
