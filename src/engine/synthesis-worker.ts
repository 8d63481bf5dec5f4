// Draws sounds beside the game. A song takes a second or more, and a click does not wait for it.
import { type Drawing, draw } from './synthesis';

export interface DrawingRequest extends Drawing {
  reply: MessagePort;
}

/** Milliseconds until the next request may come in between. */
const AT_ONCE = 15;

addEventListener('message', async ({ data }: MessageEvent<DrawingRequest>) => {
  const drawing = draw(data);
  let begun = performance.now();
  for (;;) {
    const { done, value } = drawing.next();
    if (done) {
      data.reply.postMessage(value, [value.buffer]);
      return;
    }
    if (performance.now() - begun < AT_ONCE) continue;
    await new Promise((resolve) => setTimeout(resolve));
    begun = performance.now();
  }
});
