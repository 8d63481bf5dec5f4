/*
 * Gives each collectible its picture by number. All are single emoji except number 15, which is
 * put together from two and passed through `goods`.
 */
import { emoji } from '@engine';
import { goods } from '../World/goods';
import { stamp } from '../World/paint';

/** A plain firecracker is what the New Year is paid with. */
const patientFirecracker = () => stamp(emoji('firecracker'), 4, -50, 82) + stamp(emoji('snail'), -20, -22, 50);

/**
 * Number 15 hands over the function itself, not its result. In it the snail is stamped second, so
 * it sits in front of the firecracker.
 */
export default {
  collectible_1: emoji('radio'),
  collectible_2: emoji('globe-showing-europe-africa'),
  collectible_3: emoji('funeral-urn'),
  collectible_4: emoji('violin'),
  collectible_5: emoji('telescope'),
  collectible_6: emoji('moai'),
  collectible_7: emoji('mirror-ball'),
  collectible_8: emoji('long-drum'),
  collectible_9: emoji('wind-chime'),
  collectible_10: emoji('nesting-dolls'),
  collectible_11: emoji('spiral-shell'),
  collectible_12: emoji('ring-buoy'),
  collectible_13: emoji('folding-hand-fan'),
  collectible_14: emoji('carp-streamer'),
  collectible_15: goods(patientFirecracker),
  collectible_16: emoji('red-envelope'),
  collectible_17: emoji('hourglass-not-done'),
  collectible_18: emoji('teddy-bear'),
  collectible_19: emoji('mantelpiece-clock'),
  collectible_20: emoji('crystal-ball'),
  collectible_21: emoji('trophy'),
};
