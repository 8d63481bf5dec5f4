/*
 * Shows the person who holds a post beside a possible successor, above a list of candidates, and
 * colours scores and stats by who is ahead. Three bound properties of `UIStaffReplaceController`
 * drive it: the current employee, the chosen replacement and the list. The current employee is
 * also kept in `measure`, the yardstick that the candidate cells and both stat lists read, so a
 * change of it has to redraw the list. Taps and selections leave the window as the names given in
 * `tells`.
 */
import type { PageController, UIButton, UIList, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import type { StatData } from '@/models/skills/stat-data';
import { StatType } from '@/models/skills/stat-type';
import type { StaffData } from '@/models/staff/staff-data';
import { isOfNoUse } from '@/ui/staff/stat-steps';
import { showStaff } from '@/ui/staff/ui-staff-cell';
import { UIStaffReplaceController } from './ui-staff-replace-controller';

/**
 * Pages of the `StateCtrl` inside a person's panel, in page order; `showPerson` assigns them as
 * numbers, so reordering them changes what is displayed.
 */
enum State {
  NOBODY,
  WORKING,
  IDLE,
}

/** Training does not count: it can be had again. */
export class UIStaffReplaceWindow extends UIBaseWindow {
  @bindable(UIStaffReplaceController, 'typeCtrl') @uiChild('TypeCtrl') protected typeCtrl!: PageController;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('CurrentStaff') private currentStaff!: UIPanel;
  @uiChild('CurrentStats') private currentStats!: UIList<StatData>;
  @uiChild('ReplaceStaff') private replaceStaff!: UIPanel;
  @uiChild('ReplaceStats') private replaceStats!: UIList<StatData>;
  @uiChild({ name: 'Staffs', tells: 'select', onRender: (window: UIStaffReplaceWindow) => window.renderCandidate })
  private staffs!: UIList<StaffData>;
  @uiChild({ name: 'BtnReplace', tells: 'replace' }) protected btnReplace!: UIButton;
  @uiChild({ name: 'BtnWorking', tells: 'working' }) private btnWorking!: UIButton;
  @uiChild({ name: 'BtnHire', tells: 'hire' }) protected btnHire!: UIButton;
  /** The employee with whom the others are compared. */
  private measure: StaffData | null = null;

  protected override _assetConfig = { pkgName: 'UIEmployee', resName: 'Replace' };

  override onShow() {
    super.onShow();
    // The button starts disabled, and `showCurrentStaff` enables it once there is a current
    // employee.
    this.btnWorking.enabled = false;
  }

  @bindable(UIStaffReplaceController, 'currentStaff')
  protected showCurrentStaff({ currentStaff }: UIStaffReplaceController) {
    // Has to come first: `showStats` and the cells redrawn by `refresh` both read `measure`. Here
    // the employee is compared with himself, so his own stats all get the neutral colour.
    this.measure = currentStaff;
    showPerson(this.currentStaff, currentStaff);
    this.showStats(this.currentStats, currentStaff);
    this.btnWorking.enabled = currentStaff !== null;
    // The candidates are the same, but their gains are relative to `measure`, so the cells must be
    // drawn again.
    this.staffs.refresh();
  }

  @bindable(UIStaffReplaceController, 'replaceStaff')
  protected showReplaceStaff({ replaceStaff }: UIStaffReplaceController) {
    showPerson(this.replaceStaff, replaceStaff);
    // Page 1 needs a strictly higher score: 120 against 100 gives 20 and page 1, while 100 against
    // 100, or nobody chosen, gives page 0.
    this.replaceStaff.controller('WorkCtrl')!.page = replaceStaff && this.compare(replaceStaff) > 0 ? 1 : 0;
    this.showStats(this.replaceStats, replaceStaff);
  }

  @bindable(UIStaffReplaceController, 'staffs')
  protected showCandidates({ staffs }: UIStaffReplaceController) {
    this.staffs.items = staffs;
    // An index from the former list could point at somebody else in the new one.
    this.staffs.selectedIndex = -1;
    this.stateCtrl.page = staffs.length ? 1 : 0;
  }

  /**
   * Without a current employee the baseline is 0, so the gain is the candidate's whole initial
   * score.
   */
  private compare({ initialScore }: StaffData) {
    return initialScore - (this.measure?.initialScore ?? 0);
  }

  private renderCandidate(staff: StaffData, cell: UIPanel) {
    const gain = this.compare(staff);
    showStaff(cell, staff);
    cell.child<UIText>('lbServiceScore')!.text = String(staff.initialScore);
    cell.controller('ColorCtrl')!.page = colorOf(gain);
    // An equal score shares page 1 with a lower one here, although `colorOf` tells the two apart.
    cell.controller('StateCtrl')!.page = gain > 0 ? 0 : 1;
  }

  private showStats(list: UIList<StatData>, staff: StaffData | null) {
    const others = this.measure?.getInitStats() ?? [];
    list.renderer = (stat, cell: UIPanel) => {
      // A stat that the current employee lacks is compared with itself, which gives a difference
      // of 0 and the neutral colour.
      const other = others.find(({ id }) => id === stat.id) ?? stat;
      cell.child<UIText>('lbName')!.text = I18n.t(stat.baseCfg!.Name);
      cell.child<UIText>('lbValue')!.text = stat.string;
      cell.controller('ColorCtrl')!.page = colorOf(stat.value - other.value);
    };
    // `staff!` holds because the filter runs only behind `staff?.`; with nobody there the list
    // becomes empty instead.
    const isShown = ({ id }: StatData) => id !== StatType.PreparingTime && !isOfNoUse(staff!.baseCfg, id);
    list.items = staff?.getInitStats().filter(isShown) ?? [];
  }
}

/**
 * For nobody only the page changes; the panel's other contents keep their last values.
 */
function showPerson(panel: UIPanel, staff: StaffData | null) {
  panel.controller('StateCtrl')!.page = !staff ? State.NOBODY : staff.isWorking ? State.WORKING : State.IDLE;
  if (staff) showStaff(panel, staff);
}

/** Equal, better, worse. */
const colorOf = (gain: number) => (gain === 0 ? 0 : gain > 0 ? 1 : 2);
