import { I18n } from '@/game/common/i18n';
import { messages } from '@/game/widgets/messages';
import type { PetInfo } from '@/models/pets/pet-info';

const MOST_CHARACTERS = 7;

/** Name given by the player, or else the usual one. */
export const nameOf = ({ name, config }: PetInfo) => name || I18n.t(config.Name);

/** Tells the player if it is not. Only Chinese characters count. */
export function isShortEnough(name: string) {
  const isShort = (name.match(/[\u4e00-\u9fa5]/g)?.length ?? 0) <= MOST_CHARACTERS;
  if (!isShort) messages.toast(I18n.t('KEY_UI_024'));
  return isShort;
}
