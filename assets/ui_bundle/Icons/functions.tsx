// Functions of the game, and the stats that staff, diners and furniture have. People and things are those of the game itself.
import { emoji, type Picture } from '@engine';
import type { LazyPictures } from '@uikit';
import { diners, mammon, pets, staff } from '../../common_bundle/World/cast';
import { portrait } from '../../common_bundle/World/figures';
import { flowerBox, mixedBag } from '../../common_bundle/World/flowers';
import { calendar, goods, letterWith, memberCard, pawn, withSign } from '../../common_bundle/World/goods';
import { later } from '../../common_bundle/World/later';
import type { Look } from '../../common_bundle/World/look';
import { stamp, tones } from '../../common_bundle/World/paint';
import { petPortrait } from '../../common_bundle/World/pets';
import { pictures as furniture } from './furniture';

/**
 * Looked up while the module loads. The exclamation mark only quiets the type checker: without an
 * employee 1001 in the cast, reading `look` would throw here, and none of these pictures would
 * exist.
 */
const cook = staff[1001]!.look;
const waiter = staff[1003]!.look;
/**
 * An entry of `diners` is itself a look, while one of `staff` keeps its look in a field beside the
 * skins. That is why `guest` goes to `portrait` as it is.
 */
const guest = diners[25]!;
/**
 * Both pictures are ready when this is called; only the joining of them sits in the function that
 * `goods` receives.
 */
const sign = (hero: Picture, small: Picture) => goods(() => withSign(hero, small));
/**
 * Takes a look instead of a picture, and calls `portrait` within the function given to `goods`, so
 * that building the table does not draw the face by itself.
 */
const faceWith = (look: Look, small: Picture) => goods(() => withSign(portrait(look), small));
/** Three heads, the middle one in front. */
const together = (left: Look, middle: Look, right: Look) =>
  goods(
    () =>
      stamp(portrait(left), -22, -54, 56) + stamp(portrait(right), 22, -54, 56) + stamp(portrait(middle), 0, -34, 66),
  );

/**
 * An entry is either a picture or a function that returns one; bare portraits take the second
 * form. Names must stay as they are, gaps in the numbers included, since a picture is found by its
 * key. Pieces of furniture come without a level in their name, which means level 4, or the highest
 * one if there are fewer: furniture_85 has three levels and shows the third. Their ids must be
 * listed in the furniture table, because the exclamation mark would let an undefined entry
 * through.
 */
