/*
 * Plays a guide from the tables on the running main screen and checks the spoken texts and the
 * error messages of `GuideManager`.
 */
import { game } from '@engine/game';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { UIName } from '@/game/common/vocabulary';
import { GuideManager } from './guide-manager';

const { DIALOG, GUIDE_MASK } = UIName;

test('a guide of the tables plays one step after the other, and no second one beside it', async () => {
  await openMainScreen();
  const complain = vi.spyOn(console, 'error').mockReturnValue();
  const guides = GuideManager.getInstance();
  guides.guideModel.initGuide();
  guides.initialize();
  guides.startGuide(1);
  guides.startGuide(2);
  expect(complain.mock.lastCall).toEqual(['引导正在执行中']);

  while (!Zorv.uiManager.isOpen(GUIDE_MASK)) await tap(DIALOG, 'btnNext');
  const heard = new Set<string>();
  // A tip stays for three seconds, so a look every second catches both; the set keeps each text
  // once, in the order heard.
  for (let second = 0; second < 10; second++) {
    if (Zorv.uiManager.isOpen(GUIDE_MASK)) heard.add(viewOf(GUIDE_MASK).child<UIText>('lbTalk2')!.text);
    await game.run(1);
  }
  expect([...heard]).toEqual([10004, 10005].map((id) => I18n.t(Configs.get('DialogueConfig', id)!.Dialogue)));

  // Accepted only because guide 1 has ended. The missing executor stops guide 3 and frees the
  // manager, so 99 gets as far as the lookup.
  guides.startGuide(3);
  guides.startGuide(99);
  expect(complain.mock.calls.slice(1)).toEqual([['未找到引导步骤执行器'], ['引导不存在']]);
});
