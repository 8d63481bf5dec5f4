/*
 * Supplies windows about dishes, diners, stories and skills with their arguments. Dishes and
 * diners come from the models of the running game, the others from config tables or fixed ids. The
 * lookups run at opening, so the models must have their data by then.
 */
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import type { PlotDialogueRow } from '@/game/common/rows';
import { ItemId, UIName } from '@/game/common/vocabulary';
import type { DinerData } from '@/models/diners/diner-data';
import { DinerModel } from '@/models/diners/diner-model';
import type { DishData } from '@/models/dishes/dish-data';
import { DishModel } from '@/models/dishes/dish-model';
import { SkillData } from '@/models/skills/skill-data';
import { StoryData, StoryType } from '@/models/stories/story-data';
import { dialogsOf } from '@/ui/stories/dialogs-of';
import type { Openings } from '../windows';

const improved = (): [DishData] => {
  const dishes = GameSystem.get(DishModel).getDishs();
  // The player needs a dish above level 1. With none, find gives undefined, and the `!` does not
  // stop it from reaching the window.
  return [dishes.find(({ level }) => level > 1)!];
};
/**
 * The window expects a callback; nothing waits for it here, so it does nothing.
 */
const refresh = (): [() => void] => [() => {}];

/** Somebody with a skill, and so with everything that the window can show. */
function guest(): [DinerData] {
  const diners = GameSystem.get(DinerModel).getDiners();
  // When nobody has a skill, the first diner has to do.
  return [diners.find(({ skillCfg }) => skillCfg) ?? diners[0]!];
}

/** A talk, from its first line on. */
function story(): [StoryData, readonly PlotDialogueRow[]] {
  // Id and lines are taken from the same row, so that the story and its talk match.
  const { ID, LeftC, UnlockPlot } = Configs.get('Plot')![0]!;
  return [new StoryData(ID, StoryType.Diner, LeftC[1]!), dialogsOf(UnlockPlot)];
}

export default {
  [UIName.DINER_AND_STAFF_DETAILS]: guest,
  [UIName.DISH_DETAILS]: improved,
  [UIName.DISH_INSPIRATION_QUICKRETURNS]: refresh,
  [UIName.DISH_INSPIRATION_UPGRADE]: refresh,
  [UIName.DISH_MYSTERY_PREVIEW]: () => [34],
  [UIName.DISH_UPGRADE_FINISH]: improved,
  [UIName.ELEM_DETAILS]: () => [ItemId.MEAT],
  [UIName.NEW_DINER]: guest,
  [UIName.RESEARCH_FINISH]: improved,
  [UIName.STORY]: story,
  [UIName.SKILL_DETAILS]: () => [new SkillData(Configs.get('Skill')![0]!.ID), 'ui://Icons/icon_func_2'],
} satisfies Openings;
