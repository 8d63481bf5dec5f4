import { Font, game, Label, loadBundle } from '@engine';
import { startInBrowser } from '@engine/browser';
import yard from '../test/fixtures/yard/Yard';

await startInBrowser(document.querySelector<HTMLElement>('#game')!);
const fonts = await loadBundle('fonts_bundle');
Label.font = await fonts.load('ChillRoundGothic_Bold', Font);
game.open(yard);
if (import.meta.env.DEV) Object.assign(globalThis, { game });
