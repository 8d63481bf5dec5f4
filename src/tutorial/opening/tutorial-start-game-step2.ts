/*
 * Leads the player to buy the first table, celebrates it and hands over to the lesson under
 * GuideKey.ORDER. execute points at the decoration button until the table is owned, while each
 * window opened on the way brings its own hint: the table's row in the shop, then the buy button
 * in the details. The furniture event completes the step, not a tap, so the purchase itself is
 * what counts.
 */
import { game } from '@engine/game';
import { Skeleton } from '@engine/skeleton';
import { UIManager } from '@/framework/ui/ui-manager';
import type { NotificationInterest } from '@/framework/world/entity';
import { EventType, FurnitureId, GuideKey, GuideStepId, UIName } from '@/game/common/vocabulary';
import { FurnitureModel } from '@/models/furniture/furniture-model';
import { TweenUtil } from '@/services/tween-util';
import { TutorialStep, type WindowInterest } from '@/tutorial/tutorial-step';
import type { UIBuildingDetailsWindow } from '@/ui/decoration/ui-building-details-window';
import type { UIDecorationWindow } from '@/ui/decoration/ui-decoration-window';
import type { UIRestaurantWindow } from '@/ui/main-screen/ui-restaurant-window';

const { DINING_TABLE_BEGIN: TABLE } = FurnitureId;
const SECONDS_TO_ADMIRE = 1.5;
const CEREMONY = 'first_entry_bundle://Prefabs/OpeningCeremony';

/** The player buys the first table, and the restaurant opens. */
export class TutorialStartGameStep2 extends TutorialStep {
  /**
   * Set before the first await in onFurniture, so that another furniture event during the ceremony
   * does not start it again.
   */
  private hasOpened = false;

  constructor() {
    super(GuideStepId.START_GAME_2);
  }

  override listNotificationInterests(): NotificationInterest[] {
    return [{ eventType: EventType.FURNITURE_TO_SCENE, handler: this.onFurniture }];
  }

  override listUIEventHandler(): WindowInterest[] {
    return [
      { eventType: UIManager.EVENT_SHOW, uiName: UIName.DECORATION, handler: this.pointAtTable },
      { eventType: UIManager.EVENT_SHOW, uiName: UIName.BUILDING_DETAILS, handler: this.pointAtButton },
    ];
  }

  async execute() {
    // Whoever comes back owning the table has nothing left to buy, so the step gives way at once.
    if (hasTable()) {
      this.forceNextStep();
      return Zorv.uiManager.show(UIName.RESTAURANT);
    }
    await this.openUI(UIName.RESTAURANT);
    await this.lead(hasTable, (hint) =>
      this.pointAt(UIName.RESTAURANT, (main: UIRestaurantWindow) => main.btnDecoration, { talk: 10010, ...hint }),
    );
  }

  private pointAtTable() {
    const shop = Zorv.uiManager.get(UIName.DECORATION) as UIDecorationWindow;
    // The place to highlight arrives with the callback. row is read through a function because the
    // constant has no value until setScrollTo has returned.
    const row = shop.setScrollTo(TABLE, 1, false, (place) => {
      void this.pointAt(UIName.DECORATION, () => row, { area: () => place });
    });
  }

  private async pointAtButton() {
    // The details of another building yield null, so its buy button is not offered as the target.
    const findButton = ({ buildingId, btnBuy }: UIBuildingDetailsWindow) => (buildingId === TABLE ? btnBuy : null);
    await this.pointAt(UIName.BUILDING_DETAILS, findButton);
  }

  private async onFurniture() {
    // The handler does not look at which piece has arrived; it asks whether the table is owned and
    // ignores the event otherwise.
    if (this.hasOpened || !hasTable()) return;
    this.hasOpened = true;
    // Saved ahead of the pauses below, so the progress does not depend on the ceremony being
    // watched to its end.
    this.saveStep();
    await this.lockScreen(SECONDS_TO_ADMIRE);
    await this.talk(10011);
    void Zorv.audioManager.playOneShot('Guide@Begin');
    await celebrate();
    this.finish(GuideKey.ORDER);
  }
}

const hasTable = () => Zorv.modelManager.getModel(FurnitureModel)!.isPurchased(TABLE, 1);

/** Cuts the ribbon. */
async function celebrate() {
  // A prefab that fails to load becomes null; the celebration is then skipped and onFurniture
  // still gets to finish.
  const ceremony = await Zorv.resourceManager.instantiateSync(CEREMONY).catch(() => null);
  const motion = ceremony?.find('jiancai')?.get(Skeleton);
  if (!ceremony || !motion) return;
  (game.scene.find('Canvas') ?? game.scene).add(ceremony);
  TweenUtil.popup(ceremony);
  await new Promise<void>((resolve) => {
    // Set before play, so that the end of the animation cannot be missed.
    motion.onComplete = resolve;
    motion.play('animation', false);
  });
  ceremony.destroy();
}
