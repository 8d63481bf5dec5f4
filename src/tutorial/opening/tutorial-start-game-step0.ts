import { GameConfigUtil } from '@/game/common/game-config';
import { EntityType, EventType, FurnitureId, GuideStepId } from '@/game/common/vocabulary';
import { FurnitureModel } from '@/models/furniture/furniture-model';
import { TutorialStep } from '@/tutorial/tutorial-step';
import { BubbleActionType } from '@/world/bubbles/bubble-manager';
import type { KitchenCar } from '@/world/furniture/kitchen-car';

const WORK_SECONDS = 3;
/** Seconds without an answer from the server, or without the new truck. */
const PATIENCE = 8;

/** The player cleans the old truck and repairs it. */
export class TutorialStartGameStep0 extends TutorialStep {
  constructor() {
    super(GuideStepId.START_GAME_0);
  }

  async execute() {
    if (!isRepaired()) {
      await this.talk(10000);
      // The yard may still be on its way.
      const car = await this.until(findKitchenCar);
      await this.clean(car);
      await this.remark(10005);
      while (!isRepaired()) await this.repair(car);
      await Promise.race([this.until(() => car.renewal), this.pause(PATIENCE)]);
      await car.renewal;
    }
    this.forceNextStep();
  }

  private async clean(car: KitchenCar) {
    await this.remark(10004);
    await this.tapOn(car, 'Common/icon_jh_dasao');
    void Zorv.audioManager.playOneShot('Guide@Clean');
    car.playCleanEffect();
    await this.lockScreen(WORK_SECONDS);
    car.stopCleanEffect();
  }

  /** Leaves the truck as it was when the parts have not come. */
  private async repair(car: KitchenCar) {
    await this.tapOn(car, 'Common/icon_jh_zhuangxiu');
    void Zorv.audioManager.playOneShot('Guide@Fixup');
    car.playDecorationEffect();
    await this.lockScreen(WORK_SECONDS);
    this.emit(EventType.PURCHASE_OF_FURNITURE, GameConfigUtil.giftFurnitureLv1);
    for (let second = 0; second < PATIENCE && !isRepaired(); second++) await this.pause(1);
    car.stopDecorationEffect();
    car.stopCleanEffect();
  }

  private async tapOn(car: KitchenCar, icon: string) {
    car.emoji(icon, BubbleActionType.Breathe);
    this.lookAt(car.node);
    await Promise.race([this.handOn(() => car.bubble), tapOf(car)]);
    await this.closeGuideMask();
  }
}

/** The bubble is small for a thumb: the truck below will do. */
const tapOf = ({ node }: KitchenCar) => new Promise<void>((resolve) => node.once('tap', () => resolve()));

const findKitchenCar = () =>
  Zorv.entityManager.getEntityByTypeAndId(EntityType.FURNITURE, FurnitureId.KITCHEN_CAR) as KitchenCar | null;

function isRepaired() {
  const furniture = Zorv.modelManager.getModel(FurnitureModel)!;
  return GameConfigUtil.giftFurnitureLv1.every(({ id, level }) => furniture.isPurchased(id, level));
}
