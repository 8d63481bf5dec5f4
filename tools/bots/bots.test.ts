/*
 * Plays the mini-games with seeded bots and checks what tables and server rules must guarantee
 * together. The surf tests go through every event's stages, while the last test plays the research
 * board and the merge grid with each kind of player. All share the same 25 seeds, so a failing
 * game can be repeated exactly.
 */
import { deal } from '@server/rules/research';
import { mostShells } from '@server/rules/surf';
import { expect, test } from 'vitest';
import events from '../../assets/configs_bundle/NewEventGame.json';
import { players as boardPlayers, play as playBoard } from './chessboard';
import { mergeGame } from './games';
import { players as mergePlayers, play as playMerge } from './merge';
import { run, players as surfers, tightest } from './surf';

const seeds = Array.from({ length: 25 }, (_, index) => index + 1);

test('every gap between the obstacles of the surf run leads to the next one in time', () => {
  for (const { LevelStages } of events) {
    for (const seed of seeds)
      expect(tightest(LevelStages, seed)).toMatchObject({ room: expect.toSatisfy((room) => room > 0.1) });
  }
});

test('the server believes every honest surf run', () => {
  for (const { LevelStages } of events) {
    for (const seed of seeds) {
      const { seconds, shells } = run(LevelStages, surfers.good, seed, { revives: true });
      expect(shells).toBeLessThanOrEqual(mostShells(LevelStages, Math.floor(seconds)));
    }
  }
});

test('no research board and no merge grid gets stuck, however they are played', () => {
  for (const seed of seeds) {
    // Needs no expectation: the board game throws when no move is left, whereas the merge game
    // counts it in `stuck`.
    for (const player of Object.values(boardPlayers)) playBoard(deal, player, seed, 200);
    for (const player of Object.values(mergePlayers)) expect(playMerge(mergeGame(), player, seed).stuck).toBe(0);
  }
});
