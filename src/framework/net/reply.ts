/** A server reply. `code` 0 is success; everything else is the payload of the path that was asked. */
export interface Reply {
  code?: number;
  // biome-ignore lint/suspicious/noExplicitAny: each path has a payload of its own, which only its readers know
  [field: string]: any;
}
