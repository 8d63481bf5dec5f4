import { game } from '@engine/game';
import type { Node } from '@engine/node';
import { scheduler } from '@engine/scheduler';
import { tween } from '@engine/tween';
import { LATE_SECONDS } from '@/framework/ui/window-wait';
import { I18n } from '@/game/common/i18n';
import { LaunchPanel } from './launch-panel';

/** The share that is left shrinks to a third in this many seconds. */
const FILL_SECONDS = 10;
const TICK = 0.1;
const LEAVE_SECONDS = 0.4;

/** Gives the procedures access to the launch panel. */
export class LaunchSceneUtility {
  private static panel: LaunchPanel;
  private static nextTips: () => void;

  static init(panel: Node) {
    LaunchSceneUtility.panel = panel.get(LaunchPanel)!;
  }

  static get progress() {
    return LaunchSceneUtility.panel.progress;
  }

  static setVersion(version: string) {
    LaunchSceneUtility.panel.versions.text = `Release: v${version}`;
  }

  /** Shows or hides the bar with the lines around it. */
  static setProgressActive(isActive: boolean) {
    const { progress, stateTips, fixtips } = LaunchSceneUtility.panel;
    for (const { node } of [progress, stateTips, fixtips]) node.active = isActive;
  }

  /** Texts that are still loading are waited for: instead of the key, for which a whole font would come. */
  static setStateTips(key: string, ...args: unknown[]) {
    const { stateTips } = LaunchSceneUtility.panel;
    const write = () => {
      stateTips.text = I18n.t(key, ...args);
    };
    LaunchSceneUtility.nextTips = write;
    if (!I18n.loading) write();
    else void I18n.loading.then(() => LaunchSceneUtility.nextTips === write && write());
  }

  static setProgress(share: number) {
    scheduler.cancelAll(LaunchSceneUtility.progress);
    LaunchSceneUtility.progress.progress = share;
  }

  /**
   * Fills the bar with time, ever more slowly, for work whose length nobody knows. It goes on where the work before has left
   * it, and only begins anew once it has been full.
   */
  static fakeProgress(key?: string) {
    const bar = LaunchSceneUtility.progress;
    scheduler.cancelAll(bar);
    if (bar.progress >= 1) bar.progress = 0;
    let seconds = -FILL_SECONDS * Math.log(1 - bar.progress);
    scheduler.every(
      TICK,
      (elapsed) => {
        seconds += elapsed;
        bar.progress = 1 - Math.exp(-seconds / FILL_SECONDS);
      },
      bar,
    );
    if (key) LaunchSceneUtility.setStateTips(key);
  }

  /** The panel stays over the next scene until there is something to see, and says why when that takes long. */
  static stay() {
    const { panel } = LaunchSceneUtility;
    panel.node.touchArea = 'box';
    game.stage.add(panel.node);
    scheduler.after(LATE_SECONDS, () => LaunchSceneUtility.setStateTips('KEY_WINDOW_LATE'), panel);
  }

  static leave() {
    if (!LaunchSceneUtility.panel?.alive) return;
    const { node } = LaunchSceneUtility.panel;
    node.touchable = false;
    tween(node)
      .to(LEAVE_SECONDS, { opacity: 0 })
      .call(() => node.destroy());
  }

  static fullProgress(key?: string) {
    LaunchSceneUtility.setProgress(1);
    if (key) LaunchSceneUtility.setStateTips(key);
  }
}
