import { UIViewModel } from '@/framework/ui/ui-view-model';
import { I18n } from '@/game/common/i18n';
import { type NetHttpApi, RedDotNames } from '@/game/common/vocabulary';
import type { Answer } from '@/game/net/api';
import { NetRequest } from '@/game/net/net-request';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';

type Notice = Answer<NetHttpApi.GET_NOTICE>['notices'][number];

/** Red dots in the order of the tabs; the server counts from 1. */
const redDots = [
  RedDotNames.MENU_NOTICE_OFFICIAL,
  RedDotNames.MENU_NOTICE_UPDATE,
  RedDotNames.MENU_NOTICE_ACTIVITY,
] as const;
const UPDATE = 2;

const isNew = (kind: number) => RedDotManager.getInstance().getNode(redDots[kind - 1]!)?.status ?? false;

/** What the makers of the game have to tell: the newest notice of each kind. */
export class UINoticeController extends UIViewModel {
  noticeTypes: readonly number[] = [];
  noticeType = 0;
  notice: Notice | null = null;
  private newest = new Map<number, Notice>();

  override listNotificationInterests() {
    return [{ eventType: 'changed', handler: (tab: number) => this.showNotice(tab + 1) }];
  }

  override async onShow() {
    const reply = await NetRequest.getInstance().reqNoticeList(I18n.getLanguage());
    if (!reply || !this.view) return;
    const notices = reply.notices ?? [];
    // Whoever opens them himself has them not announced again at the next start.
    Zorv.storage.set('notices', JSON.stringify(notices));
    this.newest = newestByKind(notices);
    const kinds = [...this.newest.keys()].sort();
    this.noticeTypes = kinds;
    const first = kinds.find(isNew) ?? (this.newest.has(UPDATE) ? UPDATE : kinds[0]);
    if (first) this.showNotice(first);
  }

  override onClose() {
    this.noticeTypes = [];
    this.noticeType = 0;
    this.notice = null;
  }

  private showNotice(kind: number) {
    this.noticeType = kind;
    this.notice = this.newest.get(kind) ?? null;
    if (isNew(kind)) void lookAt(kind);
  }
}

function newestByKind(notices: readonly Notice[]) {
  const newest = new Map<number, Notice>();
  for (const notice of notices) {
    const known = newest.get(notice.type);
    if (!known || notice.send_time > known.send_time) newest.set(notice.type, notice);
  }
  return newest;
}

/** The menu shows a dot until all kinds have been looked at. */
async function lookAt(kind: number) {
  if (!(await NetRequest.getInstance().lookAtNotice(kind))) return;
  const dots = RedDotManager.getInstance();
  dots.setStatus(redDots[kind - 1]!, false);
  dots.setStatus(RedDotNames.MENU_NOTICE, [1, 2, 3].some(isNew));
}
