/** Why a request is refused. The client shows the text "KEY_ERRORCODE_" + number; `SESSION` and `REPLACED` restart it. */
export const Code = {
  REPLACED: 2,
  NOT_VALID: 3,
  GEMS: 4,
  COINS: 5,
  ITEMS: 6,
  STAMINA: 24,
  DAY_LIMIT: 48,
  ORDER: 84,
  EVENT_OVER: 89,
  TOP_LEVEL: 93,
  NO_ROOM: 106,
  TOKENS: 108,
  NOT_OPEN: 109,
  UNPAID: 213,
  UNDER_WAY: 214,
  SESSION: 1003,
  GOAL: 2102,
  CLAIMED: 2105,
  NO_SUCH_CODE: 2106,
  NOTHING: 2216,
} as const;

export class Refusal extends Error {
  constructor(readonly code: number) {
    super(`Refused with code ${code}`);
  }
}

export function refuse(code: number = Code.NOT_VALID): never {
  throw new Refusal(code);
}

/** Ends the request with `code` unless the condition holds. Nothing that the request changed before is kept. */
export function demand(condition: unknown, code: number = Code.NOT_VALID): asserts condition {
  if (!condition) refuse(code);
}
