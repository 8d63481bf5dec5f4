import type { UIBaseWindow } from '@/framework/ui/ui-base-window';
import type { UIViewModel } from '@/framework/ui/ui-view-model';
import type { UIName } from '@/game/common/vocabulary';
import { windowOrder } from './window-order';

type Row = readonly [viewModel: new () => UIViewModel, window: new () => UIBaseWindow];

/*
 * A feature registers its windows by having a file "windows.ts" in its folder, whose default export lists them:
 * `export default { [UIName.MAIL]: [UIMailController, UIMailWindow] }`.
 */
const features = import.meta.glob<Partial<Record<UIName, Row>>>('/src/{ui,tutorial,platform}/**/windows.ts', {
  import: 'default',
  eager: true,
});

/** Every window there is, in the order in which their view models are created. */
export function windows() {
  const rows = Object.assign({}, ...Object.values(features)) as Partial<Record<UIName, Row>>;
  return windowOrder.flatMap((name) => (rows[name] ? [[name, ...rows[name]] as const] : []));
}
