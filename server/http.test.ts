import { once } from 'node:events';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { createServer, request } from 'node:http';
import { type AddressInfo, connect } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { brotliCompressSync, brotliDecompressSync, gunzipSync } from 'node:zlib';
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { answerGame, DevelopmentServer, startServer } from './main';

const pages = mkdtempSync(join(tmpdir(), 'pages-'));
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
  const sent = request(address, { method, path, headers }).end(method === 'POST' ? '{}' : undefined);
  const [reply] = await once(sent, 'response');
  const chunks: Buffer[] = [];
  for await (const chunk of reply) chunks.push(chunk);
  return { status: reply.statusCode, headers: reply.headers, content: Buffer.concat(chunks) };
}

it('compresses the page and lets the browser keep what never changes', async () => {
  const get = (encoding: string) => send('GET', '/assets/index-Bx1.js?v', { 'Accept-Encoding': encoding });
  const best = await get('gzip, deflate, br;q=1');
  expect(best.headers).toMatchObject({ 'content-encoding': 'br', 'content-type': 'text/javascript' });
  expect(best.headers['cache-control']).toContain('immutable');
  expect(brotliDecompressSync(best.content).toString()).toBe(script);
  expect(gunzipSync((await get('gzip')).content).toString()).toBe(script);
  expect((await get('')).content.toString()).toBe(script);
  expect((await send('GET', '/')).headers).toMatchObject({ 'cache-control': 'no-cache' });
});

it('sends what the build has compressed as it is', async () => {
  const prepared = brotliCompressSync(`${script}// prepared`);
  writeFileSync(join(pages, 'assets/tables-Cx2.js'), script);
  writeFileSync(join(pages, 'assets/tables-Cx2.js.br'), prepared);
  const get = (encoding: string) => send('GET', '/assets/tables-Cx2.js', { 'Accept-Encoding': encoding });
  expect(await get('br')).toMatchObject({ content: prepared, headers: { 'content-type': 'text/javascript' } });
  expect((await get('')).content.toString()).toBe(script);
});

it('refuses what nobody sends, and complains about nothing', async () => {
  const complaints = vi.spyOn(console, 'error');
  for (const path of ['//', '//etc/passwd', '/../package.json', '/%2e%2e/package.json', '/%', '/%00', '/assets'])
    expect((await send('GET', path)).status, path).toBe(404);
  for (const path of ['//', '/%', '/nothing'])
    expect(JSON.parse((await send('POST', path)).content.toString()), path).toEqual({ code: 1003 });

  const socket = connect(Number(new URL(server.address).port), '127.0.0.1');
  socket.write('POST /game/login HTTP/1.1\r\nHost: localhost\r\nContent-Length: 100\r\n\r\n{"third');
  await once(socket, 'ready');
  socket.destroy();
  expect((await send('GET', '/')).status).toBe(200);
  expect(complaints).not.toHaveBeenCalled();
});

it('answers pages and names of this machine alone, on the development paths as well', async () => {
  const game = new DevelopmentServer();
  const http = createServer((request, response) => void answerGame(game, request, response)).listen(0, '127.0.0.1');
  await once(http, 'listening');
  const address = `http://127.0.0.1:${(http.address() as AddressInfo).port}/`;
  const path = '/development/player';
  const status = async (headers: object) => (await send('POST', path, headers, address)).status;
  expect(await status({ Origin: 'http://localhost:5173' })).toBe(200);
  expect(await status({})).toBe(200);
  expect(await status({ Origin: 'https://elsewhere.example' })).toBe(403);
  expect(await status({ Origin: 'null' })).toBe(403);
  expect(await status({ Host: 'elsewhere.example' })).toBe(403);
  http.close();
});
