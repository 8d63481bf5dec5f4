/*
 * Ties the name of each place to the function that paints it and to a season and hour of its own.
 * The functions are stored uncalled; a scene is put together only when someone calls `draw` with a
 * land.
 */
import { cloudCastle } from './cloud-castle';
import { beach, goatIsland, harbour, lighthouse } from './coasts';
import { desert } from './desert';
import { garden, home, lake } from './home';
import { lanternTown } from './lantern-town';
import type { Lit } from './parts';
import { railway } from './railway';
import { snowVillage } from './snow-village';
import type { Hour, Land, SeasonName } from './weather';

export interface Place {
  season: SeasonName;
  hour: Hour;
  draw: (land: Land) => Lit;
}

/** `draw` gets the land of any season; season and hour are those at which the place is loveliest. */
export const places = {
  snowVillage: { season: 'winter', hour: 'evening', draw: snowVillage },
  lighthouse: { season: 'summer', hour: 'day', draw: lighthouse },
  desert: { season: 'summer', hour: 'morning', draw: desert },
  harbour: { season: 'summer', hour: 'morning', draw: harbour },
  lanternTown: { season: 'spring', hour: 'night', draw: lanternTown },
  railway: { season: 'summer', hour: 'day', draw: railway },
  cloudCastle: { season: 'spring', hour: 'day', draw: cloudCastle },
  goatIsland: { season: 'summer', hour: 'day', draw: goatIsland },
  home: { season: 'summer', hour: 'evening', draw: home },
  lake: { season: 'autumn', hour: 'evening', draw: lake },
  garden: { season: 'spring', hour: 'morning', draw: garden },
  beach: { season: 'summer', hour: 'day', draw: beach },
} as const satisfies Record<string, Place>;

/**
 * Stays a union of the exact names, because `satisfies` checks the entries against `Place` without
 * widening the keys. Annotating the table as a Record would turn this into plain `string`.
 */
export type PlaceName = keyof typeof places;
