import type { PageController, UIButton, UIObject, UIText } from '@uikit';
import type { IEventHandler } from '@/framework/event-manager';
import { GameSystem } from '@/framework/game-system';
import { guardTaps } from '@/framework/tap-guard';
import { uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { I18n } from '@/game/common/i18n';
import { EventType, FuncId, GuideStepId, RedDotNames, RoomType } from '@/game/common/vocabulary';
import { forgetDots, listenToDots } from '@/game/red-dots/listen-to-dots';
import { FuncModel } from '@/models/functions/func-model';
import { GuideModel } from '@/models/guide/guide-model';
import { GameMapManager } from '@/world/map/game-map-manager';

const COLLAPSED = 0;
const EXPANDED = 1;

/** The rooms of the three buttons on each page of "MapState"; the first is the one on screen. */
const orders: readonly (readonly RoomType[])[] = [
  [RoomType.KITCHEN, RoomType.GARDEN, RoomType.BBQ],
  [RoomType.GARDEN, RoomType.KITCHEN, RoomType.BBQ],
  [RoomType.BBQ, RoomType.KITCHEN, RoomType.GARDEN],
];

const functions: Partial<Record<RoomType, FuncId>> = {
  [RoomType.GARDEN]: FuncId.GARDEN_MAP,
  [RoomType.BBQ]: FuncId.BBQ,
};

const rooms: Readonly<Record<string, RoomType>> = {
  [RedDotNames.GAME_MAP_DININGCAR]: RoomType.KITCHEN,
  [RedDotNames.GAME_MAP_BBQ]: RoomType.BBQ,
  [RedDotNames.GAME_MAP_GARDEN]: RoomType.GARDEN,
};
const dots = [RedDotNames.GAME_MAP, ...Object.keys(rooms)];

const taps = (index: number) => (item: UIRestaurantMapItem) => () => item.onBtnMapClicked(index);

/** Leads from room to room: a tap on the room on screen unfolds the others. */
export class UIRestaurantMapItem extends UIBaseSubView {
  @uiChild('StateCtrl') private _stateCtrl!: PageController;
  @uiChild('MapState') private _mapState!: PageController;
  @uiChild({ name: 'BtnMap_0', onClick: taps(0) }) btnMap1!: UIButton;
  @uiChild({ name: 'BtnMap_1', onClick: taps(1) }) btnMap2!: UIButton;
  @uiChild({ name: 'BtnMap_2', onClick: taps(2) }) btnMap3!: UIButton;
  @uiChild('BtnMap_0.redDot') private _map1RedDot!: UIObject;
  @uiChild('BtnMap_1.redDot') private _map2RedDot!: UIObject;
  @uiChild('BtnMap_2.redDot') private _map3RedDot!: UIObject;

  get stateCtrl() {
    return this._stateCtrl;
  }

  override listEventInterests(): IEventHandler[] {
    return [{ eventType: EventType.CLOUDS_OPEN, callback: this.onChangeMap }];
  }

  override onConstruct() {
    super.onConstruct();
    this.showPetTip(false);
    this.readDots();
  }

  override onDestroy() {
    super.onDestroy();
    forgetDots(dots);
  }

  onBtnMapClicked(index: number) {
    const gates = GameSystem.get(FuncModel);
    if (!gates.isUnlockFuncTips(FuncId.MAP)) return;
    if (this._stateCtrl.page === COLLAPSED && index > 0) return;
    const room = this.order[index]!;
    playClick();
    const gate = functions[room];
    if (gate && !gates.isUnlockFuncTips(gate)) return;
    if (this.map.isCurrentMap(room)) {
      this._stateCtrl.page = this._stateCtrl.page === COLLAPSED ? EXPANDED : COLLAPSED;
      this.showPetTip(isPetWaiting());
      return;
    }
    this.collapseTo(room);
    // Another button may lie where this one was.
    guardTaps('gone');
    this.map.switch(room);
  }

  private get map() {
    return GameSystem.get(GameMapManager);
  }

  /** Unfolds the way to the other rooms, and gives the button of this one. */
  wayTo(room: RoomType): UIButton {
    this._stateCtrl.page = EXPANDED;
    return [this.btnMap1, this.btnMap2, this.btnMap3][this.order.indexOf(room)]!;
  }

  private get order() {
    return orders[this._mapState.page] ?? orders[0]!;
  }

  private onChangeMap() {
    this.collapseTo(this.map.gameMapType);
  }

  /** Marks the way to the garden while a pet waits there. */
  showPetTip(isWaiting: boolean) {
    const way = this.order.indexOf(RoomType.GARDEN);
    for (const [index, button] of [this.btnMap1, this.btnMap2, this.btnMap3].entries()) {
      const tip = button.controller('PetFindCtrl');
      if (!tip) continue;
      tip.page = isWaiting && index === way && index > 0 ? 1 : 0;
      button.child<UIText>('compPetFind.text')!.text = I18n.t('KEY_UI_026');
    }
  }

  /** The buttons stand for other rooms afterwards, so the dots are read again. */
  private collapseTo(room: RoomType) {
    this.showPetTip(false);
    this._stateCtrl.page = COLLAPSED;
    this._mapState.page = orders.findIndex(([first]) => first === room);
    this.readDots();
  }

  private readDots() {
    for (const dot of [this._map2RedDot, this._map3RedDot]) dot.visible = false;
    listenToDots(dots, this.onUpdateRedDot.bind(this));
  }

  /** The first button tells whether anything waits in any room. */
  private onUpdateRedDot(isOn: boolean, name: string) {
    const room = rooms[name];
    if (room === undefined) this._map1RedDot.visible = isOn;
    else if (!this.map.isCurrentMap(room)) {
      const dot = [undefined, this._map2RedDot, this._map3RedDot][this.order.indexOf(room)];
      if (dot) dot.visible = isOn;
    }
  }
}

/** Whether a pet waits in a house that the player has not visited yet. */
function isPetWaiting() {
  const gates = GameSystem.get(FuncModel);
  const isOpen = gates.isUnlockFunc(FuncId.PET_BOX) && gates.isUnlockFunc(FuncId.GARDEN_MAP);
  return isOpen && !Zorv.modelManager.getModel(GuideModel)!.isGuideDone(GuideStepId.GARDEN_PET_ADOPT);
}
