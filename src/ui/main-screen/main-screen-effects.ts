/*
 * Plays short effects on top of the main screen: banners with an icon and a tip, and buff
 * animations. `announce` and `celebrate` only put an item into the queue of its kind; the queue
 * calls back into a play method, which builds the view, adds it to the screen and calls `onDone`
 * when it has gone. Banners and buffs have separate queues, so one of each may be on screen
 * together.
 */
import { scheduler } from '@engine/scheduler';
import { createObject, itemAddress, type UILoader, type UIPanel, UIRoot, type UISkeleton, type UIText } from '@uikit';
import { Utils } from '@/game/items/utils';
import type { BuffData } from '@/models/skills/buff-data';
import { EffectQueue } from './effect-queue';

/** News of a visitor, for some seconds over the world. */
export interface Banner {
  icon: string;
  tip: string;
}

const BANNER_SECONDS = 5;

/** Banners and buffs that show over the main screen, each kind one after the other. */
export class MainScreenEffects {
  private readonly banners = new EffectQueue<Banner>((banner, onDone) => this.playBannerPopEffect(banner, onDone));
  private readonly buffs = new EffectQueue<BuffData>((buff, onDone) => this.playBuffEffect(buff, onDone));

  /**
   * A function, so the panel is looked up when an effect plays and not when this object is built.
   */
  constructor(private readonly screen: () => UIPanel) {}

  announce(banner: Banner) {
    this.banners.add(banner);
  }

  celebrate(buff: BuffData) {
    this.buffs.add(buff);
  }

  private playBannerPopEffect({ icon, tip }: Banner, onDone: () => void) {
    Zorv.audioManager.playOneShot('Special@Customer');
    const view = createObject(itemAddress('UIRestaurant', 'BannerPop'));
    // False reports that nothing was shown; `onDone` is not called in that case.
    if (!view) return false;
    view.child<UIText>('tip')!.text = tip;
    view.child<UILoader>('icon')!.url = icon;
    // Three tenths of the root height: on a root 1000 high the banner gets y 300.
    view.y = 0.3 * UIRoot.current!.height;
    this.screen().add(view);
    view.transition('pop').play();
    const leave = () => {
      // The old view goes before `onDone`, so it is already off the screen if the next banner
      // starts from that call.
      view.destroy();
      onDone();
    };
    scheduler.after(BANNER_SECONDS, leave, view);
    return true;
  }

  private playBuffEffect({ id }: BuffData, onDone: () => void) {
    const view = createObject(itemAddress('UIRestaurant', 'ItemBuffEffect'));
    if (!view) return false;
    Zorv.audioManager.playOneShot('Prompt@Buff');
    this.screen().add(view);
    const kind = view.controller('StateCtrl');
    // Pages count from 0 and are picked by buff id less one: id 1 shows page 0, id 3 shows page 2.
    if (kind) kind.page = id - 1;
    // Played once without looping; its end, not a timer, removes the view and reports the buff as
    // done.
    Utils.playAnimation(view.child<UISkeleton>('effect'), 'show', false, () => {
      view.destroy();
      onDone();
    });
    return true;
  }
}
