import { expect, test, vi } from 'vitest';
import { windows } from '@/boot/windows';
import { freshGame } from '@/framework/fresh-game';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { messages } from '@/game/widgets/messages';
import { FuncModel } from '@/models/functions/func-model';
import { JumpUtil } from '@/ui/jump-util';
import { logIn } from './fixtures/logged-in';

test('main tasks lead only to doors that open', async () => {
  await logIn({ start: freshGame });
  for (const row of windows()) Zorv.uiManager.add(...row);
  vi.spyOn(Zorv.uiManager, 'show').mockResolvedValue();
  vi.spyOn(GameSystem.get(FuncModel), 'isUnlockFuncTips').mockReturnValue(true);
  const complain = vi.spyOn(messages, 'toast').mockReturnValue();
  const isClosed = (link: string) => {
    complain.mockClear();
    JumpUtil.jump(link);
    return complain.mock.calls.length > 0;
  };
  const closed = new Set(Configs.get('Task')!.flatMap(({ Jump }) => (isClosed(Jump) ? Jump.split('.')[0]! : [])));
  expect([...closed]).toEqual([]);
});
