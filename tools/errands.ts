/*
 * Plays one player's side of the game by turning the player's state and the game tables into
 * requests. An errand reads the state, looks for a step that is allowed and affordable, and sends
 * it through `ask`. The answers to requests are ignored: what a request changed is read from the
 * player afterwards, so code after an `await` has to look at `this.player` again where it needs
 * the outcome. Nothing is remembered between calls, which lets a caller repeat an errand or change
 * the order of errands.
 */
import type { Tables } from '@/game/common/rows';
import { FuncId, FurnitureId, ItemId, ItemType, ShopBuyType, ShopType, type StaffType } from '@/game/common/vocabulary';
import type { Player } from '../server/player';
import { isOpen } from '../server/rules/functions';
import { FLOWERS_PER_PLOT } from '../server/rules/garden-record';
import type { TableStore } from '../server/tables';
import type { Turn } from '../server/turn';

type Ask = (path: string, body?: object) => Promise<unknown>;

/**
 * Goes out as `costType`, also with shop purchases, whose price is checked here against what the
 * player holds.
 */
const FREE = 0;
/**
 * The `costType` of a résumé list that is paid for, once the free ones of the day are used up.
 */
const COINS = 66;
/** Times its price that a player wants to keep after paying for a whim. */
const RICH = 60;
/**
 * Stands in for RICH when `hire` is given kinds of work: a list for 100 coins is then bought with
 * more than 400 in hand instead of more than 6000.
 */
const EAGER = 4;
/** The same for tokens and gems. */
const SPARE = 5;
/**
 * Shop type, its table, the item it is paid with, and the function that must be open. `as const`
 * keeps the table names literal, so that `list` can be called with them.
 */
const TOKEN_SHOPS = [
  [ShopType.CLOVER, 'ShopClover', ItemId.GARDEN_CURRENCY, FuncId.CLOVER_SHOP],
  [ShopType.LOVECOIN, 'ShopItemLoveCoin', ItemId.LOVE_COIN, FuncId.LOVE_COIN_SHOP],
  [ShopType.COLLECTIBLE, 'ShopItemTokenCoin', ItemId.COLLECTIBLE_COIN, FuncId.SHOP],
] as const;
/** Gardening level at which the court sends orders. */
const COURT_LEVEL = 3;
/** Of each kind, for the next order. */
const KEPT_FLOWERS = 5;
/** What collectibles and the best levels of dishes take. */
const LASTING: readonly number[] = [ItemId.COLLECTIBLE_COIN, ItemId.JIN_CHA_ZI, ItemId.JIN_FAN_WANG];
const INGREDIENTS = [ItemId.MEAT, ItemId.SEAFOOD, ItemId.VEGETABLE, ItemId.FRUITS];
/**
 * Both the cells opened in one go and the stamina that they take, so the two stay equal.
 */
const DIGS = 10;
const BOARD_CELLS = 36;
/**
 * Ids from this one to LAST_PROP, both included, are pieces that get used after they are dug up.
 */
const FIRST_PROP = 3;
const LAST_PROP = 7;
const OPEN = 3;
const CLEARED = 8;

/**
 * What a player does in the windows, as the requests that the windows send. Each errand does one thing, only when it can be done,
 * and tells whether it was.
 */
export class Errands {
  constructor(
    private readonly tables: TableStore,
    private readonly getPlayer: () => Player,
    private readonly ask: Ask,
    /** Seconds since 1970. */
    private readonly now: () => number,
  ) {}

  /**
   * Asks anew at each access, so that a read after a request doesn't rest on a record fetched
   * before it.
   */
  private get player() {
    return this.getPlayer();
  }

  /**
   * An item missing from the bag counts as 0, so callers can compare without a check.
   */
  held(item: number) {
    return this.player.bag[item] ?? 0;
  }

  /**
   * The cast passes off two fields as a whole Turn. The rule may read only `player` and `tables`;
   * anything else would be undefined here.
   */
  isOpen(func: number) {
    return isOpen({ player: this.player, tables: this.tables } as Turn, func);
  }

