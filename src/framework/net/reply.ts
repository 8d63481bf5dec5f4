/** A server reply. `code` 0 is success; everything else is the payload of the path that was asked. */
export interface Reply {
  code?: number;
  statusText?: string;
  /** Answers that the server made before this one and that may still be on their way. Only some servers bring them. */
  earlier?: EarlierAnswer[];
}

/** `request` is the number under which the game sent the request. */
export interface EarlierAnswer {
  request: number;
  reply: Reply;
}
