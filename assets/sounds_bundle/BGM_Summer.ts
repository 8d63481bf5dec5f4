import { evening } from './evening';

/** Warm sand: somebody has brought a steel drum. */
export default evening({
  tempo: 112,
  swing: 0.08,
  first: 'steelDrum',
  between: 'whistle',
  splendid: 'steelDrum',
  allDrums: 'claps',
});
