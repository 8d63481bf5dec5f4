/*
 * Pairs the window with an empty controller, and imports the window's code only on demand.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { UIName } from '@/game/common/vocabulary';

class UIHelloweenController extends UIViewModel {}

export default {
  [UIName.HELLOWEEN]: [UIHelloweenController, async () => (await import('./ui-helloween-window')).UIHelloweenWindow],
};
