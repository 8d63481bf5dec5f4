// Goods, cards and gifts of the shop. Amounts are heaps that grow; grounds are views that leave room for what lies before them.
import { emoji, type Picture } from '@engine';
import type { LazyPictures } from '@uikit';
import { type PlaceName, places } from '../../common_bundle/Scenes/places';
import { poster } from '../../common_bundle/Scenes/poster';
import type { Hour, SeasonName } from '../../common_bundle/Scenes/weather';
import dishes from '../../common_bundle/Textures/Dishes';
import { diners, speakers, staff, wardrobe } from '../../common_bundle/World/cast';
import { fullPicture, portrait } from '../../common_bundle/World/figures';
import { bloom, bouquet, flowerBox } from '../../common_bundle/World/flowers';
import {
  type Amount,
  basket,
  goods,
  memberCard,
  parcel,
  pawn,
  pile,
  plank,
  wateringCan,
} from '../../common_bundle/World/goods';
import { later } from '../../common_bundle/World/later';
import { type Tone, tones } from '../../common_bundle/World/paint';

/**
 * Builds the shop's table of pictures by name, mostly from short rows of data. Rows of items and
 * amounts become heaps, and each card row becomes two entries, the card itself and the view behind
 * it. The rows for gifts, banners and community pages go through the same view builder as the
 * cards. At the end everything is flattened into name and picture pairs and joined into one
 * object, where a later pair replaces an earlier one of the same name. Some values are finished
 * pictures and others are functions that make the picture when called.
 */
const gem = emoji('gem-stone');
/**
 * Wrapped once here so that it has the same Picture type as the emoji and can stand as the item of
 * a row in heaps, the one with digit 8.
 */
const can = goods(() => wateringCan);
/**
 * Each call makes a new picture around its own bloom: flower(1) stands on card 4005, flower(10) on
 * card 4007, on offer_banner_5 and, through wish, on the fifth offer.
 */
const flower = (id: number) => later(flowerBox, () => bloom(id));

// Amounts

const gems = ([1, 2, 3, 4, 5, 6, 7] as const).map((amount) => goods(() => pile(gem, amount, tones.plum)));

/** What is sold in several amounts, by the first digit of its id in ShopQuick. */
const heaps: readonly [digit: number, item: Picture, tone: Tone, amounts: readonly Amount[]][] = [
  [2, emoji('high-voltage'), 'blue', [2, 4, 6]],
  [3, emoji('battery'), 'green', [2, 4, 6]],
  [4, emoji('light-bulb'), 'teal', [2, 4, 6]],
  [5, emoji('four-leaf-clover'), 'lime', [2, 4, 6]],
  [6, emoji('coin'), 'coral', [3, 4, 6]],
  [7, goods(() => plank), 'wood', [1, 2]],
  [8, can, 'teal', [2, 5]],
];
/**
 * The name carries the place in the amounts, not the amount: digit 2 with [2, 4, 6] gives
 * quick_201, quick_202 and quick_203, while digit 7 stops at quick_702. The zero is fixed text, so
 * a tenth amount would become quick_2010. Digit 1 belongs to the gems below; a row with that digit
 * would replace their entries.
 */
const quick = heaps.flatMap(([digit, item, tone, amounts]) =>
  amounts.map((amount, i) => [`quick_${digit}0${i + 1}`, goods(() => pile(item, amount, tones[tone]))]),
);

// Cards: what a card brings, its colour and the view behind it

type Ground = readonly [hero: Picture, tone: Tone, place: PlaceName, season?: SeasonName, hour?: Hour];
/**
 * A row may leave out season and hour, and then the place's own are used, as in card 4005 with its
 * bare garden. The defaults read place, so it has to be unpacked before them. As the row goes by
 * position, an hour can't be given without filling the season's slot first.
 */
const groundOf = ([hero, tone, place, season = places[place].season, hour = places[place].hour]: Ground) =>
  poster(hero, tones[tone], place, season, hour);

