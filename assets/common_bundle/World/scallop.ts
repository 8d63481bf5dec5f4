// The shell that the summer event counts in: on the water, in counters and among the items.
import { disc, line, path, picture, tones } from './paint';

const [pinkLight, pink, pinkDark] = tones.pink;
const fan = 'M0 44L-17 34Q-58 8 -48 -24Q-30 -56 0 -54Q30 -56 48 -24Q58 8 17 34Z';

/** About 110 wide, its middle at the origin. */
export const scallop =
  path(fan, '#ffffff') +
  line(fan, '#ffffff', 16) +
  path('M-22 40H22L16 54Q0 60 -16 54Z', pinkDark) +
  path(fan, pink) +
  path('M0 44L17 34Q58 8 48 -24Q40 -40 26 -48Q44 -8 0 44Z', pinkDark, 0.55) +
  line('M0 40V-46M-6 38L-24 -42M6 38L24 -42M-11 34L-42 -22M11 34L42 -22', pinkLight, 5) +
  disc(-22, -28, 10, 6, '#ffffff', 0.85);

export const shell = picture([-68, -68, 136, 136], scallop);
