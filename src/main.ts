import { Font, game, Label, loadBundle, Prefab } from '@engine';
import { startInBrowser } from '@engine/browser';

await startInBrowser(document.querySelector<HTMLElement>('#game')!);
if (import.meta.env.DEV) {
  const { simulatePlatform } = await import('./boot/simulated-platform');
  await simulatePlatform(new URLSearchParams(location.search).get('platform'));
  Object.assign(globalThis, { game });
}
game.open(await (await loadBundle('resources')).load('Scenes/Launch', Prefab));

// Until the game's own letters have come, the system's will do.
Label.font = await (await loadBundle('fonts_bundle')).load('ChillRoundGothic_Bold', Font);
