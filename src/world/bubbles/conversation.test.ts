/*
 * Checks who may speak and which line is chosen, on a clock that moves only when told to and with
 * random fixed at 0, which picks the first line still fresh. The expectations of a test build on
 * each other, as every remark that is granted uses up its line and starts a new pause.
 */
import { host } from '@engine/host';
import { SteppedClock } from '@engine/testing';
import { beforeEach, expect, test, vi } from 'vitest';
import { freshFramework } from '@/framework/testing';
import { RoomType } from '@/game/common/vocabulary';
import { Conversation } from './conversation';

const at = (x: number, gameMapType = RoomType.KITCHEN) => ({
  node: { toWorld: () => ({ x, y: 0 }) },
  gameMapType,
  removeBubble: () => {},
});
const remarks = ['SUNSET', 'SPOONS', 'SQUIRREL', 'SOUP'];

let clock: SteppedClock;
let conversation: Conversation;

beforeEach(() => {
  freshFramework();
  clock = new SteppedClock(1_000_000);
  host.clock = clock;
  vi.spyOn(host, 'random').mockReturnValue(0);
  conversation = new Conversation();
});

test('small talk lets neighbours finish, leaves a pause in its room and repeats nothing that is in the air', () => {
  const [anna, neighbour, stranger] = [at(0), at(300), at(900)];
  expect(conversation.chooseRemark(anna, remarks)).toBe('SUNSET');
  conversation.begin(anna);
  expect(conversation.chooseRemark(stranger, remarks)).toBeUndefined();
  expect(conversation.chooseRemark(at(2048, RoomType.BBQ), remarks)).toBe('SPOONS');
  clock.advance(3000);
  expect(conversation.chooseRemark(neighbour, remarks)).toBeUndefined();
  // A refusal for want of a fresh line starts no pause, so the same speaker succeeds at the same
  // moment with other lines.
  expect(conversation.chooseRemark(stranger, ['SUNSET'])).toBeUndefined();
  expect(conversation.chooseRemark(stranger, remarks)).toBe('SQUIRREL');

  clock.advance(3000);
  conversation.end(anna);
  expect(conversation.chooseRemark(neighbour, remarks)).toBe('SOUP');
});

test('who leaves gets a word in between those who chat; they wait until it is over', () => {
  const [cook, guest, friend] = [at(0), at(50), at(900)];
  expect(conversation.chooseRemark(cook, remarks)).toBe('SUNSET');
  conversation.begin(cook);
  clock.advance(2000);
  expect(conversation.chooseRemark(guest, ['GOODBYE'], true)).toBe('GOODBYE');
  expect(conversation.chooseRemark(friend, ['THANKS'], true)).toBeUndefined();
  // The farewell at 2000 ms has renewed the pause for remarks too, so at 4000 ms small talk still
  // waits, and at 5000 ms the next farewell may follow.
  clock.advance(2000);
  expect(conversation.chooseRemark(friend, remarks)).toBeUndefined();
  clock.advance(1000);
  expect(conversation.chooseRemark(friend, ['THANKS'], true)).toBe('THANKS');
});

test('nobody says again within five minutes what somebody has said, and nobody chats during a story', () => {
  const say = () => {
    clock.advance(3000);
    return conversation.chooseRemark(at(0), ['SUNSET', 'SPOONS']);
  };
  expect([say(), say(), say()]).toEqual(['SUNSET', 'SPOONS', undefined]);
  // SUNSET was said at 3000 ms and the clock now shows 300,000 after the start. The next call
  // comes at 303,000, when the line is fresh again, so only the story can be what prevents it.
  clock.advance(291_000);
  const isOpen = vi.fn().mockReturnValueOnce(true).mockReturnValue(false);
  Object.assign(Zorv, { uiManager: { isOpen } });
  expect(say()).toBeUndefined();
  expect(say()).toBe('SUNSET');
});
