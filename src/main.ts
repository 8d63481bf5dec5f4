/*
 * Starts the engine inside the page, opens the launch scene and then swaps in the game's font. The
 * awaits at top level keep this order.
 */
import { Font, game, Label, loadBundle, Prefab } from '@engine';
import { startInBrowser } from '@engine/browser';

const place = document.querySelector<HTMLElement>('#game')!;
await startInBrowser(place).catch(async (error) => {
  const { I18n } = await import('./game/common/i18n');
  place.append(Object.assign(document.createElement('p'), { textContent: I18n.it('NoGraphics') }));
  // Rethrowing ends the module here, so no scene is opened without graphics.
  throw error;
});
if (import.meta.env.DEV) {
  const { simulatePlatform } = await import('./boot/simulated-platform');
  const settings = new URLSearchParams(location.search);
  const platform = settings.get('platform');
  const desk = await simulatePlatform(platform, settings);
  if (desk) (await import('./boot/desk-panel')).showDesk(platform!, desk);
  Object.assign(globalThis, { game, desk });
}
// Opened before the font is requested, so the first screen does not wait for it.
game.open(await (await loadBundle('resources')).load('Scenes/Launch', Prefab));

// The system font is used until the game's own has loaded.
Label.font = await (await loadBundle('fonts_bundle')).load('ChillRoundGothic_Bold', Font);
