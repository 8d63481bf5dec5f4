/*
 * Checks that `UIStaffCell` fills cells whose parts have different names. Each row gives a
 * component, the paths of its picture and name, its star and quality controllers, and the quality
 * page expected.
 */
import { logIn } from '@test/fixtures/logged-in';
import { createObject, setClass, type UILoader, UIPackage, type UIPanel, type UIText } from '@uikit';
import { expect, test } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { GameSystem } from '@/framework/game-system';
import { I18n } from '@/game/common/i18n';
import { StaffModel } from '@/models/staff/staff-model';
import { UIStaffCell } from './ui-staff-cell';

// The employee has quality 2. A medal shows page 2 - 1 = 1, while the roster cell has only a
// frame, for which page 0 is expected.
test.each([
  ['UIEmployee/RosterCell', 'staff.icon', 'lbName', 'ItemStarLv', 'QualityCtrl', 0],
  ['UIEmployee/SlotCell', 'StaffIcon.Icon', 'lbName', 'Lv', 'quality.QualityCtrl', 1],
  ['UIEmployee/Candidate', 'Icon.icon', 'lbType', 'Lv', 'quality.QualityCtrl', 1],
  ['UIEmployee/PoolCell', 'StaffIcon.Icon.icon', 'n108.Name', '', 'quality.QualityCtrl', 1],
  ['UIPerform/PerformerItem', 'icon.icon', 'lbActorName', '', '', 0],
])('%s shows an employee', async (component, picture, name, stars, quality, page) => {
  const first = await logIn({ start: freshGame });
  const [chef] = first.player.employees;
  Object.assign(chef!, { quality: 2, level: 2 });
  // The second login uses the same server, so the client reads the record just changed.
  await logIn({ server: first.server, start: freshGame });
  const [staff] = GameSystem.get(StaffModel).getStaffs();
  for (const one of ['Common', 'Icons', component.split('/')[0]!]) await UIPackage.load('ui_bundle', one);

  setClass(`ui://${component}`, UIStaffCell);
  const cell = createObject<UIStaffCell & UIPanel>(`ui://${component}`)!;
  cell.show(staff);
  expect(cell.child<UILoader>(picture)!.url).toMatch(/^ui:\/\/Icons\/skin_/);
  const text = cell.child<UIText>(name)!.text;
  // The candidate's `lbType` holds the job, the other fields the name.
  expect(text).toBe(I18n.t(name === 'lbType' ? staff!.baseCfg.ClassName : staff!.name));
  // Level 2 stands on page 1.
  if (stars) expect(cell.controller(`${stars}.Lv`)!.page).toBe(1);
  if (quality) expect(cell.controller(quality)!.page).toBe(page);
});
