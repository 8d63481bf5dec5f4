import { mkdirSync, writeFileSync } from 'node:fs';
import { servePage } from './page-server.js';

/**
 * `npm run sounds`: writes every sound and song to `sounds/`, to be listened to and looked at, and says how long it is, how loud its
 * loudest 0.4 seconds are (in LUFS, as broadcasters measure) and how high its samples reach (0 dB is the most there can be).
 * With words, only those whose names contain one of them.
 */
const words = process.argv.slice(2);
const server = await servePage();
const { allSounds } = await server.load('/tools/all-sounds.ts');
mkdirSync('sounds', { recursive: true });
for await (const { name, samples, rate } of allSounds()) {
  if (words.length && !words.some((word) => name.includes(word))) continue;
  writeFileSync(`sounds/${name}.wav`, wave(samples, rate));
  const highest = samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);
  const columns = [samples.length / rate, loudness(samples, rate), 20 * Math.log10(highest)];
  console.log(name.padEnd(24), ...columns.map((column) => column.toFixed(1).padStart(7)));
}
await server.close();

/** A file of 32-bit samples. */
function wave(samples, rate) {
  const head = Buffer.alloc(44);
  head.write('RIFF');
  head.writeUInt32LE(36 + samples.byteLength, 4);
  head.write('WAVEfmt ', 8);
  [16, 0x1_0003, rate, 4 * rate, 0x20_0004].forEach((number, index) => {
    head.writeUInt32LE(number, 16 + 4 * index);
  });
  head.write('data', 36);
  head.writeUInt32LE(samples.byteLength, 40);
  return Buffer.concat([head, Buffer.from(samples.buffer)]);
}

/** ITU-R BS.1770: what ears make more and less of, then the mean power of the loudest stretch. */
function loudness(samples, rate) {
  const heard = filter(filter(samples, shelf(rate)), highPass(rate));
  const stretch = Math.round(0.4 * rate);
  let power = 0;
  let most = 0;
  heard.forEach((sample, index) => {
    power += sample ** 2 - (heard[index - stretch] ?? 0) ** 2;
    most = Math.max(most, power);
  });
  return 10 * Math.log10(most / stretch) - 0.691;
}

/**
 * @param {Float64Array | Float32Array} samples
 * @param {readonly number[]} factors
 */
function filter(samples, [b0, b1, b2, a1, a2]) {
  const filtered = new Float64Array(samples.length);
  samples.forEach((sample, index) => {
    const [x1 = 0, x2 = 0] = [samples[index - 1], samples[index - 2]];
    const [y1 = 0, y2 = 0] = [filtered[index - 1], filtered[index - 2]];
    filtered[index] = b0 * sample + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
  });
  return filtered;
}

function shelf(rate) {
  const k = Math.tan((Math.PI * 1681.97) / rate);
  const [q, high, band] = [0.70718, 1.58486, 1.25872];
  const whole = 1 + k / q + k * k;
  return [
    (high + (band * k) / q + k * k) / whole,
    (2 * (k * k - high)) / whole,
    (high - (band * k) / q + k * k) / whole,
    (2 * (k * k - 1)) / whole,
    (1 - k / q + k * k) / whole,
  ];
}

function highPass(rate) {
  const k = Math.tan((Math.PI * 38.1355) / rate);
  const q = 0.500327;
  const whole = 1 + k / q + k * k;
  return [1, -2, 1, (2 * (k * k - 1)) / whole, (1 - k / q + k * k) / whole];
}
