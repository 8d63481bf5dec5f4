/*
 * Grows one flower at a time, with garden.growing as the only slot. Starting pays the items and
 * fills the slot, speeding up moves its readyAt closer, and collecting turns it into an owned
 * flower and empties it. A flowerId of 0 means that the slot is empty, and the routes check this
 * before they change anything.
 */
import { CostType } from '@/game/common/cost-type';
import { ItemId } from '@/game/common/vocabulary';
import { Code, demand } from '../refusal';
import { act, ask, type Routes } from '../routes';
import { integer, whole } from '../shapes';
import { growingRecord } from './garden-record';
import { costType, watchVideo } from './payment';
import { config } from './tuning';

const VIDEO_COOLDOWN = 300;

/** The room in which new kinds of flowers are grown, one at a time. */
export const growingRoomRoutes: Routes = {
  '/gardenV2/getCultivationRoomInfo': ask({ tag: integer }, (turn, { tag }) => ({
    tag,
    cultivationRoomInfo: growingRecord(turn),
  })),

  '/gardenV2/cultivateFlowerSeed': act({ flowerSeedId: whole }, (turn, { flowerSeedId }) => {
    const { garden } = turn.player;
    demand(garden.growing.flowerId === 0 && garden.cultivable.includes(flowerSeedId));
    const { NeedItem, PrepareTime } = turn.row('GardenV2Flower', flowerSeedId);
    for (const [item, nums] of NeedItem) turn.take(item, nums);
    garden.growing = { flowerId: flowerSeedId, readyAt: turn.now + PrepareTime, videoAt: 0 };
    return { cultivationRoomInfo: growingRecord(turn) };
  }),

  '/gardenV2/speedUpCultivateFlower': act({ costType }, (turn, { costType }) => {
    const { growing } = turn.player.garden;
    const { remainCultivateTime, adCultivateCooldown } = growingRecord(turn);
    demand(growing.flowerId > 0 && remainCultivateTime > 0);
    const [byVideo, byGem] = config(turn, 'GrowingSpeedup').ParamNumArrs;
    if (costType === CostType.GEMS) {
      // Every begun unit costs a whole gem: at 60 per gem, a remainder of 90 costs 2.
      turn.take(ItemId.GEM, Math.ceil(remainCultivateTime / (byGem?.[1] ?? 60)));
      growing.readyAt = turn.now;
    } else {
      demand(adCultivateCooldown === 0, Code.NOT_OPEN);
      watchVideo(turn, costType);
      // This may put readyAt into the past, which collecting accepts, as it only asks that the
      // moment has come.
      growing.readyAt -= byVideo?.[1] ?? 0;
      growing.videoAt = turn.now + VIDEO_COOLDOWN;
    }
    return { cultivationRoomInfo: growingRecord(turn) };
  }),

  '/gardenV2/collectFlowerSeed': act({}, (turn) => {
    const { garden } = turn.player;
    const { flowerId, readyAt } = garden.growing;
    demand(flowerId > 0 && readyAt <= turn.now, Code.NOTHING);
    garden.flowers.push(flowerId);
    // Taken off the list, the flower can't be started again, so it is not pushed twice from here.
    garden.cultivable = garden.cultivable.filter((id) => id !== flowerId);
    garden.growing = { flowerId: 0, readyAt: 0, videoAt: 0 };
    return { cultivationRoomInfo: growingRecord(turn) };
  }),
};
