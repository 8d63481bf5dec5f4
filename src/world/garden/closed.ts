import type { Node } from '@engine/node';
import { Label } from '@engine/text';
import { playClick } from '@/framework/ui/play-click';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { player } from '@/game/common/player';
import { type FurnitureId, QuickShopType, RoomType, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { messages } from '@/game/widgets/messages';
import { offerQuickShop } from '@/services/offer-quick-shop';
import { oneAtATime } from '@/services/one-at-a-time';
import { PromptUtil } from '@/services/prompt-util';

/** A land or a vase. It opens with its furniture, or ahead of that for gems. */
interface Closed {
  buildingId: FurnitureId;
  /** The furniture can be bought now. */
  isUnlockFurniture(): boolean;
  isAdvanceUnlock(restaurantLevel: number): boolean;
}

interface Sign {
  level?: Node;
  tip?: Node;
  /** A lock. */
  icon?: Node;
}

const FIRST_LEVEL = 1;
const once = oneAtATime();

interface Offer {
  /** Item and number; without a price nothing is offered. */
  cost?: readonly number[];
  /** Gives a reply when it worked. */
  buy(): Promise<unknown>;
}

/** Says what opens it. */
export function writeSign({ level, tip, icon }: Sign, closed: Closed) {
  const isForSale = closed.isUnlockFurniture();
  const isEarly = !isForSale && closed.isAdvanceUnlock(player.restaurantLevel());
  if (icon) icon.active = !isForSale && !isEarly;
  if (level) level.active = !isForSale;
  if (tip) tip.active = isForSale || isEarly;
  if (tip && level && isForSale) takePlace(tip, level);
  const neededLevel = Configs.get('Furniture', closed.buildingId)?.Unlockcondition ?? 0;
  write(level, Utils.getRestaurantStarLevelName(neededLevel));
  write(tip, I18n.t(isForSale ? 'KEY_LANDUNLOCK_03' : 'KEY_LANDUNLOCK_02'));
}

/** Leads to its furniture, sells it early, or tells what is missing. */
export function onClosedTap(closed: Closed, { cost, buy }: Offer) {
  playClick();
  const { buildingId } = closed;
  if (closed.isUnlockFurniture()) void Zorv.uiManager.show(UIName.DECORATION, RoomType.GARDEN, buildingId, FIRST_LEVEL);
  else if (!closed.isAdvanceUnlock(player.restaurantLevel()))
    messages.toast(I18n.t('KEY_TIPS_11', Utils.furnitureUnlockLevelName(buildingId)));
  else if (cost) offerEarly(cost, buy);
}

function offerEarly([item = 0, nums = 0]: readonly number[], buy: Offer['buy']) {
  const question = I18n.t('KEY_FLOWERLAND_UNLOCKCHARGE_01', nums, Utils.getItemNameById(item));
  PromptUtil.showPrompt(question, async () => {
    if (!Utils.checkItemEnough(item, nums)) offerQuickShop(QuickShopType.GEM);
    else if (await once(buy)) messages.toast(I18n.t('KEY_HUAPING_01'));
  });
}

/** The hint stands on the board in place of the level. */
function takePlace(tip: Node, level: Node) {
  const { y, width, height } = level;
  Object.assign(tip, { y, width, height });
  const [hint, model] = [tip.get(Label), level.get(Label)];
  if (hint && model) Object.assign(hint, { color: model.color, outline: model.outline, size: model.size });
}

function write(node: Node | undefined, text: string) {
  const label = node?.get(Label);
  if (label) label.text = text;
}
