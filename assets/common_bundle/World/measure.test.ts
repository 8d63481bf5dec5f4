/*
 * Checks the measuring of drawings on shapes of known size, then uses it on real portraits and
 * guests' heads. Both later tests compare the left, top and right edges of the art with its frame,
 * not the bottom.
 */
import { expect, test } from 'vitest';
import { diners, staff, wardrobe } from './cast';
import { headBox, portrait } from './figures';
import { headArt } from './heads';
import { extentOf } from './measure';
import { disc, group, line, path } from './paint';

test('a drawing is as large as its shapes, with the bulge of curves, wide lines and moved groups', () => {
  expect(extentOf(path('M0 0h10v-20H0Z', '#000') + disc(30, 0, 5, 5, '#000'))).toEqual([0, -20, 35, 25]);
  // A cubic curve with both control points at -40 rises three quarters of the way, to -30.
  const [, top] = extentOf(path('M0 0C0 -40 40 -40 40 0Z', '#000'));
  expect(top).toBe(-30);
  expect(extentOf(group(100, 0, 2, line('M0 0H10', '#000', 2)))).toEqual([98, -2, 24, 4]);
});

test('no hat is cut off, whoever wears it', () => {
  const looks = Object.values(staff).flatMap((member) => Object.values(wardrobe(member)));
  // Legends and robes are all tested, of the rest every seventh look.
  for (const look of looks.filter(({ clothes, legend }, index) => legend || clothes === 'robe' || index % 7 === 0)) {
    for (const crop of ['head', 'bust', 'full'] as const) {
      const { source } = portrait(look, { crop });
      const [left, top, width] = source
        .match(/viewBox="([^"]*)"/)![1]!
        .split(' ')
        .map(Number);
      // Without its outer svg tag, since extentOf would take the whole picture for one stamp.
      const [artLeft, artTop, artWidth] = extentOf(source.slice(source.indexOf('>') + 1, -'</svg>'.length));
      expect([artLeft >= left!, artTop >= top!, artLeft + artWidth <= left! + width!]).toEqual([true, true, true]);
    }
  }
});

test('heads of guests have room in the world, with ears, antlers and hats', () => {
  const [left, top, width] = headBox;
  const cut = Object.entries(diners).filter(([, look]) => {
    const [artLeft, artTop, artWidth] = extentOf(headArt(look));
    return artLeft < left || artTop < top || artLeft + artWidth > left + width;
  });
  expect(cut.map(([id]) => id)).toEqual([]);
});
