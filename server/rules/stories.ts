/*
 * Lists the stories of diners and employees and pays for them in two steps. Reading an unlocked
 * story turns `storyStatus` to 1 and gives gems; only then can its box be opened, which turns
 * `boxStatus` to 1. The player's record holds just the stories that went through the reward route,
 * and the others are made up on demand with both at 0.
 */
import { FuncId, ItemId } from '@/game/common/vocabulary';
import { Code, demand, refuse } from '../refusal';
import { act, ask, type Routes, unused } from '../routes';
import { flag, oneOf, whole } from '../shapes';
import type { Turn } from '../turn';
import { isOpen } from './functions';
import { costType, isVideo, watchVideo } from './payment';

const DINER = 1;
const STAFF = 2;
const GEMS_FOR_READING = 10;

export const storyRoutes: Routes = {
  '/plot/getInfo': ask({ id: whole, type: oneOf(0, 1, 2) }, (turn, { id, type }) => {
    const { diners, employees } = turn.player;
    if (type > 0) return { storyList: [group(turn, type, id)] };
    // Several employees can share a `staffId`, which should yield one group.
    const staff = [...new Set(employees.map(({ staffId }) => staffId))];
    const groups = [
      ...diners.map((diner) => group(turn, DINER, diner.id)),
      ...staff.map((own) => group(turn, STAFF, own)),
    ];
    return { storyList: groups.filter(({ storyList }) => storyList.length > 0) };
  }),

  '/plot/getReward': act({ id: whole, type: oneOf(1, 2), storyId: whole, boxReward: flag, costType }, (turn, body) => {
    const { id, type, storyId, boxReward, costType } = body;
    // The unlock test below looks at `id`, so the story has to belong to that very diner or
    // employee.
    demand(plotsOf(turn, type, id).includes(storyId));
    demand(type === STAFF || isKnownGuest(turn, id), Code.NOT_OPEN);
    const story = storyOf(turn, storyId);
    if (boxReward) {
      // Also refuses a box whose story has not been read yet.
      demand(story.storyStatus === 1 && story.boxStatus === 0, Code.CLAIMED);
      // Looked up before the video is counted, so a story without a box uses up none.
      const box = turn.tables.get('PlotBox', turn.row('Plot', storyId).BoxId) ?? refuse();
      if (isVideo(costType)) watchVideo(turn, costType);
      story.boxStatus = 1;
      for (const [item, nums] of box.BoxRewards) turn.give(item, nums);
    } else if (story.storyStatus === 0) {
      demand(isUnlocked(turn, type, id, turn.row('Plot', storyId).UnlockNum), Code.NOT_OPEN);
      story.storyStatus = 1;
      turn.give(ItemId.GEM, GEMS_FOR_READING);
    }
    // `storyOf` may have returned a new object that the player does not hold yet. Replacing by id
    // stores it and keeps one entry per story. Reading a story again gives nothing more.
    turn.player.stories = [...turn.player.stories.filter((entry) => entry.storyId !== storyId), story];
    return { storyList: [{ type, id, storyList: [story] }], rewardList: turn.rewards };
  }),

  '/plot/getBoxReward': unused,
};

function isKnownGuest(turn: Turn, id: number) {
  return isOpen(turn, FuncId.CUSTOMER) && turn.player.diners.some((diner) => diner.id === id);
}

function group(turn: Turn, type: number, id: number) {
  return { type, id, storyList: plotsOf(turn, type, id).map((storyId) => storyOf(turn, storyId)) };
}

function plotsOf({ tables }: Turn, type: number, id: number): number[] {
  return tables.get(type === DINER ? 'Customer' : 'Staff', id)?.Plot ?? [];
}

function storyOf({ player }: Turn, storyId: number) {
  const known = player.stories.find((story) => story.storyId === storyId);
  return known ?? { storyId, storyStatus: 0 as 0 | 1, boxStatus: 0 as 0 | 1 };
}

/** A diner's story opens with its favourite dishes owned, an employee's with the level. */
function isUnlocked({ player, tables }: Turn, type: number, id: number, needed: number) {
  if (type === STAFF) return player.employees.some(({ staffId, level }) => staffId === id && level >= needed);
  const favourites = tables.get('Customer', id)?.FavoriteRecipe ?? [];
  // With three favourites and `needed` at 2, any two of them suffice.
  return player.dishes.filter((dish) => favourites.includes(dish.id)).length >= needed;
}