  /**
   * Gives the `true` that errands report. A request that rejects passes its error on to the caller
   * of the errand instead.
   */
  private async do(path: string, body = {}) {
    await this.ask(path, body);
    return true;
  }

  canStudy() {
    const kinds = INGREDIENTS.map((item) => this.held(item));
    // At least two kinds and three pieces in all: 2 meat and 1 fruit will do, while 3 meat, or 1
    // meat and 1 fruit, will not.
    return kinds.filter((nums) => nums > 0).length >= 2 && kinds.reduce((sum, nums) => sum + nums) >= 3;
  }

  /** Pays gems for the ingredients that a new dish lacks, out of the shop that feeds the pets. */
  async buyIngredients(keptGems: number) {
    const { dishes, level } = this.player;
    // Dishes of limited type and those above the player's level don't count, since buying for them
    // would lead to nothing yet.
    const isNew = ({ ID, LimitedType, Unlockrank }: Tables['Cookbook']) =>
      !LimitedType && Unlockrank <= level && !dishes.some(({ id }) => id === ID);
    if (this.canStudy() || !this.tables.list('Cookbook').some(isNew)) return false;
    // Sorted by what is held, fewest first, so the scarcest ingredient is bought. That also helps
    // towards the two kinds that `canStudy` wants.
    const [next] = this.tables
      .list('PetShop')
      .filter(({ BuyType, Rewards }) => BuyType === ShopBuyType.Gem && INGREDIENTS.includes(Rewards[0]![1]!))
      .sort((a, b) => this.held(a.Rewards[0]![1]!) - this.held(b.Rewards[0]![1]!));
    // `keptGems` must be left after paying: with a price of 20 and 100 to keep, it takes 120 gems.
    if (!next || this.held(ItemId.GEM) < next.Price + keptGems) return false;
    return this.do('/shop/buy', { type: next.ShopType, id: next.ID, costType: FREE, rechargeId: 0 });
  }

  /** Invents a dish out of three ingredients. */
  async study(room = 1) {
    return this.canStudy() && this.do('/cookbook/Study', { roomType: room });
  }

  /** Takes the next level of favour, and its reward, from a guest who likes the place. */
  async raiseGuest() {
    const { diners, level } = this.player;
    const guest = diners.find((diner) => {
      // The row depends on the guest's level and type. Where the table has none, the guest is
      // passed over; of those that qualify, the first in the list is taken.
      const row = this.tables.get('CustomerLikeV2', diner.level, this.tables.get('Customer', diner.id)!.Type);
      return row && level >= row.UnlockLv && diner.exp >= row.NeedLike;
    });
    if (!guest) return false;
    return this.do('/new_customer/upgrade', { id: guest.id, isMultipleRewards: false, costType: FREE });
  }

  /** Improves the dish that costs least. */
  async improveDish() {
    const steps = this.player.dishes.flatMap(({ id, level, exp }) => {
      const { Maxlevel } = this.tables.get('Cookbook', id)!;
      const { Cost, CostItems } = this.tables.get('CookbookLevel', id, level)!;
      const lacksItems = CostItems.some(([item, nums]) => this.held(item) < nums);
      // Experience already gained lowers the cost, but not below zero: 100 with 30 gained leaves
      // 70, with 120 gained 0. Dishes at their top level or short of items drop out here, so they
      // can't hide a dearer one that is possible.
      return level < Maxlevel && !lacksItems ? [{ id, cost: Math.max(0, Cost - exp) }] : [];
    });
    const next = least(steps, ({ cost }) => cost);
    const canPay = next !== undefined && this.held(ItemId.INSPIRATION) >= next.cost;
    return canPay && this.do('/cookbook/Upgrade', { cookbookId: next.id });
  }

