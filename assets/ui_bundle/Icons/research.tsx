import { emoji, type Pictures } from '@uikit';
import { flowerBox, sprout } from '../../common_bundle/World/flowers';
import { goods, parcel, withSign } from '../../common_bundle/World/goods';
import { later } from '../../common_bundle/World/later';
import { group, stamp, tones } from '../../common_bundle/World/paint';
import { ingredients } from './items';

/** Cells of the research board and props of the merge game. */
export const pictures: Pictures = {
  icon_research_1: emoji('sparkles'),
  icon_research_2: emoji('footprints'),
  icon_research_3: ingredients.meat,
  icon_research_4: ingredients.seafood,
  icon_research_5: ingredients.vegetables,
  icon_research_6: ingredients.fruits,
  icon_research_7: emoji('high-voltage'),
  // they fly along their row or column
  icon_research_8: goods(() => group(0, -42, 1, stamp(emoji('rocket'), 0, 0, 88), 45)),
  icon_research_9: goods(() => group(0, -42, 1, stamp(emoji('rocket'), 0, 0, 88), -45)),
  icon_research_10: emoji('bomb'),
  icon_research_11: emoji('eye'),
  icon_research_12: goods(() => withSign(emoji('hourglass-not-done'), emoji('counterclockwise-arrows-button'))),
  prop_farm_1: emoji('egg'),
  prop_farm_2: emoji('hatching-chick'),
  prop_farm_3: emoji('front-facing-baby-chick'),
  prop_farm_4: emoji('chicken'),
  prop_farm_5: emoji('ewe'),
  prop_farm_6: emoji('pig'),
  prop_farm_7: emoji('cow'),
  prop_farm_8: emoji('cut-of-meat'),
  prop_fishery_1: emoji('spiral-shell'),
  prop_fishery_2: emoji('shrimp'),
  prop_fishery_3: emoji('fish'),
  prop_fishery_4: emoji('tropical-fish'),
  prop_fishery_5: emoji('squid'),
  prop_fishery_6: emoji('crab'),
  prop_fishery_7: emoji('lobster'),
  prop_fishery_8: emoji('spouting-whale'),
  prop_vegetable_1: later(flowerBox, sprout),
  prop_vegetable_2: emoji('leafy-green'),
  prop_vegetable_3: emoji('carrot'),
  prop_vegetable_4: emoji('tomato'),
  prop_vegetable_5: emoji('ear-of-corn'),
  prop_vegetable_6: emoji('eggplant'),
  prop_vegetable_7: emoji('broccoli'),
  prop_vegetable_8: emoji('green-salad'),
  prop_orchard_1: emoji('cherries'),
  prop_orchard_2: emoji('strawberry'),
  prop_orchard_3: emoji('lemon'),
  prop_orchard_4: emoji('red-apple'),
  prop_orchard_5: emoji('peach'),
  prop_orchard_6: emoji('grapes'),
  prop_orchard_7: emoji('pineapple'),
  prop_orchard_8: emoji('watermelon'),
  prop_chest_1: emoji('package'),
  prop_chest_2: emoji('toolbox'),
  prop_chest_3: goods(() => parcel(emoji('sparkles'), tones.pink)),
};
