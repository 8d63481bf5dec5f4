import { ActivityId, EventType, RoomType } from '@/game/common/vocabulary';
import { ActivityModel } from '@/models/events/activity-model';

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

/** What the main track sounds like just now. */
let tune = MAIN_TRACK;
/** By the truck the game's own song begins; then it takes turns with that of the season. */
let isSeasonNext = false;

/** Each room has a tune of its own, which plays as the main track. */
export function playTuneOfRoom() {
  Zorv.audioManager.tuneOf = (track) => (track === MAIN_TRACK ? tune : track);
  Zorv.eventManager.on(EventType.CLOUDS_OPEN, onRoomShown);
}

function onRoomShown(room: RoomType) {
  tune = rooms[room] ?? tuneOfYard();
  Zorv.audioManager.followTune();
}

function tuneOfYard() {
  const isShown = Zorv.modelManager.getModel(ActivityModel)?.activityBtnStateMap;
  const season = isSeasonNext && seasons.find(([id]) => isShown?.get(id));
  isSeasonNext = !isSeasonNext;
  return season ? season[1] : MAIN_TRACK;
}
