import { host } from '@engine/host';
import type { ShopType } from '@/game/common/vocabulary';

export enum PaymentOrderStatus {
  /** Waiting for the platform. */
  PAYING = 1,
  /** The platform has the money, and the revenue report knows of it. The player has not yet the goods. */
  PAID = 2,
}

interface OrderedGoods {
  type: ShopType;
  id: number;
  /** In yuan. */
  amount: number;
}

/** An order for real money whose goods have not come yet. */
export interface PendingOrderRecord {
  id: string;
  status: PaymentOrderStatus;
  /** The player who ordered. Missing in records of earlier versions, like `goods`. */
  roleId?: number;
  goods?: OrderedGoods;
  /** Device time in milliseconds. Nobody knows whether it is paid, and until then the server is asked. */
  unclearUntil?: number;
}

/** The order under way. */
const STORED_AS = 'order_info';
/** Orders that another one has taken the place of, and those that the server could not deliver at once. */
const OTHERS_STORED_AS = 'orders_left';
/** The last orders whose goods have come. */
const SETTLED_STORED_AS = 'orders_settled';
const MOST_SETTLED = 10;

export function readLocalOrderId(): PendingOrderRecord | null {
  return read(STORED_AS);
}

/** Whether the device has kept the order. One that was under way before is put aside. */
export function saveLocalOrderId(record: PendingOrderRecord) {
  const former = readLocalOrderId();
  if (former && former.id !== record.id) putAside(former);
  return write(STORED_AS, record);
}

export function clearLocalOrderId() {
  host.storage.removeItem(STORED_AS);
}

/** The device keeps the order until it is forgotten, beside any other. */
export function putAside(record: PendingOrderRecord) {
  forgetOrder(record.id);
  write(OTHERS_STORED_AS, [...readOthers(), record]);
}

export function ordersAside(roleId: number) {
  return readOthers().filter((order) => order.roleId === roleId);
}

export function recordOf(id: string) {
  return [readLocalOrderId(), ...readOthers()].find((order) => order?.id === id);
}

export function forgetOrder(id: string) {
  if (readLocalOrderId()?.id === id) clearLocalOrderId();
  const others = readOthers().filter((order) => order.id !== id);
  if (others.length) write(OTHERS_STORED_AS, others);
  else host.storage.removeItem(OTHERS_STORED_AS);
}

/** Its goods are there. Another page of the game may still wait for them. */
export function settleOrder(id: string) {
  forgetOrder(id);
  write(SETTLED_STORED_AS, [id, ...readSettled()].slice(0, MOST_SETTLED));
}

export const isSettled = (id: string) => readSettled().includes(id);

function readSettled(): string[] {
  return read(SETTLED_STORED_AS) ?? [];
}

function readOthers(): PendingOrderRecord[] {
  return read(OTHERS_STORED_AS) ?? [];
}

function read(key: string) {
  try {
    return JSON.parse(host.storage.getItem(key) ?? 'null');
  } catch {
    console.log('readLocalOrderId error');
    return null;
  }
}

const write = (key: string, value: object) => host.storage.setItem(key, JSON.stringify(value));
