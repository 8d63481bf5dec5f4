/*
 * Keeps pets, stage shows and journeys going, with each method checking the player's state before
 * it asks for anything. Requests change that same state, so the stage and the journey are read
 * again after collecting, and a new show or trip starts only once the old one is gone. The pet
 * errands leave a reserve of gems and ingredients for other uses.
 */
import { CostType } from '@/game/common/cost-type';
import { ItemId, ItemType, RewardsTypeItem, ShopBuyType, ShopType, StaffType } from '@/game/common/vocabulary';
import { Errands } from './errands';

/** Amount of each ingredient that is kept for dishes. */
const KEPT_FOOD = 5;

/** Pets, the stage and journeys. */
export class LeisureErrands extends Errands {
  /** Buys the next pet, then what they wear. */
  async adopt(keptGems: number) {
    const { pets, petSkins } = this.player;
    // A reward is a pair of kind and id: pets are looked up by `petId`, and whatever is of another
    // kind counts as a skin.
    const isAtHome = ([kind, id]: readonly number[]) =>
      kind === RewardsTypeItem.PET ? pets.some(({ petId }) => petId === id) : petSkins.includes(id!);
    const [next] = this.tables
      .list('PetShop')
      .filter(({ OnlyItem, BuyType, Rewards }) => OnlyItem && BuyType === ShopBuyType.Gem && !isAtHome(Rewards[0]!))
      .sort((a, b) => a.Sort - b.Sort);
    // Only the first row by `Sort` is considered, so one that is too dear holds back the rest. At
    // a price of 200 with 50 kept, 250 gems are needed.
    if (!next || this.held(ItemId.GEM) < next.Price + keptGems) return false;
    return this.do('/shop/buy', { type: next.ShopType, id: next.ID, costType: CostType.FREE, rechargeId: 0 });
  }

  /** Feeds and strokes every pet that waits for it, and plays with it. */
  async carePets() {
    for (const { petId, feedAt, strokeAt, findAt } of [...this.player.pets]) {
      // The first pair names the food; an empty list gives item 0.
      const [[food] = [0]] = this.tables.get('Pet', petId)!.FeedExp;
      // With six held one is fed and five stay; with five the pet goes without.
      if (feedAt <= this.now && this.held(food!) > KEPT_FOOD)
        await this.ask('/pets/feedingPet', { petId, food: { id: food, nums: 1 } });
      if (strokeAt <= this.now && !this.player.today[`stroke ${petId}`])
        await this.ask('/pets/strokePet', { petId, costType: CostType.FREE });
      if (findAt <= this.now && !this.player.today[`find ${petId}`])
        await this.ask('/pets/findPet', { petId, costType: CostType.FREE });
    }
  }

  /** Sends every performer on the stage, and collects what the last show brought. */
  async perform() {
    const { stage, employees } = this.player;
    if (this.held(ItemId.PERFORM_TICKET) > 0) {
      await this.ask('/gacha/gachaDraw', { id: 1, drawCount: Math.min(10, this.held(ItemId.PERFORM_TICKET)) });
    }
    // Shows run one after another: a start at 1000 with shows of 60 and 90 ends at 1150.
    const end = stage.shows.reduce((sum, { showTime }) => sum + showTime, stage.start);
    if (stage.shows.length && end <= this.now) await this.ask('/performV3/collect', { costType: CostType.FREE });
    // Read afresh, because collecting may have emptied the stage; shows that are still there block
    // a new start.
    if (this.player.stage.shows.length || !this.player.stage.programs.length) return;
    const actors = employees.filter(
      ({ staffId, SlotId }) => SlotId && this.tables.get('Staff', staffId)!.Class === StaffType.ACTOR,
    );
    const programs = this.player.stage.programs;
    // Cutting the actors to the number of programs keeps `programs[index]` defined: five actors
    // and three programs fill slots 1 to 3.
    const slotList = actors.slice(0, programs.length).map(({ uniqueId }, index) => ({
      id: index + 1,
      actorUniqueId: uniqueId,
      programId: programs[index]!.programId,
    }));
    if (slotList.length) await this.ask('/performV3/startPerformance', { slotList });
  }

  /** Packs the cheapest meal that the travel shop has for coins, and leaves. */
  async travel() {
    const { travel, shop } = this.player;
    if (travel && travel.arrival <= this.now) await this.ask('/travel/reward');
    if (this.player.travel) return;
    const isMeal = (id: number) => this.tables.get('Item', id)?.Type === ItemType.FOOD;
    let meal = Object.keys(this.player.bag)
      .map(Number)
      .find((id) => isMeal(id) && this.held(id) > 0);
    if (!meal) {
      // Goods missing from `travelGoods` are not on offer, and coins must exceed the price, not
      // just match it.
      const offer = this.tables.list('TravelShop').find(({ ID, BuyType, Price, NumMax, Rewards }) => {
        const isLeft = ID in shop.travelGoods && shop.travelGoods[ID]! < NumMax;
        return isLeft && BuyType === ShopBuyType.Coin && isMeal(Rewards[0]![0]!) && Price < this.held(ItemId.COIN);
      });
      if (!offer) return;
      await this.ask('/shop/buy', {
        type: ShopType.TRAVEL_GOODS,
        id: offer.ID,
        costType: CostType.FREE,
        rechargeId: 0,
      });
      meal = offer.Rewards[0]![0];
    }
    // A refused purchase leaves nothing in the bag, so no journey starts.
    if (this.held(meal!) > 0) await this.ask('/travel/start', { itemList: [meal, 0, 0] });
  }
}
