/*
 * Sends JSON and resolves to the parsed answer. `request` borrows an object from the pool and sets
 * it up, `send` turns its events into a promise, and `parse` reads the text; the object goes back
 * to the pool whether that worked or not. The base address, the headers and the pool are static
 * and so shared by all callers, which is why `initialize` has to come before the first `post`.
 */
import type { HttpRequest } from '@engine/host';
import { XMLHttpRequestPool } from './xml-http-request-pool';

export interface HttpOptions {
  /** In milliseconds. */
  timeout?: number;
  responseType?: XMLHttpRequestResponseType;
  /** For this request only. */
  headers?: Record<string, string>;
}

/** What a failed request rejects with. */
export interface HttpFailure {
  /**
   * -1 is a timeout, -2 a broken connection or a status outside 200 to 299, -3 a text that is not
   * JSON.
   */
  status: -1 | -2 | -3;
  /**
   * The HTTP status as a number if an answer came with a bad one, otherwise a short text.
   */
  statusText: string | number;
  message: string;
}

const POOL_SIZE = 10;
/**
 * Keys are compared exactly and at every depth. A new credential field has to be listed here or in
 * the lists below to stay out of the log.
 */
const SECRETS_OF_LOGIN = ['third_token', 'third_code', 'third_uid', 'extend', 'token'];
const REQUEST_SECRETS = [...SECRETS_OF_LOGIN, 'signature', 'encryptedData', 'iv'];
const REPLY_SECRETS = ['token', 'session', 'openId', 'payBody'];

/** JSON over HTTP, with headers that every request carries. */
export class HttpUtility {
  private static _baseUrl = '';
  /**
   * In milliseconds, so 500 seconds.
   */
  private static _timeout = 500_000;
  private static _headers = new Map<string, string>();
  private static _httpRequestPool = new XMLHttpRequestPool(POOL_SIZE);

  /** Starts without the headers of an earlier connection. */
  static initialize(baseUrl: string) {
    HttpUtility._baseUrl = baseUrl;
    HttpUtility._httpRequestPool = new XMLHttpRequestPool(POOL_SIZE);
    HttpUtility._headers = new Map([['Content-Type', 'application/json;charset=UTF-8']]);
  }

  static addHeader(name: string, value: string) {
    HttpUtility._headers.set(name, value);
  }

  static post(path: string, body: unknown, options?: HttpOptions) {
    return HttpUtility.request('POST', HttpUtility._baseUrl + path, body, options);
  }

  /** Resolves to the parsed reply, or rejects with an `HttpFailure`. */
  static async request(method: string, address: string, body: unknown, options: HttpOptions = {}): Promise<unknown> {
    const request = HttpUtility._httpRequestPool.get();
    try {
      // Has to come before the headers: `open` drops those of an earlier use, and a standard
      // request object refuses headers until it is open.
      request.open(method, address, true);
      request.timeout = options.timeout ?? HttpUtility._timeout;
      request.responseType = options.responseType ?? '';
      for (const [name, value] of HttpUtility._headers) request.setRequestHeader(name, value);
      for (const [name, value] of Object.entries(options.headers ?? {})) request.setRequestHeader(name, value);
      console.log(`[Http] >> ${address}`, masked(body, REQUEST_SECRETS));
      const reply = parse(address, await send(request, address, JSON.stringify(body)));
      console.log(`[Http] << ${address}`, masked(reply, REPLY_SECRETS));
      return reply;
    } finally {
      // `put` removes the handlers and aborts, so it must not run before the text has been read;
      // the `await` above sees to that.
      HttpUtility._httpRequestPool.put(request);
    }
  }
}

/** Resolves to the text of a reply with a status from 200 to 299. */
function send(request: HttpRequest, address: string, body: string) {
  return new Promise<string>((resolve, reject) => {
    const fail = (status: HttpFailure['status'], statusText: string | number, message: string) => {
      console.error(`[Http] ${message} ${address}`);
      reject({ status, statusText, message } satisfies HttpFailure);
    };
    // Also fires for answers such as 404, hence the check of the status. That one rejects with
    // status -2 and `statusText` 404.
    request.onload = () => {
      if (request.status >= 200 && request.status < 300) resolve(request.responseText);
      else fail(-2, request.status, 'A network error occurred.');
    };
    request.onerror = () => fail(-2, `Network Error ${request.status}`, 'A network error occurred.');
    request.ontimeout = () => fail(-1, `Timeout ${request.status}`, 'Request timed out');
    request.send(body);
  });
}

function parse(address: string, text: string): unknown {
  try {
    // An empty text throws too and ends as -3, while the text `null` is valid and resolves to
    // null.
    return JSON.parse(text);
  } catch {
    console.error(`[Http] Failed to parse response. ${address}`);
    throw { status: -3, statusText: 'Parse Error', message: 'Failed to parse response.' } satisfies HttpFailure;
  }
}

/** A copy for the log in which credentials cannot be read. */
function masked(value: unknown, secrets: readonly string[]): unknown {
  if (Array.isArray(value)) return value.map((item) => masked(item, secrets));
  if (!value || typeof value !== 'object') return value;
  // A listed key hides its whole value, even an object. `{data: {token: 'a', coins: 1}}` becomes
  // `{data: {token: '***', coins: 1}}`, and the original stays as it is for the caller.
  const hide = ([key, item]: [string, unknown]) => [key, secrets.includes(key) ? '***' : masked(item, secrets)];
  return Object.fromEntries(Object.entries(value).map(hide));
}
