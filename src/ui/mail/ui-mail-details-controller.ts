/*
 * Holds the opened mail and claims its attachments. A mail without attachments is reported as read
 * as soon as it is shown; one with attachments waits for the `get` event. A successful claim sets
 * the flag on the mail before the mailbox is told, because the mailbox sorts by that flag.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { ItemType, ShopType } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { oneAtATime } from '@/services/one-at-a-time';
import type { Mail } from './mail';

type OnMail = (id: number) => void;

/** One mail, whose attachments can be taken once. */
export class UIMailDetailsController extends UIViewModel {
  mailInfo: Mail | null = null;
  private onTaken: OnMail | null = null;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [{ eventType: 'get', handler: this.onGetClicked }];
  }

  /** The mailbox says how a mail is marked as read, and wants to know when the attachments are taken. */
  override onShow(mail: Mail, read: OnMail, onTaken: OnMail) {
    this.mailInfo = mail;
    this.onTaken = onTaken;
    if (!mail.affix?.length && !mail.read_flag) read(mail.id);
  }

  private async onGetClicked() {
    const mail = this.mailInfo!;
    // Two quick taps send one request. Without a reply the mail stays as it was.
    const reply = await this.once(() => NetRequest.getInstance().reqRewardMail(mail.id));
    if (!reply) return;
    mail.reward_flag = 1;
    // Assigning the same mail again makes the window redraw it with its new flag. If another mail
    // was opened during the request, that one stays.
    if (this.mailInfo === mail) this.mailInfo = mail;
    this.onTaken?.(mail.id);
    void Utils.showRewards(reply.rewardChangeInfo);
    const cards = reply.rewardChangeInfo?.rewards?.filter(({ id }) => Utils.getItemTypeById(id) === ItemType.SHOP_VIP);
    if (cards?.length) void NetRequest.getInstance().reqShopSync(ShopType.VIP);
  }
}