/**
 * Hero and tone are used twice, on the card and on its ground; place, season and hour matter to
 * the ground alone. Object.entries turns the numeric ids into strings, so 4011 finds its portrait
 * in onCards while its ground still shows the bell.
 */
const cards: Readonly<Record<number, Ground>> = {
  4003: [gem, 'orange', 'home', 'summer', 'day'],
  4004: [emoji('test-tube'), 'teal', 'lake', 'summer', 'day'],
  4005: [flower(1), 'green', 'garden'],
  4006: [emoji('spiral-calendar'), 'blue', 'harbour'],
  4007: [flower(10), 'pink', 'garden', 'summer', 'evening'],
  4008: [later(flowerBox, () => bouquet(4)), 'plum', 'garden', 'spring', 'night'],
  4009: [emoji('wrapped-gift'), 'coral', 'lanternTown', 'summer', 'evening'],
  4010: [goods(() => pawn(tones.coral)), 'wood', 'desert', 'summer', 'evening'],
  4011: [emoji('bellhop-bell'), 'navy', 'home', 'summer', 'night'],
  4012: [emoji('clapper-board'), 'lime', 'goatIsland'],
  4013: [emoji('seedling'), 'leaf', 'garden', 'summer', 'day'],
  4014: [emoji('sun'), 'yellow', 'beach'],
  4015: [emoji('muted-speaker'), 'slate', 'railway'],
  4016: [emoji('crown'), 'plum', 'cloudCastle', 'summer', 'day'],
  4017: [emoji('full-moon'), 'navy', 'lighthouse', 'summer', 'night'],
  4018: [emoji('light-bulb'), 'coral', 'snowVillage'],
};

/** Where a card shows something else than what lies on its ground. */
const onCards: Readonly<Record<string, () => Picture>> = { 4011: () => portrait(staff[9]!.look) };

// Gifts and offers

const grounds: Readonly<Record<string, Ground>> = {
  gift_ground_0: [gem, 'wood', 'harbour', 'summer', 'day'],
  gift_ground_1: [emoji('cooking'), 'coral', 'home', 'spring', 'morning'],
  gift_ground_2: [emoji('ribbon'), 'pink', 'cloudCastle'],
  gift_ground_3: [emoji('red-heart'), 'teal', 'home', 'autumn', 'day'],
  gift_ground_4: [emoji('fork-and-knife-with-plate'), 'blue', 'lighthouse'],
  gift_ground_5: [later(flowerBox, () => bouquet(1)), 'green', 'garden', 'spring', 'day'],
  offer_banner_1: [emoji('cooking'), 'orange', 'home', 'summer', 'morning'],
  offer_banner_2: [emoji('sparkling-heart'), 'pink', 'garden', 'spring', 'evening'],
  offer_banner_3: [emoji('pine-decoration'), 'green', 'railway', 'summer', 'morning'],
  offer_banner_4: [emoji('red-paper-lantern'), 'coral', 'lanternTown'],
  offer_banner_5: [flower(10), 'plum', 'lake', 'spring', 'night'],
  offer_banner_6: [emoji('canned-food'), 'yellow', 'snowVillage', 'winter', 'day'],
  // pages of the community
  img_Pic_homepage: [emoji('camping'), 'green', 'home'],
  img_Pic_Lottery: [emoji('bullseye'), 'plum', 'beach', 'summer', 'evening'],
  img_Pic_Checkin: [emoji('wrapped-gift'), 'blue', 'snowVillage', 'spring', 'day'],
};

const food = [emoji('cut-of-meat'), emoji('red-apple'), emoji('broccoli'), emoji('shrimp'), emoji('carrot')];
/**
 * Made once and shared by offer_6 and offer_button_6, so a change here shows in both.
 */
const pantry = goods(() => basket(food, tones.coral));
/**
 * The exclamation mark only quiets the type check. If staff had no entry 1, reading look would
 * throw when the picture is asked for, not while the module loads.
 */
