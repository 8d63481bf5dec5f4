/*
 * Shows a set as a row of dishes with the reward for their stars. onShow keeps the set and draws
 * it after a delay; from then on two events keep it current, one for a dish, which redraws list
 * and reward, and one for the set, which touches just the reward. updateInfo turns the set's
 * progress into a page of the reward, and a tap on the reward later goes by that page. Claiming
 * itself is left to whoever listens for claim_set_reward.
 */
import type { NodeTouch } from '@engine/touch';
import type { PageController, UIList, UILoader, UIPanel, UIText } from '@uikit';
import type { IEventHandler } from '@/framework/event-manager';
import { uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { I18n } from '@/game/common/i18n';
import { EventType } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { FirstDrawing, oneByOne } from '@/game/widgets/first-drawing';
import { DishData } from '@/models/dishes/dish-data';
import { DishModel } from '@/models/dishes/dish-model';
import type { DishSetData } from '@/models/dishes/dish-set-data';
import { leadToDishOfSet } from './dish-source';
import { UIPutDishItem } from './ui-put-dish-item';

/**
 * The values are page numbers of StateCtrl in the reward, so their order must match its pages.
 */
enum Reward {
  WAITING,
  READY,
  /** The last one, which still waits or has been taken. */
  LAST,
}

/** Dishes that belong together, and what their stars are worth. */
export class UIPutItem extends UIBaseSubView {
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbDesc') private lbDesc!: UIText;
  @uiChild('lbCondition') private lbCondition!: UIText;
  @uiChild({
    name: 'list',
    classType: UIPutDishItem,
    onRender: oneByOne((row: UIPutItem) => row.list),
    onClick: () => onDishClicked,
  })
  private list!: UIList<DishData>;
  @uiChild({ name: 'compReward', onClick: (row: UIPutItem) => row.onRewardClicked }) protected compReward!: UIPanel;
  @uiChild('compReward.icon') private icon!: UILoader;
  @uiChild('compReward.lbNum') private lbNum!: UIText;
  @uiChild('compReward.StateCtrl') private rewardState!: PageController;
  private _dishSet: DishSetData | null = null;
  private readonly drawing = new FirstDrawing(this);

  override listEventInterests(): IEventHandler[] {
    return [
      { eventType: EventType.DISH_UPDATE, callback: this.onEventDishUpdate },
      { eventType: EventType.DISH_SET_UPDATE, callback: this.onEventDishSetUpdate },
    ];
  }

  override onShow(dishSet: DishSetData, delay: number) {
    this._dishSet = dishSet;
    this.drawing.draw(delay, () => {
      this.lbName.text = I18n.t(dishSet.config.SetName);
      this.lbDesc.text = I18n.t(dishSet.config.SetDesc);
      this.showDishes(dishSet);
      this.updateInfo(dishSet);
    });
  }

  private showDishes({ config }: DishSetData) {
    const model = this.getSystem(DishModel);
    // An id that the model does not know gets a new DishData, so that the list keeps the set's
    // length and order.
    this.list.items = config.RecipeSet.map((id) => model.getDishById(id) ?? new DishData(id));
  }

  private updateInfo(dishSet: DishSetData) {
    const rung = dishSet.getCurDrawRewardsIndex();
    const { id, nums, rewardType } = dishSet.getRewards();
    const isReady = dishSet.isRewards(this.getSystem(DishModel).getDishSetTotalStar(dishSet.id));
    const isLast = rung === dishSet.getMaxDrawRewardsIndex();
    // Ready is asked first: with the top index at 2 and the set standing at 2, a reward that can
    // be taken shows READY, and LAST appears only when it cannot.
    this.rewardState.page = isReady ? Reward.READY : isLast ? Reward.LAST : Reward.WAITING;
    this.lbCondition.text = I18n.t('KEY_UI_028', dishSet.config.TotalLevel[rung]!);
    this.icon.url = Utils.getItemIconByType(id, rewardType);
    this.lbNum.text = String(nums);
  }

  private onEventDishUpdate({ id }: DishData) {
    if (!this._dishSet?.config.RecipeSet.includes(id)) return;
    this.showDishes(this._dishSet);
    this.updateInfo(this._dishSet);
  }

  private onEventDishSetUpdate(dishSet: DishSetData) {
    // Compared by identity: an update that brings another object for the same set is passed over.
    if (dishSet === this._dishSet) this.updateInfo(dishSet);
  }

  /** A reward that cannot be taken yet tells what it is. */
  protected onRewardClicked(_reward: UIPanel, touch: NodeTouch) {
    touch.stop();
    playClick();
    const dishSet = this._dishSet;
    if (!dishSet) return;
    // The page drawn last decides, so the tap does what the player saw.
    if (this.rewardState.page === Reward.READY) this.notify('claim_set_reward');
    else void Utils.showItemDetails(dishSet.getRewards());
  }
}

function onDishClicked(dish: DishData, _cell: UIPutDishItem, touch: NodeTouch) {
  touch.stop();
  playClick();
  leadToDishOfSet(dish);
}
