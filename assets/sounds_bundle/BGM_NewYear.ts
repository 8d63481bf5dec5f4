import { evening } from './evening';

/** Snow is in the air: little bells, and some on the harness of a horse. */
export default evening({
  tempo: 104,
  swing: 0.06,
  first: 'musicBox',
  again: 'bells',
  between: 'hum',
  splendid: 'bells',
  drums: 'sleigh',
  allDrums: 'sleigh',
});
