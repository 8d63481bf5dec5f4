import { host } from '@engine/host';
import { SteppedClock } from '@engine/testing';
import { expect, test, vi } from 'vitest';
import { freshFramework } from '@/framework/testing';
import { Conversation } from './conversation';

const at = (x: number) => ({ node: { toWorld: () => ({ x, y: 0 }) } });

test('small talk lets neighbours finish, leaves a pause and repeats nothing that is in the air', () => {
  freshFramework();
  const clock = new SteppedClock(1_000_000);
  host.clock = clock;
  vi.spyOn(host, 'random').mockReturnValue(0);
  const conversation = new Conversation();
  const [anna, neighbour, stranger] = [at(0), at(300), at(900)];
  const remarks = ['SUNSET', 'SPOONS'];

  expect(conversation.chooseRemark(anna, remarks)).toBe('SUNSET');
  conversation.begin(anna, 'SUNSET');
  expect(conversation.chooseRemark(stranger, remarks)).toBeUndefined();
  clock.advance(3000);
  expect(conversation.chooseRemark(neighbour, remarks)).toBeUndefined();
  expect(conversation.chooseRemark(stranger, ['SUNSET'])).toBeUndefined();
  expect(conversation.chooseRemark(stranger, remarks)).toBe('SPOONS');

  clock.advance(3000);
  conversation.end(anna);
  expect(conversation.chooseRemark(neighbour, remarks)).toBe('SUNSET');
});
