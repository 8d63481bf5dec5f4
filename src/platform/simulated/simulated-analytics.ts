/*
 * Stands in for two analytics services by noting their calls on the desk.
 */
import type { Desk } from './desk';

/** The analytics software of mini-games: every report goes to the desk. */
export function simulateAnalytics(desk: Desk) {
  const noting = (service: string, answers: Record<string, unknown>) =>
    new Proxy(answers, {
      // Any name not among the answers becomes a function: td.track('a') is noted as 'td track'
      // with ['a'].
      get: (_, call: string) => answers[call] ?? ((...report: unknown[]) => desk.note(`${service} ${call}`, report)),
    });
  const initialize = (player: object) =>
    new Promise<void>((resolve, reject) => desk.receive('gravity initialize', [player], resolve, reject));
  return {
    TDAnalytics: noting('td', { getDistinctId: () => 'simulated' }),
    GravityAnalyticsAPI: function GravityAnalyticsAPI() {
      // A constructor that returns an object makes new yield that object, here the proxy.
      return noting('gravity', { initialize });
    },
  };
}
