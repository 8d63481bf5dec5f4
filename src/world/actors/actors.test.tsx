/*
 * Runs employees through a small world: the manager creates them, they walk, speak and show
 * bubbles, and a tap collects the rewards dropped beside them. Before each test the game is fresh,
 * the prefabs are in their bundles and the list of working staff is a stub that reads `working`.
 * `createdStaff` fills that list, moves the guide on and has both rooms staffed. Walks, loading
 * and answers need time, so the tests let the game run before they look at the results.
 */
import { game, Label, Node, Prefab, ref, Skeleton, SkeletonData, Sprite } from '@engine';
import { addBundle, tapOn } from '@engine/testing';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { GameSystem } from '@/framework/game-system';
import { SafeSpine } from '@/framework/safe-spine';
import { CoordType, EventType, GuideStepId, ItemId, RoomType, StaffType } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { FurnitureModel } from '@/models/furniture/furniture-model';
import { GuideModel } from '@/models/guide/guide-model';
import { SkillModel } from '@/models/skills/skill-model';
import type { SkillRewardBubbleData } from '@/models/skills/skill-reward-bubble-data';
import { StatType } from '@/models/skills/stat-type';
import type { StaffData } from '@/models/staff/staff-data';
import { StaffModel } from '@/models/staff/staff-model';
import { NpcModel } from '@/models/visitors/npc-model';
import { EffectManager } from '@/services/effect-manager';
import { BubbleManager } from '@/world/bubbles/bubble-manager';
import { BubbleSkillReward } from '@/world/bubbles/bubble-skill-reward';
import { SkillRewardHelper } from '@/world/bubbles/skill-reward-helper';
import { MoveComponent } from '@/world/map/move-component';
import { PathfindingManager } from '@/world/map/pathfinding-manager';
import { StatsComponent } from '@/world/stats/stats-component';
import { openWorld } from '@/world/testing';
import { Actor, ActorType } from './actor';
import { ActorManager, type StaffActor } from './actor-manager';

const { KITCHEN, BBQ } = RoomType;

/**
 * The base class ignores its data and has no idle animation, so the tests need a kind of their
 * own. Without the type set here, `getActorsByType` would not find it as staff.
 */
class Employee extends Actor {
  staffData!: StaffData;

  override oInitalize(data: StaffData) {
    this.staffData = data;
    this.objectId = data.objectId;
    this.type = ActorType.Staff;
    // Must be known before the manager adds the actor, which compares it with the current room to
    // show or hide the drawing.
    this.gameMapType = data.baseCfg.Room;
    this.initStats([{ id: StatType.MoveSpeed, value: 150 }]);
  }

  override playIdleAnimation() {
    this.setAnimation('idle_1', true);
  }
}

const figure = new SkeletonData({
  motions: { idle_1: { seconds: 1 }, run: { seconds: 1 }, left_fall: { seconds: 1 }, right_fall: { seconds: 1 } },
});
/**
 * The actor looks up "Skin" by name under its renderer, and stats and walking are skipped without
 * their components. The height of 200 plus the gap of 50 puts bubbles 250 above the actor's
 * position.
 */
const chef = new Prefab(
  <node height={200}>
    <StatsComponent />
    <MoveComponent />
    <Employee renderer={ref('Renderer')} />
    <node name="Renderer">
      <node name="Skin">
        <Skeleton data={figure} />
        <SafeSpine />
      </node>
    </node>
  </node>,
);
/**
 * Serves both the icon and the text bubble, hence the two children.
 */
const bubble = (
  <node width={110} height={110}>
    <node name="Icon">
      <Sprite />
    </node>
    <node name="Text">
      <Label />
    </node>
  </node>
);

let manager: ActorManager;
/**
 * The stub below reads this variable at each call, so a test can assign a new list at any time.
 */
let working: StaffData[];

beforeEach(async () => {
  freshGame();
  addBundle('employee_bundle', { Chef: chef });
  addBundle('common_bundle', {
    'Bubbles/IconBubble': new Prefab(bubble),
    'Bubbles/TextBubble': new Prefab(bubble),
    'Bubbles/DropItemBubble': new Prefab(
      <node width={80} height={80}>
        <BubbleSkillReward renderer={ref('Renderer')} skin={ref('Renderer', Skeleton)} />
        <node name="Renderer">
          <Skeleton />
        </node>
      </node>,
    ),
    'Spines/FX_Jinbi_Fall/FX_Jinbi_Fall': figure,
    'Spines/FX_Zuanshi_Fall/FX_Zuanshi_Fall': figure,
    'Spines/FX_Linggan_Fall/FX_Linggan_Fall': figure,
  });
  for (const model of [FurnitureModel, GuideModel]) Zorv.modelManager.addModel(model);
  vi.spyOn(Zorv.audioManager, 'playOneShot').mockReturnValue(undefined as never);
  openWorld();
  GameSystem.get(PathfindingManager).setGameMapSize(KITCHEN, 20, 82, []);
  manager = GameSystem.get(ActorManager);
  working = [];
  // Filters by room as well, because `createStaffs` takes whatever list it gets.
  vi.spyOn(GameSystem.get(StaffModel), 'getWorkingStaffs').mockImplementation((room) =>
    working.filter(({ baseCfg }) => baseCfg.Room === room),
  );
});

