/*
 * Holds what the growing room shows and turns the taps on its buttons into requests to the server.
 * Room data comes from GardenGrowingModel; refresh copies it into the public fields, which the
 * window binds to, on opening when the model already has a room and on each
 * GROWING_FLOWER_UPDATE_LIST. From there showState derives the state, select fills in the chosen
 * flower, and two timers run the growing time and the video cooldown. Opening and the player's
 * requests share one oneAtATime guard.
 */
import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { Configs } from '@/game/common/configs';
import { CostType } from '@/game/common/cost-type';
import { GameConfigUtil } from '@/game/common/game-config';
import type { Count, Envelope } from '@/game/common/records';
import { EventType } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { BagModel } from '@/models/bag/bag-model';
import { ClockTimer } from '@/models/clock-timer';
import { GardenGrowingInfo } from '@/models/garden/growing-room/garden-growing-info';
import { GardenGrowingModel } from '@/models/garden/growing-room/garden-growing-model';
import { AdsUtility } from '@/services/ads-utility';
import { canPayGems } from '@/services/can-pay-gems';
import { oneAtATime } from '@/services/one-at-a-time';
import { JumpUtil } from '@/ui/jump-util';
import { agreeToBuy, shortageOf, sources, unitPrice } from './materials';

/**
 * IDLE has the value 0, so an unknown state has to be told apart by comparing with null, not by
 * truthiness.
 */
export enum GrowingState {
  IDLE,
  RUNNING,
  DONE,
  /** There is nothing to grow. */
  NOTHING,
}

/** New kinds of flowers are grown here, one at a time. */
export class UIGardenGrowingController extends UIViewModel {
  /** The flower that grows or waits to be collected; 0: the pot is free. */
  growingFlowerId = 0;
  /** Unknown until the server has answered once. */
  cultivationController: GrowingState | null = null;
  adCooldownTime = 0;
  /**
   * In seconds; the window divides it by 60 for the title of the video button.
   */
  adSpeedUpTime = 0;
  remainCultivateTime = 0;
  diamondSpeedUpNum = 0;
  cultivatableFlowerSeeds: readonly GardenGrowingInfo[] = [];
  selectedFlowerId = 0;
  selectedFlowerCostTime = 0;
  selectedFlowerSeedConsumption: readonly Count[] = [];
  /** The selected flower. */
  flowerData: GardenGrowingInfo | null = null;
  isItemSatisfied = false;
  /**
   * Set on opening and on each tap on a flower, so that a later refresh can restore the choice. It
   * gives way to a flower that is in the pot.
   */
  private wantedFlowerId = 0;
  private readonly once = oneAtATime();
  /** Runs until the next video can be watched. */
  private readonly cooldown = new ClockTimer(() => this.endCooldown());

  override listNotificationInterests() {
    return [
      { eventType: 'select_flowerid', handler: this.onFlowerClicked },
      { eventType: 'btn_start', handler: this.onStartClicked },
      { eventType: 'btn_adspeedup', handler: this.onVideoClicked },
      { eventType: 'btn_diamondspeedup', handler: this.onGemsClicked },
      { eventType: 'btn_completed', handler: this.onCollectClicked },
      { eventType: 'btn_material', handler: this.onMaterialClicked },
      { eventType: 'btn_buy', handler: this.onPriceClicked },
      { eventType: 'btn_jump', handler: this.onLevelClicked },
    ];
  }

  /** Opens with that flower selected, if any. */
  override async onShow(flowerId = 0) {
    // Has to be set before the first refresh, which reads it to choose the flower.
    this.wantedFlowerId = flowerId;
    this.watch(Zorv.modelManager.getModel(BagModel));
    this.on(EventType.GROWING_FLOWER_UPDATE_LIST, this.refresh, this);
    // With a room already in the model the window is filled at once and the request runs on in the
    // background; without one, opening waits for the answer.
    if (this.room) this.refresh();
    const answer = this.once(() => this.enter());
    if (!this.room) await answer;
  }

