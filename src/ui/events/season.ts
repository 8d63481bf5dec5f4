import { Quiet } from '@/game/common/quiet';
import { ActivityId, EventType, UIName } from '@/game/common/vocabulary';

/** The events that have a window of their own kind each, but the same functions. */
export type Season = ActivityId.Summer | ActivityId.Sakura;

interface SeasonWindows {
  main: UIName.MAIN_SUMMER | UIName.SAKURA;
  details: UIName.ENTRY_DETAILS | UIName.ENTRY_SAKURA_DETAILS;
  pass: UIName.SUMMER_PASS_DETAIL | UIName.SAKURA_PASS_DETAIL;
  passLevels: UIName.SUMMER_PASS_BUY_EXP | UIName.SAKURA_PASS_BUY_EXP;
  /** Shows the tab of the main window that it names. */
  switchTab: EventType.SWITCH_SUMMER_MIN_GAME | EventType.SWITCH_SAKURA_MIN_GAME;
  /** Its invitation and the offer of its pass come by themselves, unless they are to be quiet. */
  invitation: Quiet;
  passOffer: Quiet;
}

export const seasons: Readonly<Record<Season, SeasonWindows>> = {
  [ActivityId.Summer]: {
    main: UIName.MAIN_SUMMER,
    details: UIName.ENTRY_DETAILS,
    pass: UIName.SUMMER_PASS_DETAIL,
    passLevels: UIName.SUMMER_PASS_BUY_EXP,
    switchTab: EventType.SWITCH_SUMMER_MIN_GAME,
    invitation: Quiet.SUMMER,
    passOffer: Quiet.SUMMER_PASS,
  },
  [ActivityId.Sakura]: {
    main: UIName.SAKURA,
    details: UIName.ENTRY_SAKURA_DETAILS,
    pass: UIName.SAKURA_PASS_DETAIL,
    passLevels: UIName.SAKURA_PASS_BUY_EXP,
    switchTab: EventType.SWITCH_SAKURA_MIN_GAME,
    invitation: Quiet.SAKURA,
    passOffer: Quiet.SAKURA_PASS,
  },
};
