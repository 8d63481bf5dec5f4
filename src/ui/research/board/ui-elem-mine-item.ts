import { tween } from '@engine/tween';
import type { UIObject } from '@uikit';
import { Configs } from '@/game/common/configs';
import { UIJarItem } from '@/ui/widgets/ui-jar-item';

const FLIGHT_SECONDS = 0.8;

/** A jar of the research board. */
export class UIElemMineItem extends UIJarItem {
  protected override get contents() {
    const { Rewards, MaxNums } = Configs.get('CookbookResearch', this.elemInfo!.id)!;
    return { item: Rewards[0]!, full: MaxNums };
  }

  /** A find flies here. It lies in the same panel as the jar. */
  fly(find: UIObject) {
    void Zorv.audioManager.playOneShot('mine@fly');
    const place = { x: this.x + (this.width - find.width) / 2, y: this.y + (this.height - find.height) / 2 };
    tween(find)
      .to(FLIGHT_SECONDS, { ...place, scaleX: 0.5, scaleY: 0.5 })
      .call(() => {
        find.destroy();
        this.playGetAnim(Math.round(100 / this.contents.full));
      });
  }
}
