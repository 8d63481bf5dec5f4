/*
 * Lets a skill's reward fall to the floor and lie there until it expires or is picked up. Drops
 * enter a set shared by the class when they are initialised and leave it when they are destroyed.
 * Picking up goes from the model's list of rewards through one request to that set, and the
 * positions of the removed drops are where the gain starts to fly.
 */
import { Component } from '@engine/component';
import { game } from '@engine/game';
import type { Point } from '@engine/geometry';
import type { Node } from '@engine/node';
import { scheduler } from '@engine/scheduler';
import { type Skeleton, SkeletonData } from '@engine/skeleton';
import { GameSystem } from '@/framework/game-system';
import { CameraController } from '@/framework/world/camera-controller';
import { ItemId } from '@/game/common/vocabulary';
import { getItemNameById } from '@/game/items/item-lookup';
import { NetRequest } from '@/game/net/net-request';
import { SkillModel } from '@/models/skills/skill-model';
import type { SkillRewardBubbleData } from '@/models/skills/skill-reward-bubble-data';
import { EffectManager } from '@/services/effect-manager';
import { oneAtATime } from '@/services/one-at-a-time';

/**
 * An item without an entry here gets no drop: `init` destroys the node at once.
 */
const SKELETONS: Partial<Record<ItemId, string>> = {
  [ItemId.COIN]: 'common_bundle://Spines/FX_Jinbi_Fall/FX_Jinbi_Fall',
  [ItemId.GEM]: 'common_bundle://Spines/FX_Zuanshi_Fall/FX_Zuanshi_Fall',
  [ItemId.INSPIRATION]: 'common_bundle://Spines/FX_Linggan_Fall/FX_Linggan_Fall',
};

/** Something that a skill has earned, lying on the floor. A tap picks up everything of its kind, in every room. */
export class BubbleSkillReward extends Component {
  private static readonly drops = new Set<BubbleSkillReward>();
  private static readonly once = oneAtATime();

  renderer!: Node;
  skin!: Skeleton;
  private bubble: SkillRewardBubbleData | undefined;

  /** Takes the drops for which the test holds off the floor, and gives the world positions they had. */
  static removeWhere(test: (bubble: SkillRewardBubbleData) => boolean): Point[] {
    // The set is copied first, since each destroyed node deletes its drop from it. Positions are
    // read before that, while the nodes are still in the scene.
    const gone = [...BubbleSkillReward.drops].filter(({ bubble }) => bubble && test(bubble));
    const positions = gone.map(({ node }) => node.toWorld());
    for (const { node } of gone) node.destroy();
    return positions;
  }

  async init(bubble: SkillRewardBubbleData, fallsRight: boolean) {
    this.bubble = bubble;
    BubbleSkillReward.drops.add(this);
    const url = SKELETONS[bubble.rewards?.id as ItemId];
    if (!url) {
      this.node.destroy();
      return;
    }
    scheduler.every(1, () => this.removeIfExpired(), this);
    const data = await Zorv.resourceManager.loadSync(url, SkeletonData);
    // The drop may have expired or been picked up while its skeleton was loading.
    if (!data || !this.alive) return;
    this.skin.data = data;
    // The handler clears itself before the loop starts, or it would be called again when a round
    // of 'idle' ends.
    this.skin.onComplete = () => {
      this.skin.onComplete = null;
      this.skin.play('idle', true);
    };
    this.skin.play(fallsRight ? 'left_fall' : 'right_fall', false);
  }

  override onLoad() {
    this.node.on('touchend', this.pickUp, this);
    this.node.on('touchcancel', this.pickUp, this);
  }

  override onDestroy() {
    BubbleSkillReward.drops.delete(this);
  }

  private removeIfExpired() {
    if (this.bubble?.isExpired) this.node.destroy();
  }

  private async pickUp() {
    const itemId = this.bubble?.rewards?.id;
    if (!itemId) return;
    // The model is asked, not the floor, so rewards that have no node at the moment are picked up
    // too. Two rewards of 5 and 7 coins make one request with two ids and a count of 12.
    const bubbles = GameSystem.get(SkillModel).getSkillRewardBubbles();
    const drops = bubbles.filter(({ rewards, isExpired }) => rewards?.id === itemId && !isExpired);
    if (drops.length === 0) return;
    const ids = drops.map(({ id }) => id);
    const count = drops.reduce((sum, { rewards }) => sum + rewards!.nums, 0);
    const reply = await BubbleSkillReward.once(() => NetRequest.getInstance().skillRewardBubblePickUpReq(ids));
    // Without a reply the drops stay where they are and can be tapped again.
    if (!reply) return;
    const positions = BubbleSkillReward.removeWhere(({ rewards }) => rewards?.id === itemId);
    // The drops may have expired during the request; `showGain` needs at least one position.
    if (positions.length > 0) showGain(itemId, count, positions);
  }
}

/** Coins and gems fly into their counters, which tell how many came. The screen has none for inspiration. */
function showGain(itemId: ItemId, count: number, positions: readonly Point[]) {
  const effects = EffectManager.getInstance();
  if (itemId !== ItemId.INSPIRATION) return effects.itemFly(itemId, positions);
  effects.scoreFly(null, getItemNameById(itemId), CameraController.toNode(positions[0]!, game.stage), count);
}
