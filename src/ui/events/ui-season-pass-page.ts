/*
 * Shows an event's pass: level, dates, experience, the buttons to buy, and a list with a rung for
 * each level. showPass joins the levels with the free and the paid items into rungs, the list
 * hands each rung to a cell, and the cell fills its two prizes through showPrize. A tapped reward
 * travels back through onPick to the page, which puts it in the showcase and opens its details.
 * The same class serves both events.
 */
import {
  type PageController,
  setClass,
  type UIButton,
  type UIList,
  type UILoader,
  type UIObject,
  type UIPanel,
  type UIProgressBar,
  type UIText,
} from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { I18n } from '@/game/common/i18n';
import { ActivityId } from '@/game/common/vocabulary';
import type { RewardRecord } from '@/game/items/reward-record';
import { rewardIcon } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import { ActivityPassInfo } from '@/models/events/activity-pass-info';
import { type ActivityPassItemModel, ActivityPassStatus } from '@/models/events/activity-pass-item-model';
import { PaymentUtility } from '@/services/payment-utility';
import { prizeNow } from '@/services/prize-now';
import { eventDates } from './event-dates';
import { showPassReward } from './show-pass-reward';

/**
 * Key of the free row among the pass items. The paid row has an item id from the config as its key
 * instead.
 */
const FREE_ROW = 0;
const SECONDS_OF_BAR = 0.5;

/** What one level of the pass brings, on each of its rows. */
interface Rung {
  level: number;
  status: ActivityPassStatus;
  /**
   * Missing when its row has nothing at this index; the prize's cell is then hidden.
   */
  free?: ActivityPassItemModel;
  paid?: ActivityPassItemModel;
  isLast: boolean;
}

/**
 * The level's status chooses the page of the whole cell, while each prize takes its page from its
 * own item. So the free prize may be claimed while the paid one beside it is not.
 */
class UISeasonPassItem extends UIBaseSubView {
  @uiChild('level') private level!: UIText;
  @uiChild('line') private line!: UIObject;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('freePass') private freePass!: UIPanel;
  @uiChild('moneyPass1') private moneyPass1!: UIPanel;
  @uiChild({ name: 'freePass.btnReward', tells: 'claim_pass' }) protected btnFree!: UIButton;
  @uiChild({ name: 'moneyPass1.btnReward', tells: 'claim_pass' }) protected btnPaid!: UIButton;

  /** `onPick`: the player wants to know more of a reward. */
  override onShow({ level, status, free, paid, isLast }: Rung, onPick: (reward: RewardRecord) => void) {
    this.level.text = String(level);
    this.line.visible = !isLast;
    this.stateCtrl.page = status;
    // An item's reward lists may hold more, but only the first entry has a place here.
    showPrize(this.freePass, free, free?.freePassRewards[0], onPick);
    showPrize(this.moneyPass1, paid, paid?.moneyPass1Rewards[0], onPick);
    this.moneyPass1.controller('TypeCtrl')!.page = 1;
  }
}

/**
 * Fills the place of one prize, or hides it when there is none. After the early return nothing
 * else is touched, so a hidden place keeps its old content and handler until it is filled again.
 */
function showPrize(
  cell: UIPanel,
  item: ActivityPassItemModel | undefined,
  prize: RewardRecord | undefined,
  onPick: (reward: RewardRecord) => void,
) {
  cell.visible = prize !== undefined;
  if (!item || !prize) return;
  const status = item.getStatus();
  // A claimed prize is shown as its record has it, any other goes through prizeNow first. The tap
  // below reports this same record, so the details agree with what the cell shows.
  const reward = status === ActivityPassStatus.CLAIMED ? prize : prizeNow(prize);
  cell.controller('StateCtrl')!.page = status;
  showPassReward(cell, reward);
  const icon = cell.child<UILoader>('icon')!;
  // The cell may have shown another rung before. Without this, each showing would add a handler,
  // and one tap would report the old rewards too. The cell is the owner by which its handlers are
  // found again.
  icon.offAll(cell);
  icon.on('tap', () => onPick(reward), cell);
  // Called in every state, with false as well, so that a cell shown again after the claim doesn't
  // go on with the effect.
  cell.transition('FX').loop(status === ActivityPassStatus.CLAIMABLE);
}

