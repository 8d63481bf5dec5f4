import { scheduler, type Timer } from '@engine/scheduler';
import type { PageController, UIButton, UILoader, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import { UIName } from '@/game/common/vocabulary';
import { isAtLeft, speakerOf } from './speaker';
import { UIDialogController } from './ui-dialog-controller';

const SECONDS_A_LETTER = 0.08;

/** By `RoleType`. */
const voices = ['Talk@You', 'Talk@Maple', 'Talk@Finn'] as const;

const next = (window: UIDialogWindow) => window.onBtnNextClicked;

export class UIDialogWindow extends UIBaseWindow {
  @uiChild('lbTalk') private lbTalk!: UIText;
  @uiChild({ name: 'BtnMask', onClick: next }) protected btnMask!: UIButton;
  @uiChild({ name: 'btnNext', onClick: next }) protected btnNext!: UIButton;
  @uiChild('leftIcon') private leftIcon!: UILoader;
  @uiChild('rightIcon') private rightIcon!: UILoader;
  @uiChild('n18') private leftName!: UIText;
  @uiChild('n21') private rightName!: UIText;
  @uiChild('RoleCtrl') private roleCtrl!: PageController;

  protected override _assetConfig = { pkgName: 'UIGuide', resName: 'Dialog' };
  private letters: readonly string[] = [];
  private typed = 0;
  private typing: Timer | null = null;

  /** Who taps his way through a talk never pauses, and his first tap only shows the whole line. */
  override guardTaps() {}

  /** It comes between other things, and is there at once. */
  override doShowAnimation() {}

  @bindable(UIDialogController, 'dialogCfg')
  protected onBindableTalk({ dialogCfg: line }: UIDialogController) {
    if (!line) return;
    const { icon, name } = speakerOf(line);
    const [picture, plate] = isAtLeft(line) ? [this.leftIcon, this.leftName] : [this.rightIcon, this.rightName];
    this.roleCtrl.page = line.RoleType;
    picture.url = icon;
    plate.text = name;
    void Zorv.audioManager.playOneShot(voices[line.RoleType] ?? voices[2]);
    this.type(I18n.t(line.Dialogue));
  }

  /** The first tap shows the whole line, the next one goes on. One that takes a card off the words only lets them be read. */
  onBtnNextClicked() {
    playClick();
    if (this.typed < this.letters.length) this.show(this.letters.length);
    else if (!this.isBehindCard) this.notify('next');
  }

  private get isBehindCard() {
    const top = Zorv.uiManager.getTop();
    return top?.uiname === UIName.REWARDS && top.view.visible;
  }

  private type(text: string) {
    this.letters = [...text];
    this.show(0);
    this.typing = scheduler.every(SECONDS_A_LETTER, () => this.show(this.typed + 1), this.view);
  }

  private show(count: number) {
    this.typed = count;
    this.lbTalk.text = this.letters.slice(0, count).join('');
    this.lbTalk.unwritten = this.letters.slice(count).join('');
    if (count === this.letters.length || count === 0) this.typing?.cancel();
  }
}
