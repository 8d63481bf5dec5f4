import { game } from '@engine/game';
import type { Point } from '@engine/geometry';
import type { Node } from '@engine/node';
import { takersAt } from '@engine/touch';
import { type UIObject, UIRoot } from '@uikit';
import { isTapGuard } from '@/framework/tap-guard';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { Configs } from '@/game/common/configs';
import { player } from '@/game/common/player';
import type { PetSkinRow } from '@/game/common/rows';
import { EventType, ItemId, ItemType, RewardsTypeItem } from '@/game/common/vocabulary';
import { getItemNums } from '@/game/items/bag-checks';
import type { RewardRecord } from '@/game/items/reward-record';
import { TutorialManager } from '@/services/tutorial-manager';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.PET_REWARDS_SKIN]: [skins: PetSkinRow[]];
  }
}

const ITEMS: readonly unknown[] = [undefined, 0, RewardsTypeItem.ITEM, RewardsTypeItem.COIN];
/** Kinds that go into albums and onto shelves. */
const KEEPSAKES = [ItemType.POSTCARD, ItemType.SOUVENIR, ItemType.TREASURE, ItemType.COLLECTION];
/** Quality from which an item is rare. */
const RARE = 5;
/** More kinds at once do not fit on a card. */
const MOST_ON_CARD = 6;

/** A place on the stage, with the name of what would hear a tap there and the window in which that lies. */
export interface Touched {
  point: Readonly<Point>;
  name: string;
  window: UIObject | undefined;
}

export function touchedAt(point: Readonly<Point>): Touched {
  const nodes: Node[] = [];
  let node = [...takersAt(game.stage, point)].find((taker) => !isTapGuard(taker)) ?? null;
  for (; node; node = node.parent) nodes.push(node);
  const window = UIRoot.current?.children.find((object) => nodes.includes(object.node));
  return { point, name: nodes.find(({ name }) => name)?.name ?? '', window };
}

/** Shows what the player has just got. */
export class UIRewardsController extends UIViewModel {
  /** Something new or rare: it deserves a moment of its own. */
  isGreat = false;
  items: readonly RewardRecord[] = [];
  addTasteScore = 0;
  /** Where the player has touched the screen last. */
  touched: Touched | undefined;

  override init() {
    game.on('touchstart', ({ point }) => {
      this.touched = touchedAt(point);
    });
  }

  /** What a lesson brings is looked at. */
  override staysAside(rewards: RewardRecord | readonly RewardRecord[]) {
    return isForCard([rewards].flat()) && !TutorialManager.getInstance().isShowingTutorial();
  }

  override onShow(rewards: RewardRecord | readonly RewardRecord[]) {
    Zorv.audioManager.playOneShot('Item@Get');
    this.items = [rewards].flat();
    this.isGreat = !isForCard(this.items);
    if (this.isGreat) Zorv.audioManager.playOneShot('Item@Rare');
    this.addTasteScore = this.getAddTasteScore();
    const petSkins = this.getPetSkinCfgRewards();
    if (petSkins.length) this.emit(EventType.PET_REWARDS_SKIN, petSkins);
  }

  /** What the dishes among the rewards add to the restaurant's taste. */
  getAddTasteScore() {
    return this.ofType(RewardsTypeItem.DISH).reduce((sum, { id }) => sum + player.tasteGain(id), 0);
  }

  getPetSkinCfgRewards() {
    const rows = this.ofType(RewardsTypeItem.PET_SKIN).map(({ id }) => Configs.get('PetSkin', 'ID', id));
    return rows.filter((row) => row !== null);
  }

  private ofType(type: RewardsTypeItem) {
    return this.items.filter(({ rewardType }) => rewardType === type);
  }
}

const isForCard = (items: readonly RewardRecord[]) => items.length <= MOST_ON_CARD && items.every(isEveryday);

function isEveryday({ id, nums, rewardType }: RewardRecord) {
  if (rewardType === RewardsTypeItem.MIX_GAME_MATERIAL) return true;
  const row = ITEMS.includes(rewardType) && id !== ItemId.RANDOM_SKIN ? Configs.get('Item', id) : null;
  if (!row || row.Quality >= RARE || row.Type === ItemType.SHOP_VIP) return false;
  return !KEEPSAKES.includes(row.Type) || getItemNums(id) > nums;
}
