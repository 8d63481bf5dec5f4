/*
 * Runs the grid, stamina and tasks of a merging game: moves, merges and new props change the local
 * grid at once, while opening, deleting, claiming and chests wait for a reply. After the first
 * load, requests carry the cells that differ from _pervProps, the copy of what was last told.
 * decide locks canOperate around a request whose reply changes the grid; submit reports without
 * that lock. Assigning agentProp hands a new record to the window, while gems and finished
 * requests reach it through callbacks.
 */
import { Configs } from '@/game/common/configs';
import { GameConfigUtil } from '@/game/common/game-config';
import { I18n } from '@/game/common/i18n';
import type { MixProp, Progress, RewardChangeInfo } from '@/game/common/records';
import { AdConfigId, ItemId, QuickShopType, RedDotNames, ShopVipIds } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { ShopModel } from '@/models/shop/shop-model';
import { offerQuickShop } from '@/services/offer-quick-shop';
import { DouyinFeedType, PromptUtil } from '@/services/prompt-util';
import { UIKitchenGameController } from '@/ui/widgets/ui-kitchen-game-controller';
import { freeCells, type Grid, holds, merge, nextLevel, type PropRow, put, swap, tapsFor } from './grid';
import { firstOf, OperateType, PropType, propRow } from './merge-vocabulary';

export interface TaskInfo {
  id: number;
  isGet: boolean;
}

/** Shows a gem that has dropped out of a cell. */
export type OnGem = (from: number, gem: MixProp) => void;
export type OnOpened = (cell: number) => void;
/**
 * Called when the task has left tasks but before next is added; the window tells claimed cards
 * from open ones by that.
 */
export type OnClaimed = (taskId: number, next: TaskInfo, deleted: readonly { index: number; id: number }[]) => void;

/** Percent, when a card's props are made at once. */
const COMPOSE_GEM_RATE = 33;

/**
 * The merge game. Moves are made here and reported later; cards, prizes and new cards are the server's. The window shares the
 * records of the props.
 */
export class UIMixGameController extends UIKitchenGameController {
  tasks: TaskInfo[] = [];
  props: Grid = [];
  elemList: Progress[] = [];
  /** Made a moment ago. */
  agentProp: MixProp | null = null;
  /** False while the server decides something. */
  canOperate = false;

  protected override readonly staminaItem = ItemId.MIX_GAME_STAMINA;
  protected override readonly staminaDot = RedDotNames.STUDY_MIX_GAME;
  /** The grid as the server has been told; empty when it may not have heard. */
  private _pervProps: Grid = [];
  /** Stamina spent that the server has not heard of. */
  private _genPropCount = 0;

  override listNotificationInterests() {
    return [
      { eventType: 'gen_prop', handler: this.onBtnGenPropClicked },
      { eventType: 'operate', handler: this.onBtnOperateClicked },
      { eventType: 'task', handler: this.onBtnTaskClicked },
      { eventType: 'one_key_componse', handler: this.onOneKeyComponseCliked },
      { eventType: 'buy_stamina', handler: this.onBtnAdStaminaClicked },
    ];
  }

  override onShow() {
    super.onShow();
    this.maxStamina = GameConfigUtil.mixGameMaxStamina;
    this.tasks = [];
    this.props = [];
    this.agentProp = null;
    this._genPropCount = 0;
    return this.load();
  }

  /**
   * An undefined reply leaves canOperate false; null sets it to true with the empty lists from
   * onShow.
   */
  private async load() {
    this.canOperate = false;
    const reply = await this.ask(() => NetRequest.getInstance().reqMixGameGetProps());
    if (reply === undefined) return;
    if (reply) {
      this.stamina = reply.stamina;
      this.maxStamina = reply.staminaCap;
      this.staminaSince = reply.staminaRefreshTime;
      // A recovery rate of 20 leaves a share of 0.8, so an interval of 300 becomes 240. At a rate
      // of 100 the share is 0 and the interval is held at 1.
      const share = (100 - reply.staminaRecoveryRate) / 100;
      this.staminaInterval = Math.max(1, Math.floor(GameConfigUtil.mixGameStaminaRecoverInterval * share));
      this.tasks = reply.tasks;
      this.props = reply.props;
      this.elemList = reply.elemList;
      this._pervProps = copyOf(this.props);
      this.startClocks();
      this.tellFullStamina();
    }
    this.canOperate = true;
  }

  // New props

  private onBtnGenPropClicked(type: PropType) {
    if (this.stamina <= 0) {
      this.onBtnAdStaminaClicked();
      return;
    }
    // The first free cell is used. A full grid or a type without a row returns before pay, so
    // neither costs stamina.
    const [cell] = freeCells(this.props);
    const row = firstOf(type);
    if (cell === undefined) messages.toast(I18n.t('KEY_ERRORCODE_106'));
    if (cell === undefined || !row) return;
    this.pay(1);
    this.agentProp = put(this.props, row.ID, cell);
  }

