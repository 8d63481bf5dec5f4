import type { NotificationInterest } from '@/framework/world/entity';
import { GameConfigUtil } from '@/game/common/game-config';
import { EntityType, EventType, FurnitureId, GuideStepId, RoomType } from '@/game/common/vocabulary';
import { FurnitureModel } from '@/models/furniture/furniture-model';
import { TutorialStep } from '@/tutorial/tutorial-step';
import { BubbleActionType } from '@/world/bubbles/bubble-manager';
import type { KitchenCar } from '@/world/furniture/kitchen-car';
import { CameraUtility } from '@/world/map/camera-utility';

const WORK_SECONDS = 3;
/** Until the player may ask for the parts again: the answer may have been lost. */
const PATIENCE = 4;

/** The player cleans the old truck and repairs it. */
export class TutorialStartGameStep0 extends TutorialStep {
  constructor() {
    super(GuideStepId.START_GAME_0);
  }

  override listNotificationInterests(): NotificationInterest[] {
    return [{ eventType: EventType.FURNITURE_TO_SCENE, handler: this.onRepaired }];
  }

  async execute() {
    if (this.isRepaired()) return this.forceNextStep();
    await this.talk(10000);
    const car = await this.until(findKitchenCar);

    await this.remark(10004);
    await this.tapOn(car, 'Common/icon_jh_dasao');
    void Zorv.audioManager.playOneShot('Guide@Clean');
    car.playCleanEffect();
    await this.lockScreen(WORK_SECONDS);
    car.stopCleanEffect();

    await this.remark(10005);
    for (;;) await this.repair(car);
  }

  private async repair(car: KitchenCar) {
    await this.tapOn(car, 'Common/icon_jh_zhuangxiu');
    void Zorv.audioManager.playOneShot('Guide@Fixup');
    car.playDecorationEffect();
    await this.lockScreen(WORK_SECONDS);
    car.stopDecorationEffect();
    this.emit(EventType.PURCHASE_OF_FURNITURE, GameConfigUtil.giftFurnitureLv1);
    await this.pause(PATIENCE);
  }

  private async tapOn(car: KitchenCar, icon: string) {
    car.emoji(icon, BubbleActionType.Breathe);
    CameraUtility.to(car.node, RoomType.KITCHEN);
    await this.handOn(() => car.bubble);
    await this.closeGuideMask();
    car.removeBubble();
  }

  private onRepaired() {
    if (this.isRepaired()) this.forceNextStep();
  }

  private isRepaired() {
    const furniture = Zorv.modelManager.getModel(FurnitureModel)!;
    return GameConfigUtil.giftFurnitureLv1.every(({ id, level }) => furniture.isPurchased(id, level));
  }
}

/** A new player may have heard the talk before the truck has been built. */
const findKitchenCar = () =>
  Zorv.entityManager.getEntityByTypeAndId(EntityType.FURNITURE, FurnitureId.KITCHEN_CAR) as KitchenCar | null;
