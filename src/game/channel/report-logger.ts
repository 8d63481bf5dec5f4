/*
 * Passes static calls on to a single logger, which `initialize` picks by the runtime of the host.
 * A type must be registered before that, because the lookup happens only once per call of
 * `initialize`. Until a logger is set, each report ends at the optional call and does nothing.
 */
import { host } from '@engine/host';
import type { LoggerParameters } from './app-config';
import type { Logger, Properties } from './logger';

type Runtime = typeof host.platform.runtime;

/** Takes every analytics report of the game. Where there is no logger, reports are dropped. */
export class ReportLogger {
  private static types = new Map<Runtime, new () => Logger>();
  private static logger: Logger | null = null;

  /** Names the logger of a runtime. */
  static registerType(runtime: Runtime, type: new () => Logger) {
    // A second registration for the same runtime replaces the first, but does not touch a logger
    // that already exists.
    ReportLogger.types.set(runtime, type);
  }

  static async initialize(params?: LoggerParameters) {
    const type = ReportLogger.types.get(host.platform.runtime);
    // The browser build has no logger parameters, so it stops here even if a type is registered.
    if (!type || !params) return;
    // The logger is set before its own start is awaited, so reports made in the meantime already
    // reach it.
    ReportLogger.logger = new type();
    await ReportLogger.logger.initialize(params);
  }

  static register(account?: object) {
    ReportLogger.logger?.register(account);
  }

  static login(roleId: string) {
    ReportLogger.logger?.login(roleId);
  }

  static rewardedVideoAdBegin(position: string) {
    ReportLogger.logger?.rewardedVideoAdBegin(position);
  }

  static rewardedVideoAdEnd(position: string) {
    ReportLogger.logger?.rewardedVideoAdEnd(position);
  }

  /** `amount`: in fen. */
  static pay(amount: number, currency: string, orderId: string, reason: string) {
    ReportLogger.logger?.pay(amount, currency, orderId, reason);
  }

  static count(name: string, amount = 1) {
    // Without an amount, a call counts as one occurrence.
    ReportLogger.logger?.count(name, amount);
  }

  static tutorial(stepId: number) {
    ReportLogger.logger?.tutorial(stepId);
  }

  static event(name: string, properties?: Properties) {
    ReportLogger.logger?.event(name, properties);
  }

  static timeBegin(name: string) {
    ReportLogger.logger?.timeBegin(name);
  }

  static timeEnd(name: string, properties?: Properties) {
    ReportLogger.logger?.timeEnd(name, properties);
  }

  static userSet(properties: Properties) {
    ReportLogger.logger?.userSet(properties);
  }

  static shareEvent(kind: string) {
    ReportLogger.logger?.shareEvent(kind);
  }

  static addToFavoritesEvent(kind: string) {
    ReportLogger.logger?.addToFavoritesEvent(kind);
  }
}