  /** The pool holds nothing before its first interval is over, but gives a free portion each day. */
  async scoopIdeas() {
    const { inspiration, sinceMidnight } = this.player;
    const { Interval, UpgradeCost, UpgradeCost2 } = this.tables.get('InspirationLevel', inspiration.level)!;
    const isWorth = UpgradeCost[1]! <= this.held(UpgradeCost[0]!) && inspiration.exp >= UpgradeCost2;
    // The row of the next level must exist, or the pool is at its highest. This upgrade doesn't
    // end the errand; a portion may still be drawn below.
    if (isWorth && this.tables.get('InspirationLevel', inspiration.level + 1)) await this.ask('/inspirationV3/upgrade');
    // `Interval` is in minutes and the clock in seconds: an interval of 5 is over after 300
    // seconds.
    if (this.now() - inspiration.fillingSince >= Interval * 60)
      return this.do('/inspirationV3/drawStorageInspirationRewards');
    return (
      !sinceMidnight.quickReturn && this.do('/inspirationV3/drawQuickReturnRewards', { consumeType: 0, costType: FREE })
    );
  }

  /** One toy a day is free. */
  async drawToy() {
    // After the free draw each further one needs a lucky coin in the bag.
    if (this.player.today.freeDraw && !this.held(ItemId.LUCKY_COIN)) return false;
    await this.ask('/luckyGame/lotteryPools', { refresh: false, costType: FREE });
    return this.do('/luckyGame/lottery', { lotteryCount: 1 });
  }

  /**
   * Takes on who waits and is better than what the team has, else asks for new résumés. Whoever does the `wanted` work is taken
   * in any case, and waited for until there are coins enough.
   */
  async hire(...wanted: StaffType[]) {
    const { employees, headHunter, resumes, sinceMidnight } = this.player;
    const pool = this.tables.get('StaffPoolLevel', headHunter.level)!;
    for (const { isHired, baseInfo } of resumes) {
      // The last entry of `HireCost` is the price in coins.
      const price = this.tables.get('StaffQuality', baseInfo.staffId, baseInfo.quality)!.HireCost.at(-1)!;
      const slots = this.slotsFor(baseInfo.staffId);
      // A slot that nobody holds weighs 0, so an empty slot is chosen before any whose holder has
      // a score above that.
      const worst = least(slots, (slot) => employees.find(({ SlotId }) => SlotId === slot.ID)?.employeeScore ?? 0);
      const former = employees.find(({ SlotId }) => SlotId === worst?.ID);
      // A newcomer must beat the present holder by more than 15 percent: against a score of 200,
      // 230 is about the limit. For an empty slot any score above 0 is enough.
      const isBetter = worst && baseInfo.employeeScore > (former?.employeeScore ?? 0) * 1.15;
      const isWanted = wanted.includes(this.tables.get('Staff', baseInfo.staffId)!.Class);
      if (isHired || !(isBetter || isWanted)) continue;
      if (this.held(ItemId.COIN) < price) {
        // Leaving here keeps the list as it is. Going on could ask for new résumés further down
        // while the wanted person still waits for the coins.
        if (isWanted) return false;
        continue;
      }
      await this.ask('/new_employee/recruit', { uniqueId: baseInfo.uniqueId });
      const hired = this.player.employees.find(({ uniqueId }) => uniqueId === baseInfo.uniqueId);
      // Slot 0 means that the recruit has no place yet. The exchange is made only if the former
      // holder isn't at work, and `onDuty` comes before `dismiss`, so that the former one has left
      // the slot when let go.
      if (hired?.SlotId === 0 && former && isBetter && !former.isAtWork) {
        const places = { uniqueId: hired.uniqueId, uniqueIdOfReplaced: former.uniqueId, slotId: former.SlotId };
        await this.ask('/new_employee/onDuty', places);
        await this.ask('/new_employee/dismiss', { uniqueId: former.uniqueId });
      }
      // One person a call. `employees` and `resumes` were read before the recruiting, so further
      // choices would rest on an old team.
      return true;
    }
    // Without a third entry the price is infinite, which makes `isRipe` false. Otherwise more than
    // twice the price must be in hand: for 500 coins, more than 1000.
    const [, , upgradePrice = Number.POSITIVE_INFINITY] = pool.UpgradeCost;
    const isRipe = headHunter.exp >= pool.UpgradeResume && this.held(ItemId.COIN) > upgradePrice * 2;
    if (isRipe) return this.do('/new_employee/headHunterUpgrade');
    const isFree = (sinceMidnight.resumeFree ?? 0) < pool.DailyRefreshFree;
    const isCheap = pool.DailyRefreshCost[2]! * (wanted.length ? EAGER : RICH) < this.held(ItemId.COIN);
    if (isFree || isCheap) {
      const costType = isFree ? FREE : COINS;
      await this.ask('/new_employee/getOrRefreshResumeList', { isRefresh: true, costType, costItemId: 0 });
    }
    // A new list alone doesn't count as a hire; its résumés are weighed at the next call.
    return false;
  }

