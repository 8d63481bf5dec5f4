/*
 * Opens one window with a mail from the server and one with a parcel made up here.
 */
import { I18n } from '@/game/common/i18n';
import { UIName } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import type { Openings } from '../windows';

export default {
  [UIName.MAIL_DETAILS]: async () => {
    const reply = await NetRequest.getInstance().reqGetMailList(I18n.getLanguage());
    // The list must hold at least one mail.
    return [reply!.mails[0]!, () => {}, () => {}];
  },
  [UIName.PARCEL_DETAIL]: () => [{ id: 2, readStatus: 1, getTime: 0 }, () => {}],
} satisfies Openings;
