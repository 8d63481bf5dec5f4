/** What can own a timer or be the target of a tween: both end silently once `alive` is false. */
export interface Living {
  readonly alive: boolean;
}
