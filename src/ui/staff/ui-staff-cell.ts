import { UILoader, type UIPanel, UIText } from '@uikit';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { I18n } from '@/game/common/i18n';
import { frameQuality } from '@/game/items/frame-quality';
import { Utils } from '@/game/items/utils';
import type { StaffData } from '@/models/staff/staff-data';

/** Shows somebody of the staff in a cell of any list. Cells that show more derive from it. */
export class UIStaffCell extends UIBaseSubView {
  override onShow(staff: StaffData) {
    showStaff(this, staff);
  }
}

/** What the parts are called in the different cells and windows. The first name that is there counts. */
const pictures = [
  ...['staff.icon', 'StaffIcon.Icon.icon', 'StaffIcon.Icon', 'StaffIcon.icon'],
  ...['Icon.Icon.icon', 'Icon.icon', 'icon.icon', 'icon', 'Icon'],
];
const names = ['lbActorName', 'lbName', 'n108.Name'];
const jobs = ['lbType', 'n108.Occupation'];
const scores = ['lbServiceScore', 'lbScore'];
const stars = ['ItemStarLv', 'Lv'];

/** The frames of special employees follow the six for everybody else. */
const SPECIAL_FRAMES = 6;

/** Portrait, name, job, score, stars and quality, as far as the view has a place for them. */
export function showStaff(view: UIPanel, staff: StaffData) {
  const picture = find(view, pictures, UILoader);
  if (picture) picture.url = Utils.getIconURL(staff.picture, 'Icons');
  write(view, names, I18n.t(staff.name));
  write(view, jobs, I18n.t(staff.baseCfg.ClassName));
  write(view, scores, String(staff.serviceScore));
  for (const name of stars) {
    turn(view, `${name}.Lv`, staff.level - 1);
    turn(view, `${name}.MaxLv`, staff.maxLevel - 1);
  }
  showQuality(view, staff);
}

/** A medal has a page for each quality. */
function showQuality(view: UIPanel, staff: StaffData) {
  const hasMedal = turn(view, 'quality.QualityCtrl', staff.quality - 1);
  const frame = frameQuality(staff.quality) - 1 + (staff.isSpecialStaff() ? SPECIAL_FRAMES : 0);
  turn(view, 'QualityCtrl', hasMedal ? staff.quality - 1 : frame);
}

function find<T>(view: UIPanel, paths: readonly string[], type: new () => T): T | undefined {
  return paths.map((path) => view.child(path)).find((child) => child instanceof type) as T | undefined;
}

function write(view: UIPanel, paths: readonly string[], text: string) {
  const field = find(view, paths, UIText);
  if (field) field.text = text;
}

function turn(view: UIPanel, path: string, page: number) {
  const controller = view.controller(path);
  if (controller) controller.page = page;
  return controller !== null;
}
