import { loadBundle } from '@engine/assets';
import { Sound } from '@engine/audio';
import { draw, SAMPLE_RATE } from '@engine/synthesis';

/** Every sound of the game with its samples, one after the other. */
export async function* allSounds() {
  for (const sound of await (await loadBundle('sounds_bundle')).loadFolder('', Sound)) {
    const drawing = draw(sound);
    let step = drawing.next();
    while (!step.done) step = drawing.next();
    yield { name: sound.name, samples: step.value, rate: SAMPLE_RATE };
  }
}
