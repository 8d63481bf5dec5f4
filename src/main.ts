import { game, loadBundle, Prefab } from '@engine';
import { startInBrowser } from '@engine/browser';

await startInBrowser(document.querySelector<HTMLElement>('#game')!);
if (import.meta.env.DEV) {
  const { simulatePlatform } = await import('./boot/simulated-platform');
  simulatePlatform(new URLSearchParams(location.search).get('platform'));
  Object.assign(globalThis, { game });
}
game.open(await (await loadBundle('resources')).load('Scenes/Launch', Prefab));
