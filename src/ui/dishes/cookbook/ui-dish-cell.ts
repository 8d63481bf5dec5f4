import type { UIText } from '@uikit';
import type { IEventHandler } from '@/framework/event-manager';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { EventType } from '@/game/common/vocabulary';
import { FirstDrawing } from '@/game/widgets/first-drawing';
import type { DishData } from '@/models/dishes/dish-data';

/** A cell of the cookbook, which keeps up with its dish. */
export abstract class UIDishCell extends UIBaseSubView {
  /** The gems that wait for whoever has a new dish fly from here. */
  @uiChild('unlockReward.lbNums') readonly lbNums!: UIText;
  private dish: DishData | null = null;
  private readonly drawing = new FirstDrawing(this);

  override listEventInterests(): IEventHandler[] {
    return [{ eventType: EventType.DISH_UPDATE, callback: this.onEventDishUpdate }];
  }

  override onShow(dish: DishData, delay: number) {
    this.dish = dish;
    this.drawing.draw(delay, () => this.updateInfo(dish));
  }

  protected abstract updateInfo(dish: DishData): void;

  private onEventDishUpdate(dish: DishData) {
    if (dish.id === this.dish?.id) this.onShow(dish, 0);
  }
}
