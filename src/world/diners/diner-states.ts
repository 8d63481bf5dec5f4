/** What a diner of the dining car is doing, as its node's `state` tells. */
export enum DinerStateType {
  Idle = 400,
  Queue = 401,
  WaitingOrder = 402,
  WaitingEat = 403,
  Eating = 404,
  Leave = 405,
}

/** States of the teams at the barbecue. */
export enum DinerTeamStateType {
  Idle = 500,
  Queue = 501,
  WaitOfMemberSitdown = 502,
  WaitingOrder = 503,
  WaitingEat = 504,
  Eating = 505,
  EatUp = 506,
  Leave = 507,
}
