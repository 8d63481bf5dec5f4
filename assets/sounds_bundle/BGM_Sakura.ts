import { evening } from './evening';

/** Under the cherry trees: strings like a zither's, a flute, and much room in between. */
export default evening({
  tempo: 88,
  loudness: 1.12,
  swing: 0,
  first: 'zither',
  again: 'zither',
  between: 'whistle',
  splendid: 'zither',
  drums: 'none',
  allDrums: 'shaker',
});