  /**
   * Slots where this person could work now. A slot tied to a piece of furniture needs that piece
   * at exactly the level named, and slots that depend on other staff are left out.
   */
  private slotsFor(staffId: number) {
    const { level, furniture } = this.player;
    return this.tables
      .list('StaffSlots')
      .filter(({ Staffs, UnlockLv, UnlockBuildingId: [piece, at], UnlockStaff, ChangeStaff }) => {
        const isBuilt = !piece || furniture.some((own) => own.id === piece && own.level === at);
        return Staffs.includes(staffId) && level >= UnlockLv && isBuilt && !UnlockStaff.length && !ChangeStaff;
      });
  }

  /** Trains whoever costs least. `purse` is what may be spent. */
  async train(purse: number) {
    const steps = this.player.employees.flatMap(({ uniqueId, staffId, quality, level, SlotId }) => {
      const { UpgradeCost } = this.tables.get('StaffLevel', staffId, quality, level)!;
      const lacksItems = UpgradeCost.slice(1).some(([, item, nums]) => this.held(item!) < nums!);
      // Staff without a slot and staff with no further level are skipped; the length is tested
      // before the first entry is read. That first entry holds the coins, the later ones the items
      // checked above.
      return SlotId && UpgradeCost.length && !lacksItems ? [{ uniqueId, price: UpgradeCost[0]![2]! }] : [];
    });
    const next = least(steps, ({ price }) => price);
    // Both limits hold: with a purse of 300 and 200 coins in the bag, at most 200 is spent.
    const canPay = next !== undefined && next.price <= Math.min(purse, this.held(ItemId.COIN));
    return canPay && this.do('/new_employee/upgrade', { uniqueId: next.uniqueId });
  }

  /** Opens ten cells of the research board and takes what lies there. A full turn finds a new board. */
  async digBoard() {
    const { stamina } = this.player.research;
    if (stamina < DIGS) return false;
    await this.ask('/chessboard/new', { refresh: false, isUseClientStamina: false, stamina: -1 });
    // The index is the place on the whole board, so it has to be taken before the opened cells are
    // dropped.
    const left = this.player.research.board.flatMap(({ id, status }, index) => (status === 0 ? [{ id, index }] : []));
    const cells = left.slice(0, DIGS);
    // Pieces and everything with a lower id are reported as cleared, the rest as open: id 7 gets
    // 8, id 9 gets 3.
    const chessboard = cells.map(({ id, index }) => ({ id, index, status: id <= LAST_PROP ? CLEARED : OPEN }));
    await this.ask('/chessboard/submitChess', { chessboard, stamina: stamina - DIGS, openCnt: DIGS });
    const found = cells.filter(({ id }) => id >= FIRST_PROP && id <= LAST_PROP).map(({ index }) => index);
    // Read again, because the submission before it has changed the stamina.
    const { stamina: rest } = this.player.research;
    if (found.length)
      await this.ask('/chessboard/useChessPiece', { useChessPieceIdList: found, stamina: rest, chessboard: [] });
    // With 10 or fewer closed cells before this dig none is left now, so a new board is due. With
    // 14, four remain and the board stays. A board of fewer than 36 cells is also replaced.
    if (left.length <= DIGS || this.player.research.board.length < BOARD_CELLS)
      await this.ask('/chessboard/new', { refresh: true, isUseClientStamina: false, stamina: -1 });
    return true;
  }

