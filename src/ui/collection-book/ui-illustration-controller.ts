/*
 * Supplies the window of the album and the journal with a ladder of rewards and the entries of one
 * kind at a time. `onShow` notes the book and page, waits for the server and then takes the same
 * path as a turned page, `onTabChanged`. The view reports turns, opened entries and tapped rewards
 * as events. A successful claim runs `onTabChanged` again, so ladder and entries are read afresh
 * from the models. `kind` ties these together and decides which server code is sent.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import type { ItemRow } from '@/game/common/rows';
import { ItemType, AccumulativeRewardType as Ladder, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import type { IllustrationInfo } from '@/models/collection-book/illustration-info';
import { IllustrationModel } from '@/models/collection-book/illustration-model';
import { type IllustrationRewardsInfo, LadderStatus } from '@/models/collection-book/illustration-rewards-info';
import type { DishData } from '@/models/dishes/dish-data';
import { DishModel } from '@/models/dishes/dish-model';
import { PerformModel } from '@/models/stage/perform-model';
import type { PerformProgramData } from '@/models/stage/perform-program-data';
import { oneAtATime } from '@/services/one-at-a-time';

/** The pages of the two books, in their order. */
export const albumPages = [Ladder.COOKBOOK, Ladder.TREASURE, Ladder.FLOWER, Ladder.PROGRAM];
/**
 * The window translates page numbers of its controllers with these arrays, and `onShow` takes the
 * same numbers, so the order here has to match the pages there.
 */
export const journalPages = [Ladder.POSTCARD, Ladder.SOUVENIR];

/** Codes of the ladders on the server. */
const codes: Partial<Record<Ladder, number>> = {
  [Ladder.SOUVENIR]: 0,
  [Ladder.POSTCARD]: 1,
  [Ladder.COOKBOOK]: 2,
  [Ladder.TREASURE]: 3,
  [Ladder.FLOWER]: 4,
  [Ladder.PROGRAM]: 5,
};

/** The album of what is found at home, and the journal of what comes from journeys. */
export class UIIllustrationController extends UIViewModel {
  /** 0: the album, 1: the journal. */
  tabIndex = 0;
  /**
   * The page asked for on opening. It does not follow the player's later turns; `kind` does.
   */
  typeIndex = 0;
  /** What the player has of the kind, and what the last step of its ladder takes. */
  rewardNums = 0;
  rewardMaxProgress = 0;
  rewards: readonly IllustrationRewardsInfo[] = [];

  allDishs: readonly DishData[] = [];
  treasures: readonly ItemRow[] = [];
  flowers: readonly ItemRow[] = [];
  programs: readonly PerformProgramData[] = [];
  illustList: readonly IllustrationInfo[] = [];

  /**
   * What is on show now. The initial value stands until the first `onTabChanged`.
   */
  private kind = Ladder.COOKBOOK;
  /** Id of the last reward that was claimed. */
  private currRewardId = 0;
  private readonly once = oneAtATime();

  private get book() {
    return Zorv.modelManager.getModel(IllustrationModel)!;
  }

  override listNotificationInterests() {
    return [
      { eventType: 'tab_changed', handler: this.onTabChanged },
      { eventType: 'detail', handler: this.onDetailClicked },
      { eventType: 'get_reward', handler: this.onRewardClicked },
    ];
  }

  /** Shows what the game knows if no answer comes. */
  override async onShow(tab = 0, page = 0) {
    // Both are set before the request, so the right book is already visible while the answer is
    // awaited.
    this.tabIndex = tab;
    this.typeIndex = page;
    await NetRequest.getInstance().reqIllustrationGetInfo();
    // The window may have been closed during the request; going on would fill the lists again that
    // `onClose` has emptied.
    if (!this.view) return;
    const pages = tab === 0 ? albumPages : journalPages;
    // A page the book does not have falls back to the first: tab 1 with page 3 shows the
    // postcards.
    this.onTabChanged(pages[page] ?? pages[0]!);
  }

  override onClose() {
    this.rewards = [];
    this.allDishs = [];
    this.treasures = [];
    this.flowers = [];
    this.programs = [];
    this.illustList = [];
  }

  private onTabChanged(kind: Ladder) {
    // `showLadder` reads `kind`, so this comes first.
    this.kind = kind;
    this.showLadder();
    if (kind === Ladder.COOKBOOK) this.allDishs = this.getSystem(DishModel).getAllDishs();
    else if (kind === Ladder.TREASURE) this.treasures = Configs.list('Item', 'Type', ItemType.TREASURE);
    else if (kind === Ladder.FLOWER) this.flowers = Configs.list('Item', 'Type', ItemType.FLOWER);
    else if (kind === Ladder.PROGRAM) this.programs = bestFirst(this.getSystem(PerformModel).getPrograms());
    else this.illustList = [...(kind === Ladder.POSTCARD ? this.book.postcardMap : this.book.souvenirMap).values()];
  }

  private showLadder() {
    const ladder = this.book.getLadder(codes[this.kind]!);
    this.currRewardId = ladder.drawnId;
    // With 0 the window writes the bare count instead of "count/maximum".
    this.rewardMaxProgress = this.kind === Ladder.PROGRAM ? 0 : ladder.maxNums;
    this.rewardNums = ladder.count();
    // Set last, because the window's binding for `rewards` also reads the two numbers above.
    this.rewards = ladder.rewards;
  }

  private onDetailClicked(entry: IllustrationInfo | DishData) {
    // `false` means the entry is not new, so the sheet opens without its sound.
    void Zorv.uiManager.show(UIName.ILLUSTRATION_DETAILS, entry, false);
  }

  /** Rewards are claimed in the order of their ladder. */
  private async onRewardClicked(step: IllustrationRewardsInfo) {
    if (step.status !== LadderStatus.Reached) return;
    // The step after the last claimed one is due. With steps A, B, C and A claimed, the index is 0
    // and `next` is 1, so B alone passes. If no step has the id, -1 + 1 gives the first one. The
    // comparison is by identity, so the view must send back an object from `rewards`.
    const next = this.rewards.findIndex(({ id }) => id === this.currRewardId) + 1;
    if (this.rewards[next] !== step) {
      messages.toast(I18n.t('KEY_ERRORCODE_84'));
      return;
    }
    // The player can turn the page while the request runs. The noted kind keeps the code right and
    // prevents a redraw of a page that has been left.
    const { kind } = this;
    const reply = await this.once(() => NetRequest.getInstance().reqIllustrationReward(step.id, codes[kind]!));
    if (!reply) return;
    void Utils.showItemRewards(reply.rewardItems);
    if (this.kind === kind) this.onTabChanged(kind);
  }
}

/** First what can be improved, then what the player has. */
function bestFirst(programs: readonly PerformProgramData[]) {
  // The offsets keep three groups apart as long as `rank` stays below 100: level 8 with quality ID
  // 2 gives 10 when locked, 110 when unlocked and 210 when it can be upgraded.
  const keyOf = (program: PerformProgramData) => {
    const rank = program.level + (program.qualityCfg?.ID ?? 0);
    if (program.canUpgrade(Utils.getItemNums(program.baseCfg.ItemId))) return rank + 200;
    return program.isUnlock ? rank + 100 : rank;
  };
  // Sorted as a copy, since `sort` would reorder the array of the model. Equal keys keep their
  // order.
  return [...programs].sort((a, b) => keyOf(b) - keyOf(a));
}
