// The coin that turns the toy machine.
import { star } from './finish';
import { disc, line, picture, tones } from './paint';

const [light, gold, deep] = tones.yellow;

/**
 * The orange disc sits 3 lower and shows as a thick edge; it ends at y 51, just inside the box.
 */
export const luckyCoin = picture(
  [-52, -52, 104, 104],
  disc(0, 3, 48, 48, tones.orange[2]) +
    disc(0, 0, 48, 48, gold) +
    disc(0, 0, 37, 37, deep) +
    disc(0, 2, 35, 35, gold) +
    star(0, 3, 27, '#fffdf0') +
    line('M-38 -18Q-30 -36 -12 -41', light, 6),
);