  /**
   * Both timers have to stop here, or they would go on changing the fields of a closed window.
   * Clearing flowerData also makes a late buy end without a request.
   */
  override onClose() {
    this.unwatchAll();
    Zorv.timerManager.unschedule(this.onSecond, this);
    this.cooldown.stop();
    this.cultivatableFlowerSeeds = [];
    this.selectedFlowerSeedConsumption = [];
    this.flowerData = null;
  }

  /** Whatever the server answers meanwhile, this is the flower that the player wants. */
  private onFlowerClicked(flower: GardenGrowingInfo) {
    this.wantedFlowerId = flower.id;
    this.select(flower);
  }

  /**
   * Only the flag is worked out again; the selection and its list of materials stay as they are.
   */
  @bridgeable(BagModel, 'items')
  protected onBridgeableItems() {
    this.isItemSatisfied = Utils.checkItemEnough(this.selectedFlowerSeedConsumption);
  }

  private get model() {
    return this.getSystem(GardenGrowingModel);
  }

  private get room() {
    return this.model.getCultivationRoomInfo();
  }

  /**
   * Without a room in the model the garden as a whole is asked for first, then the room itself.
   */
  private async enter() {
    const net = NetRequest.getInstance();
    if (!this.room) await net.reqGetGardenInfo();
    await net.reqGardenV2GetCultivationRoomInfoReq(0);
  }

  // What the room holds

  private refresh() {
    // The room has to be in the model by now: onShow checks for it, and the update event is
    // expected to come after it has been stored.
    const { flowerSeedId, remainCultivateTime, adCultivateCooldown } = this.room!;
    const cultivable = this.model.getCultivableFlowerList();
    // With nothing cultivable the list falls back to the flowers from getUnlockFlowerIds.
    const flowers = cultivable.length ? cultivable : this.model.getUnlockFlowerIds();
    // It is in the pot already, whatever else the list only promises.
    flowers.find(({ id }) => id === flowerSeedId)?.setUnlock(true);
    // The pot comes first, then the player's wish, then the head of the list. With flower 7 in the
    // pot and 3 wanted, 7 is selected; once the pot is free, 3 is. An empty list with no wish
    // gives 0, which showState turns into NOTHING.
    const selected = flowerSeedId || this.wantedFlowerId || (flowers[0]?.id ?? 0);
    this.growingFlowerId = flowerSeedId;
    this.remainCultivateTime = remainCultivateTime;
    this.adSpeedUpTime = GameConfigUtil.growingSpeedup[0]?.time ?? 0;
    this.selectedFlowerId = selected;
    // Reads the growing flower, the remaining time and the selection, so all three are set above;
    // countDown below in turn needs the state.
    this.showState();
    this.cultivatableFlowerSeeds = flowers;
    // The selected flower may be absent from the list, for instance when it came as an argument of
    // onShow; then an unlocked entry is made for it.
    if (selected) this.select(flowers.find(({ id }) => id === selected) ?? cultivableFlower(selected));
    this.countDown();
    this.startCooldown(adCultivateCooldown);
  }

  private showState() {
    const { growingFlowerId, remainCultivateTime, selectedFlowerId } = this;
    if (!selectedFlowerId) this.cultivationController = GrowingState.NOTHING;
    else if (!growingFlowerId) this.cultivationController = GrowingState.IDLE;
    else this.cultivationController = remainCultivateTime > 0 ? GrowingState.RUNNING : GrowingState.DONE;
  }

  /** Also while another flower grows: the player may prepare the next one. */
  private select(flower: GardenGrowingInfo) {
    // The materials are set before flowerData because the window's showFlower, bound to
    // flowerData, reads them as well.
    this.selectedFlowerId = flower.id;
    this.selectedFlowerCostTime = flower.conf?.PrepareTime ?? 0;
    this.selectedFlowerSeedConsumption = flower.consumeList;
    this.flowerData = flower;
    this.isItemSatisfied = Utils.checkItemEnough(flower.consumeList);
  }

  private countDown() {
    // Each refresh comes through here, so the old tick is removed first and no second one is added
    // beside it.
    Zorv.timerManager.unschedule(this.onSecond, this);
    if (this.cultivationController !== GrowingState.RUNNING) return;
    this.showGemPrice();
    Zorv.timerManager.schedule(this.onSecond, 1, this);
  }

