import type { PageController, UIList, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import type { FurnitureLevelRow, FurnitureRow } from '@/game/common/rows';
import { UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { CELL_DELAY, FirstDrawing } from '@/game/widgets/first-drawing';
import { FurnitureModel } from '@/models/furniture/furniture-model';
import { isSoldHere } from './furniture-offer';
import { type JumpTarget, UIBuildingItem } from './ui-building-item';

/** A piece of furniture with all its levels, side by side. */
export class UIBuildingListItem extends UIBaseSubView {
  @uiChild('Title') private lbTitle!: UIText;
  @uiChild('UnlockRestaurantLv.lbLv') private lbUnlock!: UIText;
  @uiChild('UnlockState') private unlockState!: PageController;
  @uiChild({
    name: 'List',
    classType: UIBuildingItem,
    onRender: (row: UIBuildingListItem) => row.renderLevel,
    onClick: (row: UIBuildingListItem) => row.openDetails,
  })
  private list!: UIList<FurnitureLevelRow>;
  private readonly drawing = new FirstDrawing(this);
  private target: JumpTarget | undefined;

  /** Counts from the next `show` on. */
  setScrollTo(target: JumpTarget) {
    this.target = target;
  }

  /** How long the row is must be right at once; the rest may come later. */
  override onShow(piece: FurnitureRow, delay: number) {
    this.unlockState.page = Utils.checkTargetUnlock(piece.Unlockcondition) ? 1 : 0;
    this.drawing.draw(delay, () => this.display(piece));
  }

  private display(piece: FurnitureRow) {
    this.lbTitle.text = I18n.t(piece.Name);
    this.lbUnlock.fill({ lvl: Utils.getRestaurantStarLevelName(piece.Unlockcondition) });
    if (this.unlockState.page === 0) return;
    this.list.items = levelsOf(piece);
    this.scrollToFocus(piece);
  }

  /** The cell before the one that matters stands at the left edge. */
  private scrollToFocus({ ID }: FurnitureRow) {
    const furniture = Zorv.modelManager.getModel(FurnitureModel)!;
    const { target, list } = this;
    const focus =
      target?.furnitureId === ID
        ? list.items.findIndex(({ Level }) => Level === target.level)
        : list.items.findIndex(({ Level }) => furniture.inUse(ID, Level));
    list.scrolled = 0;
    const breadth = list.cellAt(0)?.width ?? 0;
    if (focus > 0) list.scrolled = (focus - 1) * (breadth + list.gap);
  }

  private renderLevel(level: FurnitureLevelRow, cell: UIBuildingItem, index: number) {
    const isMarked = this.target?.furnitureId === level.ClassId && this.target.level === level.Level;
    cell.show(level, CELL_DELAY * (index + 1), isMarked, this.target);
  }

  private openDetails(level: FurnitureLevelRow) {
    playClick();
    void Zorv.uiManager.show(UIName.BUILDING_DETAILS, level);
  }
}

/** Those on sale first, then those of events, then the locked ones. Level 0 is the piece before it is bought. */
function levelsOf({ ID }: FurnitureRow): FurnitureLevelRow[] {
  const levels = Configs.list('FurnitureLevel', 'ClassId', ID).filter(({ Level }) => Level > 0);
  return levels.sort((a, b) => rankOf(a) - rankOf(b));
}

function rankOf(level: FurnitureLevelRow) {
  if (!Utils.checkTargetUnlock(level.Unlockrank)) return level.Sort + 100;
  return isSoldHere(level) ? level.Sort : level.Sort + 50;
}
