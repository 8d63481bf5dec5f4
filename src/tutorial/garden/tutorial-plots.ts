/*
 * Teaches planting, watering and harvesting with one course of events and a set of data for each.
 * A lesson waits for a plot that fits and points at it; when the pop-up is shown, its page tells
 * whether it belongs to the lesson, and the tool gets the hand. Closing that pop-up saves the
 * record and starts the next lesson, and the harvest leads on to the orders. The page seen last
 * and the state of the fold are kept between these events.
 */
import type { Node } from '@engine/node';
import type { UIObject } from '@uikit';
import { GameSystem } from '@/framework/game-system';
import { UIManager } from '@/framework/ui/ui-manager';
import { FurnitureId, GuideKey, GuideStepId, RoomType, UIName } from '@/game/common/vocabulary';
import { GardenGrowingModel } from '@/models/garden/growing-room/garden-growing-model';
import type { FlowerData } from '@/models/garden/planting/flower-data';
import { TutorialStep, type WindowInterest } from '@/tutorial/tutorial-step';
import type { UIGardenPlantWindow } from '@/ui/garden/planting/ui-garden-plant-window';
import type { UIRestaurantWindow } from '@/ui/main-screen/ui-restaurant-window';
import { BuildingManager } from '@/world/buildings/building-manager';
import type { Farmland } from '@/world/garden/farmland';

/** The last one that fits is pointed at. */
const PLOTS = [4, 3, 2, 1];
const BELOW_USUAL = -80;

interface Lesson {
  record: string;
  talk: number;
  next: GuideKey;
  /** The page of the pop-up that belongs to it. */
  page: number;
  /** Where its flower stands: a hand on the bed itself would be hidden by what grows behind. */
  findPlot: (land: Farmland, plot: number) => Node | null | undefined;
  findTool: (popUp: UIGardenPlantWindow) => UIObject | null;
}

/** Other seeds have to be cultivated first. */
const isKnown = ({ id }: FlowerData) => GameSystem.get(GardenGrowingModel).isGrowthComplete(id);

/** Something that is done on a plot: the hand on it, then on what does it. Meanwhile, the main screen is folded away. */
abstract class TutorialPlot extends TutorialStep {
  /**
   * No lesson has the page -1, so a pop-up that closes before its page has been read ends nothing.
   */
  private lastPage = -1;
  /**
   * What this lesson has asked for last, not what the screen shows.
   */
  private isFolded = false;

  constructor(
    stepId: GuideStepId,
    protected readonly lesson: Lesson,
  ) {
    super(stepId);
  }

  override listUIEventHandler(): WindowInterest[] {
    return [
      { eventType: UIManager.EVENT_SHOW, uiName: UIName.GARDEN_PLANT, handler: this.pointAtTool },
      { eventType: UIManager.EVENT_CLOSE, uiName: UIName.GARDEN_PLANT, handler: this.onPopUpClosed },
    ];
  }

  /** The player has time to look around. Nobody is called back from another room. */
  async execute() {
    // The room is asked first, so no plot is looked for elsewhere. The wait hands back the pair
    // that was found.
    const [plot, node] = await this.until(() => this.hasGameMap(RoomType.GARDEN) && this.findPlot(), 1);
    this.lookAt(node, RoomType.GARDEN);
    this.fold(true);
    // The land is there, since without it no plot would have been found.
    this.land!.playHitAnimation(plot);
    await this.createHint(node, BELOW_USUAL);
    await this.remark(this.lesson.talk, true);
  }

  override onDestroy() {
    super.onDestroy();
    this.land?.stopHitAnimation();
    this.fold(false);
  }

  /** What the player has folded away himself stays so. */
  protected fold(isFolded: boolean) {
    const main = Zorv.uiManager.get(UIName.RESTAURANT) as UIRestaurantWindow | undefined;
    // Only a change of the request touches the screen. If this lesson has not folded it, unfolding
    // leaves page 1 as the player has set it, and unfolding twice, as after the harvest and again
    // at the end, does nothing the second time.
    if (main && isFolded !== this.isFolded) main.hideCtrl.page = isFolded ? 1 : 0;
    this.isFolded = isFolded;
  }

  private get land() {
    return this.getSystem(BuildingManager).getBuilding(FurnitureId.FARMLAND_BEGIN) as Farmland | undefined;
  }

  private findPlot(): [plot: number, node: Node] | null {
    const { land } = this;
    // Without land the loop has nothing to go through. If plots 3 and 1 fit, 4 gives nothing, 3 is
    // returned, and 1 is not looked at.
    for (const plot of land ? PLOTS : []) {
      const node = this.lesson.findPlot(land!, plot);
      if (node) return [plot, node];
    }
    return null;
  }

  private async pointAtTool() {
    await this.lockScreen(0.3);
    // Fetched after the lock, because the pop-up may have been closed in the meantime.
    const popUp = Zorv.uiManager.get(UIName.GARDEN_PLANT) as UIGardenPlantWindow | undefined;
    if (!popUp?.isValid) return;
    this.lastPage = popUp.typeCtrl.page;
    // For a pop-up with another page, such as 2 while planting is taught, the hand stays on the
    // plot. Its closing ends nothing either, since the page is compared again there.
    if (this.lastPage !== this.lesson.page) return;
    this.destroyHint();
    this.land?.stopHitAnimation();
    await this.pointAt(UIName.GARDEN_PLANT, this.lesson.findTool);
  }

  private onPopUpClosed() {
    if (this.lastPage !== this.lesson.page) return;
    this.saveStep(this.lesson.record);
    void this.end();
  }

  protected async end() {
    this.finish(this.lesson.next);
  }
}

export class TutorialGardenPlant extends TutorialPlot {
  constructor() {
    super(GuideStepId.GARDEN_PLANT, {
      record: 'GuideGardenPlant',
      talk: 16064,
      next: GuideKey.GARDEN_SPEED_UP,
      page: 0,
      findPlot: (land, plot) => (land.canBePlanted(plot) ? land.getFlower(plot)?.node : null),
      // Items and cells share their places, so the place of the first flower that is fully
      // cultivated leads to its cell.
      findTool: ({ list }) => list.cellAt(list.items.findIndex(isKnown)),
    });
  }
}

export class TutorialGardenSpeedUp extends TutorialPlot {
  constructor() {
    super(GuideStepId.GARDEN_SPEED_UP, {
      record: 'GuideGardenSpeedUp',
      talk: 16065,
      next: GuideKey.GARDEN_GAIN,
      page: 1,
      // A plot without a plant can have a flower object too, as planting points at its node. So it
      // is asked whether something is planted, besides whether it can be watered.
      findPlot: (land, plot) =>
        land.getFlower(plot)?.isPlanted() && land.canBeWatered(plot) ? land.getFlower(plot)!.node : null,
      findTool: ({ btnWateringOne }) => btnWateringOne,
    });
  }
}

export class TutorialGardenGain extends TutorialPlot {
  constructor() {
    super(GuideStepId.GARDEN_GAIN, {
      record: 'GuideGardenGain',
      talk: 16066,
      next: GuideKey.GARDEN_COUNTER_ORDER,
      page: 2,
      findPlot: (land, plot) => (land.canBeHarvested(plot) ? land.getFlower(plot)!.node : null),
      findTool: ({ btnHarvestOne }) => btnHarvestOne,
    });
  }

  /**
   * The mask goes and the main screen comes back before the last words, and the next lesson starts
   * only after them.
   */
  protected override async end() {
    await this.closeGuideMask();
    this.fold(false);
    await this.talk(16067);
    await super.end();
  }
}