  /** Merges what the cheapest order of the harvest game asks for. */
  async harvest() {
    if (this.player.merge.stamina < 2) return false;
    // Without orders there is nothing to choose from, so they are fetched first and `merge` is
    // read afterwards.
    if (this.player.merge.tasks.length === 0) await this.ask('/mixGame/getProps');
    const { merge } = this.player;
    const orders = merge.tasks.map((id) => {
      const props = this.tables.get('MixGameTask', id)!.Condition;
      // Each level doubles the taps, as two of a kind merge into one: level 1 takes 1, level 3
      // takes 4, and an order for both takes 5.
      return {
        id,
        props,
        taps: props.reduce((sum, prop) => sum + 2 ** (this.tables.get('MixGame', prop)!.Level - 1), 0),
      };
    });
    const next = least(orders, ({ taps }) => taps);
    if (!next || merge.stamina < next.taps) return false;
    const stamina = merge.stamina - next.taps;
    const submitProps = next.props.map((id, index) => ({ id, index, time: 0 }));
    // Both requests carry the same remaining stamina: 12 less 5 taps is 7. The props are handed in
    // before the reward is asked for.
    await this.ask('/mixGame/submitProps', { submitProps, stamina, clickCnt: next.taps });
    return this.do('/mixGame/getTaskRewards', { taskId: next.id, submitProps: [], stamina });
  }

  /** Harvests what the warehouse can hold, brings it to whoever asks, and plants anew. */
  async garden() {
    let harvested = false;
    // A full warehouse can cut a harvest short. Delivering and selling make room, so reaping is
    // tried again until nothing ripe fits or is left.
    while (await this.reap()) {
      harvested = true;
      await this.deliverFlowers();
      await this.sellFlowers();
    }
    await this.growFlowers();
    // New flowers are set only after a harvest, while the growing above takes place in any case.
    return harvested && this.plant();
  }

  private async reap() {
    const { garden, bag } = this.player;
    const isFlower = (id: string) => this.tables.get('Item', Number(id))?.Type === ItemType.FLOWER;
    // All kinds share the warehouse, so their numbers are added up. Bag keys are strings and must
    // become numbers for the table.
    const held = Object.entries(bag).reduce((sum, [id, nums]) => (isFlower(id) ? sum + nums : sum), 0);
    const room = this.tables.get('GardenV2FlowerWHLevel', garden.houseLevel)!.BoxHave - held;
    // Requests count lands and plots from 1, arrays from 0.
    const ripe = garden.lands.flatMap(({ isOpen, plots }, land) =>
      plots.flatMap(({ flowerId, bloomAt }, plot) =>
        isOpen && flowerId && bloomAt <= this.now() ? [{ landId: land + 1, plotId: plot + 1 }] : [],
      ),
    );
    // Rounded down, so that a plot is reaped only when its whole yield fits.
    const landPlotIdInfos = ripe.slice(0, Math.floor(room / FLOWERS_PER_PLOT));
    return landPlotIdInfos.length > 0 && this.do('/gardenV2/reapFlower', { landPlotIdInfos });
  }

  private async deliverFlowers() {
    const { garden } = this.player;
    // Looks into the bag at each call, so flowers given to one order are no longer counted for the
    // next.
    const hasAll = (wanted: readonly (readonly number[])[]) =>
      wanted.every(([item, nums]) => this.held(item!) >= nums!);
    // Loops over a copy, since the requests inside may change the list. The renaming gives the
    // field the spelling under which both requests send it.
    for (const { isUnlock, orderUniqueId: ordorderUniqueId, cfgId, status } of [...garden.vases]) {
      if (!isUnlock || !cfgId || status || !hasAll(this.tables.get('GardenV2FlowerTask', cfgId)!.Condition)) continue;
      await this.ask('/gardenV2/stickFlower', { ordorderUniqueId });
      await this.ask('/gardenV2/stickFlowerRewards', { ordorderUniqueId });
    }
    for (const { orderUniqueId, cfgId } of [...garden.phoneOrders]) {
      const { Condition } = this.tables.get('GardenV2PhoneFlowerTask', cfgId)!;
      if (hasAll(Condition)) await this.ask('/gardenV2/submitPhoneOrder', { orderUniqueId });
    }
    if (garden.level < COURT_LEVEL) return;
    for (const { orderUniqueId, orderId, status } of [...garden.court.orders]) {
      const { Condition } = this.tables.get('GardenV2CourtOrderTask', orderId)!;
      if (!status && hasAll(Condition)) await this.ask('/gardenV2/commitCourtOrder', { orderUniqueId });
    }
    const ladder = this.tables.get('GardenV2CourtOrderGift', garden.court.level)!;
    // Counts the steps of favour reached: with steps at 100, 200, 300 and 400, a favour of 250
    // makes two due. The reward is asked for if fewer have been drawn.
    const due = [ladder.ExpA, ladder.ExpB, ladder.ExpC, ladder.ExpD].filter((exp) => exp <= garden.court.favour);
    if (due.length > garden.court.drawn.length) await this.ask('/gardenV2/drawFavorabilityReward');
  }

