/*
 * Drives the HTTP layer over real loopback connections, so that headers, compression and refusals
 * are checked as a client gets them. One server with a temporary folder of pages lives through all
 * tests; `beforeAll` has to fill the folder and start it before `send` can use its address. Tests
 * that need a game of their own put it behind `serve` and pass that address to `send`. Pages are
 * read anew for each request, so a test may add files while the server runs.
 */
import { once } from 'node:events';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { createServer, request } from 'node:http';
import { type AddressInfo, connect } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { brotliCompressSync, brotliDecompressSync, gunzipSync } from 'node:zlib';
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { answerGame, DevelopmentServer, GameServer, startServer } from './main';

const pages = mkdtempSync(join(tmpdir(), 'pages-'));
/**
 * 2600 bytes: more than the 1000 above which an answer of the game is compressed.
 */
const script = 'export const guests = [];\n'.repeat(100);
let server: Awaited<ReturnType<typeof startServer>>;

beforeAll(async () => {
  mkdirSync(join(pages, 'assets'));
  writeFileSync(join(pages, 'index.html'), '<!doctype html>');
  writeFileSync(join(pages, 'assets/index-Bx1.js'), script);
  server = await startServer({ port: 0, pages });
});
afterAll(async () => {
  await server.close();
  rmSync(pages, { recursive: true });
});

/** Sends the request unchanged: `fetch` would correct the path and refuse some headers. */
async function send(method: string, path: string, headers = {}, address = server.address) {
  // The default address is looked up at each call, by which time `beforeAll` has set `server`.
  const sent = request(address, { method, path, headers }).end(method === 'POST' ? '{}' : undefined);
  const [reply] = await once(sent, 'response');
  const chunks: Buffer[] = [];
  for await (const chunk of reply) chunks.push(chunk);
  return { status: reply.statusCode, headers: reply.headers, content: Buffer.concat(chunks) };
}

/** The game alone, without pages. */
async function serve(game: GameServer) {
  const http = createServer((request, response) => void answerGame(game, request, response)).listen(0, '127.0.0.1');
  await once(http, 'listening');
  return { address: `http://127.0.0.1:${(http.address() as AddressInfo).port}/`, close: () => http.close() };
}

it('compresses the page and lets the browser keep what never changes', async () => {
  const get = (encoding: string) => send('GET', '/assets/index-Bx1.js?v', { 'Accept-Encoding': encoding });
  // Splits into gzip, deflate, br and q=1; br wins although gzip is named first.
  const best = await get('gzip, deflate, br;q=1');
  expect(best.headers).toMatchObject({ 'content-encoding': 'br', 'content-type': 'text/javascript' });
  expect(best.headers['cache-control']).toContain('immutable');
  expect(brotliDecompressSync(best.content).toString()).toBe(script);
  expect(gunzipSync((await get('gzip')).content).toString()).toBe(script);
  expect((await get('')).content.toString()).toBe(script);
  expect((await send('GET', '/')).headers).toMatchObject({ 'cache-control': 'no-cache' });
});

it('sends what the build has compressed as it is', async () => {
  // The added words make these bytes differ from what compressing the script on demand would give,
  // so a match proves that the stored file was sent.
  const prepared = brotliCompressSync(`${script}// prepared`);
  writeFileSync(join(pages, 'assets/tables-Cx2.js'), script);
  writeFileSync(join(pages, 'assets/tables-Cx2.js.br'), prepared);
  const get = (encoding: string) => send('GET', '/assets/tables-Cx2.js', { 'Accept-Encoding': encoding });
  expect(await get('br')).toMatchObject({ content: prepared, headers: { 'content-type': 'text/javascript' } });
  expect((await get('')).content.toString()).toBe(script);
});

it('compresses what takes the game long to say', async () => {
  const game = new GameServer();
  const http = await serve(game);
  for (const text of [script, '{"code":0}']) {
    // The second round replaces the answer of the first: 2600 bytes, then 10, which go out plain.
    vi.spyOn(game, 'answer').mockResolvedValue({ status: 200, text });
    const reply = await send('POST', '/game/enter', { 'Accept-Encoding': 'gzip, br' }, http.address);
    const isLong = text === script;
    expect(reply.headers['content-encoding']).toBe(isLong ? 'br' : undefined);
    expect((isLong ? brotliDecompressSync(reply.content) : reply.content).toString()).toBe(text);
  }
  http.close();
});

it('refuses what nobody sends, and complains about nothing', async () => {
  const complaints = vi.spyOn(console, 'error');
  // They fail in different ways: `//` and `/assets` end at folders, `/../` is cut back to a
  // missing file inside the pages, `/%` cannot be decoded, and reading a name with a zero byte
  // fails.
  for (const path of ['//', '//etc/passwd', '/../package.json', '/%2e%2e/package.json', '/%', '/%00', '/assets'])
    expect((await send('GET', path)).status, path).toBe(404);
  for (const path of ['//', '/%', '/nothing'])
    expect(JSON.parse((await send('POST', path)).content.toString()), path).toEqual({ code: 1003 });

  const socket = connect(Number(new URL(server.address).port), '127.0.0.1');
  // Seven bytes of the hundred promised. The local Host passes the first check, so it is the
  // reading of the body that breaks off.
  socket.write('POST /game/login HTTP/1.1\r\nHost: localhost\r\nContent-Length: 100\r\n\r\n{"third');
  await once(socket, 'ready');
  socket.destroy();
  expect((await send('GET', '/')).status).toBe(200);
  expect(complaints).not.toHaveBeenCalled();
});

it('answers pages and names of this machine alone, on the development paths as well', async () => {
  const http = await serve(new DevelopmentServer());
  const path = '/development/player';
  const status = async (headers: object) => (await send('POST', path, headers, http.address)).status;
  expect(await status({ Origin: 'http://localhost:5173' })).toBe(200);
  expect(await status({})).toBe(200);
  expect(await status({ Origin: 'https://elsewhere.example' })).toBe(403);
  // Browsers send this for a page without an origin of its own. It does not parse as a URL and is
  // refused, unlike a missing header.
  expect(await status({ Origin: 'null' })).toBe(403);
  expect(await status({ Host: 'elsewhere.example' })).toBe(403);
  http.close();
});