/**
 * Has just the fields that the manager and `Employee` read, hence the cast. Slot and employee
 * share one number, and everybody idles on the same cell.
 */
const employee = (objectId: number, job = StaffType.KITCHEN_CHEF, room = KITCHEN) =>
  ({
    objectId,
    slotId: objectId,
    baseCfg: { Room: room, Class: job, BaseAssets: 'employee_bundle://Chef' },
    slotCfg: { CoordType: CoordType.GRID, ZOrder: 0 },
    getIdlePosition: () => ({ x: 5, y: 10 }),
  }) as unknown as StaffData;

async function createdStaff(...staffs: StaffData[]): Promise<StaffActor[]> {
  // Below this step `createStaffs` returns without creating anybody.
  Zorv.modelManager.getModel(GuideModel)!.newbieGuideStep = GuideStepId.START_GAME_1;
  working = staffs;
  // The rooms are staffed one after the other, so kitchen staff come first in the result, whatever
  // the order of the arguments.
  for (const room of [KITCHEN, BBQ]) await manager.createStaffs(room);
  return manager.getActorsByType(ActorType.Staff) as StaffActor[];
}

describe('ActorManager', () => {
  test('puts the employees at work into their rooms, each once, and no performers', async () => {
    // The guide has not reached its step yet, so even a working employee gets no actor.
    working = [employee(1)];
    await manager.createStaffs(KITCHEN);
    expect(manager.getActorsByType(ActorType.Staff)).toEqual([]);

    const [first, second] = [employee(1), employee(2, StaffType.BBQ_CHEF, BBQ)];
    const staffs = await createdStaff(first, second, employee(3, StaffType.ACTOR));
    // This employee already has an actor, so the event must not make a second. The handler isn't
    // awaited; the short run gives a wrong one time to appear.
    Zorv.eventManager.emit(EventType.CREATE_STAFF_ONE, first);
    await game.run(0.1);
    expect(staffs.map(({ objectId }) => objectId)).toEqual([1, 2]);
    expect(manager.getActorsByType(ActorType.Staff)).toHaveLength(2);
    expect(manager.getStaffBySlotId(2)).toBe(staffs[1]);
  });

  test('hides the drawings of other rooms, and forgets an actor whose node ends', async () => {
    const staffs = await createdStaff(employee(1), employee(2, StaffType.BBQ_CHEF, BBQ));
    const shown = () => staffs.map(({ renderer }) => renderer.active);
    // The manager starts with the kitchen as its current room.
    expect(shown()).toEqual([true, false]);
    Zorv.eventManager.emit(EventType.CLOUDS_OPEN, BBQ);
    expect(shown()).toEqual([false, true]);
    // A replaced employee has another identity by then.
    staffs[0]!.oInitalize(employee(7));
    // The node's end reaches the manager through `onRemoved`, which deletes the actor itself from
    // the set and does not search by id.
    staffs[0]!.node.destroy();
    expect(manager.getActorsByType(ActorType.Staff)).toEqual([staffs[1]]);
  });
});

describe('Actor', () => {
  test('does not chat in a room that nobody sees', async () => {
    const staffs = await createdStaff(employee(1), employee(2, StaffType.BBQ_CHEF, BBQ));
    // Both have a line to say, but the second one's drawing is switched off, and `remark` returns
    // before it asks for a turn.
    expect(staffs.map((staff) => staff.remark([`REMARK_${staff.objectId}`]))).toEqual([true, false]);
  });

  test('runs to a cell and idles there', async () => {
    const [actor] = await createdStaff(employee(1));
    const arrived = vi.fn();
    actor!.pathfinding({ x: 5, y: 14 }, arrived);
    const spine = actor!.renderer.find('Skin')!.get(SafeSpine)!;
    // Both are set within the call, before any frame has passed.
    expect([actor!.isMoving, spine.getAnimation()]).toEqual([true, 'run']);
    await game.run(2);
    // On arrival the actor first stops and idles, and only then calls back.
    expect([actor!.isMoving, spine.getAnimation(), arrived.mock.calls.length]).toEqual([false, 'idle_1', 1]);
    expect(actor!.node.position).toEqual(GameSystem.get(PathfindingManager).gridToWorld(KITCHEN, 5, 14));
  });

  test('takes its bubble along on its way, and to a seat', async () => {
    const [actor] = await createdStaff(employee(1));
    const { node } = actor!;
    actor!.emoji('Common/icon_order');
    // The bubble is made asynchronously; until it is there, `bubble` is null.
    await game.run(0.5);
    const isAbove = () => actor!.bubble!.x === node.toWorld().x && actor!.bubble!.y === node.toWorld().y + 250;
    actor!.pathfinding({ x: 5, y: 14 });
    await game.run(2);
    // The frame that finds the actor standing still places the bubble once more before it switches
    // updates off, so the bubble doesn't lag behind the last step.
    expect([actor!.isMoving, isAbove()]).toEqual([false, true]);

    const seat = new Node();
    seat.x = 300;
    node.parent!.add(seat);
    // A new parent moves the actor in the world without a walk. The `parentchange` event wakes its
    // updates, and the next frame brings the bubble along.
    seat.add(node);
    expect(isAbove()).toBe(false);
    game.step();
    expect(isAbove()).toBe(true);
  });

  test('shows one bubble above its head, whose tap is heard and counted', async () => {
    const [actor] = await createdStaff(employee(1));
    const layer = GameSystem.get(BubbleManager).layer!;
    const [counted, tapped] = [vi.spyOn(GameSystem.get(NpcModel), 'onClickBubble'), vi.fn()];
    actor!.emoji('Common/icon_order');
    // Replaces the first bubble while that one is still being made; only the second may end up in
    // the layer.
    actor!.emoji('Common/icon_jh_diancan');
    await game.run(0.5);
    expect(layer.children).toEqual([actor!.bubble]);
    expect(actor!.bubble!.y).toBe(actor!.node.y + 250);
    // Without a listener a tap has no effect and isn't counted either.
    tapOn(actor!.bubble!);
    expect(counted).not.toHaveBeenCalled();
    // Has to come after `emoji`, since each new bubble first removes the old one together with its
    // listener.
    actor!.setBubbleListener(tapped);
    tapOn(actor!.bubble!);
    expect([tapped.mock.calls.length, counted.mock.calls.length]).toEqual([1, 1]);

    // Text bubbles take themselves away after their time, here 1 second; the remaining half leaves
    // room for making the bubble.
    actor!.speak('KEY', 1);
    await game.run(1.5);
    expect([actor!.bubble, layer.children]).toEqual([null, []]);
  });
});

