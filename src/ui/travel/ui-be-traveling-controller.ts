import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { ItemId, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { BagModel } from '@/models/bag/bag-model';
import { TravelModel, TravelStatus } from '@/models/travel/travel-model';
import { oneAtATime } from '@/services/one-at-a-time';

/** Runs the clock down to the seconds left and then calls back; −1: the trip goes on as before. Every tap is answered once. */
export type SpeedUp = (secondsLeft: number, onDone?: () => void) => void;

/** The player is away. The trip ends by itself, or sooner with what speeds it up. */
export class UIBeTravelingController extends UIViewModel {
  leftTime = 0;
  /** Picture of the destination. */
  destination = '';
  /** Number of items that speed up a trip. */
  nums = 0;
  /** The clock still runs down; only then does the player arrive. */
  private _isSpeedUp = false;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [{ eventType: 'use_speed_up', handler: this.onBtnUseSpeedUp }];
  }

  override onShow() {
    this._isSpeedUp = false;
    this.destination = '';
    this.watch(Zorv.modelManager.getModel(TravelModel), Zorv.modelManager.getModel(BagModel));
  }

  override onClose() {
    this.unwatchAll();
  }

  @bridgeable(TravelModel, 'leftTime')
  protected onBridgeableLeftTime({ leftTime }: TravelModel) {
    this.leftTime = leftTime;
  }

  @bridgeable(TravelModel, 'status')
  protected onBridgeableStatus({ status }: TravelModel) {
    if (status === TravelStatus.ARRIVE && !this._isSpeedUp) this.arrive();
  }

  @bridgeable(TravelModel, 'destination')
  protected onBridgeableDestination({ destination }: TravelModel) {
    this.destination = Configs.get('Travel', destination)?.BackGround ?? '';
  }

  @bridgeable(BagModel, 'items')
  protected onBridgeableBagNeedItemList(bag: BagModel) {
    this.nums = bag.getItemNumsById(ItemId.SPEED_UP);
  }

  private arrive() {
    this.closeUI();
    void Zorv.uiManager.show(UIName.TRAVEL_ARRIVE);
  }

  private async onBtnUseSpeedUp(speedUp: SpeedUp) {
    if (this.leftTime <= 0) {
      speedUp(-1);
      return;
    }
    if (!Utils.checkItemEnough(ItemId.SPEED_UP, 1)) {
      messages.toast(I18n.t('KEY_ERRORCODE_87'));
      speedUp(-1);
      return;
    }
    this._isSpeedUp = true;
    const reply = await this.once(() => NetRequest.getInstance().reqTravelSpeed(ItemId.SPEED_UP));
    if (!reply) {
      speedUp(-1);
      this.endSpeedUp();
      return;
    }
    messages.toast(I18n.t('KEY_ERRORCODE_88'));
    speedUp(reply.leftTime, () => this.endSpeedUp());
  }

  /** The trip may have ended by itself meanwhile. */
  private endSpeedUp() {
    this._isSpeedUp = false;
    if (this.view) this.onBridgeableStatus(Zorv.modelManager.getModel(TravelModel)!);
  }
}
