/*
 * Lists the letters and tells `parcel_detail` when one is tapped. The controller's `infoList`
 * fills the list, while its `letters` only decides which of the two empty pages is shown. Each
 * cell looks up its letter's row for the name and picture, and takes the date and red dot from the
 * letter itself.
 */
import type { PageController, UIList, UILoader, UIObject, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import { Utils } from '@/game/items/utils';
import { type Letter, LetterStatus, rowOf } from './letter';
import { UIParcelController } from './ui-parcel-controller';

class UILetterItem extends UIBaseSubView {
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbDate') private lbDate!: UIText;
  @uiChild('head') private head!: UILoader;
  @uiChild('redDot') private redDot!: UIObject;

  override onShow(letter: Letter) {
    const { LetterName, NpcIcon } = rowOf(letter)!;
    this.lbName.text = I18n.t(LetterName);
    this.lbDate.text = Zorv.Utility.timestampToDate(letter.getTime);
    this.head.url = Utils.getIconURL(NpcIcon, 'Icons');
    this.redDot.visible = letter.readStatus === LetterStatus.UNREAD;
  }
}

/**
 * The values are page numbers of `ListCtrl`, so their order has to match the pages in the asset.
 */
enum ListPage {
  FILLED,
  EMPTY,
  /** No letter has ever come: the player is told what will. */
  NEVER_FILLED,
}

/** The letter box. */
export class UIParcelWindow extends UIBaseWindow {
  @bindable(UIParcelController, 'tab')
  @uiChild({ name: 'StateCtrl', tells: 'parcel_tab_changed' })
  protected stateCtrl!: PageController;
  @uiChild('ListCtrl') private listCtrl!: PageController;
  @uiChild({ name: 'list', classType: UILetterItem, tells: 'parcel_detail' }) private list!: UIList<Letter>;

  protected override _assetConfig = { pkgName: 'UIMail', resName: 'Parcel' };

  @bindable(UIParcelController, 'infoList')
  protected showLetters({ infoList, letters }: UIParcelController) {
    this.list.items = infoList ?? [];
    // With `infoList` empty and three `letters` the page is 1; with no `letters` at all it is 2. A
    // null `infoList` counts as empty.
    const emptyPage = letters.length ? ListPage.EMPTY : ListPage.NEVER_FILLED;
    this.listCtrl.page = infoList?.length ? ListPage.FILLED : emptyPage;
  }
}
