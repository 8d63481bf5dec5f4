import { CostType } from '@/game/common/cost-type';
import type { Tables } from '@/game/common/rows';
import { ItemId, ShopBuyType } from '@/game/common/vocabulary';
import { Errands, least } from './errands';

const INGREDIENTS = [ItemId.MEAT, ItemId.SEAFOOD, ItemId.VEGETABLE, ItemId.FRUITS];
const DIGS = 10;
const BOARD_CELLS = 36;
const FIRST_PROP = 3;
const LAST_PROP = 7;
const OPEN = 3;
const CLEARED = 8;
const OPEN_PROP = 4;

/** Dishes, who likes them, and the games that bring what they are made of. */
export class KitchenErrands extends Errands {
  canStudy() {
    const kinds = INGREDIENTS.map((item) => this.held(item));
    return kinds.filter((nums) => nums > 0).length >= 2 && kinds.reduce((sum, nums) => sum + nums) >= 3;
  }

  /** Pays gems for the ingredients that a new dish lacks, out of the shop that feeds the pets. */
  async buyIngredients(keptGems: number) {
    const { dishes, level } = this.player;
    const isNew = ({ ID, LimitedType, Unlockrank }: Tables['Cookbook']) =>
      !LimitedType && Unlockrank <= level && !dishes.some(({ id }) => id === ID);
    if (this.canStudy() || !this.tables.list('Cookbook').some(isNew)) return false;
    const [next] = this.tables
      .list('PetShop')
      .filter(({ BuyType, Rewards }) => BuyType === ShopBuyType.Gem && INGREDIENTS.includes(Rewards[0]![1]!))
      .sort((a, b) => this.held(a.Rewards[0]![1]!) - this.held(b.Rewards[0]![1]!));
    if (!next || this.held(ItemId.GEM) < next.Price + keptGems) return false;
    return this.do('/shop/buy', { type: next.ShopType, id: next.ID, costType: CostType.FREE, rechargeId: 0 });
  }

  /** Invents a dish out of three ingredients. */
  async study(room = 1) {
    return this.canStudy() && this.do('/cookbook/Study', { roomType: room });
  }

  /** Takes the next level of favour, and its reward, from a guest who likes the place. */
  async raiseGuest() {
    const { diners, level } = this.player;
    const guest = diners.find((diner) => {
      const row = this.tables.get('CustomerLikeV2', diner.level, this.tables.get('Customer', diner.id)!.Type);
      return row && level >= row.UnlockLv && diner.exp >= row.NeedLike;
    });
    if (!guest) return false;
    return this.do('/new_customer/upgrade', { id: guest.id, isMultipleRewards: false, costType: CostType.FREE });
  }

  /** Improves the dish that costs least, or only the favourite one. */
  async improveDish(favourite?: number) {
    const dishes = this.player.dishes.filter(({ id }) => !favourite || id === favourite);
    const steps = dishes.flatMap(({ id, level, exp }) => {
      const { Maxlevel } = this.tables.get('Cookbook', id)!;
      const { Cost, CostItems } = this.tables.get('CookbookLevel', id, level)!;
      const lacksItems = CostItems.some(([item, nums]) => this.held(item) < nums);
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
    if (isWorth && this.tables.get('InspirationLevel', inspiration.level + 1)) await this.ask('/inspirationV3/upgrade');
    if (this.now - inspiration.fillingSince >= Interval * 60)
      return this.do('/inspirationV3/drawStorageInspirationRewards');
    return (
      !sinceMidnight.quickReturn &&
      this.do('/inspirationV3/drawQuickReturnRewards', { consumeType: 0, costType: CostType.FREE })
    );
  }

  /** Draws today's free toy. */
  async drawToy() {
    if (this.player.today.freeDraw && !this.held(ItemId.LUCKY_COIN)) return false;
    await this.ask('/luckyGame/lotteryPools', { refresh: false, costType: CostType.FREE });
    return this.do('/luckyGame/lottery', { lotteryCount: 1 });
  }

  /** Opens ten cells of the research board and takes what lies there. A full turn finds a new board. */
  async digBoard() {
    const { stamina } = this.player.research;
    if (stamina < DIGS) return false;
    await this.ask('/chessboard/new', { refresh: false, isUseClientStamina: false, stamina: -1 });
    const left = this.player.research.board.flatMap(({ id, status }, index) => (status === 0 ? [{ id, index }] : []));
    const cells = left.slice(0, DIGS);
    const chessboard = cells.map(({ id, index }) => ({ id, index, status: id <= LAST_PROP ? CLEARED : OPEN }));
    await this.ask('/chessboard/submitChess', { chessboard, stamina: stamina - DIGS, openCnt: DIGS });
    const found = cells.filter(({ id }) => id >= FIRST_PROP && id <= LAST_PROP).map(({ index }) => index);
    const { stamina: rest } = this.player.research;
    if (found.length)
      await this.ask('/chessboard/useChessPiece', { useChessPieceIdList: found, stamina: rest, chessboard: [] });
    if (left.length <= DIGS || this.player.research.board.length < BOARD_CELLS)
      await this.ask('/chessboard/new', { refresh: true, isUseClientStamina: false, stamina: -1 });
    return true;
  }

  /** Opens the chests of the harvest game whose time has come, and lets those that wait take their places. */
  async openChests() {
    const { props, stamina } = this.player.merge;
    for (const prop of props) {
      if (!prop || this.now < prop.time + this.tables.get('MixGame', prop.id)!.Countdown) continue;
      await this.ask('/mixGame/operate', { operateType: OPEN_PROP, oldIndex: prop.index, submitProps: [], stamina });
    }
    await this.ask('/mixGame/getProps');
  }

  /** Merges what the cheapest order of the harvest game asks for. */
  async harvest() {
    if (this.player.merge.stamina < 2) return false;
    if (this.player.merge.tasks.length === 0) await this.ask('/mixGame/getProps');
    const { merge } = this.player;
    const orders = merge.tasks.map((id) => {
      const props = this.tables.get('MixGameTask', id)!.Condition;
      return {
        id,
        props,
        taps: props.reduce((sum, prop) => sum + 2 ** (this.tables.get('MixGame', prop)!.Level - 1), 0),
      };
    });
    const next = least(orders, ({ taps }) => taps);
    if (!next || merge.stamina < next.taps) return false;
    const stamina = merge.stamina - next.taps;
    const free = merge.props.flatMap((prop, index) => (prop ? [] : [index]));
    const submitProps = next.props.map((id, place) => ({ id, index: free[place]!, time: 0 }));
    await this.ask('/mixGame/submitProps', { submitProps, stamina, clickCnt: next.taps });
    return this.do('/mixGame/getTaskRewards', { taskId: next.id, submitProps: [], stamina });
  }
}
