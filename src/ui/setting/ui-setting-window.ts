/*
 * Shows the settings and turns taps into actions. Sound switches, copying and subscriptions are
 * handled here directly, whereas codes, language and account deletion go to the controller as
 * notifications. onShow brings the buttons and pages in line with the current state before it
 * starts to listen for a change of language.
 */
import { host } from '@engine/host';
import type { PageController, UIButton, UIInput } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { ChannelManager } from '@/game/channel/channel-manager';
import { I18n } from '@/game/common/i18n';
import { messages } from '@/game/widgets/messages';
import { PaymentUtility } from '@/services/payment-utility';
import { UISettingController } from './ui-setting-controller';

/**
 * These are the values that the audio manager takes and returns. The buttons work the other way
 * round: selected means off.
 */
const ON = 0;
const OFF = 1;
/** Languages in the order of the pages. */
const languages = ['zh', 'zh-tw', 'en', 'ja', 'ko'];
/**
 * The page after the last language, 5 with five languages, for when the player has no choice.
 */
const FIXED = languages.length;

/**
 * The title is read at the moment of the click, so it is the text then on the button that gets
 * copied.
 */
const copiesTitle = (window: UISettingWindow) => (button: UIButton) => window.copy(button.title);

export class UISettingWindow extends UIBaseWindow {
  @uiChild({ name: 'btnBGM', onClick: (window: UISettingWindow) => window.onBtnBGMClicked }) private btnBGM!: UIButton;
  @uiChild({ name: 'btnAudio', onClick: (window: UISettingWindow) => window.onBtnAudioClicked })
  private btnAudio!: UIButton;
  @uiChild({
    name: 'btnUserId',
    // Copies the bare id from data, since the title carries the prefix "UID: ".
    onClick: (window: UISettingWindow) => () => window.copy(String(window.btnUserId.data)),
  })
  private btnUserId!: UIButton;
  @uiChild({ name: 'btnQQ', onClick: copiesTitle }) protected btnQQ!: UIButton;
  @uiChild({ name: 'btnXiaoHongShu', onClick: copiesTitle }) protected btnXiaoHongShu!: UIButton;
  @uiChild({ name: 'btnRSS', onClick: (window: UISettingWindow) => window.onBtnRSSClicked }) private btnRSS!: UIButton;
  @uiChild({ name: 'btnLogout', tells: 'logout' }) protected btnLogout!: UIButton;
  @uiChild('RedeemCode.lbRedeemCode') private lbRedeemCode!: UIInput;
  @uiChild({ name: 'RedeemCode.btnGet', onClick: (window: UISettingWindow) => window.onBtnGetClicked })
  protected btnGet!: UIButton;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('LanguageCtrl') private languageCtrl!: PageController;

  protected override _assetConfig = { pkgName: 'UIRestaurant', resName: 'Setting' };

  override onShow() {
    super.onShow();
    // Native apps have a page of their own; elsewhere verifyMark decides between pages 0 and 1.
    const isNative = host.platform.runtime === 'ios' || host.platform.runtime === 'android';
    if (isNative) this.stateCtrl.page = 2;
    else this.stateCtrl.page = PaymentUtility.verifyMark ? 0 : 1;
    this.btnBGM.selected = Zorv.audioManager.getBGMStatus() !== ON;
    this.btnAudio.selected = Zorv.audioManager.getOneShotStatus() !== ON;
    this.btnRSS.visible = ['douyin', 'wechat'].includes(ChannelManager.instance.getChannelName() ?? '');
    this.languageCtrl.page = I18n.canChoose() ? languages.indexOf(I18n.getLanguage()) : FIXED;
    // Listens only after the page has been set, so that opening the window isn't taken for a
    // choice by the player.
    this.languageCtrl.on('change', this.onLanguageChosen, this);
  }

  @bindable(UISettingController, 'userId')
  protected onBindableUserId({ userId }: UISettingController) {
    this.btnUserId.title = `UID: ${userId}`;
    this.btnUserId.data = userId;
  }

  /**
   * Not private, because copiesTitle calls it from outside the class.
   */
  copy(text: string) {
    playClick();
    ChannelManager.instance.copyClipboard(text, (isCopied) => {
      // The toast waits for the channel's callback and repeats the copied text only on success.
      messages.toast(isCopied ? `${I18n.t('KEY_ERRORCODE_97')}${text}` : I18n.t('KEY_ERRORCODE_98'));
    });
  }

  private onBtnBGMClicked() {
    playClick();
    // From ON, 0, the status becomes OFF, 1, and the button is selected; the next tap reverses
    // both.
    const status = Zorv.audioManager.getBGMStatus() === ON ? OFF : ON;
    Zorv.audioManager.setBGMStatus(status);
    this.btnBGM.selected = status === OFF;
  }

  /** The click is heard if it has just been switched on. */
  private onBtnAudioClicked() {
    const status = Zorv.audioManager.getOneShotStatus() === ON ? OFF : ON;
    Zorv.audioManager.setOneShotStatus(status);
    this.btnAudio.selected = status === OFF;
    playClick();
  }

  private onLanguageChosen(page: number) {
    playClick();
    // The page doubles as an index: page 2 sends 'en'. The controller drops the request if that
    // language is already in use.
    this.notify('language', languages[page]);
  }

  private onBtnRSSClicked() {
    playClick();
    ChannelManager.instance.requestUpdateSubscribeMessage();
  }

  private onBtnGetClicked() {
    playClick();
    // Handed to the controller, which calls it once the code has been accepted; until then the
    // player's text stays.
    const empty = () => {
      this.lbRedeemCode.text = '';
    };
    this.notify('get', this.lbRedeemCode.text.trim(), empty);
  }
}
