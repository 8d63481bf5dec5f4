import type { NodeTouch } from '@engine/touch';
import type { UIObject } from '@uikit';
import { UIName } from '@/game/common/vocabulary';

/** The page of the collection book with the postcards. */
const TRAVEL_JOURNAL = 1;

const leadsOn = (sound: string, open: () => void) => () => (_button: UIObject, touch: NodeTouch) => {
  touch.stop();
  void Zorv.audioManager.playOneShot(sound);
  open();
};

/** What the windows of a trip have in common: both stay open below. */
export const toJournal = leadsOn('Prompt@Paper', () => void Zorv.uiManager.show(UIName.ILLUSTRATION, TRAVEL_JOURNAL));
export const toTravelShop = leadsOn('Shop@Welcome', () => void Zorv.uiManager.show(UIName.TRAVEL_SHOP));
