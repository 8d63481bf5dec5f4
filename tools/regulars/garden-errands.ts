/*
 * Runs the garden from ripe plots to new seeds, with garden as the main entry. Harvesting
 * alternates with delivering and selling, because the room in the warehouse limits how many plots
 * can be reaped. Upgrades and the greenhouse follow, then the free plots are planted. If cans make
 * young flowers bloom, a second harvest and planting come after. The steps read the player's state
 * and the clock through the base class, and plotsWhere gives them the plot addresses that the
 * requests need.
 */
import type { Plot } from '@server/player';
import { FLOWERS_PER_PLOT } from '@server/rules/garden-record';
import { FurnitureId, ItemId, ItemType } from '@/game/common/vocabulary';
import { Errands } from './errands';

/** Gardening level at which the court sends orders. */
const COURT_LEVEL = 3;
/** Flowers of each kind that are kept for the next order. */
const KEPT_FLOWERS = 5;

/** Flowers from the seed to whoever asks for them. */
export class GardenErrands extends Errands {
  /** Lands open with their piece; the garden begins with the first. */
  get firstLandIsOpen() {
    return this.player.furniture.some(({ id }) => id === FurnitureId.FARMLAND_BEGIN);
  }

  /** Harvests what the warehouse can hold, brings it to whoever asks, and plants anew. */
  async garden() {
    const harvested = await this.harvest();
    await this.growFlowers();
    await this.plant();
    // Watering comes after planting, so that fresh seeds can get cans too. The returned value
    // tells only about the first harvest, not this second one.
    if (await this.water()) {
      await this.harvest();
      await this.plant();
    }
    return harvested;
  }

  private async harvest() {
    let harvested = false;
    // Each round reaps what fits, then delivers and sells to make room for the next. It ends when
    // nothing can be reaped or the server refuses.
    while (await this.reap()) {
      harvested = true;
      await this.deliverFlowers();
      await this.sellFlowers();
    }
    return harvested;
  }

  /** Lets everything bloom at once for which there are cans. */
  private async water() {
    const young = this.plotsWhere(({ flowerId, bloomAt }) => flowerId > 0 && bloomAt > this.now);
    // One can is counted per plot, so three cans and five young plots speed up the first three.
    const accelerateList = young.slice(0, this.held(ItemId.GROWING_UP)).map((plot) => ({ landPlotIdInfo: plot }));
    const itemId = ItemId.GROWING_UP;
    return accelerateList.length > 0 && this.do('/gardenV2/accelerateFlowerGrow', { itemId, accelerateList });
  }

  private async reap() {
    const { garden, bag } = this.player;
    const isFlower = (id: string) => this.tables.get('Item', Number(id))?.Type === ItemType.FLOWER;
    const held = Object.entries(bag).reduce((sum, [id, nums]) => (isFlower(id) ? sum + nums : sum), 0);
    // All flower items in the bag share one capacity, whatever their kind.
    const room = this.tables.get('GardenV2FlowerWHLevel', garden.houseLevel)!.BoxHave - held;
    const ripe = this.plotsWhere(({ flowerId, bloomAt }) => flowerId > 0 && bloomAt <= this.now);
    // Only whole plots are reaped. If a plot gave 4 flowers, room for 10 would allow two plots.
    const landPlotIdInfos = ripe.slice(0, Math.floor(room / FLOWERS_PER_PLOT));
    return landPlotIdInfos.length > 0 && this.do('/gardenV2/reapFlower', { landPlotIdInfos });
  }

  private async deliverFlowers() {
    const { garden } = this.player;
    const hasAll = (wanted: readonly (readonly number[])[]) =>
      wanted.every(([item, nums]) => this.held(item!) >= nums!);
    // The loops run over copies, so a request that changes the player's lists does not disturb
    // them. Stock is looked up again for each order.
    for (const { isUnlock, orderUniqueId: ordorderUniqueId, cfgId, status } of [...garden.vases]) {
      if (!isUnlock || !cfgId || status || !hasAll(this.tables.get('GardenV2FlowerTask', cfgId)!.Condition)) continue;
      // The vase has to be filled before its reward is asked for, and both requests name the same
      // order.
      await this.ask('/gardenV2/stickFlower', { ordorderUniqueId });
      await this.ask('/gardenV2/stickFlowerRewards', { ordorderUniqueId });
    }
    for (const { orderUniqueId, cfgId } of [...garden.phoneOrders]) {
      const { Condition } = this.tables.get('GardenV2PhoneFlowerTask', cfgId)!;
      if (hasAll(Condition)) await this.ask('/gardenV2/submitPhoneOrder', { orderUniqueId });
    }
    // Below this level the favour gifts further down are skipped as well, not just the orders.
    if (garden.level < COURT_LEVEL) return;
    for (const { orderUniqueId, orderId, status } of [...garden.court.orders]) {
      const { Condition } = this.tables.get('GardenV2CourtOrderTask', orderId)!;
      if (!status && hasAll(Condition)) await this.ask('/gardenV2/commitCourtOrder', { orderUniqueId });
    }
    const ladder = this.tables.get('GardenV2CourtOrderGift', garden.court.level)!;
    // Counts the thresholds reached. With favour past two of the four and one gift drawn, 2 > 1
    // and the reward is asked for.
    const due = [ladder.ExpA, ladder.ExpB, ladder.ExpC, ladder.ExpD].filter((exp) => exp <= garden.court.favour);
    if (due.length > garden.court.drawn.length) await this.ask('/gardenV2/drawFavorabilityReward');
  }

