/*
 * Switches the stove's two fire nodes together and sets them once on construction: while the
 * newbie guide stands at START_GAME_0 or before, they are off, and past that step they burn.
 */
import { GuideStepId } from '@/game/common/vocabulary';
import { GuideModel } from '@/models/guide/guide-model';
import { Furniture } from './furniture';

/** Its fire burns from the player's first dish on. */
export class MainStove extends Furniture {
  constructor(...piece: ConstructorParameters<typeof Furniture>) {
    super(...piece);
    this.setStoveEffectActive(Zorv.modelManager.getModel(GuideModel)!.newbieGuideStep > GuideStepId.START_GAME_0);
  }

  setStoveEffectActive(isActive: boolean) {
    for (const name of ['FireEffect0', 'FireEffect1']) {
      const fire = this.node.find(name);
      if (fire) fire.active = isActive;
    }
  }
}
