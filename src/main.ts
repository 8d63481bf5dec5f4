import { Font, game, Label, loadBundle, Prefab } from '@engine';
import { startInBrowser } from '@engine/browser';

await startInBrowser(document.querySelector<HTMLElement>('#game')!);
if (import.meta.env.DEV) {
  const { simulatePlatform } = await import('./boot/simulated-platform');
  await simulatePlatform(new URLSearchParams(location.search).get('platform'));
  Object.assign(globalThis, { game });
}
// The first screen does not wait for its letters, and the game reports it if they never come.
loadBundle('fonts_bundle')
  .then((fonts) => fonts.load('ChillRoundGothic_Bold', Font))
  .then((font) => {
    Label.font = font;
  })
  .catch(console.warn);
game.open(await (await loadBundle('resources')).load('Scenes/Launch', Prefab));
