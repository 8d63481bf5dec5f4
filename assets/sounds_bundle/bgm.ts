import { song } from './score';

/** An evening by the truck. */
export default song({
  tempo: 88,
  lead: 'sine',
  harmony: 'C Am F G C Am F G F G Em Am Dm G C C',
  melody: `
    E5 - G5 - A5 - G5 -   E5 - - - C5 D5 E5 -   F5 - A5 - G5 - F5 -   D5 - - - - - - -
    E5 - G5 - A5 - C6 -   A5 - - - G5 - E5 -    F5 - E5 - F5 - A5 -   G5 - - - - - - -
    A5 - - A5 G5 - F5 -   B5 - - B5 A5 - G5 -   G5 - - E5 - - G5 -    A5 - - - - - - -
    F5 - E5 - D5 - F5 -   E5 - D5 - B4 - D5 -   C5 - - - E5 - G5 -    C6 - - - - - - -`,
});
