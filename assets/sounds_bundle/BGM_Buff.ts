import { home } from './evening';
import { song } from './song';

/** The house is full: the song of the quiet evenings, quick and bright. */
export default song({
  tempo: 132,
  swing: 0.08,
  sections: [
    {
      strings: 'stomped',
      drums: 'claps',
      harmony: home,
      lead: 'harmonica',
      melody: `
        G5 . E5 G5 . A5 G5 .   E5 - . E5 . . E5 F5   F5 . D5 F5 . G5 F5 .   D5 - . D5 . . D5 E5
        G5 . E5 G5 . A5 G5 .   C6 - . B5 A5 . G5 .   A5 . F5 A5 . G5 D5 .   C5 . G5 . C6 - . .`,
    },
    {
      strings: 'strummed',
      drums: 'claps',
      harmony: 'F C G C F C Dm7 G7',
      lead: 'marimba',
      second: 'marimba',
      melody: `
        C6 . A5 C6 . A5 F5 .   G5 . E5 G5 . E5 C5 .   D5 . G5 D5 . G5 B5 .   C6 . G5 . E5 - . .
        C6 . A5 C6 . A5 F5 .   G5 . E5 G5 . C6 G5 .   A5 . G5 F5 . E5 D5 .   G5 . A5 . B5 - . .`,
    },
    {
      strings: 'stomped',
      drums: 'claps',
      harmony: home,
      lead: 'musicBox',
      second: 'marimba',
      melody: `
        G5 . E5 G5 . A5 G5 .   E5 . C5 E5 . G5 A5 .   F5 . D5 F5 . G5 F5 .   D5 . B4 D5 . F5 G5 .
        G5 . E5 G5 . A5 G5 .   C6 - . B5 A5 . G5 .   A5 . F5 A5 . G5 D5 .   C5 . E5 . G5 - . .`,
    },
    {
      strings: 'strummed',
      drums: 'brushes',
      harmony: 'Am Em F C Dm7 Am F G7',
      lead: 'whistle',
      melody: `
        A5 - E5 A5 - B5 C6 -   B5 - G5 - E5 - - .   A5 - F5 A5 - G5 F5 -   E5 - - - - - . .
        F5 - D5 F5 - G5 A5 -   E5 - C5 - A4 - - .   A5 - G5 - F5 - A5 -   G5 - - - . . E5 F5`,
    },
  ],
});
