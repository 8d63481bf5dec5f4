import type { Point } from '@engine/geometry';
import { host } from '@engine/host';
import type { Node } from '@engine/node';
import { scheduler } from '@engine/scheduler';
import { Skeleton } from '@engine/skeleton';
import { I18n } from '@/game/common/i18n';
import { DinerType, EventType, type RoomType } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import type { DinerData } from '@/models/diners/diner-data';
import type { DishData } from '@/models/dishes/dish-data';
import { DishModel } from '@/models/dishes/dish-model';
import { SkillModel } from '@/models/skills/skill-model';
import { Actor, ActorType } from '@/world/actors/actor';
import { dress } from '@/world/actors/dress';
import type { Order } from '@/world/orders/order';
import { PoductionManager } from '@/world/orders/poduction-manager';
import type { Seat } from '@/world/orders/seat';
import { SkillComponent } from '@/world/skills/skill-component';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.BANNER_POP_EFFECT]: [banner: { icon: string; tip: string }];
    [EventType.DINER_REMOVE_ORDER]: [order: Order];
  }
}

/** Seats behind a table stand at least this high. */
const BEHIND_TABLE = 50;
const OUTWARDS = 40;

/** Milliseconds between two banners about the same special guest: somebody who knows them all would see one after another. */
const NEWS_AGAIN = 30 * 60_000;
const newsAgainAt = new WeakMap<DinerData, number>();

/** Whoever has invited a special guest learns from the banner who is coming. */
export const announceNextVisit = (diner: DinerData) => newsAgainAt.delete(diner);

/** A guest. What it does is up to the behaviour on the same node. */
export class Diner extends Actor {
  dinerData!: DinerData;
  /** Shows that the diner likes the restaurant better now. */
  favorUp!: Skeleton;

  override oInitalize(room: RoomType, data: DinerData) {
    this.type = ActorType.Diner;
    this.gameMapType = room;
    this.dinerData = data;
    this.initStats([...data.baseStats.values()]);
    this.initSkills();
    void dress(this, data.baseCfg.Model);
    this.playPopEffect();
  }

  private get isAdvanced(): boolean {
    return this.dinerData.baseCfg.Type === DinerType.ADVANCED;
  }

  initSkills() {
    if (!this.isAdvanced) return;
    const skills = this.node.get(SkillComponent);
    if (!skills) {
      console.error('diner initSkills error, SkillComponent is null');
      return;
    }
    skills.clear();
    const { Skill } = this.dinerData.baseCfg;
    const skill = Skill > 0 ? this.getSystem(SkillModel).getSkillByLevelId(Skill) : null;
    if (skill) skills.addSkill(skill.id, skill);
  }

  /** A banner announces special guests. Those who come again and again are no news for a while. */
  playPopEffect() {
    if (!this.isAdvanced) return;
    const now = host.clock.now();
    if (now < (newsAgainAt.get(this.dinerData) ?? 0)) return;
    newsAgainAt.set(this.dinerData, now + NEWS_AGAIN);
    const { Icon, BannerText, Name } = this.dinerData.baseCfg;
    this.emit(EventType.BANNER_POP_EFFECT, {
      icon: Utils.getIconURL(Icon, 'Icons'),
      tip: I18n.t(BannerText, I18n.t(Name)),
    });
  }

  override isBuffExist(buffId: number): boolean {
    return this.dinerData.skillLevelCfg?.Buffs.includes(buffId) ?? false;
  }

  /** Whoever sits beside a table holds the bubble outwards, so that it does not hide a face behind. */
  override convertToPosition(bubble: Node): Point {
    const place = super.convertToPosition(bubble);
    const seat = this.node.parent;
    if (seat?.name.startsWith('Seat') && seat.y < BEHIND_TABLE) place.x += Math.sign(seat.x) * OUTWARDS;
    return place;
  }

  /** Asks for a dish, for as long as it will wait. Null when there is nothing to be had. */
  createOrder(seat: Seat, seconds: number): Order | null {
    const dish = this.getRandomDish();
    if (!dish) return null;
    this.progress('Common/icon_jh_diancan', seconds, true, true);
    return this.getSystem(PoductionManager).createOrder(this.gameMapType, this, [seat], [dish]);
  }

  /** Gives up an order after waiting too long. */
  removeDishOrder(order: Order) {
    this.removeBubble();
    this.getSystem(PoductionManager).removeOrder(order);
    this.emit(EventType.DINER_REMOVE_ORDER, order);
  }

  /** One of its favourites if the player knows any, else whatever there is. */
  getRandomDish(): DishData | null {
    const dishModel = this.getSystem(DishModel);
    const { FavoriteRecipe, FavoriteRecipeWeight } = this.dinerData.baseCfg;
    const [dishes, weights] = dishModel.favorite(FavoriteRecipe, FavoriteRecipeWeight);
    return dishes.length > 0 ? dishes[Zorv.Utility.weightedRandom(weights)]! : dishModel.getRandomDish();
  }

  override playIdleAnimation() {
    this.setAnimation('idle_1', true);
  }

  playIdleSitAnimation(direction: number) {
    this.setAnimation(`idle_sit_${direction}`, true);
  }

  /** Special guests have a way of their own to say goodbye. It takes its time also where nobody sees it. */
  playSkillAnimation(onDone: () => void) {
    if (!this.isAdvanced) {
      onDone();
      return;
    }
    this.setAnimation('special', false);
    const { seconds = 0 } = this.renderer.find('Skin')?.get(Skeleton)?.data?.motions.special ?? {};
    scheduler.after(seconds, onDone, this);
  }

  talkQueueUpTimeout() {
    this.talkSometimes(this.dinerData.baseCfg.QueueUpTalk);
  }

  talkOrderingTimeout() {
    this.talkSometimes(this.dinerData.baseCfg.OrderTimeoutTalk);
  }

  talkEatUp() {
    this.talkSometimes(this.dinerData.baseCfg.EatFinishTalk);
  }

  /** Of several who run away together, not all cry the same. */
  talkCollision(textKey: string) {
    this.exclaim([textKey]);
  }

  checkFavorUpEatUp() {
    if (!this.dinerData.isUpFavorExp) return;
    const { node } = this.favorUp;
    node.active = true;
    this.favorUp.onComplete = () => {
      node.active = false;
    };
    this.favorUp.play('show', false);
  }

  private talkSometimes(textKeys: readonly string[]) {
    if (Zorv.Utility.getRandomBoolean()) this.remark(textKeys, true);
  }
}
