/*
 * Draws the wardrobe: the selected outfit in large, the list of all outfits, and the short
 * animation after a change. `showSkin` follows the selection and draws both the outfit and the
 * list, since the mark on the selected cell depends on it too. `change` follows `isDressed`.
 */
import type { PageController, UIButton, UIList, UILoader, UIPanel, UISkeleton, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import { Utils } from '@/game/items/utils';
import { type StaffSkinData, StaffSkinState } from '@/models/staff/staff-skin-data';
import { UIStaffWardrobeController } from './ui-staff-wardrobe-controller';

/**
 * Up to this many outfits are fitted into the view; from the fourth on, `ListCtrl` goes to page 1.
 */
const CELLS_IN_VIEW = 3;

export class UIStaffWardrobeWindow extends UIBaseWindow {
  @uiChild('QualityCtrl') private qualityCtrl!: PageController;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('ListCtrl') private listCtrl!: PageController;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('Current.Icon') private icon!: UILoader;
  @uiChild('Current.Quality.QualityCtrl') private medal!: PageController;
  @uiChild({ name: 'List', tells: 'select' }) private list!: UIList<StaffSkinData>;
  @uiChild({ name: 'BtnSkin', tells: 'skin' }) protected btnSkin!: UIButton;
  @uiChild({ name: 'BtnActive', tells: 'active' }) protected btnActive!: UIButton;
  @uiChild({ name: 'BtnUnequipped', tells: 'unequipped' }) private btnUnequipped!: UIButton;
  @uiChild('ChangeSkinAnim') private cloud!: UISkeleton;

  protected override _assetConfig = { pkgName: 'UIEmployee', resName: 'Wardrobe' };

  /** The one worn stands at the end, and the list begins there. */
  @bindable(UIStaffWardrobeController, 'selectSkinData')
  protected showSkin(wardrobe: UIStaffWardrobeController) {
    const { skins, selectSkinData, staffData } = wardrobe;
    const { baseCfg } = selectSkinData!;
    this.lbName.text = I18n.t(baseCfg.Name);
    this.icon.url = Utils.getIconURL(baseCfg.Skinpicture, 'Icons');
    this.medal.page = baseCfg.Quality - 1;
    this.qualityCtrl.page = baseCfg.Quality - 1;
    // The value of `Use` is the page number, for example 2 for `PUT_ON`.
    this.stateCtrl.page = wardrobe.useOf(selectSkinData!);
    // The default outfit is what remains after taking another off, so it has no such button.
    this.btnUnequipped.visible = selectSkinData !== staffData!.defaultSkin;
    this.listCtrl.page = skins.length > CELLS_IN_VIEW ? 1 : 0;
    // Has to be read before the items are set, as the list is empty only the first time. Later
    // selections then leave the scroll position alone.
    const isFirst = !this.list.count;
    // Made anew each time, because it holds on to the outfit selected now.
    this.list.renderer = (skin, cell) => renderSkin(skin, cell, skin === selectSkinData);
    // The controller puts the worn outfit first; the reversed copy puts it last and leaves the
    // controller's own order untouched.
    this.list.items = skins.toReversed();
    if (skins.length <= CELLS_IN_VIEW) this.list.fitCells();
    if (isFirst) this.list.scrollToEnd();
  }

  @bindable(UIStaffWardrobeController, 'isDressed')
  protected change({ isDressed }: UIStaffWardrobeController) {
    if (!isDressed) return;
    const { cloud } = this;
    cloud.visible = true;
    void Zorv.audioManager.playOneShot('Clothes@Exchange');
    Utils.playAnimation(cloud, 'huanpifu', false, () => {
      // The window may be gone by the time the animation ends.
      if (cloud.alive) cloud.visible = false;
    });
  }
}

function renderSkin({ baseCfg, state }: StaffSkinData, cell: UIPanel, isSelected: boolean) {
  cell.child<UILoader>('Icon')!.url = Utils.getIconURL(baseCfg.Skinpicture, 'Icons');
  cell.controller('QualityCtrl')!.page = baseCfg.Quality - 1;
  cell.controller('StateCtrl')!.page = state;
  // Here 0 means selected and 1 not selected.
  cell.controller('SelectCtrl')!.page = isSelected ? 0 : 1;
  cell.child('redDot')!.visible = state === StaffSkinState.Inactive;
}
