/*
 * Draws one guest's cell and keeps it up to date. The first drawing is put off by the delay the
 * list gives; later diner updates draw the cell again at once, and story updates touch the red dot
 * alone. Subclasses extend the drawing by overriding display and calling it through super.
 */
import type { PageController, UILoader, UIObject, UIPanel, UIProgressBar, UIText } from '@uikit';
import type { IEventHandler } from '@/framework/event-manager';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseButtonView } from '@/framework/ui/ui-base-button-view';
import { I18n } from '@/game/common/i18n';
import { EventType } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { FirstDrawing } from '@/game/widgets/first-drawing';
import type { DinerData } from '@/models/diners/diner-data';
import type { StoryData } from '@/models/stories/story-data';
import { StoryModel } from '@/models/stories/story-model';
import { isFavourDue, showFavour, showFavourReward } from './favour';

/** What all cells of the guests' book show of somebody who has been here. */
export abstract class UIDinerItem extends UIBaseButtonView {
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('Name') protected lbName!: UIText;
  @uiChild('Icon.icon') private portrait!: UILoader;
  @uiChild('LikeLevel') private lbLikeLevel!: UIText;
  @uiChild('LikeExpBar') private likeExpBar!: UIProgressBar;
  @uiChild('likeUpgrade') private likeUpgrade!: UIPanel;
  @uiChild('storyRedDot') private storyRedDot!: UIObject;
  private readonly drawing = new FirstDrawing(this);
  private diner: DinerData | null = null;

  override listEventInterests(): IEventHandler[] {
    return [
      { eventType: EventType.DINER_UPDATE, callback: this.onDinerUpdate },
      { eventType: EventType.STORY_UPDATE, callback: this.onStoryUpdate },
    ];
  }

  override onShow(diner: DinerData, delay: number) {
    // Remembered before the delayed drawing, so that an update arriving in between already finds
    // its cell.
    this.diner = diner;
    this.drawing.draw(delay, () => this.display(diner));
  }

  /**
   * Runs for the first drawing and again for updates of this diner, so it has to bear repetition.
   */
  protected display(diner: DinerData) {
    this.stateCtrl.page = diner.isUnlock() ? 1 : 0;
    this.portrait.url = Utils.getIconURL(diner.baseCfg.Icon, 'Icons');
    this.lbName.text = I18n.t(diner.baseCfg.Name);
    this.showNews(diner);
    // Favour is drawn only for guests who have been here; name, portrait and red dot above are set
    // for everybody.
    if (!diner.isUnlock()) return;
    this.lbLikeLevel.text = String(diner.favorLevel);
    showFavour(this.likeExpBar, diner);
    // The badge uses the same check as the controller's tap, so it shows when a tap would raise
    // the guest.
    this.likeUpgrade.visible = isFavourDue(diner);
    showFavourReward(this.likeUpgrade, diner);
  }

  private showNews({ id, baseCfg }: DinerData) {
    this.storyRedDot.visible = this.getSystem(StoryModel).getDinerStoryRedDot(id, baseCfg.Plot);
  }

  private onDinerUpdate(id: number) {
    // A cell without a diner compares undefined with the id and stays as it is.
    if (this.diner?.id === id) this.display(this.diner);
  }

  private onStoryUpdate({ id }: StoryData) {
    // Plot holds story ids: with [3, 4], an update of story 4 concerns this cell and one of story
    // 5 does not.
    if (this.diner?.baseCfg.Plot.includes(id)) this.showNews(this.diner);
  }
}
