/*
 * Draws both books and the track of rewards above one controller. Bound fields flow in: the tab
 * and page choose what is visible, a changed list fills its own `UIList`, and the rewards set
 * count, bar and track together. Turned pages and taps flow back as the events 'tab_changed',
 * 'detail' and 'get_reward'. What the player owns is decided by the small `own…` functions at the
 * end, which serve both the drawing of a cell and the tap on it, so the two cannot disagree.
 */
import type { PageController, UIList, UILoader, UIPanel, UIProgressBar, UIText } from '@uikit';
import { GameSystem } from '@/framework/game-system';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick, playPage } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import type { ItemRow } from '@/game/common/rows';
import { type AccumulativeRewardType, FuncId, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { messages } from '@/game/widgets/messages';
import { IllustrationInfo, IllustrationStatus } from '@/models/collection-book/illustration-info';
import { type IllustrationRewardsInfo, LadderStatus } from '@/models/collection-book/illustration-rewards-info';
import type { DishData } from '@/models/dishes/dish-data';
import { FuncModel } from '@/models/functions/func-model';
import { SecretGardenModel } from '@/models/garden/planting/secret-garden-model';
import type { PerformProgramData } from '@/models/stage/perform-program-data';
import { albumPages, journalPages, UIIllustrationController } from './ui-illustration-controller';
import { UIIllustrationProgramItem } from './ui-illustration-program-item';

/** Page with the flag at the start of a ladder. */
const START = 3;
/** A step of the ladder, with the way to the next one. */
const STEP_WIDTH = 140;
/** Cards hang and stand in rows of three: left, middle, right. */
const FRAMES = [1, 0, 2];
/**
 * Page of a place without a card. A card's status is used as a page of the same controller, so no
 * status may have this number.
 */
const EMPTY = 2;

export class UIIllustrationWindow extends UIBaseWindow {
  @uiChild('TabCtrl') private tabCtrl!: PageController;
  /**
   * A page turned by the player is translated into its kind here, so the pages must stand in the
   * order of `albumPages`.
   */
  @uiChild({
    name: 'CollectCtrl',
    onChanged: (window: UIIllustrationWindow) => (page: number) => window.turnTo(albumPages[page]!),
  })
  private collectCtrl!: PageController;
  @uiChild({
    name: 'TravelCtrl',
    onChanged: (window: UIIllustrationWindow) => (page: number) => window.turnTo(journalPages[page]!),
  })
  private travelCtrl!: PageController;
  @uiChild('UnlockedCtrl') private unlockedCtrl!: PageController;
  @uiChild('UnlockRestaurantLv.lbLv') private lbLv!: UIText;

  /**
   * The decorators run while the class is being defined, before the constants further down have
   * their values. The arrows put off reading `showDish` and `ownDish` until they are called;
   * passing them directly would throw.
   */
  @uiChild({ name: 'listCookbook', onRender: () => showDish, onClick: opens((dish: DishData) => ownDish(dish)) })
  private listCookbook!: UIList<DishData>;
  @uiChild({ name: 'listTreasure', onRender: () => showTreasure, onClick: opens((item: ItemRow) => ownTreasure(item)) })
  private listTreasure!: UIList<ItemRow>;
  @uiChild({ name: 'listFlower', onRender: () => showFlower, onClick: opens((item: ItemRow) => ownFlower(item)) })
  private listFlower!: UIList<ItemRow>;
  /**
   * No `opens` here: a program shows its details whether the player has it or not.
   */
  @uiChild({ name: 'listProgram', classType: UIIllustrationProgramItem, onClick: () => openProgram })
  private listProgram!: UIList<PerformProgramData>;
  @uiChild({
    name: 'listPostcard',
    onRender: () => showCard,
    onClick: opens((card: IllustrationInfo) => ownCard(card)),
  })
  private listPostcard!: UIList<IllustrationInfo | null>;
  @uiChild({
    name: 'listSouvenir',
    onRender: () => showCard,
    onClick: opens((card: IllustrationInfo) => ownCard(card)),
  })
  private listSouvenir!: UIList<IllustrationInfo | null>;

  @uiChild('lbNums') private lbNums!: UIText;
  @uiChild('listRewards.barCollect') private barCollect!: UIProgressBar;
  @uiChild({
    name: 'listRewards.List',
    onRender: () => showStep,
    onClick: (window: UIIllustrationWindow) => window.onStepClicked,
  })
  private track!: UIList<IllustrationRewardsInfo | null>;

  protected override _assetConfig = { pkgName: 'UICollect', resName: 'Main' };

  override onShow() {
    super.onShow();
    // Hidden until the rewards arrive, since there is no length to show before.
    this.barCollect.visible = false;
    // The bar lies outside the scrolling list and has to be moved along with it.
    this.track.on('scroll', this.moveBar, this);
  }

  @bindable(UIIllustrationController, 'tabIndex')
  protected onBindableTabIndex({ tabIndex }: UIIllustrationController) {
    this.tabCtrl.showQuietly(tabIndex);
  }

  @bindable(UIIllustrationController, 'typeIndex')
  protected onBindableTypeIndex({ typeIndex }: UIIllustrationController) {
    // Both books get the number, each checked against its own pages: 3 turns the album to the
    // programs and leaves the journal at 0. This must not count as a turn by the player, which
    // would play the sound and send 'tab_changed'.
    this.collectCtrl.showQuietly(albumPages[typeIndex] ? typeIndex : 0);
    this.travelCtrl.showQuietly(journalPages[typeIndex] ? typeIndex : 0);
  }

  // What there is of a kind

  @bindable(UIIllustrationController, 'allDishs')
  protected onBindableAllDishs({ allDishs }: UIIllustrationController) {
    fill(this.listCookbook, allDishs);
  }

  @bindable(UIIllustrationController, 'treasures')
  protected onBindableTreasures({ treasures }: UIIllustrationController) {
    fill(this.listTreasure, treasures);
  }

  @bindable(UIIllustrationController, 'flowers')
  protected onBindableFlowers({ flowers }: UIIllustrationController) {
    // The length is tested first, because `isOpen` also changes the page. An emptied list must not
    // bring up the notice of a closed function.
    if (flowers.length && this.isOpen(FuncId.GARDEN)) fill(this.listFlower, flowers);
  }

  @bindable(UIIllustrationController, 'programs')
  protected onBindablePrograms({ programs }: UIIllustrationController) {
    if (programs.length && this.isOpen(FuncId.PERFORM)) fill(this.listProgram, programs);
  }

  @bindable(UIIllustrationController, 'illustList')
  protected onBindableIllustList({ illustList }: UIIllustrationController) {
    // Filled up to whole rows: 7 cards get 9 places, the last two null.
    const places = Math.ceil(illustList.length / FRAMES.length) * FRAMES.length;
    const cards = Array.from({ length: places }, (_, index) => illustList[index] ?? null);
    // Both kinds arrive in the same field, so the page on show tells which list is meant. It has
    // to be turned before the cards come.
    const list = this.travelCtrl.page === 0 ? this.listPostcard : this.listSouvenir;
    // Asked before the items are set. A list that already had cards keeps its place, for example
    // after a reward was claimed.
    const isFresh = !list.count;
    list.items = cards;
    if (isFresh) list.scrollTo(latestOf(illustList));
  }

  /** The page of a function that is still closed says when it opens. */
  private isOpen(func: FuncId) {
    const isUnlocked = this.getSystem(FuncModel).isUnlockFunc(func);
    // More than a question: it also switches the notice on or off and writes the condition into
    // it.
    this.unlockedCtrl.page = isUnlocked ? 0 : 1;
    if (!isUnlocked) this.lbLv.fill({ lvl: Utils.getFuncUnlockName(func) });
    return isUnlocked;
  }

  private turnTo(kind: AccumulativeRewardType) {
    playPage();
    // Kinds without a lock never touch this controller, so the notice of a closed page would stay
    // over them. It is reset before the event, whose handling may switch it on again.
    this.unlockedCtrl.page = 0;
    this.notify('tab_changed', kind);
  }

  // The rewards along the way

  @bindable(UIIllustrationController, 'rewards')
  protected onBindableRewards({ rewards, rewardNums, rewardMaxProgress }: UIIllustrationController) {
    // Some ladders end before there is nothing more to find.
    const isClimbing = rewardMaxProgress > 0 && rewardNums <= rewardMaxProgress;
    // 12 of 50 is written "12/50", 60 of 50 just "60".
    this.lbNums.text = isClimbing ? `${rewardNums}/${rewardMaxProgress}` : String(rewardNums);
    // Claimed steps count as reached. -1 if there is none, which makes the bar's value 0 below.
    const lastReached = rewards.findLastIndex(({ status }) => status !== LadderStatus.NotReached);
    const firstDue = rewards.findIndex(({ status }) => status === LadderStatus.Reached);
    this.barCollect.visible = rewards.length > 0;
    this.barCollect.width = STEP_WIDTH * rewards.length;
    this.barCollect.max = rewards.length;
    // The bar counts steps, not things: with 5 steps and the third as the last one reached, it
    // stands at 3 of 5, or 420 of its width of 700.
    this.barCollect.value = lastReached + 1;
    // The null is the flag at the start, so a step sits one place further on the track than in
    // `rewards`.
    this.track.items = [null, ...rewards];
    // The first reward to be fetched matters most; without one, the track goes to the last step
    // reached.
    const next = firstDue < 0 ? lastReached : firstDue;
    // Leaves some of the way before it in view: index 4 scrolls by 3 × 140 = 420. Indexes up to 1,
    // and -1 for none, stay at the beginning.
    this.track.scrolled = Math.max(0, next - 1) * STEP_WIDTH;
    // Called directly as well, so the bar's place does not depend on a scroll event.
    this.moveBar();
  }

  private moveBar() {
    this.barCollect.x = -this.track.scrolled;
  }

  private onStepClicked(step: IllustrationRewardsInfo | null) {
    playClick();
    // Whether it is this step's turn is checked by the controller. Steps that are claimed or out
    // of reach show their reward instead, and the flag does nothing more than click.
    if (step?.status === LadderStatus.Reached) this.notify('get_reward', step);
    else if (step) void Utils.showItemDetails(step.reward);
  }
}

/** `own`: the entry as the player has it; null if it is still missing. */
function opens<Item>(own: (item: Item) => IllustrationInfo | DishData | null) {
  // Called in three stages: with `own` when the list is declared, with the window when it is
  // wired, with the item when it is tapped.
  return (window: UIIllustrationWindow) => (item: Item | null) => {
    // A filler place in the last row of the journal stays silent.
    if (!item) return;
    playClick();
    const entry = own(item);
    if (entry) window.notify('detail', entry);
    else messages.toast(I18n.t('KEY_TIPS_16'));
  };
}

/**
 * An album page starts from its top whenever it is filled, unlike the lists of the journal.
 */
function fill<Item>(list: UIList<Item>, items: readonly Item[]) {
  list.scrolled = 0;
  list.items = items;
}

// Dishes, treasures and flowers

const ownDish = (dish: DishData) => (dish.isExist() ? dish : null);
/**
 * Goes by the present stock, so a treasure whose number falls to 0 is shown as missing.
 */
const ownTreasure = ({ ID }: ItemRow) => (Utils.getItemNums(ID) > 0 ? collected(ID) : null);
/**
 * The stock does not matter here: a flower is owned when one in the garden has this item as its
 * `FlowerRipe`.
 */
const ownFlower = ({ ID }: ItemRow) => {
  const flowers = GameSystem.get(SecretGardenModel).getFlowers();
  return flowers.some(({ baseCfg }) => baseCfg?.FlowerRipe === ID) ? collected(ID) : null;
};
const collected = (id: number) => new IllustrationInfo(id, IllustrationStatus.Collected);

/**
 * Without a picture the entry is drawn as missing, so callers pass undefined for what the player
 * lacks.
 */
function showEntry(cell: UIPanel, picture: string | undefined) {
  cell.controller('StateCtrl')!.page = picture ? 1 : 0;
  cell.child<UILoader>('icon')!.url = picture ?? '';
}

const showDish = (dish: DishData, cell: UIPanel) =>
  showEntry(cell, ownDish(dish) ? Utils.iconOf(dish.config.Pic) : undefined);

const showTreasure = (item: ItemRow, cell: UIPanel) =>
  showEntry(cell, ownTreasure(item) ? Utils.getItemIconById(item.ID) : undefined);

function showFlower(item: ItemRow, cell: UIPanel) {
  // The picture comes from the garden's table, found by the ripe flower, and not from the item
  // itself.
  const bloom = Configs.get('GardenV2Flower', 'FlowerRipe', item.ID)?.BloomAssets;
  showEntry(cell, ownFlower(item) ? Utils.iconOf(bloom, 'Icons') : undefined);
}

function openProgram(program: PerformProgramData) {
  playClick();
  void Zorv.uiManager.show(UIName.PERFORM_PROGRAM_DETAILS, program);
}

// Postcards and souvenirs

/** Its place; 0 when the player has none. */
function latestOf(cards: readonly IllustrationInfo[]) {
  // Among cards of the same newest time the first wins: times 0, 50, 80, 80 give 2.
  const times = cards.map(({ getTime }) => getTime);
  return times.indexOf(Math.max(...times));
}

const ownCard = (card: IllustrationInfo) => (card.status === IllustrationStatus.Collected ? card : null);

function showCard(card: IllustrationInfo | null, cell: UIPanel, index: number) {
  // Index 4 is the middle of the second row: 4 % 3 = 1, which is frame 0.
  cell.controller('FrameCtrl')!.page = FRAMES[index % FRAMES.length]!;
  cell.controller('StateCtrl')!.page = card ? card.status : EMPTY;
  if (!card) return;
  cell.child<UILoader>('icon')!.url = Utils.getItemIconById(card.id);
  // Both journal lists are drawn by this function, and a cell may do without a name.
  const name = cell.child<UIText>('lbName');
  if (name) name.text = Utils.getItemNameById(card.id);
}

// Steps

function showStep(step: IllustrationRewardsInfo | null, cell: UIPanel) {
  // The status is the page itself, so START must differ from the values of `LadderStatus`.
  cell.controller('StateCtrl')!.page = step ? step.status : START;
  if (!step) return;
  cell.child<UIText>('lbNeedNums')!.text = String(step.conf.Num);
  cell.child<UILoader>('icon')!.url = Utils.getItemIconById(step.reward.id);
}
