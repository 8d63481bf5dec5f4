// Letters, jigsaws, the game club, the notes of stage acts, and where journeys lead.
import { emoji, type Picture } from '@engine';
import type { Pictures } from '@uikit';
import { figure } from '../../common_bundle/Scenes/cast';
import { framed, postcard } from '../../common_bundle/Scenes/postcard';
import { sceneOf } from '../../common_bundle/Scenes/scene';
import { diners } from '../../common_bundle/World/cast';
import { globe, goods, jigsawPiece, letterWith, notes } from '../../common_bundle/World/goods';
import { type Tone, times, tones } from '../../common_bundle/World/paint';

/**
 * The order counts: the place in this list becomes the number in the name, so coin is
 * letter_gift_1 and love is letter_gift_7. A new gift belongs at the end, or those after it change
 * their numbers.
 */
const letters = ['coin', 'gem', 'idea', 'token', 'fork', 'book', 'love'] as const;
/**
 * Keyed by the entries of `letters`, so a gift added there without a picture here does not pass
 * the type check.
 */
const inLetters: Readonly<Record<(typeof letters)[number], Picture>> = {
  coin: emoji('coin'),
  gem: emoji('gem-stone'),
  idea: emoji('light-bulb'),
  token: emoji('game-die'),
  fork: emoji('fork-and-knife'),
  book: emoji('orange-book'),
  love: emoji('red-heart'),
};

/**
 * The key becomes the end of the name, act_note_101, so entries may change places here without any
 * effect on the names. The ribbon is a key of `tones`, looked up when the table below is built.
 */
const acts: Readonly<Record<number, readonly [sign: Picture, ribbon: Tone]>> = {
  101: [emoji('yarn'), 'coral'],
  102: [emoji('microphone'), 'plum'],
  1: [emoji('guitar'), 'orange'],
  2: [emoji('rolling-on-the-floor-laughing'), 'teal'],
  3: [emoji('ballet-shoes'), 'pink'],
  4: [emoji('hot-dog'), 'navy'],
  5: [emoji('accordion'), 'blue'],
  6: [emoji('roller-skate'), 'yellow'],
  7: [emoji('top-hat'), 'green'],
  8: [emoji('sparkler'), 'slate'],
};

/** By the id of the table Travel: the place, and what is brought home from it, with the foot and the ground of its glass ball. */
export const journeys: Readonly<
  Record<number, readonly [view: Parameters<typeof postcard>, souvenir: Picture, foot: Tone, ground?: string]>
> = {
  1: [['snowVillage'], emoji('snowman'), 'coral'],
  2: [['lighthouse'], emoji('anchor'), 'blue', tones.teal[0]],
  3: [['desert'], emoji('cactus'), 'orange', tones.orange[0]],
  4: [['harbour'], emoji('fishing-pole'), 'teal', tones.blue[0]],
  5: [['lanternTown'], emoji('red-paper-lantern'), 'plum', tones.pink[0]],
  6: [['railway'], emoji('parrot'), 'green', tones.lime[0]],
  7: [['cloudCastle'], emoji('castle'), 'pink'],
  8: [['goatIsland'], emoji('goat'), 'yellow', tones.grass[0]],
  9: [['lake'], emoji('canoe'), 'wood', tones.blue[0]],
  10: [['beach'], emoji('crab'), 'teal', tones.yellow[0]],
  11: [['desert', 'summer', 'night'], emoji('camel'), 'navy', tones.orange[0]],
  12: [['harbour', 'winter', 'evening'], emoji('scarf'), 'slate'],
  13: [['railway', 'autumn', 'evening'], emoji('fallen-leaf'), 'coral', tones.lime[0]],
  14: [['snowVillage', 'spring', 'morning'], emoji('tulip'), 'pink', tones.grass[0]],
  15: [['lighthouse', 'winter', 'night'], emoji('candle'), 'blue'],
  16: [['home', 'spring', 'day'], emoji('tent'), 'green', tones.grass[0]],
};

/**
 * Numbered by position, from jigsaw_1; the tone goes to the pieces. The spread makes a copy of the
 * diner, so the dumpling in hand does not show up wherever else that diner is drawn.
 */
const jigsaws = [
  [framed(['lanternTown']), 'coral'],
  [
    framed(['lanternTown', 'spring', 'day'], () => figure({ ...diners[47]!, holds: emoji('dumpling') }, 0, 350, 2.5)),
    'plum',
  ],
  [framed(['lighthouse', 'spring', 'morning']), 'orange'],
] as const;

/**
 * A jigsaw gives its whole picture and nine pieces; place 4 of the second is jigsaw_piece_25.
 * Nothing parts the two numbers, so both must stay single digits: piece 11 of jigsaw 1 and piece 1
 * of jigsaw 11 would share a name, and the later entry would win. Journey 3 gives place_3,
 * icon_item_72003 and icon_item_73003. Its id is a string here, and without Number the sum would
 * join the digits to 720003.
 */
export const pictures: Pictures = Object.fromEntries<Picture>([
  ...letters.map((gift, i): [string, Picture] => [`letter_gift_${i + 1}`, goods(() => letterWith(inLetters[gift]))]),
  ...jigsaws.flatMap(([picture, tone], i): [string, Picture][] => [
    [`jigsaw_${i + 1}`, picture],
    ...times(9, (place): [string, Picture] => [
      `jigsaw_piece_${i + 1}${place + 1}`,
      goods(() => jigsawPiece(picture, place, tones[tone])),
    ]),
  ]),
  ...Object.entries(acts).map(([id, [sign, ribbon]]): [string, Picture] => [
    `act_note_${id}`,
    goods(() => notes(sign, tones[ribbon])),
  ]),
  ...Object.entries(journeys).flatMap(([id, [view, souvenir, foot, ground]]): [string, Picture][] => [
    [`place_${id}`, sceneOf('page', ...view)],
    [`icon_item_${72000 + Number(id)}`, postcard(...view)],
    [`icon_item_${73000 + Number(id)}`, goods(() => globe(souvenir, tones[foot], ground))],
  ]),
  ['club_1', emoji('tent')],
  ['club_2', emoji('fire')],
  ['club_3', emoji('hamburger')],
  ['club_4', emoji('guitar')],
]);
