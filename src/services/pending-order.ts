import { host } from '@engine/host';

export enum PaymentOrderStatus {
  /** Waiting for the platform. */
  PAYING = 1,
  /** The platform has the money, the player not yet the goods. */
  PAID = 2,
}

/** The order under way. The device remembers one, so that the next start can finish it. */
export interface PendingOrderRecord {
  id: string;
  status: PaymentOrderStatus;
}

const STORED_AS = 'order_info';

export function readLocalOrderId(): PendingOrderRecord | null {
  try {
    return JSON.parse(host.storage.getItem(STORED_AS) ?? 'null');
  } catch {
    console.log('readLocalOrderId error');
    return null;
  }
}

export function saveLocalOrderId(record: PendingOrderRecord) {
  host.storage.setItem(STORED_AS, JSON.stringify(record));
}

export function clearLocalOrderId() {
  host.storage.removeItem(STORED_AS);
}
