/*
 * Decides whether the dining car, the barbecue and the garden each show a red dot on the map. A
 * dot needs something to do in the room and the consent of mayShow, which refuses the room the
 * player is in and one left too recently. Entering the game resets the state, CLOUDS_OPEN records
 * each change of room, and onUpdate adds up the time away; updateRedDots then works out all three
 * dots afresh. The dot for pets is set from outside and shares none of this state.
 */
import type { IEventHandler } from '@/framework/event-manager';
import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import { Configs } from '@/game/common/configs';
import { GameConfigUtil } from '@/game/common/game-config';
import {
  EventType,
  FuncId,
  FurnitureId,
  GuideStepId,
  NetHttpApi,
  RedDotNames,
  RoomType,
} from '@/game/common/vocabulary';
import { checkFurnitureUnlock2 } from '@/game/items/bag-checks';
import type { ReplyHandlers } from '@/game/net/api';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { FuncModel } from '@/models/functions/func-model';
import { FurnitureModel } from '@/models/furniture/furniture-model';
import { GardenGrowingModel } from '@/models/garden/growing-room/garden-growing-model';
import { SecretGardenModel } from '@/models/garden/planting/secret-garden-model';
import { GuideModel } from '@/models/guide/guide-model';

const SECONDS_UNTIL_FIRST = 0.5;

interface Absence {
  /** Since the player was last there. */
  seconds: number;
  /** The dot stays off until the player has been away long enough. */
  isHeldBack: boolean;
}

/** Tells the player in one room that there is something to do in another, but not again soon after a visit. */
@Injectable
export class GameMapRedDotModel extends ModelBase {
  private _gameMapType = RoomType.KITCHEN;
  private _changeCount = 0;
  private _absences = this.noAbsences();

  updatePetRedDot(isOn: boolean) {
    const guides = Zorv.modelManager.getModel(GuideModel);
    // Until this guide step is done the call changes nothing, so it does not switch a dot off
    // either.
    if (guides?.isGuideDone(GuideStepId.GARDEN_PET_ADOPT))
      RedDotManager.getInstance().setStatus(RedDotNames.GAME_MAP_PET, isOn);
  }

  override listEventInterests(): IEventHandler[] {
    return [{ eventType: EventType.CLOUDS_OPEN, callback: this.onCloudsOpen }];
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: () => {
      this._gameMapType = RoomType.KITCHEN;
      this._changeCount = 0;
      // Entering again must forget earlier visits, or a room left before would still be held back.
      this._absences = this.noAbsences();
      Zorv.timerManager.scheduleOnce(this.onEntered, SECONDS_UNTIL_FIRST, this);
    },
  };

  override onUpdate(seconds: number) {
    if (this._changeCount < 2) return;
    for (const [room, absence] of this._absences) {
      // Time runs only for a room that is held back and that the player is not in. Once released,
      // a room is no longer counted, so this causes one refresh per visit.
      if (!absence.isHeldBack || room === this._gameMapType) continue;
      absence.seconds += seconds;
      // The time must exceed the interval: if that were 60, a total of 60 seconds would still wait
      // and 61 would release the room.
      if (absence.seconds <= GameConfigUtil.gameMapRedDotCheckInterval) continue;
      this.updateRedDots();
      absence.isHeldBack = false;
    }
  }

  /**
   * The game starts in the kitchen, which therefore counts as just visited. The other two rooms
   * may call the player from the start.
   */
  private noAbsences() {
    return new Map<RoomType, Absence>([
      [RoomType.KITCHEN, { seconds: 0, isHeldBack: true }],
      [RoomType.GARDEN, { seconds: 0, isHeldBack: false }],
      [RoomType.BBQ, { seconds: 0, isHeldBack: false }],
    ]);
  }

  private onEntered() {
    if (this.isOpen(FuncId.MAP)) this.updateRedDots();
  }

  /** The first time, the world has only begun. */
  private onCloudsOpen(room: RoomType) {
    // Counts the openings since the game was entered. The second one is the first to count as a
    // visit, and onUpdate also waits for it.
    this._changeCount += 1;
    if (this._changeCount < 2) return;
    this._gameMapType = room;
    this._absences.set(room, { seconds: 0, isHeldBack: true });
    this.updateRedDots();
  }

  private updateRedDots() {
    const dots = RedDotManager.getInstance();
    const kitchen = this.mayShow(RoomType.KITCHEN) && hasPurchase(RoomType.KITCHEN);
    const barbecue = this.isOpen(FuncId.BBQ) && this.mayShow(RoomType.BBQ) && this.isBarbecueWaiting();
    const garden = this.isOpen(FuncId.GARDEN) && this.mayShow(RoomType.GARDEN) && this.isGardenWaiting();
    dots.setStatus(RedDotNames.GAME_MAP_DININGCAR, kitchen);
    dots.setStatus(RedDotNames.GAME_MAP_BBQ, barbecue);
    dots.setStatus(RedDotNames.GAME_MAP_GARDEN, garden);
  }

  private mayShow(room: RoomType) {
    // The three rooms asked about are put in by noAbsences and no entry is ever removed, so the
    // lookup finds one.
    const { seconds, isHeldBack } = this._absences.get(room)!;
    // The time is compared as well as the flag, so a refresh for another reason can show the dot
    // once the interval is reached, even before onUpdate has cleared isHeldBack.
    return room !== this._gameMapType && !(isHeldBack && seconds < GameConfigUtil.gameMapRedDotCheckInterval);
  }

  private isBarbecueWaiting() {
    // These two tables are checked by id, in addition to the furniture listed for the room.
    const tables = [FurnitureId.BARBECUE_TABLE_BEGIN, FurnitureId.BARBECUE_TABLE_END];
    return tables.some(canPurchase) || hasPurchase(RoomType.BBQ);
  }

  private isGardenWaiting() {
    return this.isGardenerNeeded() || hasPurchase(RoomType.GARDEN);
  }

  private isGardenerNeeded() {
    const garden = this.getSystem(SecretGardenModel);
    return garden.canPlanted() || garden.canHarvestable() || this.getSystem(GardenGrowingModel).getRedPoint();
  }

  private isOpen(func: FuncId) {
    return this.getSystem(FuncModel).isUnlockFunc(func);
  }
}

function hasPurchase(room: RoomType) {
  return Configs.list('Furniture', 'Room', room).some(({ ID }) => canPurchase(ID));
}

function canPurchase(id: FurnitureId) {
  return !Zorv.modelManager.getModel(FurnitureModel)!.isPurchased(id, 1) && checkFurnitureUnlock2(id);
}
