import { song } from './score';

/** On the surfboard. */
export default song({
  tempo: 138,
  lead: 'triangle',
  harmony: 'C C F F G F C G',
  melody: `
    G5 - E5 G5 - E5 C5 -   E5 - G5 - C6 - - -   A5 - F5 A5 - F5 C5 -   F5 - A5 - C6 - - -
    B5 - G5 B5 - G5 D5 -   A5 - F5 - A5 - C6 -  G5 - E5 - G5 - C6 -    D6 - B5 - G5 - - -`,
});