/** How far the player is on the event's ladder, and what waits there. */
export class UISeasonPassPage extends UIBaseSubView {
  @uiChild('level') private level!: UIText;
  @uiChild('lbDate') private lbDate!: UIText;
  @uiChild('expBar') private expBar!: UIProgressBar;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('compShow.icon') private showcase!: UILoader;
  @uiChild({ name: 'btnBuyPass1', tells: 'buy_pass' }) private btnBuyPass1!: UIButton;
  @uiChild('active') private active!: UIObject;
  @uiChild({ name: 'btnUpgradePass1', tells: 'buy_levels' }) private btnUpgradePass1!: UIButton;
  @uiChild({
    name: 'list',
    classType: UISeasonPassItem,
    // Binds the page into the cell's callback; a cell can report a tapped reward without knowing
    // its page.
    onRender: (page: UISeasonPassPage) => (rung: Rung, cell: UISeasonPassItem) =>
      cell.show(rung, (reward: RewardRecord) => page.pick(reward)),
  })
  private list!: UIList<Rung>;

  @bindable(ActivityPassInfo, 'passItemListMap')
  protected showPass(pass: ActivityPassInfo) {
    // Without items the view stays as it is, and config is not read.
    if (!pass.passItemListMap.size) return;
    // Has two uses: isPurchase is asked about it, and it is the key of the paid row.
    const passport = pass.config!.ItemId[0]!;
    this.level.text = I18n.t('KEY_UI_014', pass.level);
    this.lbDate.text = eventDates(pass);
    this.btnBuyPass1.controller('TypeCtrl')!.page = pass.id === ActivityId.Sakura ? 1 : 0;
    // Page 1 needs both an open payment and isPurchase for this item; if either fails it is page
    // 0.
    this.stateCtrl.page = !PaymentUtility.isPaymentClosed() && pass.isPurchase(passport) ? 1 : 0;
    this.btnBuyPass1.visible = !pass.isBuyAdvancedPass;
    this.active.visible = pass.isBuyAdvancedPass;
    this.showExperience(pass);
    const free = pass.getPassItemListById(FREE_ROW);
    const paid = pass.getPassItemListById(passport);
    // Rungs are joined by position and not by level: index 2 of either row goes with the third
    // entry of passList. Both rows therefore have to keep the order of passList.
    this.list.items = pass.passList.map(({ Level }, index) => ({
      level: Level,
      status: pass.getStatusByLevel(Level),
      free: free?.[index],
      paid: paid?.[index],
      isLast: index === pass.passList.length - 1,
    }));
    // Each refresh puts the paid prize of the first level back in the showcase, over a reward
    // picked earlier. If there is none, the picture stays.
    this.display(paid?.[0]?.moneyPass1Rewards[0]);
    const next = pass.getScorllLevel();
    // The level counts from 1 and the cells from 0, so 5 scrolls to index 4. A level of 0 leaves
    // the list where it is.
    if (next > 0) this.list.scrollTo(next - 1, true);
  }

  private showExperience(pass: ActivityPassInfo) {
    // passList has an entry for each level: with 30 entries, level 30 is full, and no more levels
    // are offered for sale.
    const isFull = pass.level >= pass.passList.length;
    this.btnUpgradePass1.visible = !isFull;
    if (isFull) {
      // There is no further amount to reach, so the bar gets a fixed title, and the return skips
      // the movement below.
      this.expBar.max = 0;
      this.expBar.title = 'max';
      return;
    }
    this.expBar.max = pass.getExp();
    this.expBar.moveTo(pass.exp, SECONDS_OF_BAR);
  }

  private pick(reward: RewardRecord) {
    playClick();
    this.display(reward);
    void Utils.showItemDetails(reward);
  }

  private display(reward?: RewardRecord) {
    if (reward) this.showcase.url = rewardIcon(reward);
  }
}

// Runs when the module is loaded, which is why the windows import it without using a name from it.
for (const event of ['Summer', 'Sakura']) setClass(`ui://UIActivity/UI${event}PassPage`, UISeasonPassPage);
