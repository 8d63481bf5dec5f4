// What a staff member is doing, as its node's `state` tells.

export enum StaffCookingState {
  Idle = 100,
  Preparing = 101,
  Cooking = 102,
}

export enum ServingState {
  Idle = 200,
  TakeFood = 201,
  Serving = 202,
  Cleaning = 203,
}

export enum StaffTakingOrderState {
  Idle = 300,
  TakingOrder = 301,
}

export enum PerformerState {
  Idle = 400,
  GoToWork = 401,
  Showtime = 402,
  EndOfShow = 403,
}

export enum GardenerState {
  Idle = 500,
  Planting = 501,
}

/** States of the butler, which are never written to the node. */
export enum ButlerState {
  IDLE = 600,
  PATROL = 601,
  GoIdle = 602,
  COLLISION = 603,
}