  /** Owners of a card get everything that a task still lacks, for the taps that it would take. */
  private onOneKeyComponseCliked(taskId: number, conditions: readonly PropRow[], onGem?: OnGem) {
    if (!this.ownsCard() || !this.tasks.some(({ id }) => id === taskId)) return;
    const missing = conditions.filter(({ ID }) => !holds(this.props, ID));
    const cells = freeCells(this.props).slice(0, missing.length);
    const price = missing.reduce((sum, row) => sum + tapsFor(row), 0);
    // The checks run before anything is paid, so the wish is met in full or not at all. With two
    // props missing at 4 and 8 taps the price is 12, but a single free cell already ends it here.
    if (missing.length === 0) messages.toast(I18n.t('KEY_ERRORCODE_107'));
    else if (cells.length < missing.length) messages.toast(I18n.t('KEY_ERRORCODE_106'));
    else if (this.stamina < price) this.onBtnAdStaminaClicked();
    else {
      this.pay(price);
      for (const [index, { ID }] of missing.entries()) this.agentProp = put(this.props, ID, cells[index]!);
      this.dropGem(COMPOSE_GEM_RATE, cells.at(-1)!, onGem);
    }
  }

  /**
   * A card that the shop does not know counts as owned, and so does a bought sample card.
   * Otherwise the player gets an offer or a toast, and the caller just stops.
   */
  private ownsCard() {
    const shop = Zorv.modelManager.getModel(ShopModel);
    const card = shop?.getVipCard(ShopVipIds.VIP_MIX_AND_STUDY_CARD);
    const sample = shop?.getVipCard(ShopVipIds.VIP_FREE_AD_AND_MIX_SAMPLE_CARD);
    if (!card || card.isPurchase || sample?.isPurchase) return true;
    if (card.isUnlock) void PromptUtil.showPaiLianVip(card.id);
    else messages.toast(I18n.t('KEY_TIPS_10'));
    return false;
  }

  /**
   * The rate is in percent: 33 becomes a chance of 0.33. The gem goes to the first free cell; from
   * only tells the window where it starts its flight. On a full grid nothing drops.
   */
  private dropGem(rate: number, from: number, onGem?: OnGem) {
    const [cell] = freeCells(this.props);
    if (cell === undefined || !Zorv.Utility.getRandomBoolean(rate / 100)) return;
    const weights = GameConfigUtil.diaInsWeights;
    const gem = weights[Zorv.Utility.weightedRandom(weights.map(({ weight }) => weight))];
    if (gem) onGem?.(from, put(this.props, gem.id, cell));
  }

  private pay(stamina: number) {
    this.stamina -= stamina;
    this._genPropCount += stamina;
  }

  private onBtnAdStaminaClicked() {
    offerQuickShop(QuickShopType.MIX_GAME_STAMINA);
  }

  // Props on the grid

  private onBtnOperateClicked(type: OperateType, from: number, to: number, onDone?: OnGem & OnOpened) {
    if (type === OperateType.MOVE) this.move(from, to);
    else if (type === OperateType.SWAP) swap(this.props, from, to);
    else if (type === OperateType.COMPOSABLE) this.composable(from, to, onDone);
    else if (type === OperateType.CLICK) this.click(from, onDone);
    else void this.operate(type, from);
  }

  private move(from: number, to: number) {
    if (this.props[from] && !this.props[to]) swap(this.props, from, to);
  }

  /**
   * Does not compare the two props; the window has done that with isComposable. Without a next
   * level or a target nothing happens.
   */
  private composable(from: number, to: number, onGem?: OnGem) {
    const prop = this.props[from];
    const next = prop && nextLevel(Configs.get('MixGame')!, propRow(prop.id)!);
    if (!next || !this.props[to]) return;
    merge(this.props, from, to, next);
    this.dropGem(GameConfigUtil.genGemPropRate, to, onGem);
  }

  /** Opens what has a reward. A chest takes its time, or a video. */
  private click(index: number, onOpened?: OnOpened) {
    const prop = this.props[index];
    const row = prop && propRow(prop.id);
    if (!row?.Reward.length || !this.canOperate) return;
    const open = (costType?: number) => void this.operate(OperateType.CLICK, index, onOpened, costType);
    const isClosed = row.Type === PropType.TREASURE_CHEST && Zorv.timeSync.getLeftTime(prop!.time, row.Countdown) > 0;
    if (!isClosed) open();
    else PromptUtil.showBoxResNotEnough(I18n.t('KEY_NOTICE_008'), AdConfigId.MIX_GAME_BOX, 'ADMixBoxRewards', open);
  }

