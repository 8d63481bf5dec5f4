import { readFile } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import { BODY_LIMIT, type GameServer } from './game-server';
import { Code } from './refusal';

const LOOPBACK = ['127.0.0.1', 'localhost', '[::1]'];

const TYPES: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.mp3': 'audio/mpeg',
  '.ogg': 'audio/ogg',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

/** Files worth compressing. */
const TEXTS = ['.css', '.html', '.js', '.json', '.svg', '.wasm'];

/** Bytes. Shorter answers come in one packet either way. */
const LONG_ANSWER = 1000;

/** Where the build puts files whose names change with their content. */
const HASHED = '/assets/';

/** The best quality would save another eighth, and take forty times as long. */
const QUICK_BROTLI = { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } };

const compressors = {
  br: (content: Buffer) => promisify(brotliCompress)(content, QUICK_BROTLI),
  gzip: (content: Buffer) => promisify(gzip)(content),
};

/** Answers the game's requests, also those of a page that another local address serves. */
export async function answerGame(game: GameServer, request: IncomingMessage, response: ServerResponse): Promise<void> {
  if (!isWelcome(request)) return end(response, 403);
  const { origin } = request.headers;
  if (origin) {
    response.setHeader('Access-Control-Allow-Origin', origin);
    response.setHeader('Access-Control-Allow-Headers', 'Content-Type, Game-RoleId, Game-Session, Game-Requests');
    response.setHeader('Vary', 'Origin');
  }
  if (request.method === 'OPTIONS') return end(response, 204);

  const body = await readBody(request);
  if (!request.complete) return end(response, 400);
  const headers = request.headers as Record<string, string | undefined>;
  const answer = body === undefined ? tooLong : await game.answer({ path: pathOf(request), headers, body });
  const text = Buffer.from(answer.text);
  const encoding = text.length > LONG_ANSWER ? encodingFor(request) : undefined;
  const content = encoding ? await compressors[encoding](text) : text;
  if (encoding) response.setHeader('Content-Encoding', encoding);
  response.writeHead(answer.status, { 'Content-Type': 'application/json' }).end(content);
}

/** Serves a built page. Only files inside the folder are ever read. */
export async function answerPage(folder: string, request: IncomingMessage, response: ServerResponse): Promise<void> {
  if (!isWelcome(request)) return end(response, 403);
  const path = pathOf(request);
  const file = fileOf(folder, path);
  const content = file && (await readFile(file).catch(() => undefined));
  if (!content) return end(response, 404);

  response.setHeader('Content-Type', TYPES[extname(file)] ?? 'application/octet-stream');
  response.setHeader('Cache-Control', path.startsWith(HASHED) ? 'public, max-age=31536000, immutable' : 'no-cache');
  const encoding = TEXTS.includes(extname(file)) ? encodingFor(request) : undefined;
  if (encoding) response.setHeader('Content-Encoding', encoding);
  response.setHeader('Vary', 'Accept-Encoding');
  // The build has compressed scripts better than there is time for now.
  const prepared = encoding === 'br' && (await readFile(`${file}.br`).catch(() => undefined));
  response.end(prepared || (encoding ? await compressors[encoding](content) : content));
}

/** Whether a request came to this machine by one of its own names, from a page of its own or from no page. */
function isWelcome({ headers: { host, origin } }: IncomingMessage): boolean {
  return isLocal(host) && (!origin || (URL.canParse(origin) && isLocal(new URL(origin).host)));
}

function isLocal(host = ''): boolean {
  return LOOPBACK.includes(host.replace(/:\d+$/, ''));
}

function end(response: ServerResponse, status: number) {
  response.writeHead(status).end();
}

/** Not by `URL`, which takes "//" for the beginning of a host. */
function pathOf({ url = '/' }: IncomingMessage): string {
  return url.split(/[?#]/, 1)[0]!;
}

function fileOf(folder: string, path: string): string | undefined {
  try {
    const file = join(folder, normalize(decodeURIComponent(path === '/' ? '/index.html' : path)));
    return file.startsWith(join(folder, '/')) ? file : undefined;
  } catch {
    return undefined;
  }
}

function encodingFor({ headers }: IncomingMessage): 'br' | 'gzip' | undefined {
  const accepted = String(headers['accept-encoding']).split(/[,;\s]+/);
  return (['br', 'gzip'] as const).find((encoding) => accepted.includes(encoding));
}

const tooLong = { status: 200, text: JSON.stringify({ code: Code.NOT_VALID }) };

/** Undefined if it is too long, or if the client has gone meanwhile. */
async function readBody(request: IncomingMessage): Promise<string | undefined> {
  const chunks: Buffer[] = [];
  let size = 0;
  try {
    for await (const chunk of request) {
      size += chunk.length;
      if (size <= BODY_LIMIT) chunks.push(chunk);
    }
  } catch {
    return undefined;
  }
  return size <= BODY_LIMIT ? Buffer.concat(chunks).toString('utf8') : undefined;
}
