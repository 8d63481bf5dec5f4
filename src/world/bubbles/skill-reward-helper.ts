import type { Point } from '@engine/geometry';
import { host } from '@engine/host';
import { GameSystem } from '@/framework/game-system';
import { GameConfigUtil } from '@/game/common/game-config';
import { CoordType, ItemId } from '@/game/common/vocabulary';
import type { SkillRewardBubbleData } from '@/models/skills/skill-reward-bubble-data';
import { ActorManager, type StaffActor } from '@/world/actors/actor-manager';
import { GameMapManager } from '@/world/map/game-map-manager';
import { BubbleManager } from './bubble-manager';
import { BubbleSkillReward } from './bubble-skill-reward';

const PREFAB = 'common_bundle://Bubbles/DropItemBubble';
const SPREAD = 50;

/** Puts down what the skills of the staff have earned, and takes it away again. */
export const SkillRewardHelper = {
  /** Coins drop at the nearest of their places, other items beside the employee. Without the employee there is no drop. */
  async createDropItem(bubble: SkillRewardBubbleData) {
    const staff = GameSystem.get(ActorManager).getStaffBySlotId(bubble.staffSlotId);
    if (!staff) return;
    const node = await Zorv.resourceManager.instantiateSync(PREFAB);
    const layer = GameSystem.get(BubbleManager).layer;
    const drop = node?.get(BubbleSkillReward);
    if (!node || !drop || !layer || !staff.alive) {
      node?.destroy();
      return;
    }
    const at = staff.node.toWorld();
    const center = bubble.rewards?.id === ItemId.COIN ? nearestCoinPoint(staff, at) : at;
    const landing = SkillRewardHelper.getRandomPointInCircle(center, SPREAD);
    layer.add(node);
    node.position = layer.toLocal(landing);
    await drop.init(bubble, landing.x > at.x);
  },

  /** Takes every drop of the item off the floor; gives the world positions they had. */
  removeBubblesById(itemId: ItemId): Point[] {
    return BubbleSkillReward.removeWhere(({ rewards }) => rewards?.id === itemId);
  },

  removeBubbleById(bubbleId: number) {
    BubbleSkillReward.removeWhere(({ id }) => id === bubbleId);
  },

  /** Every point of the disc is as likely as any other. */
  getRandomPointInCircle(center: Readonly<Point>, radius: number): Point {
    const angle = 2 * Math.PI * host.random();
    const distance = radius * Math.sqrt(host.random());
    return { x: center.x + distance * Math.cos(angle), y: center.y + distance * Math.sin(angle) };
  },
};

function nearestCoinPoint(staff: StaffActor, at: Point): Point {
  const map = GameSystem.get(GameMapManager);
  const points = GameConfigUtil.coinDropList.map((cell) =>
    map.convertWorldPosition(staff.gameMapType, CoordType.GRID, cell),
  );
  const wayTo = ({ x, y }: Point) => Math.hypot(x - at.x, y - at.y);
  return points.reduce((nearest, point) => (wayTo(point) < wayTo(nearest) ? point : nearest), points[0] ?? at);
}
