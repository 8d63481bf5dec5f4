import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import type { UIList } from '@uikit';
import { expect, test, vi } from 'vitest';
import { EventType, FurnitureId, NetHttpApi, StaffId, UIName } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import type { StaffData } from '@/models/staff/staff-data';
import type { PerformShow } from '@/models/stage/perform-model';
import { PerformSlotState } from '@/models/stage/perform-slot-data';
import { grant } from '../../../server/rules/rewards';
import { heard, logIn, openFunctions } from '../../../test/fixtures/logged-in';
import { openMainScreen, tap, viewOf } from '../../../test/fixtures/main-screen';

const { PERFORM, PERFORM_PROGRAM_LIST, PERFORM_PROGRAM_DETAILS } = UIName;
const { Empty, Waiting, Showing } = PerformSlotState;
const top = () => Zorv.uiManager.getTop()?.uiname;
const listOf = (name: UIName, path: string) => viewOf(name).child<UIList<unknown>>(path)!;
const statesOf = () =>
  listOf(PERFORM, 'list').items.map((_, index) => {
    return listOf(PERFORM, 'list').cellAt(index)!.controller('StateCtrl')!.page;
  });

/** In front of a stage with two actors, three programs and no show. */
async function openStage() {
  const { server, player } = await logIn();
  server.change(player, (turn) => {
    openFunctions(turn.player);
    turn.player.stage.programs = [1, 3, 102].map((programId) => ({ programId, level: 1 }));
    turn.player.stage.themeDay = turn.player.day;
    grant(turn, [
      [5, FurnitureId.STAGE, 2],
      [7, StaffId.ACTOR_MENGXIAOLU, 4],
      [7, StaffId.ACTOR_XIAOCHOU, 3],
    ]);
  });
  const session = await openMainScreen({ server });
  const ask = vi.spyOn(server, 'answer');
  await open(PERFORM);
  return {
    ...session,
    asked: (path: NetHttpApi) => ask.mock.calls.filter(([request]) => request.path === path).length,
  };
}

async function open(name: UIName, ...args: unknown[]) {
  await Zorv.uiManager.show(name, ...args);
  await game.run(1);
}

async function tapCell(name: UIName, path: string, index: number) {
  await game.run(0.6);
  tapOn(listOf(name, path).cellAt(index)!.node);
  await game.run(1);
}

/** The actor that the list proposes, with the program that brings most. */
async function choose(slot: number) {
  await tapCell(PERFORM, 'list', slot);
  await tapCell(PERFORM_PROGRAM_LIST, 'ProgramList', 0);
  await tap(PERFORM_PROGRAM_DETAILS, 'btnCompleted');
  await game.run(1);
}

test('two actors are chosen, and the show starts once', async () => {
  const { asked, server, player } = await openStage();
  const starts = heard(EventType.START_PERFORM);
  const actors = () => listOf(PERFORM_PROGRAM_LIST, 'ActorList').items.map((actor) => (actor as StaffData).id);
  expect(statesOf()).toEqual([Empty, Empty, Empty]);

  await tap(PERFORM, 'btnStart');
  await game.run(1);
  // The clown is less fine, but suits the theme of the day.
  expect(actors()).toEqual([StaffId.ACTOR_XIAOCHOU, StaffId.ACTOR_MENGXIAOLU]);
  await tap(PERFORM_PROGRAM_LIST, 'BtnClose');
  await choose(1);
  expect([statesOf(), top()]).toEqual([[Empty, Waiting, Empty], PERFORM]);

  await tapCell(PERFORM, 'list', 0);
  expect(actors()).toEqual([StaffId.ACTOR_MENGXIAOLU]);
  // The clown has taken her own program.
  const toast = vi.spyOn(messages, 'toast').mockReturnValue();
  await tap(PERFORM_PROGRAM_LIST, 'ExclusiveProgram');
  expect([toast.mock.calls.length, top()]).toEqual([1, PERFORM_PROGRAM_LIST]);
  await tapCell(PERFORM_PROGRAM_LIST, 'ProgramList', 1);
  await tap(PERFORM_PROGRAM_DETAILS, 'btnCompleted');
  await game.run(1);

  await tapCell(PERFORM, 'list', 2);
  expect([toast.mock.calls.length, top()]).toEqual([2, PERFORM]);

  const button = viewOf(PERFORM).child('btnStart')!.node;
  tapOn(button);
  tapOn(button);
  await game.run(1);
  const { shows } = server.players.get(player.roleId)!.stage;
  expect([asked(NetHttpApi.PERFORM_V3_START_PERFORMANCE), shows.map(({ id }) => id), top()]).toEqual([
    1,
    [2, 1],
    undefined,
  ]);
  const [[queue]] = starts as [[PerformShow[]]];
  expect(queue.map(({ slotData }) => slotData.status)).toEqual([Showing, Waiting]);
});

test('somebody joins a show that runs, and what is not started is forgotten', async () => {
  const { asked } = await openStage();
  await choose(0);
  await tap(PERFORM, 'BtnClose');
  await open(PERFORM);
  expect(statesOf()).toEqual([Empty, Empty, Empty]);

  await choose(0);
  await tap(PERFORM, 'btnStart');
  await game.run(1);
  await open(PERFORM);
  expect([statesOf(), viewOf(PERFORM).controller('StateCtrl')!.page]).toEqual([[Showing, Empty, Empty], 2]);
  const joined = heard(EventType.ADD_PERFORM_ACTORS);
  await choose(1);
  expect([statesOf(), asked(NetHttpApi.PERFORM_V3_ADD_WAITING_ACTORS_MIDWAY)]).toEqual([[Showing, Waiting, Empty], 1]);
  expect((joined as [[PerformShow]])[0][0].slotData.endTime).toBeGreaterThan(Zorv.timeSync.getServerTime() + 300);
});
