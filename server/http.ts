import { existsSync, statSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, normalize } from 'node:path';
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

/** Answers the game's requests, also those of a page that another local address serves. */
export async function answerGame(game: GameServer, request: IncomingMessage, response: ServerResponse): Promise<void> {
  const { origin } = request.headers;
  if (origin && URL.canParse(origin) && isLocal(new URL(origin).host)) {
    response.setHeader('Access-Control-Allow-Origin', origin);
    response.setHeader('Access-Control-Allow-Headers', 'Content-Type, Game-RoleId, Game-Session');
    response.setHeader('Vary', 'Origin');
  }
  if (request.method === 'OPTIONS') {
    response.writeHead(204).end();
    return;
  }
  const body = await readBody(request);
  const path = new URL(request.url ?? '/', 'http://game').pathname;
  const headers = request.headers as Record<string, string | undefined>;
  const answer = body === undefined ? refused : await game.answer({ path, headers, body });
  response.writeHead(answer.status, { 'Content-Type': 'application/json' }).end(answer.text);
}

/** Serves a built page. Only files inside the folder are ever read. */
export async function answerPage(folder: string, request: IncomingMessage, response: ServerResponse): Promise<void> {
  const file = fileOf(folder, new URL(request.url ?? '/', 'http://game').pathname);
  if (!file?.startsWith(join(folder, '/')) || !existsSync(file) || !statSync(file).isFile()) {
    response.writeHead(404).end();
    return;
  }
  const content = await readFile(file);
  response.writeHead(200, { 'Content-Type': TYPES[extname(file)] ?? 'application/octet-stream' }).end(content);
}

function fileOf(folder: string, path: string) {
  try {
    return join(folder, normalize(decodeURIComponent(path === '/' ? '/index.html' : path)));
  } catch {
    return undefined;
  }
}

/** Whether a request came to this machine by one of its own names, and not through a name that somebody else controls. */
export function isLocal(host = ''): boolean {
  return LOOPBACK.includes(host.replace(/:\d+$/, ''));
}

const refused = { status: 200, text: JSON.stringify({ code: Code.NOT_VALID }) };

async function readBody(request: IncomingMessage): Promise<string | undefined> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request) {
    size += chunk.length;
    if (size <= BODY_LIMIT) chunks.push(chunk);
  }
  return size <= BODY_LIMIT ? Buffer.concat(chunks).toString('utf8') : undefined;
}
