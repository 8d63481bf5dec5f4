import { BaseModel } from '@/framework/base-model';

/** Holds nothing: mails are shown as the server sends them. */
export class MailModel extends BaseModel {}
