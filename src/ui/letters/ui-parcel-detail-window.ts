/*
 * Shows one letter: `showLetter` fills the title, pictures and gift state from the letter's row,
 * then puts the text into the single cell of the list. A text that is not yet known goes through
 * `pen`, which hands each stretch of it to `writeUpTo` and ends in `onWritten`, where the gift
 * appears. `pen` is made in `onShow` and has to exist before `showLetter` writes with it.
 */
import type { PageController, UIButton, UIList, UILoader, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import { Utils } from '@/game/items/utils';
import { Typewriter } from '@/ui/widgets/typewriter';
import { isWaiting, LetterStatus, rowOf } from './letter';
import { UIParcelDetailController } from './ui-parcel-detail-controller';

const SECONDS_PER_LETTER = 0.05;

/** A letter writes itself, then its gift comes out. */
export class UIParcelDetailWindow extends UIBaseWindow {
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('lbTitle') private lbTitle!: UIText;
  @uiChild('icon') private icon!: UILoader;
  @uiChild({ name: 'reward', tells: 'get_letter_reward' }) private reward!: UILoader;
  @uiChild('list') private list!: UIList<string>;
  /**
   * `pen` is looked up when the tap comes, because it is only made in `onShow`.
   */
  @uiChild({ name: 'btnSkip', onClick: (window: UIParcelDetailWindow) => () => window.pen.finish() })
  private btnSkip!: UIButton;
  private pen!: Typewriter;

  protected override _assetConfig = { pkgName: 'UIMail', resName: 'ParcelDetail' };

  override onShow() {
    super.onShow();
    const show = (text: string) => this.writeUpTo(text);
    this.pen = new Typewriter(this.view, SECONDS_PER_LETTER, show, () => this.onWritten());
  }

  @bindable(UIParcelDetailController, 'detail')
  protected showLetter({ detail }: UIParcelDetailController) {
    const { GiftIcon, LetterRewards, LetterText, LetterTitle, NpcIcon } = rowOf(detail!)!;
    this.lbTitle.text = I18n.t(LetterTitle);
    this.icon.url = Utils.getIconURL(NpcIcon, 'Icons');
    this.reward.url = Utils.getIconURL(GiftIcon, 'Icons');
    // The gift cannot be tapped until its entrance has ended in `onWritten`.
    this.reward.touchable = false;
    // A letter with two rewards that is still waiting gets page 0; without rewards, or once it no
    // longer waits, it gets page 1.
    this.stateCtrl.page = LetterRewards.length && isWaiting(detail!) ? 0 : 1;
    // One item makes the one cell that `writeUpTo` fills, so this has to come before any writing.
    this.list.items = [''];
    const text = I18n.t(LetterText);
    const isKnown = detail!.readStatus === LetterStatus.TAKEN;
    this.btnSkip.visible = !isKnown;
    // A letter already taken shows its whole text at once and skips `onWritten`, so its gift stays
    // untouchable.
    if (isKnown) this.writeUpTo(text);
    else this.pen.write(text);
  }

  private writeUpTo(text: string) {
    this.list.cellAt<UIPanel>(0)!.child<UIText>('msg')!.text = text;
    this.list.scrollToEnd(true);
  }

  private onWritten() {
    this.btnSkip.visible = false;
    this.view.transition('FXGiftShow').play({
      onEnd: () => {
        this.view.transition('FXGiftIdle').loop();
        this.reward.touchable = true;
      },
    });
  }
}
