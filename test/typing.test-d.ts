import { act, ask, type Routes } from '@server/routes';
import { whole } from '@server/shapes';
import type { IEventHandler } from '@/framework/event-manager';
import { queued } from '@/framework/ui/ui-manager';
import type { NotificationInterest } from '@/framework/world/entity';
import { EventType, ItemType, NetHttpApi, type RoomType, UIName } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import type { NetRequest } from '@/game/net/net-request';

/*
 * Only the compiler reads this file. It says so when one of the marked lines is no longer a mistake.
 */

const point = { x: 1, y: 2 };
const onRoom = (_room: RoomType) => {};

export function events() {
  const { eventManager } = Zorv;
  eventManager.emit(EventType.OFFLINE_REVENUE_COLLECT, 0, point);
  // @ts-expect-error shifted arguments
  eventManager.emit(EventType.OFFLINE_REVENUE_COLLECT, point, 0);
  // @ts-expect-error a missing argument
  eventManager.emit(EventType.BAG_UPDATE);

  eventManager.on(EventType.CLOUDS_OPEN, onRoom);
  // @ts-expect-error the argument of another event
  eventManager.on(EventType.BAG_UPDATE, onRoom);
  // @ts-expect-error an event that has no row yet
  eventManager.on(EventType.FURNITURE_REMOVE, onRoom);
  // @ts-expect-error a misspelt member
  eventManager.on(EventType.BAG_UPDATE, ([item]) => item?.num);
}

export const systemRows: IEventHandler[] = [
  { eventType: EventType.CLOUDS_OPEN, callback: onRoom },
  // @ts-expect-error the argument of another event
  { eventType: EventType.TASK_UPDATE, callback: onRoom },
];

export const entityRows: NotificationInterest[] = [
  { eventType: EventType.CLOUDS_OPEN, handler: onRoom },
  // @ts-expect-error the argument of another event
  { eventType: EventType.TASK_UPDATE, handler: onRoom },
];

export const windows = [
  queued(UIName.ITEM_DETAILS, 1, ItemType.ITEM, undefined, 2),
  // @ts-expect-error shifted arguments
  queued(UIName.ITEM_DETAILS, 1, ItemType.ITEM, 2),
  // @ts-expect-error a missing argument
  queued(UIName.REWARDS),
];

export const replies: ReplyHandlers = {
  [NetHttpApi.GET_BAG]: ({ bagList }) => bagList[0]?.nums,
  // @ts-expect-error a misspelt member
  [NetHttpApi.HIRE_STAFF]: ({ employeInfo }) => employeInfo,
  // @ts-expect-error a member of another path's reply
  [NetHttpApi.STAFF_DISMISS]: ({ employeeInfo }) => employeeInfo,
};

export async function callers(net: NetRequest) {
  const reply = await net.reqGetBag();
  // @ts-expect-error a misspelt member
  return reply?.bagList ?? reply?.baglist;
}

export const rules: Routes = {
  '/mail/list': ask({}, () => ({ mails: [] })),
  // @ts-expect-error a misspelt member of the reply
  '/share/getLetterInfo': ask({}, () => ({ letters: [] })),
  // @ts-expect-error a member that the game does not send
  '/share/getLetterReward': act({ letterId: whole }, () => ({})),
};

// @ts-expect-error a misspelt path
export const misspelt: Routes = { '/mail/lists': ask({}, () => ({ mails: [] })) };
