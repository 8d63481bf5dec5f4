/*
 * Draws the profile of a guest or an employee from the controller's data. One bound method picks
 * the branch by class; both branches share the head with name, text and picture, and then the
 * stories are filled in the same way for either. Buttons only tell their event, and the controller
 * decides what a tap does.
 */
import type { PageController, UIButton, UIList, UILoader, UIPanel, UIProgressBar, UIText } from '@uikit';
import { GameSystem } from '@/framework/game-system';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import { DinerType, ItemType, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { DinerData } from '@/models/diners/diner-data';
import { DishData } from '@/models/dishes/dish-data';
import { DishModel } from '@/models/dishes/dish-model';
import type { StaffData } from '@/models/staff/staff-data';
import type { StoryData } from '@/models/stories/story-data';
import { UIStoryItem } from '@/ui/stories/ui-story-item';
import { showOffer } from './diner-offer';
import { isFavourDue, showFavour, showFavourReward } from './favour';
import { UIDinerAndStaffDetailsController } from './ui-diner-and-staff-details-controller';

/** Pages of `TypeCtrl`. */
enum Kind {
  /**
   * The values are page indexes, so their order must agree with the pages in the asset.
   */
  GENERAL,
  ADVANCED,
  STAFF,
}

export class UIDinerAndStaffDetailsWindow extends UIBaseWindow {
  @uiChild('TypeCtrl') private typeCtrl!: PageController;
  @uiChild('TabCtrl') private tabCtrl!: PageController;
  @uiChild('UnlockCtrl') private unlockCtrl!: PageController;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbDesc') private lbDesc!: UIText;
  @uiChild('n39.icon') private icon!: UILoader;
  @uiChild('lbJobName') private lbJobName!: UIText;
  @uiChild('lbJobDesc') private lbJobDesc!: UIText;
  @uiChild({ name: 'likeUpgrade', tells: 'diner_like_upgrade' }) private likeUpgrade!: UIButton;
  @uiChild({ name: 'BtnUnlock', tells: 'buy_diner' }) protected btnUnlock!: UIButton;
  @uiChild('likeUpgrade.LockCtrl') private lockCtrl!: PageController;
  @uiChild('FullCtrl') private fullCtrl!: PageController;
  @uiChild('likeLevel') private lbLikeLevel!: UIText;
  @uiChild('likeExpBar') private likeExpBar!: UIProgressBar;
  /**
   * The items are plain dish ids; renderDish and showDish look up the rest.
   */
  @uiChild({ name: 'CookbookList', onRender: () => renderDish, onClick: () => showDish }) private cookbookList!: UIList;
  @uiChild({ name: 'StoryList', classType: UIStoryItem, onRender: () => renderStory })
  private storyList!: UIList<StoryData>;

  protected override _assetConfig = { pkgName: 'UICustomer', resName: 'Details' };

  @bindable(UIDinerAndStaffDetailsController, 'data')
  protected showWho({ data, stroys }: UIDinerAndStaffDetailsController) {
    // The controller sets data to null on closing, and then there is nobody to draw.
    if (!data) return;
    if (data instanceof DinerData) this.showDiner(data);
    else this.showStaff(data);
    this.storyList.items = stroys;
  }

  private showDiner(diner: DinerData) {
    const { baseCfg, skillCfg } = diner;
    const isAdvanced = baseCfg.Type === DinerType.ADVANCED;
    this.show(isAdvanced ? Kind.ADVANCED : Kind.GENERAL, baseCfg.Name, baseCfg.Desc, baseCfg.Icon);
    // Page 1 is for a guest who has been here, page 0 for one who has not.
    this.unlockCtrl.page = diner.isUnlock() ? 1 : 0;
    this.lbJobName.text = skillCfg ? I18n.t(skillCfg.Name) : '';
    this.lbJobDesc.text = skillCfg ? I18n.t(skillCfg.Desc) : '';
    // The offer looks up its button, text and discount tag by name in the view it is given, so
    // this window must have children of those names.
    if (!diner.isUnlock()) showOffer(this.view, diner);
    const isDue = isFavourDue(diner);
    // Page 0 means the level can be taken now. Page 1 covers both too little experience and too
    // low a restaurant level; the controller tells them apart at the tap.
    this.lockCtrl.page = isDue ? 0 : 1;
    this.likeUpgrade.greyed = !isDue;
    this.fullCtrl.page = diner.isFullFavorLevel() ? 1 : 0;
    this.lbLikeLevel.text = String(diner.favorLevel);
    showFavourReward(this.likeUpgrade, diner);
    // At full favour the bar shows a fixed word instead of moving to the experience.
    showFavour(this.likeExpBar, diner);
    this.cookbookList.items = baseCfg.FavoriteRecipe;
  }

  private showStaff({ baseCfg, picture }: StaffData) {
    this.show(Kind.STAFF, baseCfg.Name, baseCfg.Personality, picture);
    // Employees have no favourite recipes here, so the list is emptied.
    this.cookbookList.items = [];
  }

  /**
   * Name and text come in as translation keys and the picture as an icon name, for guests and
   * employees alike.
   */
  private show(kind: Kind, name: string, about: string, icon: string) {
    this.typeCtrl.page = kind;
    // Special guests begin on tab page 0, all others on page 1.
    this.tabCtrl.page = kind === Kind.ADVANCED ? 0 : 1;
    this.lbName.text = I18n.t(name);
    this.lbDesc.text = I18n.t(about);
    this.icon.url = Utils.getIconURL(icon, 'Icons');
  }
}

function renderDish(id: number, cell: UIPanel) {
  // A dish the model does not know still gets a data object from its id, so that the cell has a
  // config to draw from. Whether it exists then chooses the page below.
  const dish = GameSystem.get(DishModel).getDishById(id) ?? new DishData(id);
  cell.controller('StateCtrl')!.page = dish.isExist() ? 1 : 0;
  // Ranks count from 1 and pages from 0, so rank 3 turns to page 2.
  cell.controller('QualityCtrl')!.page = dish.config.Rank - 1;
  cell.child<UILoader>('Icon')!.url = dish.config.Pic;
}

function showDish(id: number) {
  playClick();
  void Zorv.uiManager.show(UIName.ITEM_DETAILS, id, ItemType.COOKBOOK);
}

/**
 * The list passes the story first, while the cell wants the index first.
 */
function renderStory(story: StoryData, cell: UIStoryItem, index: number) {
  cell.show(index, story);
}
