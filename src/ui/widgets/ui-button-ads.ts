/*
 * Keeps a video button in step with the bag, with the wait between videos and with its own greyed
 * state. Changes of the bag arrive in showMeans, enabling and the video event in checkCooldown,
 * greying in onGreyed. They all report to the parent through turnAround, and a parent without the
 * controller or the text is left as it is.
 */
import type { PageController, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseButtonView } from '@/framework/ui/ui-base-button-view';
import { I18n } from '@/game/common/i18n';
import { EventType, ItemId } from '@/game/common/vocabulary';
import { BagModel } from '@/models/bag/bag-model';
import { AdsUtility } from '@/services/ads-utility';
import { TweenUtil } from '@/services/tween-util';
import { VideoMeans, videoMeans } from './ui-video-sign';

/**
 * Plays a rewarded video, and says what would take its place. Around it, a controller `AdsCtrl` and a text `lbCD` may tell that
 * there is none now.
 */
export class UIButtonAds extends UIBaseButtonView {
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('lbNums') private lbNums!: UIText;

  private label = '';

  override onConstruct() {
    super.onConstruct();
    // Kept before show, since showMeans may replace the title and needs the first one to put it
    // back.
    this.label = this.title;
    this.show(Zorv.modelManager.getModel(BagModel));
  }

  override onEnable() {
    Zorv.eventManager.on(EventType.REWARDED_VIDEO_AD, this.checkCooldown, this);
    this.checkCooldown();
  }

  override onDisable() {
    // Takes the same method and owner as on, so that exactly this listener goes.
    Zorv.eventManager.off(EventType.REWARDED_VIDEO_AD, this.checkCooldown, this);
  }

  override onGreyed() {
    this.showReadiness();
    this.parent?.transition('t0').loop(!this.greyed);
  }

  @bindable(BagModel, 'items')
  protected showMeans(bag: BagModel) {
    this.showReadiness();
    // A greyed button keeps the page, number and title it had.
    if (this.greyed) return;
    const tickets = bag.getItemNumsById(ItemId.AD_FREE);
    this.stateCtrl.page = videoMeans(bag);
    // At 0 the old number stays in the text; the page has been set by videoMeans already.
    if (tickets > 0) this.lbNums.text = String(tickets);
    const { tellsOfVideo } = (this.data ?? {}) as { tellsOfVideo?: boolean };
    if (tellsOfVideo)
      this.title = this.stateCtrl.page === VideoMeans.VIDEO ? this.label : I18n.t('KEY_NO_VIDEO_NEEDED');
  }

  private checkCooldown() {
    const seconds = AdsUtility.getLeftTime();
    if (seconds <= 0) {
      this.showReadiness();
      return;
    }
    this.turnAround(false);
    // At the end the time left is asked for again, so a wait that is not over starts another
    // countdown.
    TweenUtil.guiCountdown(this.around, seconds, () => this.checkCooldown());
  }

  private showReadiness() {
    this.turnAround(!this.greyed);
    this.transition('t0').loop(!this.greyed);
    if (this.greyed && this.around) this.around.text = I18n.t('KEY_UI_010');
  }

  private turnAround(isReady: boolean) {
    const state = this.parent?.controller('AdsCtrl');
    if (state) state.page = isReady ? 0 : 1;
  }

  /**
   * Looked up at each use, as the button may be constructed before it has a parent.
   */
  private get around() {
    return this.parent?.child<UIText>('lbCD') ?? null;
  }
}
