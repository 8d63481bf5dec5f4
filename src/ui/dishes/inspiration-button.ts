import type { UIPanel } from '@uikit';
import { GameSystem } from '@/framework/game-system';
import { FuncId } from '@/game/common/vocabulary';
import { FuncModel } from '@/models/functions/func-model';

/** The way to the wishing pool rocks while something waits there. It is hidden until the pool is known. */
export function showInspiration(button: UIPanel, isFull: boolean) {
  button.visible = GameSystem.get(FuncModel).isUnlockFunc(FuncId.INSPIRATION);
  const state = button.controller('StateCtrl');
  if (state) state.page = isFull ? 1 : 0;
  button.transition('t0').loop(isFull && button.visible);
}
