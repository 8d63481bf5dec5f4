/*
 * Adds up earnings for time away in `player.offline`, as seconds and as the coins they are worth,
 * until the player collects them, perhaps multiplied. The time away is measured from
 * `player.seen`, so `accrueOffline` has to run before `seen` is moved to now.
 */
import { ItemId } from '@/game/common/vocabulary';
import { StatType } from '@/models/skills/stat-type';
import { Code, demand } from '../refusal';
import { act, ask, type Routes } from '../routes';
import type { Turn } from '../turn';
import { isCardRunning } from './cards';
import { costType, doubled } from './payment';
import { Gain, gainOfPacks } from './scores';
import { throughStat } from './stats';
import { config } from './tuning';

const MINUTE = 60;
const HOUR = 3600;

/** Adds what the restaurant earned since the player was last seen. It waits until it is collected. Who is back at once gets nothing. */
export function accrueOffline(turn: Turn): void {
  const { player, tables, now } = turn;
  if (now - player.seen < config(turn, 'Offline_Money_time').ParamNum) return;
  const { offline, level } = player;
  const row = tables.get('Restaurant', level);
  if (!row) return;
  // The limit covers all time not yet collected, not one absence. With 120 minutes from the level,
  // 3600 seconds from cards and 9000 seconds waiting, 1800 more can count.
  const limit = Math.max(0, row.OfflineProfitDuration * MINUTE + cardSeconds(turn) - offline.time);
  const away = Math.min(Math.max(0, now - player.seen), limit);
  const earned = throughStat(turn, StatType.OfflineRevenue, (row.AdvertisingCoins * row.RefreshCostumerTimer) / 100);
  const perHour = earned + gainOfPacks(player, tables, Gain.COINS_AN_HOUR);
  offline.time += away;
  // Worked out anew from the whole waiting time, so a better rate also raises what was earned
  // before: 200 an hour for 5400 seconds makes 300.
  offline.revenue = Math.floor((perHour * offline.time) / HOUR);
}

/** Cards that still run lengthen the time for which the restaurant earns. */
function cardSeconds(turn: Turn) {
  const cards = turn.tables.list('ShopVip').filter(({ ID }) => isCardRunning(turn, ID));
  return cards.reduce((sum, { OfflineTime }) => sum + OfflineTime, 0);
}

const waiting = ({ player }: Turn) => ({ offlineRevenue: player.offline.revenue, offlineTime: player.offline.time });

export const offlineRevenueRoutes: Routes = {
  '/user/getOfflineRevenueData': ask({}, waiting),

  '/user/offlineRevenueCollect': act({ costType }, (turn, { costType }) => {
    const { offline } = turn.player;
    demand(offline.revenue > 0, Code.NOTHING);
    const times = doubled(turn, costType, config(turn, 'OfflineIncomeDiamond').ParamNumArr[0]);
    turn.give(ItemId.COIN, offline.revenue * times);
    // Clearing the time as well frees the whole limit for the next absence.
    turn.player.offline = { revenue: 0, time: 0 };
    return {};
  }),
};
