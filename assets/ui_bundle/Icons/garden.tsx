import { emoji, type Pictures } from '@uikit';

/** Flowers as they stand in boxes and lists. */
export const pictures: Pictures = {
  flower_1_seed: emoji('chestnut'),
  flower_1: emoji('tulip'),
  flower_2_seed: emoji('chestnut'),
  flower_2: emoji('sunflower'),
  flower_3_seed: emoji('chestnut'),
  flower_3: emoji('rose'),
  flower_4_seed: emoji('chestnut'),
  flower_4: emoji('blossom'),
  flower_5_seed: emoji('chestnut'),
  flower_5: emoji('hyacinth'),
  flower_6_seed: emoji('chestnut'),
  flower_6: emoji('hibiscus'),
  flower_7_seed: emoji('chestnut'),
  flower_7: emoji('rosette'),
  flower_8_seed: emoji('chestnut'),
  flower_8: emoji('cactus'),
  flower_9_seed: emoji('chestnut'),
  flower_9: emoji('lotus'),
  flower_10_seed: emoji('chestnut'),
  flower_10: emoji('cherry-blossom'),
  flower_11_seed: emoji('chestnut'),
  flower_11: emoji('four-leaf-clover'),
  icon_seed_packet: emoji('envelope'),
};
