import { Sprite } from '@engine/sprite';
import { playClick } from '@/framework/ui/play-click';
import { I18n } from '@/game/common/i18n';
import { EventType, ItemId, NpcId, RoomType, StaffId } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { TextMarquee } from '@/game/widgets/text-marquee';
import { StaffModel } from '@/models/staff/staff-model';
import type { NpcData } from '@/models/visitors/npc-data';
import { NpcModel } from '@/models/visitors/npc-model';
import { tellIfLong } from '@/services/awaited-answer';
import { PromptUtil } from '@/services/prompt-util';
import { Actor, ActorType } from '@/world/actors/actor';
import { sayGoodbye } from './goodbye';

/** A special visitor. It keeps its record to the end: a video that the player watches for it may outlast the visit. */
export class Npc extends Actor {
  npcData!: NpcData;
  /** What a tap on the visitor does now. */
  onTapped: (() => void) | null = null;
  /** Sends the visitor away once its reward is paid. */
  private onRewarded: (() => void) | null = null;
  private walkIndex = 0;
  private tapCount = 0;
  /** One reward a visit: also true while it is being asked for. */
  private hasRewarded = false;

  override oInitalize(room: RoomType, data: NpcData) {
    this.type = ActorType.Npc;
    this.gameMapType = room;
    this.npcData = data;
    this.node.on('tap', this.onTap, this);
    this.initStats([...data.baseStats.values()]);
    void this.setSkin(data.baseCfg.Model);
  }

  override onDestroy() {
    this.node.off('tap', this.onTap, this);
    this.onTapped = null;
    this.onRewarded = null;
    super.onDestroy();
  }

  /** Announces the visitor. */
  popTip() {
    this.tapCount = 0;
    const { ShowText, TipText } = this.npcData.baseCfg;
    if (ShowText) {
      const news = I18n.t(ShowText, I18n.t(this.gameMapType === RoomType.KITCHEN ? 'Scene_1' : 'Scene_2'));
      TextMarquee.getInstance().setMarqueeText([news, news]);
    }
    if (TipText) this.showBanner(I18n.t(TipText));
    if (!this.isHappyFrog()) this.progressClick();
  }

  /** The next cell of its round. With `keep` the one after that is still to come. */
  getWalkPoint(keep: boolean) {
    const { walkPoints } = this.npcData;
    const last = walkPoints.length - 1;
    const index = Math.min(this.walkIndex, last);
    if (index >= last) this.walkIndex = 0;
    else if (!keep) this.walkIndex = index + 1;
    return walkPoints[index]!;
  }

  isFirstPoint(): boolean {
    return this.walkIndex === 1;
  }

  isEndPoint(): boolean {
    return this.walkIndex >= this.npcData.walkPoints.length - 1;
  }

  isHappyFrog(): boolean {
    return this.npcData.id === NpcId.HAPPY_FROG;
  }

  /** Seconds. */
  getHitInterval(): number {
    return this.npcData.hitTime;
  }

  isFullClickNum(): boolean {
    return this.tapCount >= this.npcData.baseCfg.ClickNum;
  }

  /** The frog waits for a tap; for anybody else this was one. */
  enterHit(onRewarded: () => void) {
    this.onRewarded = onRewarded;
    this.onTapped = this.isHappyFrog() ? () => this.offerVideo() : null;
    if (!this.isHappyFrog()) this.addHitCount();
  }

  addHitCount() {
    this.tapCount++;
    const bar = this.bubble?.find('ProgressBar')?.search(Sprite);
    if (bar) bar.fill = Math.min(1, this.tapCount / this.npcData.baseCfg.ClickNum);
    Zorv.audioManager.playOneShot(this.npcData.id === NpcId.MAMMON ? 'dianji_2' : 'Buy@Furniture');
    if (this.isFullClickNum()) void tellIfLong(() => this.reqNpcRewards());
  }

  /** Nothing changes when it fails: a further tap asks again. */
  async reqNpcRewards(byButler = false, costType = 0) {
    if (this.hasRewarded) return;
    this.hasRewarded = true;
    const { id, baseCfg } = this.npcData;
    const taps = byButler || this.isHappyFrog() ? baseCfg.ClickNum : this.tapCount;
    const butler = byButler ? (this.getSystem(StaffModel).getStaffById(StaffId.Butler)?.objectId ?? 0) : 0;
    const reply = await NetRequest.getInstance().reqSpecailAward(id, taps, costType, butler);
    this.hasRewarded = reply !== null;
    if (!reply) return;
    this.getSystem(NpcModel).addNpcDrawnRewardCount(id);
    const tip = sayGoodbye(this, byButler, reply.rewardChangeInfo);
    if (tip) this.showBanner(tip);
    this.onRewarded?.();
  }

  override playIdleAnimation() {
    this.setAnimation('idle', true);
  }

  playStrollAnimation() {
    this.setAnimation('run', true);
  }

  playHitAnimation() {
    this.setAnimation('hit', true);
  }

  playLeaveAnimation() {
    this.setAnimation(this.npcData.id === NpcId.SKUNK ? 'leave' : 'run', true);
  }

  /** The hand in the bubble asks for taps: they count like those on the visitor. */
  override onTouchBubbleEnd() {
    this.onTap();
  }

  private onTap() {
    this.onTapped?.();
  }

  private offerVideo() {
    playClick();
    const name = Utils.getItemNameById(ItemId.RANDOM_HAPPYFROG_PROP);
    const watched = (costType?: number) => void tellIfLong(() => this.reqNpcRewards(false, costType));
    const content = I18n.t('KEY_UI_011', name);
    PromptUtil.showAdResNotEnough(content, ItemId.RANDOM_HAPPYFROG_PROP, name, I18n.t('KEY_UI_012'), 0, watched);
  }

  private showBanner(tip: string) {
    const icon = Utils.getIconURL(this.npcData.baseCfg.Icon, 'Icons');
    this.emit(EventType.BANNER_POP_EFFECT, { icon, tip });
  }
}
