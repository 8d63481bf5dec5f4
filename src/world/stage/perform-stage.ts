/*
 * Takes shows from a queue and puts them on in the stage's place. The queue comes from the model
 * at the start and later from events; `next` shifts the first show off it, hides the bought stage,
 * sets the skins and loads the performer. `update` compares the server's time with the end of the
 * show and goes on to the next one or to `end`. `current` is what the rest depends on: while it is
 * null, taps are ignored and the music is off.
 */
import { Skeleton, SkeletonData } from '@engine/skeleton';
import type { NodeTouch } from '@engine/touch';
import type { IEventHandler } from '@/framework/event-manager';
import type { SafeSpine } from '@/framework/safe-spine';
import { playClick } from '@/framework/ui/play-click';
import type { Entity } from '@/framework/world/entity';
import { EntityType, EventType, FurnitureId, RoomType, UIName } from '@/game/common/vocabulary';
import { PerformModel, type PerformShow } from '@/models/stage/perform-model';
import { Building } from '@/world/buildings/building';
import { Audience } from './audience';

const MUSIC = 'BGM_Stage';
const MUSIC_PRIORITY = 2;

/** Plays the shows, one after the other, in the place of the stage that the player has bought. Between shows nothing of it is seen. */
export class PerformStage extends Building {
  /** The curtain that hides how the stage is dressed anew. */
  build!: SafeSpine;
  actor!: SafeSpine;
  light!: SafeSpine;
  /** The stage that the player has bought. */
  private furniture: Entity | null = null;
  /**
   * Shows still to come. The one being performed is no longer in here, since `next` takes it out.
   */
  private queue: PerformShow[] = [];
  private current: PerformShow | null = null;
  private readonly audience = new Audience();
  private isMusicOn = false;

  override listEventInterests(): IEventHandler[] {
    return [
      { eventType: EventType.START_PERFORM, callback: this.onStart },
      { eventType: EventType.ADD_PERFORM_ACTORS, callback: this.onAdd },
      { eventType: EventType.END_PERFORM, callback: this.end },
    ];
  }

  override oInitalize() {
    this.gameMapType = RoomType.BBQ;
    this.showParts(false);
    this.renderer.find('Skin')!.on('tap', this.onTap, this);
    this.queue = this.getSystem(PerformModel).getPerformingQueue();
    // No curtain here: a show that is already running stands ready at once. With an empty queue
    // nothing happens and the parts stay hidden.
    this.next(false);
  }

  override update(seconds: number) {
    // Has to come before the return: once `end` has cleared `current`, this call is what takes the
    // music off again.
    this.playMusic(this.current !== null && this.renderer.active);
    if (!this.current) return;
    this.audience.watch(seconds);
    // It may have been built, or have got a new level, since the show began.
    this.showFurniture(false);
    const now = Zorv.timeSync.getServerTime();
    // A show is over at the very moment of its end time. The filter below draws the line at the
    // same point.
    if (now < this.current.slotData.endTime) return;
    // While the phone was put away, others may have ended, too.
    this.queue = this.queue.filter(({ slotData }) => now < slotData.endTime);
    // With ends at 100, 200 and 300 and the time at 250, the show that ended at 100 is followed by
    // the one that ends at 300.
    if (this.queue.length) this.next(true);
    else this.end();
  }

  private onStart(shows: readonly PerformShow[]) {
    // Copied, because `next` shifts shows off the queue and would otherwise empty the sender's
    // array.
    this.queue = [...shows];
    this.next(true);
  }

  private onAdd(show: PerformShow) {
    this.queue.push(show);
  }

  private onTap(touch: NodeTouch) {
    if (!this.current) return;
    touch.stop();
    playClick();
    void Zorv.uiManager.show(UIName.PERFORM);
  }

  private next(isDressedAnew: boolean) {
    const show = this.queue.shift();
    if (!show) return;
    this.current = show;
    this.showFurniture(false);
    this.clearActor();
    this.light.node.active = false;
    this.showParts(true);
    const { ShowMode } = show.programData.baseCfg;
    this.setSkin(ShowMode);
    // The table takes the same skin name with the first '_1' turned into '_2'. A mode without '_1'
    // gives both the same name.
    this.setSkin(ShowMode.replace('_1', '_2'), 'Table');
    // Not awaited: curtain and light go on while the skeleton loads, so the performer may turn up
    // later than they do.
    void this.dressActor(show);
    if (isDressedAnew) this.playBuildAnimation(() => this.switchLightOn());
    else {
      this.build.node.active = false;
      this.light.node.active = true;
      this.light.setAnimation('action2', true);
    }
  }

  private end() {
    // A second call, say by the event after `update` has already ended the show, would play the
    // curtain again.
    if (!this.current) return;
    this.current = null;
    this.showParts(false);
    this.clearActor();
    this.light.node.active = false;
    this.playBuildAnimation();
    this.showFurniture(true);
  }

  private async dressActor(show: PerformShow) {
    const { url, skin } = show.staffData.figure;
    const data = url ? await Zorv.resourceManager.loadSync(url, SkeletonData) : null;
    // Loading takes time. If the show has changed meanwhile, a late skeleton would replace that of
    // the next performer; if it has ended, one would appear without a show.
    if (!data || !this.alive || show !== this.current) return;
    this.actor.node.get(Skeleton)!.data = data;
    this.actor.setSkin(skin);
    this.actor.setAnimation('show_1', true);
  }

  private clearActor() {
    this.actor.node.get(Skeleton)!.data = null;
  }

  private playBuildAnimation(onDone?: () => void) {
    this.build.node.active = true;
    this.build.setAnimation('renovation', false, () => {
      this.build.node.active = false;
      onDone?.();
    });
    void Zorv.audioManager.playOneShot('Guide@Fixup');
  }

  /** The band is heard in its own room. */
  private playMusic(isOn: boolean) {
    // `update` calls this every time, but only a change gets through, so that each push of the
    // music is matched by one removal.
    if (isOn === this.isMusicOn) return;
    this.isMusicOn = isOn;
    if (isOn) Zorv.audioManager.pushBGM(MUSIC, MUSIC_PRIORITY);
    else Zorv.audioManager.removeBGM(MUSIC);
  }

  private switchLightOn() {
    this.light.node.active = true;
    this.light.setAnimation('action1', false, () => this.light.setAnimation('action2', true));
  }

  private showParts(isShown: boolean) {
    for (const part of this.renderer.children) part.active = isShown;
  }

  private showFurniture(isShown: boolean) {
    // Looked up again as long as nothing is found, so a stage built during a show is hidden by the
    // next `update`.
    this.furniture ??= Zorv.entityManager.getEntityByTypeAndId(EntityType.FURNITURE, FurnitureId.STAGE);
    if (this.furniture) this.furniture.node.active = isShown;
  }
}
