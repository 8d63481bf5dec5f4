import type { LoadWindow } from '@/framework/ui/ui-manager';
import type { UIViewModel } from '@/framework/ui/ui-view-model';
import type { UIName } from '@/game/common/vocabulary';
import { windowOrder } from './window-order';
// Red dots, counters and locks of cards work in every window without further code.
import '@/game/red-dots/ui-red-dot';
import '@/ui/widgets/ui-card-lock';
import '@/ui/widgets/ui-counter';

type Row = readonly [viewModel: new () => UIViewModel, window: LoadWindow];

/*
 * A feature registers its windows by having a file "windows.ts" in its folder, whose default export lists them:
 * `export default { [UIName.MAIL]: [UIMailController, async () => (await import('./ui-mail-window')).UIMailWindow] }`.
 * View models are there from the start; a window comes when it is first opened.
 */
const features = import.meta.glob<Partial<Record<UIName, Row>>>('/src/{ui,tutorial,platform}/**/windows.ts', {
  import: 'default',
  eager: true,
});

/** Every window there is, in the order in which their view models are created: first those whose place matters. */
export function windows() {
  const rows = Object.assign({}, ...Object.values(features)) as Partial<Record<UIName, Row>>;
  const names = new Set([...windowOrder, ...(Object.keys(rows) as UIName[])]);
  return [...names].flatMap((name) => (rows[name] ? [[name, ...rows[name]] as const] : []));
}
