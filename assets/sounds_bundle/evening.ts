// The song of the game. Rooms and seasons play it in their own way.
import type { InstrumentName } from './instruments';
import { type Drums, song } from './song';

/** Sol, mi, sol, la, sol: whoever has heard it once can hum it. The short sounds of great moments begin with it, too. */
export const theme = `
  G5 - E5 G5 - A5 G5 -   E5 - - - . . E5 F5   F5 - D5 F5 - G5 F5 -   D5 - - - . . D5 E5
  G5 - E5 G5 - A5 G5 -   C6 - - B5 A5 - G5 -   A5 - F5 A5 - G5 D5 -   C5 - - - - - . .`;

export const home = 'C Am7 Dm7 G7 C Am7 F/G7 C';

interface Band {
  tempo?: number;
  swing?: number;
  loudness?: number;
  /** Who plays the melody: at first, when it comes again, in between, and at its most splendid. */
  first?: InstrumentName;
  again?: InstrumentName;
  between?: InstrumentName;
  splendid?: InstrumentName;
  drums?: Drums;
  /** Once everybody has joined in. */
  allDrums?: Drums;
}

/** Two minutes by the truck: one begins, the others join in, one is left alone by the fire, and all play the end. */
export const evening = ({
  tempo = 100,
  swing = 0.14,
  loudness,
  first = 'whistle',
  again = 'marimba',
  between = 'harmonica',
  splendid = 'musicBox',
  drums = 'shaker',
  allDrums = 'brushes',
}: Band = {}) =>
  song({
    tempo,
    swing,
    loudness,
    sections: [
      {
        strings: 'picked',
        harmony: 'C Am7 F G7',
        lead: again,
        melody: '. . . . . . . .   . . . . . . . .   . . . . C5 - F5 -   D5 - - - . . D5 E5',
      },
      { strings: 'picked', drums, harmony: home, lead: first, melody: theme },
      {
        strings: 'strummed',
        drums,
        harmony: home,
        lead: again,
        second: again,
        melody: `
          G5 - E5 G5 - A5 G5 -   E5 - - D5 C5 - A4 -   F5 - D5 F5 - G5 F5 -   D5 - - E5 F5 - D5 -
          G5 - E5 G5 - A5 G5 -   C6 - - B5 A5 - G5 -   A5 - F5 A5 - G5 D5 -   C5 - E5 - G5 - . .`,
      },
      {
        strings: 'strummed',
        drums: allDrums,
        harmony: 'F Em7 Dm7 C F Em7/Am7 Dm7 G7',
        lead: between,
        melody: `
          A5 - - - C6 - A5 -   G5 - - - B5 - G5 -   F5 - - - A5 - F5 -   E5 - - - - - . .
          A5 - - - C6 - A5 -   G5 - E5 - A5 - - -   F5 - A5 - D6 - C6 -   B5 - - A5 G5 - . .`,
      },
      { strings: 'picked', drums: allDrums, harmony: home, lead: splendid, second: again, melody: theme },
      {
        strings: 'picked',
        harmony: 'Am7 F C G Am7 F Dm7 G7',
        lead: 'hum',
        melody: `
          A4 - C5 - E5 - - -   F5 - E5 - C5 - - -   G4 - C5 - E5 - - -   D5 - - C5 B4 - - -
          A4 - C5 - E5 - A5 -   G5 - F5 - C5 - - -   F5 - E5 - D5 - C5 -   D5 - - - . . D5 E5`,
      },
      { strings: 'strummed', drums: allDrums, harmony: home, lead: first, second: 'hum', melody: theme },
    ],
  });
