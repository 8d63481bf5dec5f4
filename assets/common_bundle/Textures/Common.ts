import { emoji } from '@engine';
import { staff } from '../World/cast';
import { portrait } from '../World/figures';
import { bouquet, flowerBox, flowers } from '../World/flowers';
import { goods, withSign } from '../World/goods';
import { later } from '../World/later';
import { luckyCoin } from '../World/lucky-coin';
import { disc, picture, tones } from '../World/paint';

/** What stands on the counter, by the column Bouquet of the table Flower. */
const bouquets = Object.fromEntries(
  Object.keys(flowers).map((id) => [`flower_${id}_bouquet`, later(flowerBox, () => bouquet(Number(id)))]),
);

const cook = () => portrait(staff[1001]!.skins.quality_6!, { crop: 'head' });

/** Small pictures in bubbles, by what they stand for. */
export default {
  ...bouquets,
  icon_jh_diancan: emoji('memo'),
  icon_jh_beicai: emoji('kitchen-knife'),
  icon_jh_dasao: emoji('broom'),
  icon_jh_quzhaopin: goods(() => withSign(cook(), emoji('plus'))),
  icon_jh_zhaocai: emoji('money-bag'),
  icon_jh_xinjian: emoji('love-letter'),
  icon_jh_linggan: emoji('light-bulb'),
  icon_jh_chahua: emoji('bouquet'),
  icon_jh_chahua2: emoji('tulip'),
  icon_jh_yanchujieshu: emoji('ticket'),
  icon_jh_wutai: emoji('performing-arts'),
  icon_jh_zhuangxiu: emoji('hammer'),
  icon_meirizhaopin: emoji('megaphone'),
  icon_niudanbi: luckyCoin,
  icon_order: emoji('receipt'),
  icon_petfind: emoji('magnifying-glass-tilted-left'),
  icon_youmiao: emoji('seedling'),
  icon_youmiao_2: emoji('herb'),
  icon_flower_2_19_2: emoji('hibiscus'),
  icon_jinbi: emoji('coin'),
  icon_zuanshi: emoji('gem-stone'),
  icon_linggan: emoji('light-bulb'),
  /** Half as large as its box: dishes are shown at half size, this one is not. */
  img_dish_dirty: picture(
    [-50, -60, 100, 100],
    disc(0, 30, 25, 10, tones.cream[2]) +
      disc(0, 28, 25, 10, tones.white[1]) +
      disc(0, 28, 17, 6, tones.cream[0]) +
      disc(-5, 27, 5, 2, tones.coral[1]) +
      disc(6, 29, 4, 1.6, tones.bark[0]) +
      disc(1, 31, 2.5, 1.2, tones.green[1]),
  ),
};
