/*
 * Holds what the garden store shows and carries out what the player asks there. A change of tab
 * fills either items or skins, and a change of the bag refills items, while the window redraws
 * from these fields. Selling takes two steps: a tap on a flower remembers it, and a later
 * SELL_FLOWER event brings only the count. Selling and expanding send their requests through the
 * same guard, so a repeated tap does not pay twice.
 */
import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { I18n } from '@/game/common/i18n';
import { EventType, ItemType, QuickShopType, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { BagModel } from '@/models/bag/bag-model';
import type { ItemModel } from '@/models/bag/item-model';
import { GardenGrowingModel } from '@/models/garden/growing-room/garden-growing-model';
import type { FlowerData } from '@/models/garden/planting/flower-data';
import { SecretGardenModel } from '@/models/garden/planting/secret-garden-model';
import type { WarehouseData } from '@/models/garden/warehouse/warehouse-data';
import { WarehouseModel } from '@/models/garden/warehouse/warehouse-model';
import { oneAtATime } from '@/services/one-at-a-time';
import { buyForTokens } from '@/services/token-sale';
import { JumpUtil } from '@/ui/jump-util';
import { saleOf } from './flower-sale';

/**
 * The values double as pages of TabCtrl in the window, so they cannot be renumbered on their own.
 */
export enum WarehouseTabType {
  NONE = -1,
  FLOWER = 0,
  ITEM = 1,
  /** Kinds of flowers that are bought. */
  SKIN = 2,
}

/** The store of the garden: flowers to sell, things to grow them with, and kinds that only a shop has. */
export class UIGardenWarehouseController extends UIViewModel {
  tabType = WarehouseTabType.NONE;
  items: readonly ItemModel[] = [];
  skins: readonly FlowerData[] = [];
  /** How many flowers are stored. */
  warehouseCapacity = 0;
  /** Null until the garden is known. */
  warehouseInfo: WarehouseData | null = null;
  /** A hand points at the way to more room. */
  animation = false;
  /** Set when the warehouse has just grown. */
  upgradeAnimation = false;
  /**
   * The flower last tapped on the flower tab. SELL_FLOWER carries no id, so this tells which kind
   * the count is about.
   */
  private sellFlower: ItemModel | null = null;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'tab_changed', handler: this.onTabChanged },
      { eventType: 'btn_expansion', handler: this.onBtnExpansionClicked },
      { eventType: 'btn_item', handler: this.onItemClicked },
      { eventType: 'btn_flower', handler: this.onFlowerClicked },
      { eventType: 'btn_purchase_flower', handler: this.onPurchaseFlowerClicked },
    ];
  }

  override async onShow(tab = WarehouseTabType.SKIN, isHandShown = false) {
    // onTabChanged ignores the tab that is already set. Without this reset, opening the store
    // twice on the same tab would leave the lists empty the second time.
    this.tabType = WarehouseTabType.NONE;
    this.animation = isHandShown;
    this.upgradeAnimation = false;
    this.watch(Zorv.modelManager.getModel(BagModel));
    this.on(EventType.SELL_FLOWER, this.onSellFlower, this);
    this.onTabChanged(tab);
    // The lists are filled before this wait, so only the capacity can appear late.
    if (!this.model.getWarehouseCapacityConfig()) await this.getToKnowGarden();
  }

  override onClose() {
    this.unwatchAll();
    this.items = [];
    this.skins = [];
    this.warehouseInfo = null;
    this.sellFlower = null;
  }

  @bridgeable(BagModel, 'items')
  protected onBridgeableItems() {
    // Skins do not come from the bag, and updateItems takes every tab but FLOWER for the one of
    // growing goods, so it must not run for SKIN or NONE.
    if ([WarehouseTabType.FLOWER, WarehouseTabType.ITEM].includes(this.tabType)) this.updateItems();
  }

  private get model() {
    return this.getSystem(WarehouseModel);
  }

  private async getToKnowGarden() {
    await NetRequest.getInstance().reqGetGardenInfo();
    // The player may have changed tabs during the request, and only the flower tab reads the
    // capacity.
    if (this.tabType === WarehouseTabType.FLOWER) this.updateItems();
  }

  // What is shown

  private onTabChanged(tab: WarehouseTabType) {
    if (tab === this.tabType) return;
    this.tabType = tab;
    if (tab === WarehouseTabType.SKIN) this.updateSkins();
    else this.updateItems();
  }

  /** Sorts skins: owned ones first, then by quality. */
  private updateSkins() {
    const garden = this.getSystem(SecretGardenModel);
    // Owning a kind adds 100: an owned one of quality 2 ranks 102 and goes before an unowned one
    // of quality 5. This holds while qualities differ by less than 100.
    const rank = (flower: FlowerData) => (garden.isUnlockFlower(flower.id) ? 100 : 0) + (flower.itemCfg?.Quality ?? 0);
    this.skins = this.model.getAllPurchaseFlowers().sort((a, b) => rank(b) - rank(a));
  }

  /** The finest first; of flowers as fine, those of which there are more. */
  private updateItems() {
    const isFlowers = this.tabType === WarehouseTabType.FLOWER;
    const quality = ({ conf }: ItemModel) => conf?.Quality ?? 0;
    const bag = Zorv.modelManager.getModel(BagModel)!;
    // Flowers of quality 5, 3 and 3 with counts 1, 7 and 9 come out as 1, 9, 7. Growing goods of
    // equal quality keep the order of the bag, as the sort is stable.
    this.items = bag
      .getItemsByType(isFlowers ? ItemType.FLOWER : ItemType.FLOWER_GROW)
      .sort((a, b) => quality(b) - quality(a) || (isFlowers ? b.nums - a.nums : 0));
    if (!isFlowers) return;
    // Set before warehouseInfo, because the window binds only to that field and reads this count
    // along with it.
    this.warehouseCapacity = bag.getItemNumsByType(ItemType.FLOWER);
    this.warehouseInfo = this.model.getWarehouseCapacityConfig();
  }

  // What the player does

  private onItemClicked(item: ItemModel) {
    const reward = { id: item.id, nums: item.nums };
    const isSale = this.tabType === WarehouseTabType.FLOWER;
    if (isSale) this.sellFlower = item;
    void Utils.showItemDetails(reward, undefined, isSale);
  }

  /** A kind that the player owns may have to be grown first. */
  private onFlowerClicked(flower: FlowerData) {
    // A kind that is not owned is offered for sale, a fully grown one shows its details, and one
    // still to be grown leads to its place in the growing room.
    if (!this.getSystem(SecretGardenModel).isUnlockFlower(flower.id)) this.onPurchaseFlowerClicked(flower);
    else if (this.getSystem(GardenGrowingModel).isGrowthComplete(flower.id)) {
      void Utils.showItemDetails({ id: flower.itemCfg!.ID, nums: 0 });
    } else JumpUtil.jump(`GardenGrowing.jump.${flower.id}`);
  }

  private onPurchaseFlowerClicked(flower: FlowerData) {
    const sale = saleOf(flower);
    // A kind without a sale has no price to ask for, so the tap does nothing.
    if (sale) buyForTokens(sale);
  }

  private async onSellFlower(count: number) {
    const { sellFlower } = this;
    // The count must lie between 1 and what is stored: with 1 tulip left, both 0 and 4 are dropped
    // before any request is sent.
    if (!sellFlower || count <= 0 || count > sellFlower.nums) return;
    const sale = [{ flowerId: sellFlower.id, sellNum: count }];
    const reply = await this.once(() => NetRequest.getInstance().reqSellFlower(sale));
    // Neither list nor count is refreshed after a sale here; that happens in onBridgeableItems
    // once the bag changes.
    if (!reply?.rewardChangeInfo) return;
    messages.toast(I18n.t('FlowerSale_01'));
    void Utils.showRewards(reply.rewardChangeInfo);
  }

  private onBtnExpansionClicked() {
    // The hand goes away at the first tap, even if the warehouse cannot grow further.
    this.animation = false;
    const warehouse = this.model.getWarehouseCapacityConfig();
    if (!warehouse) return;
    if (warehouse.nextConfig)
      void Zorv.uiManager.show(UIName.GARDEN_EXPANSION, QuickShopType.EXPANSION, this.onExpansion);
    else messages.toast(I18n.t('KET_WAREHOUSE_EXPANSION_MAX'));
  }

  /** The player has seen what it costs and agrees. */
  private readonly onExpansion = async (answer: number) => {
    if (!answer) return;
    // The first entry of UpCost is skipped; the second is the item and the third its amount, so
    // 303 and 2 there mean two pieces of item 303.
    const [, item = 0, nums = 0] = this.model.getWarehouseCapacityConfig()?.currentConfig?.UpCost ?? [];
    if (!Utils.checkItemEnough(item, nums)) {
      messages.toast(I18n.t('KEY_ERRORCODE_6'));
      return;
    }
    const reply = await this.once(() => NetRequest.getInstance().reqUpgradeGardenHouse());
    if (!reply?.rewardChangeInfo) return;
    messages.toast(I18n.t('KEY_BOX_05'));
    void Utils.showRewards(reply.rewardChangeInfo);
    // Read again after the upgrade, so that the bar takes the new room, for example 48 instead of
    // 32.
    this.warehouseInfo = this.model.getWarehouseCapacityConfig();
    this.upgradeAnimation = true;
  };
}