  private async operate(type: OperateType, index: number, onDone?: OnOpened, costType?: number) {
    // Tested again because the prompt may have been open while another request took the lock or
    // emptied the cell.
    if (!this.canOperate || !this.props[index]) return;
    const reply = await this.decide((changes) =>
      NetRequest.getInstance().reqMixGameOperate(type, index, -1, changes, this.stamina, costType),
    );
    if (!reply) return;
    this.stamina = reply.stamina;
    // The cell is emptied and its view dropped before propInfo is stored, since the new prop may
    // take the same cell and would be wiped in the reverse order.
    this.empty(index);
    onDone?.(index);
    if (reply.propInfo) this.agentProp = this.props[reply.propInfo.index] = reply.propInfo;
    const { rewardChangeInfo } = reply as { rewardChangeInfo?: RewardChangeInfo };
    if (type !== OperateType.CLICK || !rewardChangeInfo) return;
    void Utils.showRewards(rewardChangeInfo);
    PromptUtil.showFeedSubscribe(DouyinFeedType.MIX_GAME_BOX);
  }

  private async onBtnTaskClicked(taskId: number, onClaimed: OnClaimed) {
    if (!this.canOperate || !this.isTaskFinish(taskId)) return;
    const reply = await this.decide((changes) =>
      NetRequest.getInstance().reqMixGameGetTaskRewards(taskId, changes, this.stamina),
    );
    if (!reply) return;
    for (const { index } of reply.deleteProps) this.empty(index);
    this.elemList = reply.elemList;
    const next = { id: reply.newTaskId, isGet: false };
    this.tasks.splice(
      this.tasks.findIndex(({ id }) => id === taskId),
      1,
    );
    onClaimed(taskId, next, reply.deleteProps);
    this.tasks.push(next);
    if (reply.treasureChestProgress >= GameConfigUtil.mixGameTreasureChest) await this.bringChest();
  }

  /** What has no room comes with the next opening. */
  private async bringChest() {
    if (!freeCells(this.props).length) return;
    const reply = await this.decide((changes) =>
      NetRequest.getInstance().reqMixGameGenProp(PropType.TREASURE_CHEST, changes, this.stamina),
    );
    if (reply) this.agentProp = this.props[reply.propInfo.index] = reply.propInfo;
  }

  private isTaskFinish(taskId: number) {
    const isOpen = this.tasks.some(({ id }) => id === taskId);
    // Each condition is tested by itself against the grid. An unknown task gives undefined, which
    // counts as unfinished; an empty condition counts as met.
    return isOpen && Configs.get('MixGameTask', taskId)?.Condition.every((id) => holds(this.props, id));
  }

  /** The server has emptied it too. */
  private empty(index: number) {
    this.props[index] = null;
    // Cleared here too, or takeChanges would report the cell as a change with id -1.
    this._pervProps[index] = null;
  }

  // What the server hears

  private async decide<T>(request: (changes: MixProp[]) => Promise<T | null>) {
    // The window refuses drags and generators while this is false, so the grid stays as it was
    // sent until the reply.
    this.canOperate = false;
    const changes = this.takeChanges();
    const reply = await this.tellIfLong(() => this.ask(() => request(changes)));
    // Undefined keeps the lock on. After null it is uncertain what arrived, so the copy is dropped
    // and the next report names each cell again.
    if (reply === undefined) return null;
    if (!reply) this._pervProps = [];
    this.canOperate = true;
    return reply;
  }

  protected override async submit(must: boolean) {
    // Without must, nothing is sent during a decision or when no cell differs; with must, even an
    // empty list goes out.
    if (!must && !this.canOperate) return;
    const [changes, taps, { stamina }] = [this.takeChanges(), this._genPropCount, this];
    if (!must && !changes.length) return;
    this._genPropCount = 0;
    const reply = await this.ask(() => NetRequest.getInstance().reqMixGameSubmitProps(changes, stamina, taps));
    if (reply !== null) return;
    this._pervProps = [];
    // Added rather than set, as more may be spent during the wait: 3 unsent and 2 new make 5.
    this._genPropCount += taps;
  }

  /**
   * Compares ids cell by cell and at once makes the present grid the new copy, so a caller whose
   * request fails must clear it. If a prop goes from cell 0 to cell 1, the result is an id of -1
   * for 0 and the prop's record for 1. With an empty former copy every cell differs, vacant ones
   * included.
   */
  private takeChanges() {
    const former = this._pervProps;
    this._pervProps = copyOf(this.props);
    return this._pervProps.flatMap((prop, index) => {
      const before = former[index];
      const isKnown = before !== undefined && before?.id === prop?.id;
      return isKnown ? [] : [prop ?? { id: -1, index, time: 0 }];
    });
  }
}

const copyOf = (props: Grid) => props.map((prop) => prop && { ...prop });
