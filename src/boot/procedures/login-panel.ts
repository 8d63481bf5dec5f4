import { game } from '@engine/game';
import type { Node } from '@engine/node';
import { LaunchSceneUtility } from '@/boot/launch-scene-utility';
import { tellIfLong } from '@/services/awaited-answer';

/** The login buttons of apps, in place of the progress bar. */
export class LoginPanel {
  private panel: Promise<Node | null> | null = null;
  private isBusy = false;

  constructor(private readonly url: string) {}

  /** Shows these buttons, by name, and no others. While one is at work, taps do nothing. */
  async show(buttons: Record<string, () => unknown>) {
    LaunchSceneUtility.setProgressActive(false);
    this.panel ??= this.load();
    for (const button of (await this.panel)?.children ?? []) {
      const work = buttons[button.name];
      button.active = work !== undefined;
      button.offAll(this);
      if (work) button.on('tap', () => this.run(work), this);
    }
  }

  async close() {
    LaunchSceneUtility.setProgressActive(true);
    (await this.panel)?.destroy();
    this.panel = null;
  }

  private async load() {
    const panel = await Zorv.resourceManager.instantiateSync(this.url);
    if (panel) game.scene.find('Canvas')!.add(panel);
    return panel;
  }

  private async run(work: () => unknown) {
    if (this.isBusy) return;
    this.isBusy = true;
    try {
      await tellIfLong(async () => work());
    } finally {
      this.isBusy = false;
    }
  }
}
