import { host } from '@engine/host';

/** What can stay away for the rest of the day. The values are the keys under which devices remember it. */
export enum Quiet {
  VIDEO_CARD = 'ADS_TISP',
  GEM_PASS = 'GemPassTomorrow3AMTimestamp',
  THREE_DAY_GIFT = '3DAY_GIFT',
  SUPER_GIFT = 'SuperGiftTomorrow3AM',
  SUMMER = 'Tomorrow3AMTimestamp',
  SUMMER_PASS = 'PassTomorrow3AMTimestamp',
  SAKURA = 'SakuraTomorrow3AMTimestamp',
  SAKURA_PASS = 'SakuraPassTomorrow3AMTimestamp',
  EASY_FLOWER = 'SECOND_CONFIRMATION',
  GEMS_FOR_MATERIAL = 'DIAMOND_CONSUMPTION',
  GEMS_FOR_LUCKY_COINS = 'LUCKY_COIN',
  LOST_RESUMES = 'RESUME_REFRESH',
  WAREHOUSE = 'WarehouseTomorrow3AM',
}

/** The day ends at three in the morning. With `false`, it comes again at once. */
export function keepQuiet(about: Quiet, isQuiet = true) {
  if (isQuiet) Zorv.storage.set(about, Zorv.Utility.getTomorrow3AM().getTime());
  else Zorv.storage.delete(about);
}

export const isQuiet = (about: Quiet) => host.clock.now() <= (Zorv.storage.get(about) ?? 0);
