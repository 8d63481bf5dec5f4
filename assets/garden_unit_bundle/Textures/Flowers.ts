import { emoji } from '@engine';

export default {
  seedling: emoji('seedling'),
  flower_1: emoji('tulip'),
  flower_2: emoji('sunflower'),
  flower_3: emoji('rose'),
  flower_4: emoji('blossom'),
  flower_5: emoji('hyacinth'),
  flower_6: emoji('hibiscus'),
  flower_7: emoji('rosette'),
  flower_8: emoji('cactus'),
  flower_9: emoji('lotus'),
  flower_10: emoji('cherry-blossom'),
  flower_11: emoji('four-leaf-clover'),
};