  /**
   * The change to DONE comes one tick after the time has run out: one tick reads 0 from the model,
   * and the next finds 0, unschedules itself and derives the state anew.
   */
  private onSecond() {
    if (this.remainCultivateTime > 0) {
      this.remainCultivateTime = this.room?.remainCultivateTime ?? 0;
      this.showGemPrice();
      return;
    }
    Zorv.timerManager.unschedule(this.onSecond, this);
    this.showState();
  }

  private showGemPrice() {
    const secondsPerGem = GameConfigUtil.growingSpeedup[1]?.time;
    // A part of a gem's time costs a whole gem: with 60 seconds per gem, 61 seconds left cost 2.
    // Without a configured time the price is 0, which onGemsClicked refuses.
    this.diamondSpeedUpNum = secondsPerGem ? Math.ceil(this.remainCultivateTime / secondsPerGem) : 0;
  }

  private startCooldown(seconds: number) {
    this.adCooldownTime = seconds;
    // A refresh may bring a new cooldown while the old one runs, so that one is stopped first; 0
    // leaves the timer stopped.
    this.cooldown.stop();
    if (seconds > 0) this.cooldown.start(seconds);
  }

  private endCooldown() {
    this.cooldown.stop();
    this.adCooldownTime = 0;
  }

  // What the player does

  private onStartClicked() {
    return this.ask(() => NetRequest.getInstance().reqGardenV2CultivateFlowerSeedReq(this.selectedFlowerId));
  }

  private onVideoClicked() {
    return this.ask(async () => {
      const costType = await AdsUtility.watch({ reportName: 'ADFlowerGrowingSpeedUp' });
      // Without a cost type from the video no request is sent, and the empty result makes ask show
      // no rewards.
      return costType && NetRequest.getInstance().reqGardenV2SpeedUpCultivateFlowerReq(costType);
    });
  }

  private async onGemsClicked() {
    // Read once, because the countdown may lower the price between the check and the request.
    const price = this.diamondSpeedUpNum;
    if (price <= 0 || !canPayGems(price)) return;
    await this.ask(() => NetRequest.getInstance().reqGardenV2SpeedUpCultivateFlowerReq(CostType.GEMS));
  }

  private async onCollectClicked() {
    // Taken before the wait, so that the view closed afterwards is the one in which the player
    // tapped.
    const { view } = this;
    const reply = await this.ask(() => NetRequest.getInstance().reqGardenV2CollectFlowerSeedReq());
    if (reply) this.closeUI(view);
  }

  private onLevelClicked() {
    this.closeUI();
    JumpUtil.jump('WishingBottle');
  }

  private onMaterialClicked({ id }: Count) {
    // A material without an entry in sources does nothing when tapped.
    const way = sources[id];
    if (way) void Utils.showItemGetWay(way, id);
  }

  private onPriceClicked(material: Count) {
    agreeToBuy(material, () => void this.buy(material));
  }

  /** What is missing by now, which may be nothing any more. */
  private async buy(material: Count) {
    const { id } = material;
    // Counted again because the stock may have changed while the question was open: if 6 were
    // missing then and 3 have come in since, 3 are bought and paid for.
    const shortage = shortageOf(material);
    // Nothing is bought for a locked flower, nor for a material that has no row in PropComplete.
    if (!this.flowerData?.isUnlock() || shortage <= 0 || !Configs.get('PropComplete', id)) return;
    if (!canPayGems(unitPrice(id) * shortage)) return;
    await this.ask(() => NetRequest.getInstance().reqBagExchangeMaterialReq(id, shortage, 0));
  }

  /** One request at a time; what it brings is shown. */
  private async ask<Reply extends Envelope>(work: () => Promise<Reply | null | undefined>) {
    const reply = await this.once(work);
    // Without a reply no rewards are shown; the reply is still handed back, so onCollectClicked
    // closes the window only on success.
    if (reply) void Utils.showRewards(reply.rewardChangeInfo);
    return reply;
  }
}

/**
 * Used for a selected flower that the list does not contain; it is marked as unlocked so that its
 * materials can be bought.
 */
function cultivableFlower(id: number) {
  const flower = new GardenGrowingInfo(id);
  flower.setUnlock(true);
  return flower;
}
