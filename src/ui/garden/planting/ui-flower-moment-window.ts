/*
 * Fills the picture, both names and the text line of a flower's presentation from its item row.
 * `present` translates name and text and hands them to `describe`, through which each subclass
 * supplies its own wording.
 */
import type { PageController, UILoader, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { I18n } from '@/game/common/i18n';
import { Utils } from '@/game/items/utils';
import { UIMomentWindow } from '@/game/widgets/ui-moment-window';
import type { FlowerData } from '@/models/garden/planting/flower-data';

const BLOOMING = 2;

/** Presents a flower. */
export abstract class UIFlowerMomentWindow extends UIMomentWindow {
  @uiChild('Icon.StateCtrl') private state!: PageController;
  @uiChild('Icon.flower') private flower!: UILoader;
  @uiChild('Icon.lbFlowerName') private lbFlowerName!: UIText;
  @uiChild('lbName') private lbName!: UIText;
  /**
   * Holds whatever `describe` returns, which need not be a price.
   */
  @uiChild('Price') protected price!: UIText;

  /** What is said about it, from its name and the text of the table. */
  protected abstract describe(name: string, text: string): string;

  protected present({ itemCfg }: FlowerData) {
    // Without an item row the view is left as it is.
    if (!itemCfg) return;
    const name = I18n.t(itemCfg.Name);
    this.state.page = BLOOMING;
    this.flower.url = Utils.getItemIconById(itemCfg.ID);
    this.lbFlowerName.text = name;
    this.lbName.text = name;
    this.price.text = this.describe(name, I18n.t(itemCfg.Text));
  }
}
