/*
 * Builds a looping song in three beats when the module loads: a four-bar opening, then `home`
 * under `waltz` in turn with `answer` under `bridge`.
 */
import { song } from './song';

/**
 * In a pair such as Gm7/C7 the guitar changes chord at the fourth of the six eighths, while the
 * bass plays just one note a bar, from the first chord.
 */
const home = 'F Dm7 Gm7 C7 F Dm7 Gm7/C7 F';
const answer = 'Bb F Gm7 C7 Bb F/Dm7 Gm7/C7 F';
const waltz = `
  C5 - - A4 C5 -   D5 - C5 - A4 -   Bb4 - - G4 Bb4 -   C5 - Bb4 - G4 -
  C5 - - A4 C5 -   F5 - - E5 D5 -   D5 - Bb4 - E5 -   F5 - - - - -`;
const bridge = `
  D5 - - F5 D5 -   C5 - - - F5 -   Bb4 - D5 - G5 -   G5 - E5 - C5 -
  D5 - F5 - Bb5 -   A5 - F5 - D5 -   G5 - F5 - E5 -   F5 - - - - .`;

/** Among the flowers the song of the truck becomes a waltz. */
export default song({
  tempo: 104,
  beats: 3,
  sections: [
    {
      strings: 'waltz',
      harmony: 'F Dm7 Gm7 C7',
      lead: 'musicBox',
      melody: '. . . . . .  . . . . . .  F5 - D5 - Bb4 -  C5 - - - - -',
    },
    { strings: 'waltz', harmony: home, lead: 'hum', melody: waltz },
    { strings: 'waltz', harmony: answer, lead: 'musicBox', melody: bridge },
    { strings: 'waltz', drums: 'shaker', harmony: home, lead: 'musicBox', second: 'hum', melody: waltz },
    { strings: 'waltz', drums: 'shaker', harmony: answer, lead: 'whistle', second: 'marimba', melody: bridge },
    { strings: 'waltz', harmony: home, lead: 'marimba', second: 'marimba', melody: waltz },
  ],
});
