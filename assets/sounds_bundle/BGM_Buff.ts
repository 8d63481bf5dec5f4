import { song } from './song';

/** The house is full: the song of the quiet evenings, quick and bright. */
export default song({
  tempo: 124,
  beat: 'lively',
  sections: [
    {
      lead: 'marimba',
      harmony: 'C Am Dm7 G7 Em7 Am Dm7/G7 C6',
      melody: `
        E5 . G5 G5 . A5 G5 .   E5 . E5 C5 . C5 D5 .   F5 . A5 A5 . G5 F5 .   D5 . D5 G5 - . G5 A5
        B5 . B5 G5 . G5 B5 .   A5 . G5 E5 . C5 E5 .   D5 . F5 . E5 . D5 .    C5 . G5 . C6 - . .`,
    },
    {
      lead: 'musicBox',
      harmony: 'F G7 Em7 Am Dm7 G7 C C7',
      melody: `
        A5 . C6 A5 . F5 A5 .   B5 . A5 G5 . G5 B5 .   G5 . B5 G5 . E5 G5 .   A5 . G5 E5 . E5 A5 .
        F5 . A5 F5 . D5 F5 .   G5 . F5 D5 . B4 D5 .   E5 . G5 . C6 - . .     E5 F5 G5 . C6 - . .`,
    },
    {
      lead: 'marimba',
      harmony: 'F G7 Em7 Am Dm7 G7 C G7',
      melody: `
        A5 - F5 - C6 - A5 -    B5 - G5 - D6 - B5 -    G5 - E5 - B5 - G5 -    A5 - E5 - C6 - A5 -
        F5 G5 A5 . D5 E5 F5 .  G5 A5 B5 . G5 F5 D5 .  C5 . E5 . G5 . C6 .    B5 . G5 . D5 - . .`,
    },
  ],
});