const kiki = () => portrait(staff[1]!.look);
/**
 * Entries of diners are looks themselves and go straight to portrait, while those of staff keep
 * theirs under look.
 */
const panda = () => portrait(diners[44]!);
/**
 * Read while the module loads, unlike the portraits above, so dishes must already be filled by
 * then. A missing dish_34 would be stored as undefined without any error here.
 */
const sweetheart = dishes.dish_34!;
const lanterns = goods(() => parcel(emoji('red-paper-lantern'), tones.coral));
const wish = flower(10);

/**
 * The order of the spreads decides which entry wins when two share a name. The first three gem
 * heaps are entered twice, as gem_pack_1 to gem_pack_3 and as quick_101 to quick_103. The cast on
 * quick is needed because its pairs are inferred as plain arrays rather than as tuples of name and
 * picture.
 */
export const pictures: LazyPictures = Object.fromEntries<LazyPictures[string]>([
  ...gems.map((picture, i): [string, Picture] => [`gem_pack_${i + 1}`, picture]),
  ...gems.slice(0, 3).map((picture, i): [string, Picture] => [`quick_10${i + 1}`, picture]),
  ...(quick as [string, Picture][]),
  ...Object.entries(cards).flatMap(([id, ground]): [string, Picture][] => [
    [`card_${id}`, goods(() => memberCard(onCards[id]?.() ?? ground[0], tones[ground[1]]))],
    [`card_ground_${id}`, groundOf(ground)],
  ]),
  ...Object.entries(grounds).map(([name, ground]): [string, Picture] => [name, groundOf(ground)]),
  ...Object.entries({
    // Kept as a function, so the portrait is drawn on demand and building the table costs nothing
    // for it.
    gift_402: () => portrait(diners[8]!),
    gift_403: () => portrait(diners[18]!),
    gift_405: () => portrait(staff[101]!.look),
    // The wardrobe is asked with the whole staff entry, not with its look, and answers with
    // outfits by key. An outfit_3 must exist for this one, or fullPicture is handed undefined.
    gift_406: () => fullPicture(wardrobe(staff[1]!).outfit_3!),
    gift_411: () => portrait(staff[102]!.look),
    gift_412: () => portrait(staff[106]!.look),
    gift_413: () => portrait(staff[107]!.look),
    gift_414: () => portrait(staff[201]!.look),
    gift_415: () => portrait(staff[202]!.look),
    gift_421: goods(() => basket([gem, emoji('light-bulb'), gem, emoji('high-voltage'), gem], tones.pine)),
    gift_422: goods(() => parcel(emoji('canned-food'), tones.teal)),
    gift_423: goods(() => basket([emoji('frog'), emoji('sparkling-heart'), gem, emoji('rice-ball'), gem], tones.plum)),
    gift_424: () => portrait(speakers.maple),
    wardrobe_1: goods(() => parcel(emoji('beach-with-umbrella'), tones.blue)),
    wardrobe_2: goods(() => parcel(emoji('hibiscus'), tones.pink)),
    wardrobe_4: () => fullPicture(wardrobe(staff[109]!).outfit_2!),
    wardrobe_5: () => fullPicture(wardrobe(staff[9]!).outfit_2!),
    wardrobe_6: () => fullPicture(wardrobe(staff[201]!).outfit_2!),
    offer_1: kiki,
    offer_button_1: kiki,
    offer_2: sweetheart,
    offer_button_2: sweetheart,
    offer_3: panda,
    offer_button_3: panda,
    offer_4: lanterns,
    offer_button_4: lanterns,
    offer_5: wish,
    offer_button_5: wish,
    offer_6: pantry,
    offer_button_6: pantry,
    pass_hint_1: emoji('waving-hand'),
    pass_hint_2: gem,
    pass_hint_3: emoji('kimono'),
  }),
]);
