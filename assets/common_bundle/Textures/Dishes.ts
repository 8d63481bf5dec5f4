// Dishes by the id of the table Cookbook: `dish_<id>` for lists and tables, `dish_<id>_large` for their own pages.
import type { Picture } from '@engine';
import * as barbecue from '../Food/barbecue';
import * as meals from '../Food/meals';
import { dishBox, type Garnish, pageBox, presented, served, type VesselName } from '../Food/serve';
import * as sweets from '../Food/sweets';
import { later } from '../World/later';

/**
 * `food` is a function, so writing the menu draws nothing; it runs only inside the callbacks given
 * to `later`. `on` has to be written even when there is no vessel, as `undefined`, because
 * `beside` follows it by position. The last place is either 'cold' or left out, and left out means
 * warm.
 */
type Recipe = readonly [food: () => string, on: VesselName | undefined, beside: Garnish, served?: 'cold'];

/**
 * The keys are dish ids and end up in the picture names, so changing one renames two pictures. The
 * order of the lines has no effect: whole-number keys are walked in rising order, and 56 comes
 * between 55 and 57 although it is written first.
 */
const menu: Readonly<Record<number, Recipe>> = {
  56: [meals.burger, 'board', 'tomato'],
  1: [meals.fries, 'cup', 'tomato'],
  2: [meals.hotDog, 'board', 'tomato'],
  3: [meals.salad, 'bowl', 'tomato', 'cold'],
  4: [meals.sunnyEgg, undefined, 'tomato'],
  5: [meals.sandwich, 'board', 'tomato', 'cold'],
  6: [sweets.popcorn, 'cup', 'flowers'],
  7: [sweets.pancakes, 'plate', 'berries'],
  8: [meals.taco, 'board', 'chilli'],
  9: [meals.riceBalls, 'plate', 'flowers', 'cold'],
  10: [sweets.waffle, 'plate', 'berries'],
  11: [meals.noodles, 'bowl', 'chilli'],
  12: [meals.curry, 'plate', 'chilli'],
  13: [sweets.pretzel, 'board', 'flowers'],
  14: [meals.spaghetti, 'plate', 'tomato'],
  15: [meals.pizza, 'board', 'tomato'],
  16: [sweets.doughnut, 'plate', 'berries', 'cold'],
  17: [meals.dumplings, 'plate', 'chilli'],
  18: [meals.burrito, 'plate', 'chilli'],
  19: [sweets.croissant, 'plate', 'berries'],
  20: [meals.sushi, 'board', 'lemon', 'cold'],
  21: [sweets.cloudCake, 'plate', 'berries', 'cold'],
  22: [meals.tempuras, 'plate', 'lemon'],
  23: [sweets.softIce, 'cup', 'berries', 'cold'],
  24: [meals.fondue, undefined, 'flowers'],
  25: [sweets.applePie, 'plate', 'flowers'],
  26: [meals.bento, undefined, 'flowers', 'cold'],
  27: [sweets.pudding, 'plate', 'berries', 'cold'],
  28: [meals.stew, undefined, 'tomato'],
  29: [meals.lobster, 'plate', 'lemon'],
  30: [meals.flatbread, 'board', 'tomato'],
  31: [sweets.shavedIce, undefined, 'berries', 'cold'],
  32: [sweets.birthdayCake, 'plate', 'flowers', 'cold'],
  33: [sweets.moonCake, 'plate', 'flowers', 'cold'],
  34: [sweets.cupcake, 'plate', 'berries', 'cold'],
  35: [meals.oysters, 'plate', 'lemon', 'cold'],
  36: [meals.falafel, 'plate', 'lemon'],
  61: [sweets.macarons, 'plate', 'berries', 'cold'],
  63: [sweets.gingerbreadTruck, 'plate', 'flowers', 'cold'],
  65: [sweets.beehiveCake, 'plate', 'flowers', 'cold'],
  66: [sweets.snowman, 'cup', 'berries', 'cold'],

  37: [barbecue.ribs, 'plate', 'chilli'],
  38: [barbecue.drumstick, 'grill', 'lemon'],
  39: [barbecue.corn, 'grill', 'chilli'],
  40: [barbecue.potato, 'plate', 'flowers'],
  41: [barbecue.shrimps, 'skewer', 'lemon'],
  42: [barbecue.sweetPotato, 'plate', 'flowers'],
  43: [barbecue.bacon, 'grill', 'tomato'],
  44: [barbecue.mushrooms, 'skewer', 'tomato'],
  45: [barbecue.squid, 'skewer', 'lemon'],
  46: [barbecue.dango, 'skewer', 'flowers'],
  47: [barbecue.trout, 'plate', 'lemon'],
  48: [barbecue.steak, 'plate', 'tomato'],
  49: [barbecue.peppers, 'skewer', 'chilli'],
  50: [barbecue.cheese, 'grill', 'tomato'],
  51: [barbecue.oden, 'bowl', 'chilli'],
  52: [barbecue.crab, 'plate', 'lemon'],
  53: [barbecue.paella, undefined, 'lemon'],
  54: [barbecue.eggplant, 'grill', 'chilli'],
  55: [barbecue.pineapple, 'plate', 'flowers'],
  57: [barbecue.tamale, 'plate', 'chilli'],
  58: [barbecue.fishCake, 'plate', 'flowers'],
  59: [barbecue.garlicBread, 'grill', 'tomato'],
  60: [barbecue.punch, undefined, 'flowers', 'cold'],
  62: [barbecue.pumpkinSoup, undefined, 'lemon'],
  64: [barbecue.marshmallows, 'skewer', 'flowers'],
  67: [barbecue.pepperLanterns, 'grill', 'chilli'],
  68: [barbecue.bananaCanoe, 'plate', 'berries'],
};

const pictures: Record<string, Picture> = {};
// `Object.entries` gives the id as a string, which is all the names need. `cold` is undefined for
// most dishes. The constants are new in each round, so every callback keeps the recipe of its own
// dish.
for (const [id, [food, on, beside, cold]] of Object.entries(menu)) {
  // The small picture leaves out garnish and warmth: `dish_38` is only the drumstick on its grill.
  pictures[`dish_${id}`] = later(dishBox, () => served(food(), on));
  // Draws the food anew and sets it beside its garnish. The last argument is true for warm dishes:
  // `dish_38_large` passes 'lemon' and true, while `dish_3_large`, the salad, passes 'tomato' and
  // false.
  pictures[`dish_${id}_large`] = later(pageBox, () => presented(served(food(), on), beside, !cold));
}
export default pictures;
