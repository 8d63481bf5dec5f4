// Seasons and hours: what they do to a place. All views are drawn on one paper, the horizon at y 0, 1520 wide and 2400 high.
import { cloud } from '../World/cloud';
import { each, glow, type Spots } from '../World/materials';
import { block, disc, fade, group, path, shine, sum, type Tone, type Tones, tones } from '../World/paint';
import { type Season, seasons } from '../World/scenery';

export type SeasonName = 'spring' | 'summer' | 'autumn' | 'winter';
export type Hour = 'morning' | 'day' | 'evening' | 'night';

/** The land in a season. */
export interface Land extends Omit<Season, 'sky' | 'sun'> {
  isWhite: boolean;
  /** What falls through the air, if anything does. */
  falling?: Tone;
}

/**
 * The spread comes first, so that what follows it wins. Winter starts from the same entry as
 * summer and replaces hills, meadow, trees and flowers; whatever else that entry holds stays as in
 * summer. The keys become part of picture names, as in `lake_winter_night`.
 */
export const lands: Readonly<Record<SeasonName, Land>> = {
  spring: { ...seasons[3]!, isWhite: false, falling: 'pink' },
  summer: { ...seasons[1]!, isWhite: false },
  autumn: { ...seasons[2]!, trees: ['orange', 'yellow'], isWhite: false, falling: 'orange' },
  winter: {
    ...seasons[1]!,
    hills: ['#e4edf3', '#d6e4ee', '#e9f1f5'],
    meadow: ['#f7fafb', '#d3e1ea'],
    trees: ['white', 'haze'],
    flowers: ['white', 'blue'],
    isWhite: true,
    falling: 'white',
  },
};

interface Light {
  sky: readonly [top: string, middle: string, bottom: string];
  clouds: string;
  /** Lies over the land. */
  veil: readonly [color: string, strength: number];
  /** Lamps burn. */
  isDark: boolean;
}
/**
 * A veil of strength 0, as by day, is not drawn at all. `isDark` decides whether `scene` adds the
 * lamps of a place.
 */
export const lights: Readonly<Record<Hour, Light>> = {
  morning: { sky: ['#7cc8ea', '#c9e9ea', '#ffe4b4'], clouds: '#fff6e6', veil: ['#ffc67c', 0.1], isDark: false },
  day: { sky: ['#55b0e4', '#a3daf0', '#eaf8ec'], clouds: '#ffffff', veil: ['#ffffff', 0], isDark: false },
  evening: { sky: ['#5f5fb2', '#ec94a6', '#ffd08a'], clouds: '#ffe0c4', veil: ['#c2486e', 0.13], isDark: true },
  night: { sky: ['#161f4d', '#39478c', '#a49ad0'], clouds: '#8d97cc', veil: ['#232f68', 0.46], isDark: true },
};

/**
 * `scene` adds these after the place itself, so a star shines in front of whatever reaches its
 * height. The lowest is at y -250.
 */
const stars: Spots = [
  [-420, -470],
  [-330, -330],
  [-250, -540],
  [-120, -430],
  [-30, -560],
  [60, -360],
  [150, -500],
  [300, -420],
  [390, -560],
  [440, -300],
  [-460, -250],
  [-600, -420],
  [610, -480],
  [-380, -720],
  [120, -760],
  [360, -860],
  [-180, -920],
  [-520, -980],
  [540, -1010],
  [20, -1080],
];

export function sky(hour: Hour): string {
  const {
    sky: [top, middle, bottom],
    clouds,
  } = lights[hour];
  // x, y and radius of the sun. At night it is null, and `over` adds a moon.
  const sun = { morning: [-250, -190, 58], day: [270, -440, 54], evening: [230, -120, 66], night: null }[hour];
  // Three bands fill the paper from -1200 to 1200 and overlap by 2, so that no seam shows: the
  // first ends at -1200 + 740 = -460 and the second starts at -462; that one ends at 102 and the
  // third starts at 100.
  return (
    block(-760, -1200, 1520, 740, 0, fade(top, middle)) +
    block(-760, -462, 1520, 564, 0, fade(middle, bottom)) +
    block(-760, 100, 1520, 1100, 0, bottom) +
    (sun
      ? disc(sun[0]!, sun[1]!, 330, 330, shine('#fff3c9'), 0.95) + disc(sun[0]!, sun[1]!, sun[2]!, sun[2]!, '#fffbe6')
      : '') +
    cloud(-250, -390, 1.15, clouds) +
    cloud(170, -300, 0.8, clouds) +
    cloud(390, -560, 1.2, clouds) +
    cloud(-470, -640, 1, clouds) +
    cloud(90, -800, 1.4, clouds) +
    cloud(-260, -1010, 1.2, clouds)
  );
}

/** What the hour lays over the land, and what shines through it. */
export const over = (hour: Hour): string => {
  const [color, strength] = lights[hour].veil;
  // The veil goes first, so that it doesn't dim the stars and the moon.
  return (
    (strength ? block(-760, -1200, 1520, 2400, 0, color, strength) : '') +
    (hour === 'night'
      ? each(stars, (x, y, i) => disc(x, y, 3 + (i % 3) * 1.5, 3 + (i % 3) * 1.5, '#fff8dc', 0.95)) +
        glow(-210, -400, 170, '#fff1bd', 0.5) +
        path('M-196 -458A60 60 0 1 0 -152 -366A50 50 0 1 1 -196 -458Z', '#fff7dc')
      : '')
  );
};

/** Petals, leaves or flakes in the air. */
export const falling = ({ falling: tone }: Land) =>
  tone
    ? sum(34, (i) => {
        // Scattered without chance, so a view looks the same each time it is drawn. x stays within
        // -750 and 749, y within -900 and 599: for i = 6 they are 1626 % 1500 - 750 = -624 and
        // 2598 % 1500 - 900 = 198.
        const [x, y] = [((i * 271) % 1500) - 750, ((i * 433) % 1500) - 900];
        const [light, main]: Tones = tones[tone];
        return tone === 'white'
          ? disc(x, y, 5 + (i % 3) * 2, 5 + (i % 3) * 2, '#ffffff', 0.9)
          : group(x, y, 1 + (i % 3) * 0.25, path('M0 0Q-10 -9 0 -20Q10 -9 0 0Z', i % 2 ? light : main, 0.95), i * 53);
      })
    : '';
