import { song } from './song';

const home = 'Cmaj7 Am7 Dm7 G7 Em7 Am7';

/** An evening by the truck. */
export default song({
  tempo: 96,
  swing: 0.16,
  beat: 'calm',
  sections: [
    {
      lead: 'marimba',
      harmony: `${home} Dm7 G7`,
      melody: `
        E5 - G5 - - A5 G5 -   E5 - - C5 - - . .   F5 - A5 - - G5 F5 -   D5 - - - - - . .
        G5 - B5 - - A5 G5 -   E5 - - C5 - - D5 E5   F5 - - E5 D5 - F5 -   D5 - - - - - . .`,
    },
    {
      lead: 'marimba',
      harmony: `${home} Dm7/G7 C6`,
      melody: `
        E5 - G5 - - A5 G5 -   E5 - - C5 - - . .   F5 - A5 - - G5 F5 -   D5 - - - - - G5 A5
        B5 - - G5 - - B5 -    A5 - - G5 E5 - C5 -   D5 - F5 - E5 - D5 -   C5 - - - - - . .`,
    },
    {
      lead: 'hum',
      harmony: 'Fmaj7 G7 Em7 Am7 Dm7 G7 Cmaj7 C7',
      melody: `
        A4 - - C5 - - A4 -    B4 - - - D5 - - -   G4 - - B4 - - G4 -    A4 - - - C5 - - -
        F4 - - A4 - - D5 -    D5 - - B4 - - A4 -   G4 - - - - - E5 -     E5 - - - - - . .`,
    },
    {
      lead: 'musicBox',
      harmony: 'Fmaj7 G7 Em7 Am7 Dm7 G7 C6 G7',
      melody: `
        A5 - C6 - A5 - F5 -   B5 - - A5 G5 - - -   G5 - B5 - G5 - E5 -   A5 - - G5 E5 - - -
        F5 - A5 - F5 - D5 -   G5 - - F5 D5 - B4 -   C5 - E5 - G5 - - -    G5 - F5 - D5 - . .`,
    },
    {
      lead: 'musicBox',
      harmony: `${home} Dm7/G7 C6`,
      melody: `
        E5 - G5 - - A5 G5 -   E5 - C5 - E5 - . .   F5 - A5 - - G5 F5 -   D5 - B4 - D5 - G5 A5
        B5 - - G5 - - B5 -    C6 - - A5 G5 - E5 -   D5 - F5 - E5 - D5 -   C5 - - - - - . .`,
    },
  ],
});