export const pictures: LazyPictures = {
  icon_stat_1: emoji('potted-plant'),
  icon_stat_2: emoji('money-bag'),
  icon_stat_3: emoji('fork-and-knife'),
  icon_stat_4: emoji('hourglass-not-done'),
  icon_stat_5: faceWith(waiter, emoji('red-heart')),
  icon_stat_6: emoji('face-savoring-food'),
  icon_stat_7: emoji('cooking'),
  icon_stat_8: emoji('running-shoe'),
  icon_stat_9: emoji('receipt'),
  icon_stat_10: emoji('sponge'),
  icon_stat_11: faceWith(guest, emoji('plus')),
  icon_stat_17: emoji('memo'),
  icon_stat_18: emoji('bellhop-bell'),
  icon_stat_29: emoji('rainbow'),
  icon_stat_41: faceWith(guest, emoji('hourglass-not-done')),
  icon_stat_51: emoji('kitchen-knife'),
  icon_stat_97: faceWith(waiter, emoji('coin')),
  icon_stat_98: sign(emoji('orange-book'), emoji('coin')),
  icon_stat_99: faceWith(staff[1]!.look, emoji('cooking')),
  // Wrapped in a function, since `portrait` draws as soon as it is called. Without the arrow the
  // face would be drawn while the module loads, whether or not a screen shows it.
  icon_stat_100: () => portrait(mammon),
  icon_stat_101: faceWith(staff[2]!.look, emoji('cooking')),
  icon_stat_102: faceWith(staff[1010]!.look, emoji('orange-book')),
  icon_stat_103: sign(later(flowerBox, mixedBag), emoji('coin')),
  icon_stat_104: emoji('telephone'),
  icon_stat_105: furniture.furniture_58!,
  icon_stat_106: faceWith(staff[1005]!.look, emoji('orange-book')),
  icon_stat_107: emoji('smiling-face'),
  icon_stat_123: emoji('stopwatch'),
  icon_stat_124: emoji('chair'),
  icon_stat_125: faceWith(guest, emoji('timer-clock')),
  icon_stat_136: emoji('minibus'),
  icon_stat_137: sign(emoji('memo'), emoji('hamburger')),
  icon_stat_138: sign(emoji('glowing-star'), emoji('minibus')),
  icon_stat_139: faceWith(guest, emoji('minibus')),
  icon_stat_140: emoji('camping'),
  icon_stat_141: sign(emoji('memo'), emoji('meat-on-bone')),
  icon_stat_142: sign(emoji('glowing-star'), emoji('fire')),
  icon_stat_143: faceWith(guest, emoji('fire')),
  icon_stat_144: faceWith(guest, emoji('up-arrow')),
  icon_stat_145: sign(emoji('running-shoe'), emoji('up-arrow')),
  icon_stat_146: emoji('label'),
  icon_stat_147: sign(emoji('bouquet'), emoji('coin')),
  icon_stat_148: emoji('magnet'),
  icon_stat_175: sign(emoji('coin'), emoji('performing-arts')),
  icon_stat_176: sign(emoji('admission-tickets'), emoji('performing-arts')),
  icon_func_1: emoji('hammer'),
  icon_func_2: emoji('fork-and-knife-with-plate'),
  // The same look that stands in the middle of icon_func_111, and the one behind staff_1001 among
  // the portraits. Another employee chosen for `cook` changes both icons here.
  icon_func_3: () => portrait(cook),
  icon_func_4: emoji('test-tube'),
  icon_func_5: emoji('bus'),
  icon_func_6: goods(() => pawn(tones.coral)),
  icon_func_7: furniture.furniture_26!,
  icon_func_8: together(diners[20]!, diners[44]!, guest),
  icon_func_9: emoji('shopping-bags'),
  icon_func_10: emoji('meat-on-bone'),
  icon_func_11: furniture.furniture_24!,
  icon_func_12: emoji('books'),
  icon_func_13: emoji('tractor'),
  icon_func_14: sign(emoji('fire'), emoji('test-tube')),
  icon_func_15: emoji('performing-arts'),
  icon_func_16: emoji('world-map'),
  icon_func_17: emoji('candy'),
  icon_func_18: emoji('tropical-drink'),
  icon_func_19: goods(() => memberCard(emoji('gem-stone'), tones.blue)),
  icon_func_23: emoji('t-shirt'),
  icon_func_24: furniture.furniture_61!,
  icon_func_25: emoji('megaphone'),
  icon_func_26: goods(() => calendar(7)),
  // Here the lookup is inside the arrow as well, so diner 18 is read from the cast when the icon
  // is asked for, unlike `guest`, which is read at load.
  icon_func_27: () => portrait(diners[18]!),
  icon_func_28: furniture.furniture_11!,
  icon_func_29: furniture.furniture_64!,
  icon_func_30: emoji('camera-with-flash'),
  icon_func_31: goods(() => calendar(3, tones.teal)),
  icon_func_32: emoji('wrapped-gift'),
  icon_func_33: emoji('red-envelope'),
  icon_func_34: emoji('ferris-wheel'),
  icon_func_35: emoji('clipboard'),
  // Pets have a drawing function of their own; `portrait` takes the looks of people. As with the
  // diner above, the pet is looked up only when the function runs.
  icon_func_36: () => petPortrait(pets[1]!),
  icon_func_100: emoji('beach-with-umbrella'),
  icon_func_101: emoji('circus-tent'),
  icon_func_102: emoji('party-popper'),
  icon_func_103: emoji('kite'),
  icon_func_104: emoji('fireworks'),
  icon_func_105: emoji('door'),
  icon_func_106: emoji('up-arrow'),
  icon_func_107: emoji('rocket'),
  icon_func_108: emoji('card-index'),
  icon_func_109: sign(emoji('cheese-wedge'), emoji('red-heart')),
  icon_func_110: faceWith(waiter, emoji('high-voltage')),
  icon_func_111: together(waiter, cook, staff[1004]!.look),
  icon_func_112: emoji('identification-card'),
  icon_func_113: emoji('star'),
  icon_func_114: emoji('heart-with-ribbon'),
  icon_func_115: emoji('flexed-biceps'),
  icon_func_116: goods(() => letterWith(portrait(guest), tones.teal)),
  icon_func_117: emoji('deciduous-tree'),
  icon_func_118: emoji('amphora'),
  icon_func_119: emoji('dragon-face'),
  icon_func_120: furniture.furniture_40!,
  icon_func_121: emoji('cherry-blossom'),
  icon_func_122: furniture.furniture_85!,
  icon_func_123: sign(emoji('light-bulb'), emoji('infinity')),
  icon_func_124: emoji('speech-balloon'),
  icon_func_125: emoji('shamrock'),
};
