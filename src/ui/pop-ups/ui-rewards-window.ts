import { game } from '@engine/game';
import type { Point } from '@engine/geometry';
import type { Finger } from '@engine/touch';
import {
  type PageController,
  type UIButton,
  type UIList,
  type UILoader,
  type UIObject,
  UIPanel,
  UIRoot,
  type UIText,
} from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { player } from '@/game/common/player';
import { ItemId, RewardsTypeItem, UIName } from '@/game/common/vocabulary';
import type { RewardRecord } from '@/game/items/reward-record';
import { isSingle, rewardIcon, showQuality } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import { messages } from '@/game/widgets/messages';
import { UIMomentWindow } from '@/game/widgets/ui-moment-window';
import { EffectManager } from '@/services/effect-manager';
import { UICounter } from '@/ui/widgets/ui-counter';
import { nameAt, UIRewardsController } from './ui-rewards-controller';

const COLUMNS = 3;
/** A score rises so far, and has to end below the button. */
const SCORE_RISE = 340;
enum RowsPage {
  ONE,
  TWO,
  MORE,
  ALONE,
  CARD,
}
/** Height of the screen for which the card is described; on longer ones it lies as far from the lower edge. */
const SHORT_PHONE = 1920;
/** Until the card has come, a tap is meant for what was there before. */
const CARD_ARRIVES = 0.4;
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
  @uiChild('PurseCtrl') private purseCtrl!: PageController;
  @uiChild('hero') private hero!: UIPanel;
  @uiChild('fingerprint') private fingerprint!: UIPanel;
  @uiChild('card') private card!: UIPanel;
  /** Came down while the card was there. */
  private finger: Finger | undefined;

  protected override _assetConfig = { pkgName: 'UIRestaurant', resName: 'Rewards' };

  @bindable(UIRewardsController, 'items')
  protected showItems({ items, isGreat, touched }: UIRewardsController) {
    const row = Math.ceil(items.length / COLUMNS) - 1;
    this.rowsCtrl.page = isGreat ? Math.min(RowsPage.MORE, row) : RowsPage.CARD + Math.min(COLUMNS, items.length - 1);
    this.list.cellFor = isGreat ? null : () => 'ui://UIRestaurant/EverydayCell';
    this.list.items = items;
    if (!isGreat) this.showCard(items, touched);
    else if (items.length === 1) this.showHero(items[0]!);
  }

  /**
   * It stands in nobody's way: the tap that ends it also does what it was meant for. Only where the player has just tapped, and
   * something else lies by now, it does no more.
   */
  private showCard(items: readonly RewardRecord[], touched: UIRewardsController['touched']) {
    const shown = countersIn(UIRoot.current!.children.findLast((view) => view !== this.view && !isRemark(view)));
    const counters = shown.length ? shown : countersIn(this.view);
    this.purseCtrl.page = !shown.length && items.some(({ id }) => counters.some(({ item }) => item === id)) ? 1 : 0;
    for (const part of [this.card, this.list, this.btnClose]) part.y += (this.view.height - SHORT_PHONE) / 2;
    if (touched) this.leaveFingerprint(touched.point);
    this.waitAsync(CARD_ARRIVES, () => {
      this.fingerprint.visible = false;
      this.fingerprint.visible = touched !== undefined && nameAt(touched.point) !== touched.name;
      game.on('touchstart', this.onFingerDown, this);
      game.on('touchend', this.onFingerUp, this);
      for (const [index, { id, nums }] of items.entries()) {
        const counter = counters.find(({ item }) => item === id);
        const start = Utils.toWorldPosition(this.list.cellAt(index)?.child('icon'));
        if (counter) EffectManager.getInstance().itemFlyToCounter(id, nums, start, counter.child('icon')!.node);
      }
    });
  }

  private leaveFingerprint(point: Readonly<Point>) {
    const { x, y } = this.view.toLocal(UIRoot.current!.fromStage(point));
    this.fingerprint.x = x - this.fingerprint.width / 2;
    this.fingerprint.y = y - this.fingerprint.height / 2;
    this.fingerprint.on('tap', this.close, this);
  }

  override onClose() {
    game.off('touchstart', this.onFingerDown, this);
    game.off('touchend', this.onFingerUp, this);
    super.onClose();
  }

  private onFingerDown(finger: Finger) {
    this.finger = finger;
  }

  /** What lies behind hears of the tap first. */
  private onFingerUp(finger: Finger) {
    if (finger === this.finger && finger.tap) this.waitAsync(0, () => this.close());
  }

  private showHero(item: RewardRecord) {
    const isPerson = people.includes(item.rewardType);
    this.rowsCtrl.page = RowsPage.ALONE;
    this.hero.controller('StandCtrl')!.page = isPerson ? 1 : 0;
    showReward(item, this.hero, isPerson ? 'face' : 'icon');
  }

  @bindable(UIRewardsController, 'addTasteScore')
  protected flyTasteScore({ addTasteScore }: UIRewardsController) {
    if (addTasteScore <= 0) return;
    const { x, y } = Utils.toWorldPosition(this.btnClose);
    const place = { x, y: y - this.btnClose.height / 2 - SCORE_RISE };
    player.showScore(I18n.t('KEY_PROPERTIES_6'), place, addTasteScore);
  }
}

/** Somebody speaks in front of a window. */
const isRemark = ({ data }: UIObject) =>
  [UIName.DIALOG, UIName.GUIDE_MASK].some((name) => Zorv.uiManager.get(name) === data);

function countersIn(object?: UIObject): UICounter[] {
  if (object instanceof UICounter) return object.item ? [object] : [];
  return object instanceof UIPanel ? object.children.flatMap(countersIn) : [];
}

function renderReward(item: RewardRecord, cell: UIPanel) {
  if (contentOf(item)) messages.toast(I18n.t('KEY_TIPS_15'));
  showReward(item, cell);
}

function showReward(item: RewardRecord, cell: UIPanel, picture = 'icon') {
  const [id, count] = contentOf(item) ?? [item.id, item.nums];
  const reward = item.rewardType ? item : { id, nums: count };
  const name = Utils.getItemNameByType(reward.id, reward.rewardType, reward.nums);
  const newcomer = newcomers[reward.rewardType!];
  cell.child<UILoader>(picture)!.url = rewardIcon(reward);
  if (newcomer) cell.child<UIText>('lbNums')!.text = I18n.t(newcomer, name);
  else cell.child<UIText>('lbNums')!.text = isSingle(reward) ? name : `${name} x${count}`;
  showQuality(cell, reward);
}

/** The box with an outfit that the player owns already holds something else: its id and count. */
function contentOf({ id }: RewardRecord) {
  const box = id === ItemId.RANDOM_SKIN ? Configs.get('Item', id) : null;
  return box?.SkinTag ? box.Package[0] : undefined;
}
