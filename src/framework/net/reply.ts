/** A server reply. `code` 0 is success; everything else is the payload of the path that was asked. */
export interface Reply {
  code?: number;
  statusText?: string;
}
