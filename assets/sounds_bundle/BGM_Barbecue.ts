/*
 * Hands `song` a tempo, a swing and six sections when the module loads: a four-bar banjo opening,
 * then `home` with `tune` in turn with `answer` and `bridge`, so an edit to one of these strings
 * reaches each section that names it.
 */
import { song } from './song';

const home = 'G G C G G Em Am/D7 G';
const tune = `
  B4 D5 - D5 E5 D5 B4 -   G4 - - - . . G4 A4   C5 E5 - E5 G5 E5 C5 -   D5 - - - . . B4 C5
  D5 - B4 D5 - E5 D5 -   B4 - G4 B4 - A4 G4 -   A4 - C5 A4 - F#4 A4 -   G4 - - - - - . .`;
const answer = 'C G D7 G C G Am D7';
/**
 * Eight eighths make a bar here, so these 64 steps fill the eight bars of `answer`; `song` throws
 * when the two differ, so lengthen or shorten both together.
 */
const bridge = `
  E5 - G5 E5 - C5 E5 -   D5 - G5 D5 - B4 D5 -   C5 - A4 C5 - D5 C5 -   B4 - - - . . B4 D5
  E5 - G5 E5 - C5 E5 -   D5 - B4 - G4 - . .   A4 - B4 C5 - D5 E5 -   F#5 - E5 - D5 - . .`;

/** Round the grill somebody has brought a banjo. */
export default song({
  tempo: 112,
  swing: 0.22,
  sections: [
    {
      strings: 'stomped',
      harmony: 'G C G D7',
      lead: 'banjo',
      melody: '. . . . . . . .  . . . . . . . .  G4 B4 D5 G5 - D5 B4 -  A4 - - - . . G4 A4',
    },
    { strings: 'stomped', drums: 'shaker', harmony: home, lead: 'harmonica', melody: tune },
    { strings: 'stomped', drums: 'brushes', harmony: home, lead: 'banjo', second: 'guitar', melody: tune },
    { strings: 'strummed', drums: 'brushes', harmony: answer, lead: 'whistle', melody: bridge },
    { strings: 'stomped', drums: 'claps', harmony: home, lead: 'harmonica', second: 'harmonica', melody: tune },
    { strings: 'strummed', drums: 'brushes', harmony: answer, lead: 'marimba', second: 'marimba', melody: bridge },
  ],
});
