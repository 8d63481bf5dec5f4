import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { I18n } from '@/game/common/i18n';
import type { Count } from '@/game/common/records';
import { ItemType, UIName } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { BagModel } from '@/models/bag/bag-model';
import { oneAtATime } from '@/services/one-at-a-time';

/** The page of `TASTE_NOT_ENOUGH` that tells where provisions come from. */
const PROVISIONS = 2;

/** Packing for a trip: a bento, and up to two things for luck. */
export class UITravelController extends UIViewModel {
  /** What can still be packed of the kind that was asked for last. */
  items: readonly Count[] = [];
  foodOne: Count | null = null;
  luckyCharmList: readonly (Count | null)[] = [null, null];
  private _selectItemType = ItemType.NONE;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'select_food', handler: this.onBtnFoodClicked },
      { eventType: 'select_prop', handler: this.onBtnPropClicked },
      { eventType: 'select_item', handler: this.onBtnItemClicked },
      { eventType: 'start', handler: this.onBtnStartClicked },
    ];
  }

  override onShow() {
    this.items = [];
    this.foodOne = null;
    this.luckyCharmList = [null, null];
    this._selectItemType = ItemType.NONE;
    this.watch(Zorv.modelManager.getModel(BagModel));
  }

  override onClose() {
    this.unwatchAll();
  }

  /** The travel shop lies in front of the list: what is bought there can be packed. */
  @bridgeable(BagModel, 'items')
  protected onBridgeableItems() {
    if (this._selectItemType !== ItemType.NONE) this.list(this._selectItemType, true);
  }

  isReady() {
    return this.foodOne !== null;
  }

  private onBtnFoodClicked() {
    const wasFilled = this.isReady();
    if (wasFilled) this.foodOne = null;
    this.list(ItemType.FOOD, wasFilled);
  }

  private onBtnPropClicked(slot: number) {
    const wasFilled = this.luckyCharmList[slot] !== null;
    if (wasFilled) this.putCharm(slot, null);
    this.list(ItemType.LUCKY_CHARM, wasFilled);
  }

  private onBtnItemClicked(id: number) {
    const item = { id, nums: 1 };
    if (this._selectItemType === ItemType.FOOD) this.foodOne = item;
    else this.putCharm(Math.max(0, this.luckyCharmList.indexOf(null)), item);
    this.list(this._selectItemType, true);
  }

  private putCharm(slot: number, item: Count | null) {
    this.luckyCharmList = this.luckyCharmList.map((packed, index) => (index === slot ? item : packed));
  }

  /** Lists what can be packed. Whoever taps a free place and has nothing for it is told where to get some. */
  private list(type: ItemType, isChange: boolean) {
    this._selectItemType = type;
    const packed = [this.foodOne, ...this.luckyCharmList];
    this.items = Zorv.modelManager
      .getModel(BagModel)!
      .getItemsByType(type)
      .map(({ id, nums }) => ({ id, nums: nums - packed.filter((item) => item?.id === id).length }))
      .filter(({ nums }) => nums > 0);
    if (isChange || this.items.length) return;
    if (this.isReady()) messages.toast(I18n.t('KEY_TRAVEL_NO_CHARM'));
    else void Zorv.uiManager.show(UIName.TASTE_NOT_ENOUGH, PROVISIONS);
  }

  private async onBtnStartClicked() {
    if (!this.isReady()) {
      messages.toast(I18n.t('KEY_ERRORCODE_85'));
      return;
    }
    const { view } = this;
    const packed = [this.foodOne, ...this.luckyCharmList].flatMap((item) => item?.id ?? []);
    if (!(await this.once(() => NetRequest.getInstance().reqStartTravel(packed)))) return;
    this.closeUI(view);
    void Zorv.audioManager.playOneShot('Travel@Go');
    void Zorv.uiManager.show(UIName.BE_TRAVELING);
  }
}
