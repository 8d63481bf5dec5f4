import { CostType } from '@/game/common/cost-type';
import type { Tables } from '@/game/common/rows';
import { FuncId, ItemId, ShopBuyType, ShopType } from '@/game/common/vocabulary';
import { Errands } from './errands';

/** Times its price that a player must have in gems to buy a whim. */
const SPARE = 5;
const TOKEN_SHOPS = [
  [ShopType.CLOVER, 'ShopClover', ItemId.GARDEN_CURRENCY, FuncId.CLOVER_SHOP],
  [ShopType.LOVECOIN, 'ShopItemLoveCoin', ItemId.LOVE_COIN, FuncId.LOVE_COIN_SHOP],
  [ShopType.COLLECTIBLE, 'ShopItemTokenCoin', ItemId.COLLECTIBLE_COIN, FuncId.SHOP],
] as const;
/** What collectibles and the best levels of dishes take. */
const LASTING: readonly number[] = [ItemId.COLLECTIBLE_COIN, ItemId.JIN_CHA_ZI, ItemId.JIN_FAN_WANG];

/** What the player saves for. */
export class ShopErrands extends Errands {
  /**
   * Buys what the shops for clovers, love coins and collectible coins sell once only: people, dishes, flowers, collectibles,
   * and the second piece that a collectible needs to ascend. What is left over makes collectibles and dishes better.
   */
  async buyTreasures() {
    const { level, ever, collectibles } = this.player;
    const isMissing = ({ ID, ItemId: item }: Tables['Collection']) => {
      const own = collectibles.find(({ collectionId }) => collectionId === ID);
      const { UpgradeCost } = own
        ? this.tables.get('CollectionLevel', ID, own.quality, own.level)!
        : { UpgradeCost: [[item, 1]] };
      return !this.held(item) && UpgradeCost.some(([needed]) => needed === item);
    };
    const isTreasure = (type: ShopType, { ID, Rewards }: { ID: number; Rewards: number[][] }) => {
      const collectible = this.tables.list('Collection').find(({ ItemId: item }) => item === Rewards[0]![1]);
      return collectible ? isMissing(collectible) : !ever[`bought ${type} ${ID}`];
    };
    for (const [type, table, currency, func] of TOKEN_SHOPS) {
      if (!this.isOpen(func) || (type === ShopType.COLLECTIBLE && !this.hasPerfectCollectible())) continue;
      const open = this.tables.list(table).filter(({ UnlockLv }) => UnlockLv <= level);
      const treasures = open.filter((row) => row.BuyLimitType === 1 && isTreasure(type, row));
      const isSpare = (item: number) => LASTING.includes(item) && !this.hasPlenty(item);
      const spares = open.filter(({ BuyLimitType, Rewards }) => BuyLimitType > 1 && isSpare(Rewards[0]![1]!));
      const wishes = (treasures.length ? treasures : spares).filter(({ Price }) => Price <= this.held(currency));
      const purse = this.held(currency);
      for (const { ID } of wishes) {
        // What is sold out for today is refused.
        if (this.held(currency) === purse)
          await this.ask('/shop/buy', { type, id: ID, costType: CostType.FREE, rechargeId: 0 });
      }
    }
    await this.showFind();
  }

  /** Puts a collectible that was bought on the shelf. */
  private async showFind() {
    const { collectibles } = this.player;
    const isNew = ({ ID, ItemId: item }: Tables['Collection']) =>
      this.held(item) > 0 && !collectibles.some(({ collectionId }) => collectionId === ID);
    const found = this.tables.list('Collection').find(isNew);
    if (found) await this.ask('/collection/activate', { collectionId: found.ID });
  }

  private hasPerfectCollectible() {
    return this.player.collectibles.some(({ collectionId, quality, level }) => {
      return this.tables.get('CollectionLevel', collectionId, quality, level)!.UpgradeCost.length === 0;
    });
  }

  /** Takes from the goods of the day whatever costs next to nothing to somebody who has saved so many gems. */
  async buyGoods() {
    for (const id of Object.keys(this.player.shop.goods).map(Number)) {
      const { BuyType, Price, NumMax, Rewards } = this.tables.get('ShopItem', id)!;
      const isLeft = this.player.shop.goods[id]! < NumMax && !this.hasPlenty(Rewards[0]![0]!);
      if (BuyType === ShopBuyType.Gem && isLeft && Price * SPARE <= this.held(ItemId.GEM)) {
        await this.ask('/shop/buy', { type: ShopType.GOODS, id, costType: CostType.FREE, rechargeId: 0 });
      }
    }
  }
}
