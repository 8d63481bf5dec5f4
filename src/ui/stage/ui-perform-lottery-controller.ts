import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { ItemGetWayId, ItemId } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { BagModel } from '@/models/bag/bag-model';
import { PerformModel } from '@/models/stage/perform-model';
import type { PerformProgramData } from '@/models/stage/perform-program-data';
import { oneAtATime } from '@/services/one-at-a-time';

/** Lets the reels stop on the program. */
export type Spin = (programId: number) => Promise<void>;

/** Programs for tickets. The server draws; the window shows it. */
export class UIPerformLotteryController extends UIViewModel {
  /** All programs, including those that the player has. */
  programs: readonly PerformProgramData[] = [];
  performTicketNums = 0;
  private once = oneAtATime();

  override listNotificationInterests() {
    return [
      {
        eventType: 'btnLottery_clicked',
        handler: (draws: number, spin: Spin) => void this.once(() => this.draw(draws, spin)),
      },
    ];
  }

  override onShow() {
    this.watch(Zorv.modelManager.getModel(BagModel));
    this.programs = this.getSystem(PerformModel).getPrograms();
  }

  override onClose() {
    this.unwatchAll();
    this.programs = [];
    this.performTicketNums = 0;
    this.once = oneAtATime();
  }

  @bridgeable(BagModel, 'items')
  protected onBridgeableTickets(bag: BagModel) {
    this.performTicketNums = bag.getItemNumsById(ItemId.PERFORM_TICKET);
  }

  get lotteryCfg() {
    return this.getSystem(PerformModel).lotteryCfg!;
  }

  private async draw(draws: number, spin: Spin) {
    const { view, lotteryCfg } = this;
    if (!Utils.checkItemEnough(ItemId.PERFORM_TICKET, draws * lotteryCfg.CostNum)) {
      void Utils.showItemGetWay(ItemGetWayId.PERFORM_TICKET_NOT_ENOUGH);
      return;
    }
    const reply = await NetRequest.getInstance().reqGachaDraw(lotteryCfg.PoolId, draws);
    if (!reply) return;
    // Whoever did not wait for the machine sees what he has paid for all the same.
    if (view === this.view) await spin(reply.programId);
    void Utils.showRewards(reply.rewardChangeInfo);
  }
}
