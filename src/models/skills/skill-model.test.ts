/*
 * Tests skills, the bubbles they drop, the buffs on sale and the stats behind them. Most tests log
 * in, feed in replies or send requests, and compare what the models hold and which events were
 * heard. Time is moved on by hand, so that countdowns and repeated requests can be checked to the
 * second.
 */
import { heard, logIn, openFunctions, pass, receive, whileAway } from '@test/fixtures/logged-in';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { EventType, ItemId, NetHttpApi } from '@/game/common/vocabulary';
import { BuffModel } from './buff-model';
import { SkillBuffData } from './skill-buff-data';
import { SkillModel } from './skill-model';
import { StatData } from './stat-data';
import { StatType } from './stat-type';

/**
 * A dropped bubble of gems as the server sends it, with an expiry far enough ahead that it does
 * not run out during a test.
 */
const drop = (bubbleId: number, nums = 1) => ({
  bubbleId,
  expireTime: 1e10,
  staffSlotId: 1,
  rewards: [{ id: ItemId.GEM, nums }],
});

// Buff 404 stands for an id without a row in the table, so its duration of 0 ends at the default.
test.each([
  ['what the server says', { buffId: 1, duration: 7 }, 7, false],
  ['for ever', { buffId: 1, duration: -1 }, -1, true],
  ['five seconds if nobody says anything', { buffId: 404, duration: 0 }, 5, false],
])('a buff lasts %s', (_case, entry, seconds, isForever) => {
  const buff = new SkillBuffData(entry.buffId, entry);
  expect([buff.duration, buff.isForever]).toEqual([seconds, isForever]);
});

test('skills in effect merge, and others are only shown', async () => {
  await logIn();
  const skills = GameSystem.get(SkillModel);
  const [first, second] = Configs.list('SkillLevel', 'SkillId', Configs.get('Skill')![0]!.ID);
  const skill = (buffId: number, duration: number) => ({ skillId: first!.SkillId, Buffs: [{ buffId, duration }] });
  // All three records are of one skill and end up in one entry. Buff 100 comes twice, and its
  // later 7 replaces the 9 instead of adding a third buff.
  await receive(NetHttpApi.GET_BAG, { skillListOfEffective: [skill(100, 9), skill(101, 8), skill(100, 7)] });
  expect(skills.getSkills().map(({ buffs }) => buffs.map(({ id, duration }) => [id, duration]))).toEqual([
    [
      [100, 7],
      [101, 8],
    ],
  ]);
  // For the level in effect the lookup returns the very object that is held, not a copy.
  expect(skills.getSkillByLevelId(first!.Id)).toBe(skills.getSkills()[0]);
  const other = skills.getSkillByLevelId(second!.Id)!;
  // The other level has no buffs from the server and falls back to those in its table row.
  expect(other.buffs.map(({ id }) => id)).toEqual(second!.Buffs);
  // Looking up a level must not add it to the skills in effect.
  expect(skills.getSkills()).toHaveLength(1);
});

test('what a skill drops waits in the world, also after a reload, until it is picked up', async () => {
  const game = await logIn();
  const bubbles = () => GameSystem.get(SkillModel).getSkillRewardBubbles();
  const announced = heard(EventType.SKILL_REWARD_BUBBLES);
  const change = (list: object[]) => ({
    rewardChangeInfo: { otherRewardChangeInfo: { incSkillRewardBubbleList: list } },
  });
  await receive(NetHttpApi.DISH_SELL, change([drop(1)]));
  await receive(NetHttpApi.DISH_SELL, change([drop(1, 4), drop(2)]));
  // The second reply announces both bubbles: the known one, now with four gems, and the new one.
  expect(announced).toEqual([[[bubbles()[0]]], [bubbles()]]);
  expect(bubbles().map(({ rewards }) => rewards!.nums)).toEqual([4, 1]);

  // Puts a drop into the player's data on the server, as if it were left over from an earlier
  // session.
  game.player.drops = [drop(5, 3)];
  const { net, player } = await logIn({ server: game.server });
  expect(bubbles()).toMatchObject([{ id: 5, isExpired: false }]);
  // Taken before the pick-up, so that the three gems of bubble 5 are the whole difference.
  const gems = player.bag[ItemId.GEM]!;
  await net.skillRewardBubblePickUpReq([5]);
  expect(bubbles()).toEqual([]);
  expect(game.player.bag[ItemId.GEM]).toBe(gems + 3);
});

