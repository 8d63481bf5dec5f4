import type { UIObject } from '@uikit';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { player } from '@/game/common/player';
import { Utils } from '@/game/items/utils';
import type { DishData } from '@/models/dishes/dish-data';

const RISE = 50;
const SECONDS_BETWEEN = 0.5;
const nothing = { Taste: 0, Price: 0 };

/** The level below the one that the dish has reached; nothing before the first. */
export const levelBefore = ({ id, level }: DishData) => Configs.get('CookbookLevel', id, level - 1) ?? nothing;

/** When its moment is over, what the dish has gained rises from where its name was, the taste first. */
export function flyGains(name: UIObject, dish: DishData) {
  const before = levelBefore(dish);
  const { Taste, Price } = dish.levelCfg;
  const { x, y } = Utils.toWorldPosition(name);
  player.showScore(I18n.t('KEY_PROPERTIES_6'), { x, y: y + RISE }, Taste - before.Taste);
  player.showScore(I18n.t('KEY_UI_001'), { x, y }, Price - before.Price, SECONDS_BETWEEN);
}
