/*
 * Shows what the player has just got, in one of two ways. Great rewards fill the window in rows,
 * or stand alone as a hero if there is just one; everyday ones go onto a small RewardsCard that
 * leaves by itself. showItems makes that choice from the controller's isGreat, and list cells and
 * hero are both drawn by showReward. A gain in taste flies up separately.
 */
import { scheduler } from '@engine/scheduler';
import type { PageController, UIButton, UIList, UILoader, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { player } from '@/game/common/player';
import { ItemId, RewardsTypeItem } from '@/game/common/vocabulary';
import type { RewardRecord } from '@/game/items/reward-record';
import { isSingle, rewardIcon, showQuality } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import { messages } from '@/game/widgets/messages';
import { UIMomentWindow } from '@/game/widgets/ui-moment-window';
import { RewardsCard } from './rewards-card';
import { type Touched, UIRewardsController } from './ui-rewards-controller';

const COLUMNS = 3;
/** A score rises so far, and has to end below the button. */
const SCORE_RISE = 340;
/**
 * The order counts, as showItems calculates with these numbers. From CARD on, the pages 4 to 7
 * stand for one, two, three, and four or more everyday items.
 */
enum RowsPage {
  ONE,
  TWO,
  MORE,
  ALONE,
  CARD,
}
/** Seconds. */
const CARD_ARRIVES = 0.4;
const SECONDS_TO_READ = 2.5;
const SECONDS_FOR_EACH = 0.5;
/** Enough for a glance at each, when others wait. */
const SECONDS_TO_SEE = 1.2;
const people: readonly unknown[] = [RewardsTypeItem.SKIN, RewardsTypeItem.STAFF, RewardsTypeItem.DINER];
/** People are introduced, not counted. */
const newcomers: Partial<Record<RewardsTypeItem, string>> = {
  [RewardsTypeItem.DINER]: 'KEY_NEW_GUEST',
  [RewardsTypeItem.STAFF]: 'KEY_NEW_COLLEAGUE',
};

export class UIRewardsWindow extends UIMomentWindow {
  @uiChild({ name: 'list', onRender: () => renderReward }) private list!: UIList<RewardRecord>;
  @uiChild('BtnClose') private btnClose!: UIButton;
  @uiChild('RowsCtrl') private rowsCtrl!: PageController;
  @uiChild('hero') private hero!: UIPanel;
  /**
   * Stays undefined for great rewards.
   */
  private card: RewardsCard | undefined;

  protected override _assetConfig = { pkgName: 'UIRestaurant', resName: 'Rewards' };

  @bindable(UIRewardsController, 'items')
  protected showItems({ items, isGreat, touched }: UIRewardsController) {
    // Counts rows from 0: 3 items give 0, 4 give 1 and 7 give 2. Math.min below keeps longer lists
    // on MORE.
    const row = Math.ceil(items.length / COLUMNS) - 1;
    this.rowsCtrl.page = isGreat ? Math.min(RowsPage.MORE, row) : RowsPage.CARD + Math.min(COLUMNS, items.length - 1);
    this.list.cellFor = isGreat ? null : () => 'ui://UIRestaurant/EverydayCell';
    this.list.items = items;
    if (!isGreat) this.showCard(items, touched);
    else if (items.length === 1) this.showHero(items[0]!);
  }

  private showCard(items: readonly RewardRecord[], touched?: Touched) {
    // Only the card itself takes taps.
    this.list.touchable = false;
    // What lies behind hears of the tap first.
    this.card = new RewardsCard(this.view, touched, () => this.waitAsync(0, () => this.close()));
    // Comes round every 1.2 seconds for each item: with 2 items, every 2.4 seconds.
    scheduler.every(SECONDS_TO_SEE * items.length, () => this.card!.makeRoom(), this.view);
    this.waitAsync(CARD_ARRIVES, () => this.card!.begin(items));
    // Time to read grows with the items: 2 of them leave after 0.4 + 2.5 + 2 * 0.5 = 3.9 seconds.
    this.waitAsync(CARD_ARRIVES + SECONDS_TO_READ + items.length * SECONDS_FOR_EACH, () => this.card!.leave());
  }

  override onClose() {
    // The card is made apart from the bound children, so it is destroyed here; great rewards have
    // none.
    this.card?.destroy();
    super.onClose();
  }

  private showHero(item: RewardRecord) {
    const isPerson = people.includes(item.rewardType);
    // Replaces the page that showItems has set from the number of rows.
    this.rowsCtrl.page = RowsPage.ALONE;
    this.hero.controller('StandCtrl')!.page = isPerson ? 1 : 0;
    // A person is drawn into another loader of the hero than a thing, so the name of the child is
    // handed over.
    showReward(item, this.hero, isPerson ? 'face' : 'icon');
  }

  @bindable(UIRewardsController, 'addTasteScore')
  protected flyTasteScore({ addTasteScore }: UIRewardsController) {
    // Rewards without dishes add 0, and nothing flies.
    if (addTasteScore <= 0) return;
    const { x, y } = Utils.toWorldPosition(this.btnClose);
    // With y = 500 and a button 80 high the score starts at 500 - 40 - 340 = 120. Rising by 340 it
    // ends at 460, half the button's height below y.
    const place = { x, y: y - this.btnClose.height / 2 - SCORE_RISE };
    player.showScore(I18n.t('KEY_PROPERTIES_6'), place, addTasteScore);
  }
}

function renderReward(item: RewardRecord, cell: UIPanel) {
  // Runs for each cell that is drawn, so the hint belongs to the box and not to the whole list.
  if (contentOf(item)) messages.toast(I18n.t('KEY_TIPS_15'));
  showReward(item, cell);
}

function showReward(item: RewardRecord, cell: UIPanel, picture = 'icon') {
  const [id, count] = contentOf(item) ?? [item.id, item.nums];
  // An untyped box whose package begins with [7, 2] is shown as { id: 7, nums: 2 }. A reward with
  // a type is handed on whole, because name and icon depend on that type.
  const reward = item.rewardType ? item : { id, nums: count };
  const name = Utils.getItemNameByType(reward.id, reward.rewardType, reward.nums);
  // Undefined for every type but DINER and STAFF, which leads to the name with its count below.
  const newcomer = newcomers[reward.rewardType!];
  cell.child<UILoader>(picture)!.url = rewardIcon(reward);
  if (newcomer) cell.child<UIText>('lbNums')!.text = I18n.t(newcomer, name);
  else cell.child<UIText>('lbNums')!.text = isSingle(reward) ? name : `${name} x${count}`;
  showQuality(cell, reward);
}

/** The box with an outfit that the player owns already holds something else: its id and count. */
function contentOf({ id }: RewardRecord) {
  const box = id === ItemId.RANDOM_SKIN ? Configs.get('Item', id) : null;
  // Each entry of Package is a pair of id and count, and only the first is used. Undefined means
  // that the reward is shown as it came.
  return box?.SkinTag ? box.Package[0] : undefined;
}