  async plant() {
    const free = this.plotsWhere(({ flowerId }) => !flowerId);
    if (!free.length) return false;
    // Sorted in a copy, since sort would reorder the player's own list. The kind with the fewest
    // ripe flowers in the bag comes first.
    const scarce = [...this.player.garden.flowers].sort((a, b) => this.flowersOf(a) - this.flowersOf(b));
    for (const [index, flowerId] of scarce.entries()) {
      // Deals the free plots out in turn: with five plots and two kinds, the scarcer gets places
      // 0, 2 and 4, the other 1 and 3. With more kinds than plots, the most plentiful go without.
      const landPlotIdInfos = free.filter((_, place) => place % scarce.length === index);
      if (landPlotIdInfos.length)
        await this.ask('/gardenV2/plantFlower', { flowerId, landPlotIdInfos, operatorUniqueId: 0 });
    }
    return true;
  }

  /** Addresses of plots on open lands. */
  private plotsWhere(isMeant: (plot: Plot) => boolean) {
    // Ids count from 1, so the third plot of the first land is landId 1, plotId 3. Closed lands
    // are dropped inside the callback, because filtering them out beforehand would shift the
    // numbers of the lands behind them.
    return this.player.garden.lands.flatMap(({ isOpen, plots }, land) =>
      plots.flatMap((plot, index) => (isOpen && isMeant(plot) ? [{ landId: land + 1, plotId: index + 1 }] : [])),
    );
  }

  private flowersOf(flower: number) {
    // The bag holds the ripe flower under an item id of its own, not under the id of the kind.
    return this.held(this.tables.get('GardenV2Flower', flower)!.FlowerRipe);
  }

  private async growFlowers() {
    const { garden, level } = this.player;
    const { GradenGrade, UnlockLv } = this.tables.get('GardenV2LevelWeight', garden.level)!;
    // The first entry of UpCost is skipped; the next two are the item and its amount. An empty
    // cost leaves planks undefined, and no upgrade is asked for.
    const [, planks, count] = this.tables.get('GardenV2FlowerWHLevel', garden.houseLevel)!.UpCost;
    if (planks && this.held(planks) >= count!) await this.ask('/gardenV2/upgradeGardenHouse');
    // A GradenGrade of 0 means no further level here. UnlockLv is compared with the player's
    // level, not the garden's.
    const isRipe = GradenGrade > 0 && level >= UnlockLv && this.held(ItemId.GARDEN_VALUE) >= GradenGrade;
    if (isRipe) await this.ask('/gardenV2/horticultureUpgrade');
    await this.cultivate();
  }

  /** Takes the new kind of seed out of the greenhouse, and begins with the next. */
  private async cultivate() {
    const { growing } = this.player.garden;
    // A flowerId of 0 means an empty greenhouse, which goes straight on to choosing a seed.
    if (growing.flowerId && growing.readyAt > this.now) return;
    if (growing.flowerId) await this.ask('/gardenV2/collectFlowerSeed');
    // Takes the first affordable kind in list order, read after the collecting. A kind that needs
    // no items counts as affordable.
    const flowerSeedId = this.player.garden.cultivable.find((id) =>
      this.tables.get('GardenV2Flower', id)!.NeedItem.every(([item, nums]) => this.held(item) >= nums),
    );
    if (flowerSeedId) await this.ask('/gardenV2/cultivateFlowerSeed', { flowerSeedId });
  }

  /** Sells what the next orders will not need. */
  private async sellFlowers() {
    // Of 12 flowers 7 are sold; a kind with 5 or fewer is left alone.
    const flowers = Object.entries(this.player.bag).filter(
      ([id, nums]) => nums > KEPT_FLOWERS && this.tables.get('Item', Number(id))?.Type === ItemType.FLOWER,
    );
    const sellFlowers = flowers.map(([id, nums]) => ({ flowerId: Number(id), sellNum: nums - KEPT_FLOWERS }));
    if (sellFlowers.length) await this.ask('/gardenV2/sellFlower', { sellFlowers });
  }
}
