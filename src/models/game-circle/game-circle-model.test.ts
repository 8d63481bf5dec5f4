/*
 * Plays the game circle models against a logged-in session: first the club, from an unopened page
 * to drawn rewards, then the community links with and without their channel. The club's state
 * reaches its model through replies, so the checks on red dots, statuses and events follow the
 * requests that change them.
 */
import { heard, logIn, pass, redDot } from '@test/fixtures/logged-in';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { ChannelManager } from '@/game/channel/channel-manager';
import { Configs } from '@/game/common/configs';
import { EventType, RedDotNames } from '@/game/common/vocabulary';
import { GameCircleModel } from './game-circle-model';
import { TapTapGameCircleModel, TapTapJumpId } from './tap-tap-game-circle-model';

const club = () => GameSystem.get(GameCircleModel);
const dots = () => [
  redDot(RedDotNames.WECHAT_GAME_CLUB_ROOKIE),
  redDot(RedDotNames.WECHAT_GAME_CLUB_SIGN),
  redDot(RedDotNames.WECHAT_GAME_CLUB_TASK),
];

test('visits to the club earn a welcome, rewards for days, and tasks', async () => {
  const { net, player } = await logIn();
  Object.assign(player, { level: 2, account: 'wechat:Anna' });
  const [firstDay] = club().signInCfgs;
  // Before the page data has arrived there is no sign-in record, and each row answers 0, not
  // reached.
  expect(club().getSignRewardStatus(firstDay!)).toBe(0);
  await net.reqWechatGameClubCommitUpdateGameClubData({ signature: 'a', encryptedData: 'b', iv: 'c' });
  await net.reqGetWechatGameClubPageData();
  expect([dots(), club().getSignRewardStatus(firstDay!)]).toEqual([[true, true, true], 1]);
  await pass(31);
  expect(dots()).toEqual([true, true, true]);

  const events = [
    EventType.UPDATE_GAMECIRCLE_ROOKIE,
    EventType.UPDATE_GAMECIRCLE_SIGN,
    EventType.UPDATE_GAMECIRCLE_TASK,
  ].map(heard);
  await net.reqWechatGameClubDrawRookieReward();
  await net.reqWechatGameClubDrawSignReward();
  // The due tasks are listed before any is drawn, because their status changes with the replies.
  // One request goes out for each, and each reply emits one task event, hence due.length below.
  const due = club().taskCfgs.filter((row) => club().getTaskInfo(row)!.status === 1);
  for (const _ of due) await net.reqWechatGameClubDrawTaskReward();
  expect([dots(), club().getSignRewardStatus(firstDay!)]).toEqual([[false, false, false], 2]);
  expect(events.map(({ length }) => length)).toEqual([1, 1, due.length]);
});

test('links to the community exist on their platform alone, for a time', async () => {
  const links = () => GameSystem.get(TapTapGameCircleModel);
  const { server } = await logIn();
  expect([links().getTapJumpCfgById(TapTapJumpId.Normal), links().isStartByJumpId(TapTapJumpId.Normal)]).toEqual([
    null,
    false,
  ]);
  // Has to stand before the login: the model reads the link rows while handling ENTER_GAME, and
  // only if the channel matches.
  vi.spyOn(ChannelManager.prototype, 'isChannelEqual').mockImplementation((name) => name === 'taptap');
  await logIn({ server });
  const row = Configs.get('TapJumpList', TapTapJumpId.Normal)!;
  const now = vi.spyOn(Zorv.timeSync, 'getServerTime');
  const times = [row.StartTime - 1, row.StartTime, row.EndTime, row.EndTime + 1];
  // mockReturnValue returns the mock, which is truthy, so && goes on to the check itself. Both
  // StartTime and EndTime belong to the open period.
  expect(times.map((time) => now.mockReturnValue(time) && links().isStartByJumpId(TapTapJumpId.Normal))).toEqual([
    false,
    true,
    true,
    false,
  ]);
});