test('a buff that was bought runs, counts down, and is asked about when it should be over', async () => {
  const { net, server, player } = await logIn();
  openFunctions(player);
  const buffs = GameSystem.get(BuffModel);
  const applied = heard(EventType.APPLY_BUFF);
  const shown = heard(EventType.BUFF_EFFECT);
  await net.reqGetBuffList();
  expect(buffs.getBuffs().map(({ isFree }) => isFree)).toEqual([true, true]);
  // Nothing runs after the first list, so the event is heard once, without a buff.
  expect(shown).toEqual([[]]);

  await net.reqBuyBuff(1, 0);
  const [buff] = buffs.getRuningBuffs();
  const { duration } = buff!.buff!;
  // Buying used up the free turn, and the buff starts with the full duration from the table.
  expect([buff!.id, buff!.isFree, duration]).toEqual([1, false, buff!.skillBufffg.Duration]);
  expect(applied).toEqual([[buff!.buff]]);
  // Goes to two seconds before the end; the one second that follows leaves one.
  whileAway(duration - 2);
  await pass(1);
  expect([buff!.leftTime, buff!.buff!.duration]).toEqual([expect.closeTo(1), expect.closeTo(1)]);
  // The spy starts here so that the request from the beginning of the test is not counted.
  const answer = vi.spyOn(server, 'answer');
  await pass(2);
  expect(answer.mock.calls.map(([{ path }]) => path)).toContain(NetHttpApi.GET_BUFF_LIST);
  expect(buffs.getRuningBuffs()).toEqual([]);
  // The three events are idle at first, running after the purchase, and idle again after the end.
  expect(shown).toEqual([[], [buff], []]);
});

test('asks again at the pace of the shortest buff while the server does not answer', async () => {
  const { server } = await logIn();
  const startTime = Zorv.timeSync.now();
  const buffs = [
    { id: 1, startTime, duration: 100 },
    { id: 2, startTime, duration: 40 },
  ];
  await receive(NetHttpApi.GET_BUFF_LIST, { buffs, buffIdAndDiamondBoughtCountMap: { 1: 3 } });
  await receive(NetHttpApi.BUY_BUFF, { buffInfo: buffs, buffIdAndDiamondBoughtCountMap: { 1: 0 } });
  // The 0 in the second reply does not overwrite the 3 that was known.
  expect(GameSystem.get(BuffModel).getBuffs()[0]!.gemCount).toBe(3);
  // From here on no buff list comes back, so nothing sets the timer anew.
  const asked = vi.spyOn(server, 'answer').mockResolvedValue({ status: 200, text: '{"code":5}' });
  const questions = () => asked.mock.calls.filter(([{ path }]) => path === NetHttpApi.GET_BUFF_LIST).length;
  await pass(39.5);
  // Buff 2 is the shortest with 40 seconds, so half a second before its end nothing has been
  // asked.
  expect(questions()).toBe(0);
  await pass(41);
  // By now 80.5 seconds have passed, with requests at about 40 and 80. The timer keeps repeating
  // its interval without a reply.
  expect(questions()).toBe(2);
});

test('a stat adds a number or a percentage', async () => {
  await logIn();
  const isPlain = (id: number) => Configs.get('Attribute', id)!.Type === 1;
  expect([isPlain(StatType.Service), isPlain(StatType.CookTime)]).toEqual([true, false]);
  // A plain stat is added as it is: 10 and 20 make 30.
  expect([new StatData(StatType.Service, 20).calcRealValue(10), new StatData(StatType.Service, 20).string]).toEqual([
    30,
    '20',
  ]);
  // A percentage raises the base: 20 percent on top of 10 makes 12.
  expect([new StatData(StatType.CookTime, 20).calcRealValue(10), new StatData(StatType.CookTime, 20).string]).toEqual([
    12,
    '20%',
  ]);
});
