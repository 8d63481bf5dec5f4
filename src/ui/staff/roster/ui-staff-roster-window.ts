/*
 * Cuts the flat list of the controller into rows of three and draws each as a heading or as up to
 * three employees. What a row is depends on its first entry: a number makes it a heading, anything
 * else a row of cells. Both cellFor and renderRow test this the same way and have to agree, as
 * each kind has its own layout.
 */
import { fixedAddresses, setClass, type UIButton, type UIList, type UIPanel, type UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import type { RosterCell } from '@/models/staff/staff-utility';
import { UIStaffRosterController } from './ui-staff-roster-controller';
import { UIStaffRosterItem } from './ui-staff-roster-item';

type Row = readonly RosterCell[];

const COLUMNS = 3;
/**
 * Headings come in the list as negative numbers, which pick the text key here.
 */
const headings: Record<number, string> = { [-1]: 'KEY_UI_TEXT007', [-2]: 'KEY_UI_TEXT006' };

export class UIStaffRosterWindow extends UIBaseWindow {
  @uiChild({ name: 'BtnRecruitment', tells: 'btn_recruitment' }) btnRecruitment!: UIButton;
  @uiChild({ name: 'BtnManagement', tells: 'btn_management' }) btnManagement!: UIButton;
  @uiChild({ name: 'list', onRender: () => renderRow }) private list!: UIList<Row>;

  protected override _assetConfig = { pkgName: 'UIEmployee', resName: 'Roster' };

  override init() {
    // Done in init, before any row is drawn, because showCell needs cells of this class to call
    // show on them.
    setClass(fixedAddresses.rosterCell, UIStaffRosterItem);
  }

  override onShow() {
    super.onShow();
    this.list.cellFor = ([first]) =>
      typeof first === 'number' ? fixedAddresses.rosterHeading : fixedAddresses.rosterRow;
  }

  @bindable(UIStaffRosterController, 'staffListData')
  protected showStaffs({ staffListData }: UIStaffRosterController) {
    // Array.from drops the fraction of a length, so seven entries would give two rows and lose the
    // last. The list therefore has to come filled up to a multiple of three, headings included.
    this.list.items = Array.from({ length: staffListData.length / COLUMNS }, (_, row) =>
      staffListData.slice(row * COLUMNS, (row + 1) * COLUMNS),
    );
    this.list.scrollTo(0);
  }
}

function renderRow(row: Row, view: UIPanel) {
  const [first] = row;
  if (typeof first === 'number') view.child<UIText>('lbTitle')!.text = I18n.t(headings[first]!);
  else for (const [index, staff] of row.entries()) showCell(view.child<UIStaffRosterItem>(`item${index}`)!, staff);
}

function showCell(cell: UIStaffRosterItem, staff: RosterCell) {
  // Undefined fills up a row and hides its cell. Visibility is set both ways, since a cell used
  // again may have been hidden before.
  cell.visible = staff !== undefined;
  if (staff) cell.show(staff);
}
