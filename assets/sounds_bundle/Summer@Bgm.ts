import { song } from './song';

/** On the surfboard. */
export default song({
  tempo: 138,
  sections: [
    {
      strings: 'strummed',
      drums: 'claps',
      lead: 'steelDrum',
      harmony: 'C F C G7 C F G7 C',
      melody: `
        G4 . C5 . E5 . C5 E5   F5 . A5 . F5 - . .     E5 . G5 . E5 . C5 E5   D5 . B4 . G4 - . .
        G4 . C5 . E5 . C5 E5   F5 . A5 . C6 . A5 .    G5 . F5 . D5 . B4 .    C5 . . G4 C5 - . .`,
    },
    {
      strings: 'strummed',
      drums: 'claps',
      lead: 'whistle',
      second: 'marimba',
      harmony: 'F C G7 C F C Dm7 G7',
      melody: `
        A5 - . A5 G5 . F5 .    G5 - . E5 C5 - . .     F5 - . F5 E5 . D5 .    E5 . C5 . G4 - . .
        A5 - . A5 G5 . F5 .    G5 . E5 . C6 - . .     A5 . F5 . D5 . F5 .    G5 . B5 . D6 - . .`,
    },
    {
      strings: 'strummed',
      drums: 'claps',
      lead: 'steelDrum',
      second: 'steelDrum',
      harmony: 'C Am F G7 C Am F/G7 C6',
      melody: `
        E5 . E5 . G5 . E5 .    C5 . E5 . A5 - . .     F5 . F5 . A5 . F5 .    D5 . G5 . B5 - . .
        C6 . G5 . E5 . G5 .    A5 . E5 . C5 . E5 .    F5 . A5 . B5 . D6 .    C6 - - - - - . .`,
    },
  ],
});
