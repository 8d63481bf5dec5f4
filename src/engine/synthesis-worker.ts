// Draws sounds beside the game. A song takes a second or more, and a click does not wait for it.
import { type Drawing, drawInTurns } from './synthesis';

export interface DrawingRequest extends Drawing {
  reply: MessagePort;
}

/** Milliseconds until the next request may come in between. */
const AT_ONCE = 15;

addEventListener('message', async ({ data }: MessageEvent<DrawingRequest>) => {
  const samples = await drawInTurns(data, AT_ONCE);
  data.reply.postMessage(samples, [samples.buffer]);
});
