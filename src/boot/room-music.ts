import { scheduler } from '@engine/scheduler';
import { GameSystem } from '@/framework/game-system';
import { UIManager } from '@/framework/ui/ui-manager';
import { ActivityId, EventType, RoomType } from '@/game/common/vocabulary';
import { ActivityModel } from '@/models/events/activity-model';
import { GameMapManager } from '@/world/map/game-map-manager';
import { CLOUD_SECONDS } from '@/world/map/transaction';

const MAIN_TRACK = 'bgm';

const rooms: Partial<Record<RoomType, string>> = {
  [RoomType.BBQ]: 'BGM_Barbecue',
  [RoomType.GARDEN]: 'BGM_Garden',
};

const seasons = [
  [ActivityId.Summer, 'BGM_Summer'],
  [ActivityId.NewYear, 'BGM_NewYear'],
  [ActivityId.Sakura, 'BGM_Sakura'],
] as const;

/** What the main track sounds like just now. '' until the player can play: a phone that opens the game has no time for songs. */
let tune = '';
/** By the truck the game's own song begins; then it takes turns with that of the season. */
let isSeasonNext = false;

/** Each room has a tune of its own, which plays as the main track. The song of the prologue goes on. */
export async function playTuneOfRoom() {
  tune = '';
  isSeasonNext = false;
  Zorv.audioManager.tuneOf = (track) => (track === MAIN_TRACK ? tune : track);
  const isOpen = GameSystem.get(GameMapManager).isOpen || next(EventType.CLOUDS_OPEN);
  await Promise.all([isOpen, next(UIManager.EVENT_SHOW)]);
  chooseTune();
  // The next song is worked out behind closed clouds, where nothing moves.
  Zorv.eventManager.on(EventType.CLOUDS_CLOSE, () => scheduler.after(CLOUD_SECONDS, chooseTune));
}

function next(event: EventType.CLOUDS_OPEN | typeof UIManager.EVENT_SHOW) {
  return new Promise<void>((resolve) => {
    const heard = () => {
      Zorv.eventManager.off(event, heard);
      resolve();
    };
    Zorv.eventManager.on(event, heard);
  });
}

function chooseTune() {
  tune = rooms[GameSystem.get(GameMapManager).gameMapType] ?? tuneOfYard();
  Zorv.audioManager.followTune();
}

function tuneOfYard() {
  const isShown = Zorv.modelManager.getModel(ActivityModel)?.activityBtnStateMap;
  const season = isSeasonNext && seasons.find(([id]) => isShown?.get(id));
  isSeasonNext = !isSeasonNext;
  return season ? season[1] : MAIN_TRACK;
}
