/*
 * Fills one cell of the album's program list from the data of that program: its lock, quality,
 * stars, texts, styles and performer. `onShow` does it all in one pass and leaves the performer to
 * `showActor`. Both outcomes of a choice are written, so a cell that is shown again keeps nothing
 * of the program before.
 */
import type { PageController, UIList, UILoader, UIObject, UIPanel, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { I18n } from '@/game/common/i18n';
import type { ShowTitleRow } from '@/game/common/rows';
import { Utils } from '@/game/items/utils';
import { StaffUtility } from '@/models/staff/staff-utility';
import type { PerformProgramData } from '@/models/stage/perform-program-data';
import { showStars } from '@/ui/stage/show-program';

/** A program of the stage, with who alone can perform it. */
export class UIIllustrationProgramItem extends UIBaseSubView {
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('Quality') private quality!: PageController;
  @uiChild('ActorCtrl') private actorCtrl!: PageController;
  @uiChild('icon') private icon!: UILoader;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbDesc') private lbDesc!: UIText;
  @uiChild('lbProgramQuality') private lbProgramQuality!: UIText;
  @uiChild('actor.icon') private actorIcon!: UILoader;
  @uiChild('redDot') private redDot!: UIObject;
  @uiChild({
    name: 'styleList',
    // The outer function runs once for the wiring, the inner one for a cell.
    onRender: () => (style: ShowTitleRow, cell: UIPanel) => {
      cell.child<UIText>('title')!.text = I18n.t(style.TitleName);
    },
  })
  private styleList!: UIList<ShowTitleRow>;

  override onShow(program: PerformProgramData) {
    const { baseCfg, level, qualityCfg } = program;
    this.stateCtrl.page = program.isUnlock ? 0 : 1;
    // Qualities count from 1 and pages from 0: quality 3 gives page 2. Anything outside 1 to 6 is
    // held at page 0 or 5.
    this.quality.page = Math.min(5, Math.max(0, baseCfg.Quality - 1));
    showStars(this, 'ItemStarLv', level);
    this.icon.url = Utils.iconOf(baseCfg.ShowPic, 'Icons');
    this.lbName.text = I18n.t(baseCfg.Name);
    this.lbDesc.text = I18n.t(baseCfg.Desc);
    this.lbProgramQuality.text = I18n.t(qualityCfg?.Text ?? '');
    // The same condition that lifts a program to the top of the list in the controller, so the
    // cells with a dot come first.
    this.redDot.visible = program.canUpgrade(Utils.getItemNums(baseCfg.ItemId));
    this.styleList.items = program.styleCfgs;
    this.showActor(baseCfg.Staff);
  }

  private showActor(staffId: number) {
    // An id of 0 or less means that the program is tied to nobody; page 1 is for that.
    this.actorCtrl.page = staffId > 0 ? 0 : 1;
    this.actorIcon.url = Utils.getIconURL(StaffUtility.getFirstPictureById(staffId), 'Icons');
  }
}
