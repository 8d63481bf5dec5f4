/** @jsxImportSource @uikit */
import { addBundle } from '@engine/testing';
import { openMainScreen } from '@test/fixtures/main-screen';
import { component, createObject, definePackage, pages, UIPackage, type UIPanel, type UIText } from '@uikit';
import { expect, test } from 'vitest';
import { I18n } from '@/game/common/i18n';
import { player } from '@/game/common/player';
import { ItemId, NetHttpApi } from '@/game/common/vocabulary';
import { VideoButton } from '../../../assets/ui_bundle/Common/theme/ad-button';
import { VideoSign } from '../../../assets/ui_bundle/Common/theme/video-sign';
import type { UIButtonAds } from './ui-button-ads';

/**
 * The panel plays the surroundings of the button, which looks for AdsCtrl and lbCD in its parent.
 */
const Offer = component(
  <panel width={400} height={200} pages={[pages('AdsCtrl', 'ready', 'waiting')]}>
    <VideoButton name="btnAd" />
    <VideoSign name="sign" />
    <text name="lbCD" at={[0, 120, 400, 60]} />
  </panel>,
);

test('a video button says what takes the place of the video, and those around it whether there is one', async () => {
  const session = await openMainScreen();
  addBundle('offers_bundle', { 'UIOffers/package': definePackage('UIOffers', { './offer.tsx': { Offer } }) });
  await UIPackage.load('offers_bundle', 'UIOffers');
  const offer = createObject<UIPanel>('ui://UIOffers/Offer')!;
  const button = offer.child<UIButtonAds>('btnAd')!;
  // The tickets are added on the server only; the request then brings the bag to the client, where
  // the button and the sign are bound to it.
  const give = async (nums: number) => {
    session.server.change(session.player, (turn) => turn.give(ItemId.AD_FREE, nums));
    await Zorv.netManager.request(NetHttpApi.GET_BAG, {});
  };
  const look = () => [button.controller('StateCtrl')!.page, button.child<UIText>('lbNums')!.text];
  const sign = offer.child<UIPanel>('sign')!.controller('StateCtrl')!;
  const around = () => [offer.controller('AdsCtrl')!.page, offer.child<UIText>('lbCD')!.text];

  expect([look()[0], button.title, around()]).toEqual([0, '观看', [0, '']]);
  await give(3);
  expect([look(), sign.page]).toEqual([[1, '3'], 1]);
  // Greying turns AdsCtrl to 1 and writes the text into lbCD. From here on showMeans stops early,
  // so the fourth ticket and the card leave the button at page 1 with '3'.
  button.greyed = true;
  // Replacing the method redraws nothing; the gift after it changes the bag and so has the button
  // look again.
  player.rewardedVideos.hasCard = () => true;
  await give(1);
  expect([look(), around()]).toEqual([
    [1, '3'],
    [1, I18n.t('KEY_UI_010')],
  ]);
  // This brings back only the readiness. The means are drawn anew with the next gift, and page 2
  // shows that the card goes before the five tickets now held.
  button.greyed = false;
  await give(1);
  expect([look()[0], sign.page, button.title, around()[0]]).toEqual([2, 2, I18n.t('KEY_NO_VIDEO_NEEDED'), 0]);
});
