import type { Point } from '@engine/geometry';
import type { Finger, NodeTouch } from '@engine/touch';
import {
  type PageController,
  type UIButton,
  type UIList,
  type UILoader,
  type UIObject,
  type UIPanel,
  UIRoot,
  type UIText,
} from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import type { FlowerData } from '@/models/garden/planting/flower-data';
import type { SoilblockData } from '@/models/garden/planting/soilblock-data';
import { PlantingState } from '@/services/flowers-planting';
import { PaymentUtility } from '@/services/payment-utility';
import { tutorialPause } from '@/services/tutorial-pause';
import { TweenUtil } from '@/services/tween-util';
import { UIGardenFlowerItem } from './ui-garden-flower-item';
import { UIGardenPlantController } from './ui-garden-plant-controller';

/** From the lower edge of a panel to the middle of its plot: the flowers stay in view. */
const ABOVE_PLOT = 100;
/** Distance from the middle of a plot down to the seeds. */
const BELOW_PLOT = 80;
/** Distance from the edges of the screen. */
const MARGIN = 24;
const TIP_WIDTH = 60;

type Handler = (window: UIGardenPlantWindow) => () => void;
const tells =
  (event: string, all: boolean): Handler =>
  (window) =>
  () =>
    window.notify(event, all);

/** What hangs on the finger once it has left the window. */
const tools = {
  [PlantingState.Plant]: 'ui://UIGarden/drag_plant',
  [PlantingState.Watering]: 'ui://UIGarden/drag_water',
  [PlantingState.Harvest]: 'ui://UIGarden/drag_harvest',
} as const;
type Tool = keyof typeof tools;

/** Lies over a plot: sow, water or harvest. What is dragged out of it works on every plot that the finger passes. */
export class UIGardenPlantWindow extends UIBaseWindow {
  @uiChild('TypeCtrl') typeCtrl!: PageController;
  @bindable(UIGardenPlantController, 'flowers')
  @uiChild({
    name: 'Planting.list',
    classType: UIGardenFlowerItem,
    onClick: (window: UIGardenPlantWindow) => window.onSeedClicked,
  })
  list!: UIList<FlowerData>;
  @uiChild('Planting.safeArea') private safeArea!: UIObject;
  @uiChild({ name: 'Watering.BtnWateringOne', onClick: tells('water', false) }) btnWateringOne!: UIButton;
  @uiChild({ name: 'Watering.BtnWateringMore', onClick: tells('water', true) }) private btnWateringMore!: UIButton;
  @uiChild({ name: 'Harvest.BtnHarvestOne', onClick: tells('harvest', false) }) btnHarvestOne!: UIButton;
  @uiChild({ name: 'Harvest.BtnHarvestMore', onClick: tells('harvest', true) }) private btnHarvestMore!: UIButton;
  @uiChild({ name: 'BtnHelp', onClick: (window: UIGardenPlantWindow) => window.onHelpClicked })
  protected btnHelp!: UIButton;

  @uiChild('Watering') private watering!: UIPanel;
  @uiChild('Harvest') private harvest!: UIPanel;
  /** Seed under the finger. */
  private seed: FlowerData | null = null;

  protected override _assetConfig = { pkgName: 'UIGarden', resName: 'Plant' };
  protected override _delayTime = tutorialPause();

  override onShow() {
    super.onShow();
    this.list.node.on('touchstart', ({ finger }) => this.pickSeed(finger), this);
    this.dragOutOf(this.list, this.safeArea, PlantingState.Plant);
    this.dragOutOf(this.btnWateringOne, this.watering, PlantingState.Watering);
    this.dragOutOf(this.btnHarvestOne, this.harvest, PlantingState.Harvest);
  }

  /** The panels have motions of their own. */
  override doShowAnimation() {}

