/*
 * Tests the roster on a main screen with a test server and a team of any size. They cover the
 * order of the rows, the number of cells made while scrolling through a long list, and the red dot
 * that goes away when a story is read. Row 0 is a heading, so the employees begin at row 1.
 */
import { game } from '@engine/game';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIList, UIPanel, UIText } from '@uikit';
import { expect, test } from 'vitest';
import { EventType, UIName } from '@/game/common/vocabulary';
import type { StaffData } from '@/models/staff/staff-data';
import type { RosterCell } from '@/models/staff/staff-utility';
import { StoryType } from '@/models/stories/story-data';

const { RESTAURANT, STAFF_ROSTER, STAFF } = UIName;
const rows = () => viewOf(STAFF_ROSTER).child<UIList<RosterCell[]>>('list')!;
const cellsIn = (row: UIPanel) => [0, 1, 2].map((index) => row.child<UIPanel>(`item${index}`)!);

/**
 * The count includes the first employee, so enter(4) adds three copies of him, with the ids 100,
 * 101 and 102 to keep them apart.
 */
const enter = (count: number) =>
  openMainScreen({
    change: (player) => {
      player.level = 4;
      player.mainTask.id = 34;
      const [chef] = player.employees as [(typeof player.employees)[0]];
      const others = Array.from({ length: count - 1 }, (_, index) => ({
        ...structuredClone(chef),
        uniqueId: 100 + index,
      }));
      player.employees = [chef, ...others];
    },
  });

test('the team comes first, in rows of three, then who is still to be found', async () => {
  await enter(4);
  await tap(RESTAURANT, 'btnEmployee');
  await game.run(0.6);
  const [heading, first, second, missing] = [0, 1, 2, 3].map((row) => rows().cellAt(row)!);
  expect(heading!.child<UIText>('lbTitle')!.text).not.toBe(missing!.child<UIText>('lbTitle')!.text);
  const shown = [first!, second!].flatMap(cellsIn).map(({ visible }) => visible);
  // Four employees fill the first row and one cell of the second; the two cells left over are
  // hidden.
  expect(shown).toEqual([true, true, true, true, false, false]);
  // Row 3 is the second heading, so row 4 starts those still to be found, whose cells show the
  // lock page 1.
  expect(cellsIn(rows().cellAt(4)!)[0]!.controller('LockCtrl')!.page).toBe(1);
  await tap(STAFF_ROSTER, 'BtnManagement');
  expect(viewOf(STAFF).controller('TabHeaderCtrl')!.page).toBe(0);
});

test('two hundred employees need no more cells than ten, wherever the list is', async () => {
  const cells = async (count: number) => {
    await enter(count);
    await Zorv.uiManager.show(STAFF_ROSTER);
    const list = rows();
    // A set counts a cell that is used again for another row just once, so its size is the number
    // of cells really made.
    const made = new Set<UIPanel>();
    for (let row = 0; row < list.count; row++) {
      list.scrollTo(row);
      // Looks up to eight rows to either side, since cells may also exist for rows near the one
      // scrolled to; rows without a cell are passed over.
      for (let near = row - 8; near <= row + 8; near++) if (list.cellAt(near)) made.add(list.cellAt(near)!);
    }
    Zorv.eventManager.emit(EventType.UPDATE_STAFFS);
    // The event makes the controller build a new list, and the window scrolls to the top for every
    // new list.
    expect(list.scrolled).toBe(0);
    return made.size;
  };
  const few = await cells(21);
  expect(await cells(200)).toBeLessThanOrEqual(few + 1);
});

test('a story that has been read takes its dot away and leaves the list where it is', async () => {
  const session = await enter(60);
  session.server.change(session.player, ({ player }) => {
    for (const employee of player.employees) employee.level = 2;
  });
  // The change was made on the server, so the screen is opened anew on the same server to load it.
  const { net } = await openMainScreen({ server: session.server });
  await Zorv.uiManager.show(STAFF_ROSTER);
  rows().scrolled = 2000;
  const cell = rows().cellAt(7)!.child<UIPanel>('item0')!;
  const { id, baseCfg } = rows().items[7]![0] as StaffData;
  expect(cell.child('redDot')!.visible).toBe(true);
  await net.reqGetPlotReward(id, StoryType.Staff, baseCfg.Plot[0]!);
  // The cell was fetched before the story was read. That it loses its dot while the scroll stays
  // at 2000 shows that the cell was redrawn without a new list, which would have scrolled to 0.
  expect([rows().scrolled, cell.child('redDot')!.visible]).toEqual([2000, false]);
});
