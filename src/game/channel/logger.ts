import type { LoggerParameters } from './app-config';

export type Properties = Record<string, string | number | boolean | undefined>;

/** Hands the game's reports to the analytics service of a platform. No report waits for an answer or fails outwards. */
export abstract class Logger {
  protected params: LoggerParameters | undefined;

  async initialize(params: LoggerParameters) {
    this.params = params;
  }

  abstract register(account?: object): void;
  abstract login(roleId: string): void;
  abstract rewardedVideoAdBegin(position: string): void;
  abstract rewardedVideoAdEnd(position: string): void;
  /** `amount`: in fen. */
  abstract pay(amount: number, currency: string, orderId: string, reason: string): void;
  abstract count(name: string, amount: number): void;
  abstract tutorial(stepId: number): void;
  abstract event(name: string, properties?: Properties): void;
  abstract timeBegin(name: string): void;
  abstract timeEnd(name: string, properties?: Properties): void;

  userSet(_properties: Properties) {}
  shareEvent(_kind: string) {}
  addToFavoritesEvent(_kind: string) {}
}
