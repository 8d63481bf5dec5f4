import { game } from '@engine/game';
import { UIPackage } from '@uikit';
import { initFramework } from './init-framework';
import { freshFramework } from './testing';

/** For tests of whole games: an empty stage and the complete framework, as if the program had just been started. */
export function freshGame(options?: { keepStorage?: boolean }) {
  game.reset();
  UIPackage.removeAll();
  freshFramework(initFramework, options);
}
