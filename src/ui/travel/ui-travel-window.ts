/*
 * Lets the player pack a food and two props for a trip. The controller holds the choices: its
 * bound fields redraw the bag, the three slots and the start button, while taps only send messages
 * back to it. The food alone decides whether the start button shows, but the page of PlacesCtrl
 * depends on the props as well.
 */
import type { PageController, UIButton, UIList, UILoader, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import type { Count } from '@/game/common/records';
import { UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { toJournal, toTravelShop } from './leads-on';
import { UITravelController } from './ui-travel-controller';

/** The page of the handbook with everything that can be packed. */
const PROVISIONS = 2;

export class UITravelWindow extends UIBaseWindow {
  @uiChild('BagCtrl') private _bagCtrl!: PageController;
  @uiChild('PlacesCtrl') private placesCtrl!: PageController;
  @uiChild({ name: 'btnSelect0', tells: 'select_food' }) btnFood!: UIButton;
  /**
   * The numbers in the child names are not the slots: btnSelect1 is slot 0 and btnSelect3 is slot
   * 1, in the order in which onBindableLuckyCharm reads the list.
   */
  @uiChild({ name: 'btnSelect1', onClick: selects(0) }) btnProp1!: UIButton;
  @uiChild({ name: 'btnSelect3', onClick: selects(1) }) btnProp2!: UIButton;
  @uiChild({ name: 'btnStart', tells: 'start' }) btnStart!: UIButton;
  @uiChild({ name: 'btnIllustrated', onClick: toJournal }) protected btnIllustrated!: UIButton;
  @uiChild({ name: 'btnTravelShop', onClick: toTravelShop }) protected _btnTravelShop!: UIButton;
  @uiChild({
    name: 'btnDetails',
    onClick: () => () => {
      playClick();
      void Zorv.uiManager.show(UIName.MIX_GAM_DETAILS, PROVISIONS);
    },
  })
  protected _btnDetails!: UIButton;
  @uiChild({
    name: 'bagList',
    onRender: () => (item: Count, cell: UIPanel) => {
      showItem(cell, item);
      cell.child<UIText>('lbNums')!.text = `x${item.nums}`;
    },
    // A tap on the bag does not choose yet; it goes through the item's details in ask.
    onClick: (window: UITravelWindow) => (item: Count) => window.ask(item),
  })
  bagList!: UIList<Count>;

  protected override _assetConfig = { pkgName: 'UITravel', resName: 'Main' };

  override onShow() {
    super.onShow();
    // Stays hidden until onBindableFoods finds a food.
    this.btnStart.visible = false;
  }

  @bindable(UITravelController, 'items')
  protected onBindableItems({ items }: UITravelController) {
    this._bagCtrl.page = items.length ? 1 : 0;
    this.bagList.items = items;
  }

  @bindable(UITravelController, 'foodOne')
  protected onBindableFoods(travel: UITravelController) {
    showItem(this.btnFood, travel.foodOne);
    this.btnStart.visible = travel.foodOne !== null;
    this.showPlaces(travel);
  }

  @bindable(UITravelController, 'luckyCharmList')
  protected onBindableLuckyCharm(travel: UITravelController) {
    const [first, second] = travel.luckyCharmList;
    showItem(this.btnProp1, first!);
    showItem(this.btnProp2, second!);
    this.showPlaces(travel);
  }

  /**
   * Page 1 needs a food and no null among the charms: a food with [charm, null] still gives 0.
   * Only null counts as an empty place here, so the controller has to fill empty slots with null,
   * not undefined. Both bindings call this, as either choice can be the last one missing.
   */
  private showPlaces({ foodOne, luckyCharmList }: UITravelController) {
    this.placesCtrl.page = [foodOne, ...luckyCharmList].includes(null) ? 0 : 1;
  }

  private ask(item: Count) {
    playClick();
    // The choice is sent from the callback handed to the details, so the controller hears nothing
    // from the tap itself.
    void Utils.showItemDetails(item, () => this.notify('select_item', item.id));
  }
}

/**
 * The decorators above call this while the class is being defined. That works because a function
 * declaration is hoisted; a const arrow function in this place would throw.
 */
function selects(slot: number) {
  return (window: UITravelWindow) => () => {
    playClick();
    window.notify('select_prop', slot);
  };
}

/**
 * For an empty place only StateCtrl changes. Icon, name and quality keep their last values until
 * another item comes.
 */
function showItem(place: UIPanel, item: Count | null) {
  place.controller('StateCtrl')!.page = item ? 1 : 0;
  if (!item) return;
  place.child<UILoader>('icon')!.url = Utils.getItemIconById(item.id);
  place.child<UIText>('IbName')!.text = Utils.getItemNameById(item.id);
  place.controller('QualityCtrl')!.page = Utils.getItemQualityById(item.id);
}
