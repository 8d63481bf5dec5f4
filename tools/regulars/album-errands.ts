/*
 * Goes once through the player's books and albums: leafThrough awaits six private steps in turn,
 * which pick what looks due and send a request for it. Five of them choose from the player's state
 * and the game tables. Only drawGemPasses reads a reply, since its groups come from the server's
 * page. Reply codes are not looked at here.
 */
import { AccumulativeRewardType as Ladder } from '@/game/common/vocabulary';
import { Errands } from './errands';

const DINER = 1;
const STAFF = 2;
/** The ladders of the collection book in the order of their numbers on the wire. */
const LADDERS = [Ladder.SOUVENIR, Ladder.POSTCARD, Ladder.COOKBOOK, Ladder.TREASURE, Ladder.FLOWER, Ladder.PROGRAM];

/** What a player reads, claims and polishes in the books and albums. */
export class AlbumErrands extends Errands {
  async leafThrough() {
    await this.readStories();
    await this.claimDishes();
    await this.climbLadders();
    await this.drawGemPasses();
    await this.polishCollectibles();
    await this.rehearse();
  }

  /** A story whose condition is missing is refused, and stays as it was. */
  private async readStories() {
    const { diners, employees, stories } = this.player;
    const isUnread = (storyId: number) => !stories.some((story) => story.storyId === storyId && story.storyStatus);
    const read = async (type: number, id: number, plots: readonly number[]) => {
      // The filter runs before the first request of this guest or colleague, so a refused story is
      // not tried again within the loop.
      for (const storyId of plots.filter(isUnread)) {
        await this.ask('/plot/getReward', { id, type, storyId, boxReward: false });
      }
    };
    for (const { id } of diners) await read(DINER, id, this.tables.get('Customer', id)!.Plot);
    // Several employees can share a staffId; the set has their stories asked for once.
    const colleagues = new Set(employees.map(({ staffId }) => staffId));
    for (const id of colleagues) await read(STAFF, id, this.tables.get('Staff', id)!.Plot);
  }

  private async claimDishes() {
    for (const { id, unlockReward } of this.player.dishes) {
      if (!unlockReward) await this.ask('/cookbook/UnlockReward', { cookbookId: id });
    }
    // Which sets were drawn is not checked, so every set up to the player's level is asked for on
    // each pass.
    for (const { ID, UnlockLv } of this.tables.list('CookbookSet')) {
      if (UnlockLv <= this.player.level) await this.ask('/chefs_selection/drawSelectionRewards', { groupId: ID });
    }
    await this.ask('/cookbook/drawCookbookStudyGuaranteeeRewards');
  }

  private async climbLadders() {
    // Two numberings meet here: the position in LADDERS is sent as type, while the ladder's own
    // value selects the table rows and the player's progress.
    for (const [type, ladder] of LADDERS.entries()) {
      const drawn = this.player.ladders[ladder] ?? 0;
      // With 12 drawn, the first row of this ladder with an ID above 12 is claimed. That is one
      // step per ladder and pass.
      const next = this.tables.list('AccumulatedRewards').find(({ Type, ID }) => Type === ladder && ID > drawn);
      if (next) await this.ask('/illustration/reward', { idx: next.ID, type });
    }
  }

  private async drawGemPasses() {
    const { groupList } = await this.ask('/diamond_passport/diamondPassportGetPageData');
    for (const { groupID, isUnlocked, level, passportRewardRecordList } of groupList) {
      // Level 5 with three levels drawn is due; with five drawn it is not. Only the first record
      // is counted.
      const isDue = isUnlocked && passportRewardRecordList[0].levelListOfDrawn.length < level;
      if (isDue) await this.ask('/diamond_passport/diamondPassportOneKeyDrawRewards', { groupID });
    }
  }

  /** The best one first: once it is perfect, there is a shop for all of them. */
  private async polishCollectibles() {
    const collectibles = [...this.player.collectibles].sort((a, b) => b.quality - a.quality || b.level - a.level);
    for (const { collectionId, level, quality } of collectibles) {
      const { UpgradeCost } = this.tables.get('CollectionLevel', collectionId, quality, level)!;
      // The length check matters because every() is true for an empty list, so a row without a
      // cost would otherwise count as payable.
      const canPay = UpgradeCost.length > 0 && UpgradeCost.every(([item, nums]) => this.held(item) >= nums);
      if (canPay) await this.ask('/collection/upgrade', { collectionId });
    }
  }

  private async rehearse() {
    for (const { programId, level } of this.player.stage.programs) {
      // The ItemId of the level row is compared as a number of copies, and 0 means no upgrade. The
      // ItemId of ShowList is the item that is counted.
      const { ItemId: needed } = this.tables.get('ShowListLevel', level)!;
      const copies = this.held(this.tables.get('ShowList', programId)!.ItemId);
      if (needed && copies >= needed) await this.ask('/performV3/programUpgrade', { programId });
    }
  }
}
