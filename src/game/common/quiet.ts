import { host } from '@engine/host';

/** What can stay away for the rest of the day. The values are the keys under which devices remember it. */
export enum Quiet {
  EASY_FLOWER = 'SECOND_CONFIRMATION',
  GEM_PASS = 'GemPassTomorrow3AMTimestamp',
  GEMS_FOR_LUCKY_COINS = 'LUCKY_COIN',
  GEMS_FOR_MATERIAL = 'DIAMOND_CONSUMPTION',
  LOST_RESUMES = 'RESUME_REFRESH',
  SAKURA = 'SakuraTomorrow3AMTimestamp',
  SAKURA_PASS = 'SakuraPassTomorrow3AMTimestamp',
  SUMMER = 'Tomorrow3AMTimestamp',
  SUMMER_PASS = 'PassTomorrow3AMTimestamp',
  SUPER_GIFT = 'SuperGiftTomorrow3AM',
  THREE_DAY_GIFT = '3DAY_GIFT',
  VIDEO_CARD = 'ADS_TISP',
  WAREHOUSE = 'WarehouseTomorrow3AM',
}

/** The day ends at three in the morning. With `false`, it comes again at once. */
export function keepQuiet(about: Quiet, isQuiet = true) {
  if (isQuiet) Zorv.storage.set(about, Zorv.Utility.getTomorrow3AM().getTime());
  else Zorv.storage.delete(about);
}

export const isQuiet = (about: Quiet) => host.clock.now() <= (Zorv.storage.get(about) ?? 0);
