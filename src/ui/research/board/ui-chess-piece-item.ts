import { type PageController, UILoader, type UIPanel } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { Configs } from '@/game/common/configs';
import type { BoardCell } from '@/game/common/records';
import { Utils } from '@/game/items/utils';
import { ChessPieceType, isFind } from './board';

/** New lids drop in one after the other. */
const DROP_SECONDS = 0.015;
const MOVES = ['CapHide', 'CapShow', 'PropShow', 'PropHide'];

/** A cell of the research board that still holds something. The record is the view model's. */
export class UIChessPieceItem extends UIBaseSubView {
  chessPieceInfo!: BoardCell;

  @uiChild('icon') private icon!: UILoader;
  @uiChild('StateCtrl') private stateCtrl!: PageController;

  get config() {
    return Configs.get('CookbookResearch', this.chessPieceInfo.id);
  }
  override onShow(info: BoardCell) {
    this.chessPieceInfo = info;
    this.icon.url = isFind(info) ? Utils.getIconURL(this.config?.Icon ?? '') : '';
    this.stateCtrl.page = info.status;
    if (info.status !== ChessPieceType.OPACITY) this.transition('CapShow').play({ delay: DROP_SECONDS * info.index });
  }

  /** The state counts at once, its picture follows. A cleared piece ends by itself. */
  setStatus(status: ChessPieceType) {
    const former = this.chessPieceInfo.status;
    if (status === former) return;
    if (former === ChessPieceType.OPACITY || status === ChessPieceType.OPACITY) {
      this.setImmediateStutus(status);
      return;
    }
    this.chessPieceInfo.status = status;
    for (const move of MOVES) this.transition(move).stop();
    const isUsed = status === ChessPieceType.EMPTY && isFind(this.chessPieceInfo);
    this.transition(isUsed ? 'PropHide' : 'CapHide').play({ onEnd: () => this.showStatus() });
  }

  setImmediateStutus(status: ChessPieceType) {
    this.chessPieceInfo.status = status;
    for (const move of MOVES) this.transition(move).stop();
    this.stateCtrl.page = status;
    if (status === ChessPieceType.EMPTY) this.destroy();
  }

  /** A picture of what lies here, at the same place in that view. */
  cloneElem(view: UIPanel) {
    const { url, width, height } = this.icon;
    const copy = Object.assign(new UILoader(), { url, width, height, touchable: false });
    view.add(copy);
    return Object.assign(copy, view.toLocal(this.icon.toGlobal()));
  }

  private showStatus() {
    const { status } = this.chessPieceInfo;
    this.setImmediateStutus(status);
    if (status === ChessPieceType.HIGHLIGHT) this.transition('CapShow').play();
    if (status === ChessPieceType.PROP) this.transition('PropShow').play();
  }
}
