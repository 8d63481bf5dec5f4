import type { Picture } from '@engine';
import { later } from '../World/later';
import type { Box } from '../World/paint';
import { type PlaceName, places } from './places';
import { falling, type Hour, lands, lights, over, type SeasonName, sky } from './weather';

/** What is cut out of the paper. What a place is about lies in all of them. */
export const cuts = {
  /** Behind a whole screen, on every phone and tablet. */
  screen: [-760, -1200, 1520, 2400],
  /** A story or the head of a page. */
  page: [-480, -600, 960, 1200],
  /** A postcard. */
  card: [-480, -410, 960, 720],
  /** The head of an event or an offer. */
  banner: [-480, -190, 960, 420],
} as const satisfies Record<string, Box>;

/** A view of a place. Without season and hour it shows its best. */
export function scene(
  name: PlaceName,
  season: SeasonName = places[name].season,
  hour: Hour = places[name].hour,
): string {
  const land = lands[season];
  const { art, lamps } = places[name].draw(land);
  return sky(hour) + art + over(hour) + (lights[hour].isDark ? lamps : '') + falling(land);
}

export const sceneOf = (cut: keyof typeof cuts, ...view: Parameters<typeof scene>): Picture =>
  later(cuts[cut], () => scene(...view));
