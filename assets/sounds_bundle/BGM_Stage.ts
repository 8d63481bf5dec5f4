/*
 * Builds a looping song of four sections when the module loads, a verse and a chorus that each
 * come twice with other instruments.
 */
import { song } from './song';

const verse = 'C G Am Em F C Dm7 G7';
const tune = `
  E5 . E5 F5 G5 - E5 .   D5 . D5 E5 D5 - B4 .   C5 . C5 D5 E5 - C5 .   B4 - G4 . B4 C5 D5 .
  A5 . A5 G5 F5 - A5 .   G5 . E5 . C5 D5 E5 .   F5 . F5 E5 D5 - F5 .   G5 - . . D5 E5 F5 .`;
/**
 * The 64 eighths must match eight bars of harmony, or `song` throws. The last bar is C/G7 in both
 * sections, so its closing G5 F5 D5 fall on the G7 half.
 */
const chorus = `
  A5 - C6 . A5 - F5 .    B5 - G5 . D5 - G5 .    E5 G5 C6 . G5 - E5 .   A5 - E5 . C5 - E5 .
  F5 A5 D6 . F5 A5 D6 .  G5 B5 D6 . G5 F5 D5 .  C5 . E5 . G5 . C6 .    C6 - . . G5 F5 D5 .`;

/** The band of the open-air stage: whoever passes by taps a foot. */
export default song({
  tempo: 116,
  swing: 0.16,
  sections: [
    { strings: 'strummed', drums: 'claps', harmony: verse, lead: 'marimba', melody: tune },
    { strings: 'stomped', drums: 'claps', harmony: 'F G C Am Dm7 G7 C C/G7', lead: 'harmonica', melody: chorus },
    { strings: 'stomped', drums: 'brushes', harmony: verse, lead: 'banjo', second: 'marimba', melody: tune },
    {
      strings: 'strummed',
      drums: 'claps',
      harmony: 'F G C Am Dm7 G7 C C/G7',
      lead: 'steelDrum',
      second: 'steelDrum',
      melody: chorus,
    },
  ],
});
