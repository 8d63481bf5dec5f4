import { song } from './score';

/** The house is full. */
export default song({
  tempo: 118,
  lead: 'triangle',
  harmony: 'C G Am F C G F G',
  melody: `
    C5 E5 G5 - E5 G5 C6 -   B5 - G5 - D5 - G5 -   A5 - C6 - A5 G5 E5 -   F5 - A5 - C6 - A5 -
    G5 - E5 G5 - E5 C5 -    D5 - G5 - B5 - D6 -   C6 - A5 - F5 - A5 -    G5 A5 B5 - D6 - - -`,
});
