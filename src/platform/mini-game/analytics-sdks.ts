/** The analytics software that the builds of mini-games load before the game. Only what the game uses of it. */
interface AnalyticsSdks {
  /**
   * Optional, as it exists at run time only if the build has loaded that software.
   */
  GravityAnalyticsAPI?: new (settings: object) => GravityClient;
  TDAnalytics?: ThinkingData;
}

/**
 * The shared logger waits for `initialize` alone. The other calls return nothing, so it learns of
 * a failure there only when they throw.
 */
export interface GravityClient {
  setupAndStart(): void;
  bindTAThirdPlatform(name: string | undefined, distinctId: string): void;
  initialize(player: object): Promise<unknown>;
  registerEvent(): void;
  onCreateRoleEvent(name?: string): void;
  login(roleId: string): void;
  track(name: string, properties: object): void;
  timeEvent(name: string): void;
  userSet(properties: object): void;
  adShowEvent(kind: string, adUnitId: string | undefined, properties: object): void;
  payEvent(amount: number, currency: string, orderId: string, reason: string, method: string): void;
  payEventToTencent(amount: number): void;
  onShareEvent(kind: string): void;
  onAddToWishListEvent(kind: string): void;
}

export interface ThinkingData {
  init(settings: object): void;
  getDistinctId(): string;
  login(roleId: string): void;
  setSuperProperties(properties: object): void;
  track(event: { eventName: string; properties?: object }): void;
  timeEvent(name: string): void;
  userSet(properties: object): void;
}

/**
 * Only a cast: nothing is checked at run time, and a member is undefined until its software has
 * set it. Code that uses one unchecked must catch the error.
 */
export const analyticsSdks = () => globalThis as AnalyticsSdks;
