/*
 * Opens windows while the server stays silent, and expects each to announce once that it is
 * waiting.
 */
import { game } from '@engine/game';
import { expect, test, vi } from 'vitest';
import { UIManager } from '@/framework/ui/ui-manager';
import { UIName } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { openMainScreen } from './fixtures/main-screen';

const { GARDEN_ORDER, GARDEN_GROWING, GARDEN_SHOP, GAME_CONSOLE, MIX_GAME, RESEARCH_CHESSBOARD } = UIName;

test.each([GARDEN_ORDER, GARDEN_GROWING, GARDEN_SHOP, GAME_CONSOLE, MIX_GAME, RESEARCH_CHESSBOARD])(
  '%s has nothing to show before the server answers, and says so',
  async (name) => {
    await openMainScreen({ level: 12 });
    // Prepared before `post` is replaced, so that only what `show` asks for is left hanging.
    await Zorv.uiManager.prepare(name, false);
    // This promise never settles, so the wait cannot end and no second state may follow.
    vi.spyOn(NetRequest.getInstance(), 'post').mockReturnValue(new Promise(() => {}));
    const states: string[] = [];
    Zorv.eventManager.on(UIManager.EVENT_WAIT, (state) => states.push(state));
    await Zorv.uiManager.show(name);
    await game.run(1);
    expect(states).toEqual(['awaited']);
  },
);
