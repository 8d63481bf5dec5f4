/*
 * Drives the net manager with made-up request objects and a hand-moved scheduler, to check what is
 * sent, what is logged, what a failure turns into and when the heartbeat beats. Each test starts
 * with a fresh framework and the same base address. The last test uses a request pool of its own.
 */
import { type HttpRequest, host } from '@engine/host';
import { scheduler } from '@engine/scheduler';
import { answerRequests } from '@engine/testing';
import { beforeEach, expect, test, vi } from 'vitest';
import { freshFramework } from '@/framework/testing';
import { XMLHttpRequestPool } from './xml-http-request-pool';

beforeEach(() => {
  // Spying again on a spied method gives the same spy, so the reset drops the calls that earlier
  // tests left.
  vi.spyOn(console, 'log')
    .mockReset()
    .mockImplementation(() => {});
  vi.spyOn(console, 'error')
    .mockReset()
    .mockImplementation(() => {});
  freshFramework();
  Zorv.netManager.init('http://gate');
});

test('a request carries the headers and a JSON body; credentials do not reach the log', async () => {
  const sent: unknown[] = [];
  host.createRequest = answerRequests(async (request) => {
    // A copy keeps what the request held when it was sent, whatever happens to the object
    // afterwards.
    sent.push({ ...request });
    return { status: 200, text: '{"code":0,"data":{"token":"secret"}}' };
  });
  Zorv.netManager.addHeader('Game-Session', 'old');
  Zorv.netManager.addHeader('Game-Session', 'new');
  const reply = await Zorv.netManager.request('/game/login', { third_token: 'secret', coins: 1 });
  expect(reply).toEqual({ code: 0, data: { token: 'secret' } });
  expect(sent).toEqual([
    {
      method: 'POST',
      address: 'http://gate/game/login',
      headers: { 'Content-Type': 'application/json;charset=UTF-8', 'Game-Session': 'new' },
      body: '{"third_token":"secret","coins":1}',
    },
  ]);
  expect(console.log).toHaveBeenCalledWith('[Http] >> http://gate/game/login', { third_token: '***', coins: 1 });
  // Covers the reply as well: its token is nested in `data`, reaches the caller intact and is
  // masked in the log only.
  expect(JSON.stringify(vi.mocked(console.log).mock.calls)).not.toContain('secret');
});

test.each([
  ['onerror', -2],
  ['ontimeout', -1],
] as const)('%s of the request is a reply with code 1', async (event, status) => {
  const request = { open() {}, setRequestHeader() {}, abort() {} } as Partial<HttpRequest> as HttpRequest;
  // Fires the event within `send` itself, which works because the handlers are assigned before
  // `send` is called.
  request.send = () => request[event]!.call(request as XMLHttpRequest, {} as ProgressEvent);
  host.createRequest = () => request;
  expect(await Zorv.netManager.request('/any', {})).toEqual({ code: 1 });
  expect(console.error).toHaveBeenCalledWith(expect.objectContaining({ status }));
  expect(request.timeout).toBe(500_000);
});

test('a heartbeat set again replaces the one before', () => {
  const [first, second] = [vi.fn(), vi.fn()];
  Zorv.netManager.setHeartbeat(first);
  scheduler.tick(40);
  Zorv.netManager.setHeartbeat(second);
  // 80 seconds after the first call, but only 40 after the second. The old heartbeat would have
  // beaten by now; the new one does so after 20 more.
  scheduler.tick(40);
  scheduler.tick(20);
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([0, 1]);
});

test('finished request objects are used again, up to the size of the pool', () => {
  host.createRequest = answerRequests(async () => ({ status: 200, text: '' }));
  const pool = new XMLHttpRequestPool(1);
  const [first, second] = [pool.get(), pool.get()];
  pool.put(first);
  // The pool of one is already full, so this object is dropped. The first `get` below empties the
  // pool and the next has to create an object.
  pool.put(second);
  expect(pool.get()).toBe(first);
  expect(pool.get()).not.toBe(second);
});