  async plant() {
    const { garden } = this.player;
    const free = garden.lands.flatMap(({ isOpen, plots }, land) =>
      plots.flatMap(({ flowerId }, plot) => (isOpen && !flowerId ? [{ landId: land + 1, plotId: plot + 1 }] : [])),
    );
    if (!free.length) return false;
    // Sorts a copy, as `sort` would otherwise reorder the player's own list.
    const scarce = [...garden.flowers].sort((a, b) => this.flowersOf(a) - this.flowersOf(b));
    for (const [index, flowerId] of scarce.entries()) {
      // Deals the plots out in turn, beginning with the scarcest flower: of 5 plots and 2 kinds,
      // the first gets places 0, 2 and 4, the second 1 and 3. With fewer plots than kinds, the
      // most plentiful go without.
      const landPlotIdInfos = free.filter((_, place) => place % scarce.length === index);
      if (landPlotIdInfos.length)
        await this.ask('/gardenV2/plantFlower', { flowerId, landPlotIdInfos, operatorUniqueId: 0 });
    }
    return true;
  }

  private flowersOf(flower: number) {
    return this.held(this.tables.get('GardenV2Flower', flower)!.FlowerRipe);
  }

  private async growFlowers() {
    const { garden, level } = this.player;
    const { GradenGrade, UnlockLv } = this.tables.get('GardenV2LevelWeight', garden.level)!;
    const [, planks, count] = this.tables.get('GardenV2FlowerWHLevel', garden.houseLevel)!.UpCost;
    // A row without an item to pay with has nothing to upgrade to, and is passed over.
    if (planks && this.held(planks) >= count!) await this.ask('/gardenV2/upgradeGardenHouse');
    const isRipe = GradenGrade > 0 && level >= UnlockLv && this.held(ItemId.GARDEN_VALUE) >= GradenGrade;
    if (isRipe) await this.ask('/gardenV2/horticultureUpgrade');
    // Read after the upgrades, which may have changed the garden.
    const { growing, cultivable } = this.player.garden;
    if (growing.flowerId && growing.readyAt <= this.now()) await this.ask('/gardenV2/collectFlowerSeed');
    const next = cultivable.find((id) =>
      this.tables.get('GardenV2Flower', id)!.NeedItem.every(([item, nums]) => this.held(item) >= nums),
    );
    // Looks once more, because a seed collected just above has to have left the place empty before
    // another can start.
    if (next && !this.player.garden.growing.flowerId)
      await this.ask('/gardenV2/cultivateFlowerSeed', { flowerSeedId: next });
  }

  /** Makes room in a warehouse that is half full. */
  private async sellFlowers() {
    // Goes by each kind, not by the total: of 12 flowers of a kind 7 are sold, and a kind with 5
    // or fewer is left alone.
    const flowers = Object.entries(this.player.bag).filter(
      ([id, nums]) => nums > KEPT_FLOWERS && this.tables.get('Item', Number(id))?.Type === ItemType.FLOWER,
    );
    const sellFlowers = flowers.map(([id, nums]) => ({ flowerId: Number(id), sellNum: nums - KEPT_FLOWERS }));
    if (sellFlowers.length) await this.ask('/gardenV2/sellFlower', { sellFlowers });
  }