  @bindable(UIGardenPlantController, 'plantingState')
  protected showState({ plantingState, soilblock, startPosition }: UIGardenPlantController) {
    if (plantingState === PlantingState.None) return;
    this.typeCtrl.page = plantingState - 1;
    if (plantingState === PlantingState.Plant) this.uncover(startPosition);
    this.view.transition('t0').play();
    if (plantingState === PlantingState.Plant || !soilblock) return;
    const panel = plantingState === PlantingState.Watering ? this.watering : this.harvest;
    this.placeAbove(panel, startPosition);
    this.showFlower(panel, soilblock);
    if (plantingState !== PlantingState.Watering) return;
    TweenUtil.guiCountdown(panel.child<UIText>('lbLeftTime'), soilblock.leftTime, () => this.notify('ripe'));
  }

  @bindable(UIGardenPlantController, 'wateringCans')
  protected showCans({ wateringCans }: UIGardenPlantController) {
    this.btnWateringOne.child<UIText>('lbNums')!.text = `x${wateringCans}`;
  }

  /** Without the card, a padlock marks what it would do; nothing does while there are no prices in real money. */
  @bindable(UIGardenPlantController, 'gardenOrderVip')
  protected showCard({ gardenOrderVip: card }: UIGardenPlantController) {
    const isOwned = Boolean(card?.isPurchase);
    const isOffered = !PaymentUtility.isPaymentClosed();
    const isMissing = !card || (isOffered && !isOwned && Utils.checkTargetUnlock(card.config.UnlockLevel));
    for (const button of [this.btnWateringMore, this.btnHarvestMore]) {
      button.controller('LockCtrl')!.page = isMissing ? 1 : 0;
      button.visible = isOwned || isOffered;
    }
  }

  /** Moves the view up on short phones, where the seeds would cover the lowest plots. */
  private uncover({ y }: Readonly<Point>) {
    const hidden = y + BELOW_PLOT - this.safeArea.area.y;
    if (hidden > 0) this.notify('hidden', hidden);
  }

  private placeAbove(panel: UIPanel, plot: Readonly<Point>) {
    const { x, y } = this.view.toLocal(plot);
    const left = x - panel.width / 2;
    panel.x = Math.max(MARGIN, Math.min(left, this.view.width - panel.width - MARGIN));
    panel.y = y - ABOVE_PLOT - panel.height;
    panel.child('tip')!.x = (panel.width - TIP_WIDTH) / 2 + left - panel.x;
  }

  private showFlower(panel: UIPanel, { baseCfg }: SoilblockData) {
    const ripe = baseCfg?.FlowerRipe ?? 0;
    panel.child<UILoader>('Flowericon')!.url = Utils.getItemIconById(ripe);
    panel.child<UIText>('title')!.text = Utils.getItemNameById(ripe);
  }

  private onSeedClicked(flower: FlowerData) {
    this.notify('plant', flower);
  }

  private onHelpClicked() {
    playClick();
    this.openUI(UIName.FLOWER_DRAG_GUIDE);
  }

  private pickSeed({ point }: Finger) {
    const place = UIRoot.current!.fromStage(point);
    this.seed = this.list.items.find((_flower, index) => this.list.cellAt(index)?.covers(place)) ?? null;
  }

  /** Once a finger that came down on the object leaves the area, it takes the tool along. */
  private dragOutOf(object: UIObject, area: UIObject, tool: Tool) {
    const onMove = ({ finger }: NodeTouch) => {
      if (!area.covers(UIRoot.current!.fromStage(finger.point))) this.take(tool);
    };
    object.node.on('touchmove', onMove, this);
  }

  private take(tool: Tool) {
    if (tool !== PlantingState.Plant) {
      UIRoot.current!.carry(tools[tool]);
      this.close();
    } else if (this.seed) this.notify('drag_seed', this.seed, this.takeSeed);
  }

  private readonly takeSeed = ({ id }: FlowerData) => UIRoot.current!.carry(tools[PlantingState.Plant], id);
}
