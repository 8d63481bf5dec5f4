import type { NetHttpApi } from '@/game/common/vocabulary';
import type { Answer } from '@/game/net/api';

/** As the server sends it. Attachments are taken; a mail without any is read. */
export type Mail = Answer<NetHttpApi.MAIL>['mails'][number];

const DAY = 86_400;

export const hasAttachments = ({ affix }: Mail) => Array.isArray(affix);

export const isHandled = (mail: Mail) => (hasAttachments(mail) ? mail.reward_flag : mail.read_flag) === 1;

/** Days for which the mail is valid, from the day it was sent. */
export const daysValid = ({ expire_time, send_time }: Mail) => Math.max(0, Math.ceil((expire_time - send_time) / DAY));
