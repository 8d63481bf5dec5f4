/** What a special visitor is doing. Unlike others it does not tell its node. */
export enum NpcStateType {
  IDLE = 500,
  STROLL = 501,
  HIT = 502,
  COLLISION = 503,
  LEAVE = 504,
}