  /** Feeds and strokes every pet that waits for it, and plays with it. */
  async carePets() {
    for (const { petId, feedAt, strokeAt, findAt } of [...this.player.pets]) {
      // A pet with no entry in `FeedExp` gets food 0 instead of failing here.
      const [[food] = [0]] = this.tables.get('Pet', petId)!.FeedExp;
      if (feedAt <= this.now() && this.held(food!) > 5)
        await this.ask('/pets/feedingPet', { petId, food: { id: food } });
      // The time alone isn't enough: the mark under `stroke` and the pet's id limits this to once
      // a day. Finding works likewise.
      if (strokeAt <= this.now() && !this.player.today[`stroke ${petId}`])
        await this.ask('/pets/strokePet', { petId, costType: FREE });
      if (findAt <= this.now() && !this.player.today[`find ${petId}`])
        await this.ask('/pets/findPet', { petId, costType: FREE });
    }
  }

  /** Sends every performer on the stage, and collects what the last show brought. */
  async perform() {
    const { stage, employees } = this.player;
    if (this.held(ItemId.PERFORM_TICKET) > 0) {
      // Ten draws at most in one request: 14 tickets give 10 now and leave 4.
      await this.ask('/gacha/gachaDraw', { id: 1, drawCount: Math.min(10, this.held(ItemId.PERFORM_TICKET)) });
    }
    // Shows run one after another, so their lengths add up: a start at 1000 with shows of 60 and
    // 90 seconds ends at 1150.
    const end = stage.shows.reduce((sum, { showTime }) => sum + showTime, stage.start);
    if (stage.shows.length && end <= this.now()) await this.ask('/performV3/collect', { costType: FREE });
    // Shows still listed after the collecting are running, and a new performance has to wait.
    if (this.player.stage.shows.length || !this.player.stage.programs.length) return;
    const actors = employees.filter(({ staffId, SlotId }) => SlotId && this.tables.get('Staff', staffId)!.Class === 8);
    const programs = this.player.stage.programs;
    // Pairs performers and programmes by position, so the shorter list decides: 5 performers and 3
    // programmes fill three places, numbered from 1.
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
    if (travel && travel.arrival <= this.now()) await this.ask('/travel/reward');
    // Whoever is still away after the reward was asked for can't leave again.
    if (this.player.travel) return;
    const isMeal = (id: number) => this.tables.get('Item', id)?.Type === ItemType.FOOD;
    let meal = Object.keys(this.player.bag)
      .map(Number)
      .find((id) => isMeal(id) && this.held(id) > 0);
    if (!meal) {
      // The first row of the table that fits is taken. It must be on offer, not yet bought up, and
      // cost less than the coins in hand.
      const offer = this.tables.list('TravelShop').find(({ ID, BuyType, Price, NumMax, Rewards }) => {
        const isLeft = ID in shop.travelGoods && shop.travelGoods[ID]! < NumMax;
        return isLeft && BuyType === 2 && isMeal(Rewards[0]![0]!) && Price < this.held(ItemId.COIN);
      });
      if (!offer) return;
      await this.ask('/shop/buy', { type: ShopType.TRAVEL_GOODS, id: offer.ID, costType: FREE, rechargeId: 0 });
      meal = offer.Rewards[0]![0];
    }
    // Looks into the bag again, so that the trip starts only if the purchase really brought the
    // meal.
    if (this.held(meal!) > 0) await this.ask('/travel/start', { itemList: [meal, 0, 0] });
  }