const drop = (id: number, item: ItemId) =>
  ({ id, staffSlotId: 1, isExpired: false, rewards: { id: item, nums: 5 } }) as unknown as SkillRewardBubbleData;

test('inspiration, for which the screen has no counter, says how much of it was picked up', async () => {
  await createdStaff(employee(1));
  const drops = [drop(1, ItemId.INSPIRATION), drop(2, ItemId.INSPIRATION)];
  // The model lists this one too, but it has expired and must not be counted: 2 × 5 = 10, not 15.
  const gone = Object.assign(drop(3, ItemId.INSPIRATION), { isExpired: true });
  vi.spyOn(GameSystem.get(SkillModel), 'getSkillRewardBubbles').mockReturnValue([...drops, gone]);
  vi.spyOn(NetRequest.getInstance(), 'post').mockResolvedValue({} as never);
  const say = vi.spyOn(EffectManager.getInstance(), 'scoreFly');
  for (const bubble of drops) await SkillRewardHelper.createDropItem(bubble);
  tapOn(GameSystem.get(BubbleManager).layer!.children[0]!);
  await game.run(0.1);
  expect(say).toHaveBeenCalledExactlyOnceWith(null, expect.any(String), expect.anything(), 10);
});

test('one tap collects every drop of an item, even if the one that was tapped expires meanwhile', async () => {
  const [staff] = await createdStaff(employee(1));
  // The coin comes first and the gems are not all neighbours by id, so the request has to pick by
  // item.
  const drops = [drop(3, ItemId.COIN), drop(1, ItemId.GEM), drop(2, ItemId.GEM), drop(4, ItemId.GEM)];
  vi.spyOn(GameSystem.get(SkillModel), 'getSkillRewardBubbles').mockReturnValue(drops);
  // The first answer is null, a failed request; the later ones succeed.
  const post = vi
    .spyOn(NetRequest.getInstance(), 'post')
    .mockResolvedValueOnce(null)
    .mockResolvedValue({} as never);
  const fly = vi.spyOn(EffectManager.getInstance(), 'itemFly');
  for (const bubble of drops) await SkillRewardHelper.createDropItem(bubble);
  const layer = GameSystem.get(BubbleManager).layer!;
  // Children stand in the order of creation, so index 2 is the drop with id 2, the middle one of
  // the three gems.
  const gem = layer.children[2]!;
  const { x, y } = staff!.node.toWorld();
  expect(Math.hypot(gem.x - x, gem.y - y)).toBeLessThanOrEqual(50);

  tapOn(gem);
  await game.run(0.1);
  // After the failure all four drops are still there and can be tapped again.
  expect(layer.children).toHaveLength(4);
  tapOn(gem);
  // A second tap while the answer is awaited sends nothing: together with the failed attempt there
  // are two requests, not three.
  tapOn(gem);
  // The tapped drop disappears before the answer. The other two gems are still collected and fly,
  // which is why `itemFly` gets two entries, and only the coin stays in the layer.
  gem.destroy();
  await game.run(0.1);
  expect(post.mock.calls.map(([, body]) => body)).toEqual([{ bubbleIds: [1, 2, 4] }, { bubbleIds: [1, 2, 4] }]);
  expect(layer.children).toHaveLength(1);
  expect(fly).toHaveBeenCalledWith(ItemId.GEM, [expect.anything(), expect.anything()]);
});
