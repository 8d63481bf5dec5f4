/*
 * Shows the coins earned while away and the three ways to collect them: free, by video or for
 * gems. Nothing is collected here: each of the three buttons sends its own event with its place in
 * the world, and the controller decides. Data comes back through two bound methods, one for the
 * revenue and one for the card that lengthens the earning time. The page of the card's TypeCtrl
 * doubles as state, since a tap on the card reads it to tell whether the card is bought.
 */
import type { NodeTouch } from '@engine/touch';
import type { PageController, UIButton, UIObject, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { GameConfigUtil } from '@/game/common/game-config';
import { I18n } from '@/game/common/i18n';
import { player } from '@/game/common/player';
import { ShopVipIds } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { PromptUtil } from '@/services/prompt-util';
import { CameraUtility } from '@/world/map/camera-utility';
import { UIOfflineRevenueController } from './ui-offline-revenue-controller';

const BOUGHT = 1;
const SPARED = 1;

/**
 * Takes its arguments in three steps: the event name where the button is declared, then the
 * window, then the tapped button. The converted point is what the controller's collect methods
 * receive as the start of the coins' flight.
 */
const tellsPlace = (event: string) => (window: UIOfflineRevenueWindow) => (button: UIButton) => {
  playClick();
  window.notify(event, CameraUtility.convertToWorld(Utils.toWorldPosition(button)));
};

/** Welcomes the player back with the coins of the tip jar. */
export class UIOfflineRevenueWindow extends UIBaseWindow {
  @uiChild('lbTitle') private lbTitle!: UIText;
  @uiChild('lbDesc') private lbDesc!: UIText;
  @uiChild('lbOfflineTime') private lbOfflineTime!: UIText;
  @uiChild('lbOfflineRevenue') private lbOfflineRevenue!: UIText;
  @uiChild('lbMaxRevenue') private lbMaxRevenue!: UIText;
  @uiChild({ name: 'btnGet', onClick: tellsPlace('get') }) protected btnGet!: UIButton;
  @uiChild({ name: 'btnAdGet', onClick: tellsPlace('ad_get') }) protected btnAdGet!: UIButton;
  @uiChild({ name: 'btnGemGet', onClick: tellsPlace('gem_get') }) private btnGemGet!: UIButton;
  @uiChild({ name: 'card', onClick: (window: UIOfflineRevenueWindow) => window.onCardClicked })
  private card!: UIPanel;
  @uiChild('TypeCtrl') private typeCtrl!: PageController;
  @uiChild('GemCtrl') private gemCtrl!: PageController;
  @uiChild('zengjiashijian') private moreTime!: UIText;

  protected override _assetConfig = { pkgName: 'UIPrompt', resName: 'OfflineRevenue' };
  protected override _delayTime = 0.7;

  /** The window comes by itself, with its cross where the player may be about to tap something else. */
  protected override _onBtnAutoCloseClicked(cross: UIObject, touch: NodeTouch) {
    // The cross is handled just as a tap on the mask would be.
    this._onBtnMaskAutoCloseClicked(cross, touch);
  }

  /** Hides the card at first: there may be none. */
  override onShow() {
    super.onShow();
    this.card.visible = this.moreTime.visible = false;
  }

  @bindable(UIOfflineRevenueController, 'offlineRevenue')
  protected showRevenue({ offlineRevenue, offlineTime, maxOfflineTime }: UIOfflineRevenueController) {
    // The jar can also be opened by somebody who has been here all the time.
    this.lbTitle.text = I18n.t(offlineRevenue > 0 ? 'KEY_PROPERTIES_2' : 'KEY_FURNITURE_NAME_11');
    this.lbDesc.text = I18n.t(offlineRevenue > 0 ? 'KEY_SMELLPAY_01' : 'KEY_TIP_JAR_EMPTY');
    // The controller has already turned seconds into a string of whole minutes: 3700 gives '61'.
    this.lbOfflineTime.fill({ time: offlineTime });
    this.lbOfflineRevenue.text = String(offlineRevenue);
    this.lbMaxRevenue.fill({ minute: maxOfflineTime });
    // With 0 coins all three turn grey. The controller checks the amount again on a tap and
    // answers with a toast.
    for (const button of [this.btnGet, this.btnAdGet, this.btnGemGet]) button.greyed = offlineRevenue <= 0;
    // The controller checks the player's gems against this same config value, so the label and the
    // check agree.
    this.btnGemGet.child<UIText>('nums')!.text = String(GameConfigUtil.offlineIncomeDiamond);
    // The card that spares videos doubles for free what gems would.
    this.gemCtrl.page = player.rewardedVideos.hasCard() ? SPARED : 0;
  }

  @bindable(UIOfflineRevenueController, 'cardInfo')
  protected showCard({ cardInfo }: UIOfflineRevenueController) {
    // Card and extra time appear and vanish together; without a card there is no config to read
    // below.
    this.card.visible = this.moreTime.visible = cardInfo !== null;
    if (!cardInfo) return;
    const { OfflineTime } = cardInfo.config;
    this.typeCtrl.page = cardInfo.isPurchase ? BOUGHT : 0;
    // OfflineTime counts seconds: 7200 reads as 120 minutes here and as 2 hours on the card.
    this.moreTime.fill({ minute: OfflineTime / 60 });
    this.card.child<UIText>('time')!.fill({ time: OfflineTime / 3600 });
  }

  private onCardClicked() {
    playClick();
    if (this.typeCtrl.page !== BOUGHT) void PromptUtil.showPaiLianVip(ShopVipIds.VIP_NEW_MONTHLY_CARD);
  }
}
