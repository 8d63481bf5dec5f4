/*
 * Checks which shared things count towards the daily reward and which have a reward of their own.
 * The first test claims rewards through requests, the second feeds the model a list directly.
 */
import { logIn, pass, receive } from '@test/fixtures/logged-in';
import { expect, test } from 'vitest';
import { NetHttpApi, ShareId } from '@/game/common/vocabulary';
import { ShareModel } from './share-model';

const share = () => Zorv.modelManager.getModel(ShareModel)!;

test('the first thing shared in a day is rewarded, each community page once', async () => {
  const { net, player } = await logIn();
  Object.assign(player, { level: 2, account: 'ios:Anna' });
  expect([share().isReceiveToday, share().hasShare()]).toEqual([false, 0]);
  // The model asks one second after entering, so by now the answer is in.
  await pass(1.5);
  expect([share().isReceiveToday, share().hasSidebarRewards]).toEqual([true, false]);
  await net.reqGetShareReward(ShareId.CUSTOMER);
  expect([share().isReceiveToday, share().hasRewards(ShareId.FACEBOOK)]).toEqual([false, true]);
  await net.reqGetShareReward(ShareId.FACEBOOK);
  expect(
    share()
      .getCommunityShareList()
      .map(({ hasRewards }) => hasRewards),
  ).toEqual([false, true, true]);
});

test('things of the wardrobe and community pages have no part in the daily reward', async () => {
  await logIn();
  // Status 0 means that all three rewards wait, so it is the ids alone that keep `isReceiveToday`
  // false.
  const list = [ShareId.COLLECTIBLE, ShareId.TWITTER, ShareId.DOUYIN_FEED].map((id) => ({ id, status: 0 }));
  await receive(NetHttpApi.SHARE_GET_INFO, { list });
  expect([share().isReceiveToday, share().hasFeedRewards]).toEqual([false, true]);
});
