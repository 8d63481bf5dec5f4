import { song } from './song';

/** The band of the open-air stage: whoever passes by taps a foot. */
export default song({
  tempo: 112,
  swing: 0.2,
  beat: 'lively',
  sections: [
    {
      lead: 'marimba',
      harmony: 'C G Am Em F C Dm7 G7',
      melody: `
        E5 . E5 F5 G5 - E5 .   D5 . D5 E5 D5 - B4 .   C5 . C5 D5 E5 - C5 .   B4 - G4 . B4 C5 D5 .
        A5 . A5 G5 F5 - A5 .   G5 . E5 . C5 D5 E5 .   F5 . F5 E5 D5 - F5 .   G5 - . . D5 E5 F5 .`,
    },
    {
      lead: 'musicBox',
      harmony: 'F G C Am Dm7 G7 C G7',
      melody: `
        A5 - C6 . A5 - F5 .    B5 - G5 . D5 - G5 .    E5 G5 C6 . G5 - E5 .   A5 - E5 . C5 - E5 .
        F5 A5 D5 . F5 A5 D5 .  G5 B5 D5 . G5 F5 D5 .  C5 . E5 . G5 . C6 .    C6 - . . G5 F5 D5 .`,
    },
  ],
});
