/*
 * Follows the looping song from the start of the game to a change of room, with real playback
 * replaced by a list of names.
 */
import { AudioSource, Sound } from '@engine/audio';
import { game } from '@engine/game';
import { addBundle } from '@engine/testing';
import { expect, test, vi } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { GameSystem } from '@/framework/game-system';
import { UIManager } from '@/framework/ui/ui-manager';
import { EventType, RoomType } from '@/game/common/vocabulary';
import { GameMapManager } from '@/world/map/game-map-manager';
import { playTuneOfRoom } from './room-music';

test('no song is worked out before the player can play, nor while clouds move', async () => {
  freshGame();
  const sound = () => new Sound(1, []);
  addBundle('sounds_bundle', { bgm: sound(), BGM_Garden: sound() });
  const played: string[] = [];
  vi.spyOn(AudioSource.prototype, 'loop').mockImplementation((music) => void played.push(music.name));
  const room = vi.spyOn(GameSystem.get(GameMapManager), 'gameMapType', 'get').mockReturnValue(RoomType.KITCHEN);
  const { audioManager, eventManager } = Zorv;

  // Not awaited, since it goes on only after the two events that are emitted further down.
  void playTuneOfRoom();
  audioManager.pushBGM('bgm', 1);
  eventManager.emit(UIManager.EVENT_SHOW, 'Main');
  await game.run(1);
  // The window has been shown, but the clouds have not opened, so the tune is still ''.
  expect(played).toEqual([]);
  eventManager.emit(EventType.CLOUDS_OPEN, RoomType.KITCHEN);
  await game.run(0.1);
  // The kitchen has no entry in `rooms`, and the first turn there goes to the main track.
  expect(played).toEqual(['bgm']);

  room.mockReturnValue(RoomType.GARDEN);
  eventManager.emit(EventType.CLOUDS_CLOSE);
  await game.run(0.3);
  // The choice comes CLOUD_SECONDS after the clouds begin to close, which has to lie between 0.3
  // and 0.6.
  expect(played).toEqual(['bgm']);
  await game.run(0.3);
  expect(played).toEqual(['bgm', 'BGM_Garden']);
});