  /**
   * Buys what the shops for clovers, love coins and collectible coins sell once only: people, dishes, flowers, collectibles,
   * and the second piece that a collectible needs to ascend. What is left over makes collectibles and dishes better.
   */
  async buyTreasures() {
    const { level, ever, collectibles } = this.player;
    // A collectible not yet owned needs one of its item; an owned one needs it only if the cost of
    // its next level names it. A piece already in the bag means that nothing has to be bought.
    const isMissing = ({ ID, ItemId: item }: Tables['Collection']) => {
      const own = collectibles.find(({ collectionId }) => collectionId === ID);
      const { UpgradeCost } = own
        ? this.tables.get('CollectionLevel', ID, own.quality, own.level)!
        : { UpgradeCost: [[item, 1]] };
      return !this.held(item) && UpgradeCost.some(([needed]) => needed === item);
    };
    const isTreasure = (type: ShopType, { ID, Rewards }: { ID: number; Rewards: number[][] }) => {
      const collectible = this.tables.list('Collection').find(({ ItemId: item }) => item === Rewards[0]![1]);
      // Collectibles are judged by need, everything else by the lasting mark that it was bought
      // from this shop.
      return collectible ? isMissing(collectible) : !ever[`bought ${type} ${ID}`];
    };
    for (const [type, table, currency, func] of TOKEN_SHOPS) {
      // The shop for collectible coins waits until one collectible is at its highest level.
      if (!this.isOpen(func) || (type === ShopType.COLLECTIBLE && !this.hasPerfectCollectible())) continue;
      const open = this.tables.list(table).filter(({ UnlockLv }) => UnlockLv <= level);
      const treasures = open.filter((row) => row.BuyLimitType === 1 && isTreasure(type, row));
      const spares = open.filter(({ BuyLimitType, Rewards }) => BuyLimitType > 1 && LASTING.includes(Rewards[0]![1]!));
      // Spares come into question only when no treasure is left. A treasure that is still too dear
      // blocks them, so the tokens are saved: with 200 in hand and a treasure at 300, nothing is
      // bought.
      const wishes = (treasures.length ? treasures : spares).filter(({ Price }) => Price <= this.held(currency));
      const purse = this.held(currency);
      for (const { ID } of wishes) {
        // What is sold out for today is refused.
        if (this.held(currency) === purse) await this.ask('/shop/buy', { type, id: ID, costType: FREE, rechargeId: 0 });
      }
    }
    // Holdings are read after the purchases, so a piece bought just now can be activated in the
    // same call.
    const isNew = ({ ID, ItemId }: { ID: number; ItemId: number }) =>
      this.held(ItemId) > 0 && !collectibles.some(({ collectionId }) => collectionId === ID);
    const found = this.tables.list('Collection').find(isNew);
    if (found) await this.ask('/collection/activate', { collectionId: found.ID });
  }

  private hasPerfectCollectible() {
    return this.player.collectibles.some(({ collectionId, quality, level }) => {
      // An empty cost marks the highest level.
      return this.tables.get('CollectionLevel', collectionId, quality, level)!.UpgradeCost.length === 0;
    });
  }

  /** Takes from the goods of the day whatever costs next to nothing to somebody who has saved so many gems. */
  async buyGoods() {
    for (const id of Object.keys(this.player.shop.goods).map(Number)) {
      const { BuyType, Price, NumMax } = this.tables.get('ShopItem', id)!;
      const isLeft = this.player.shop.goods[id]! < NumMax;
      // Gems are counted anew for each article, so earlier purchases reduce what the next may
      // cost: a price of 20 needs 100 gems at that moment.
      if (BuyType === ShopBuyType.Gem && isLeft && Price * SPARE <= this.held(ItemId.GEM)) {
        await this.ask('/shop/buy', { type: ShopType.GOODS, id, costType: FREE, rechargeId: 0 });
      }
    }
  }

  /** Lands open with their piece; the garden begins with the first. */
  get firstLandIsOpen() {
    return this.player.furniture.some(({ id }) => id === FurnitureId.FARMLAND_BEGIN);
  }
}

/**
 * The entry with the lowest weight, the earlier one on a tie, and undefined for an empty list.
 * Entries must be truthy, as `best` is tested that way: a 0 in the list would be taken for no
 * entry at all.
 */
function least<T>(list: readonly T[], weigh: (entry: T) => number): T | undefined {
  return list.reduce<T | undefined>((best, entry) => (best && weigh(best) <= weigh(entry) ? best : entry), undefined);
}
