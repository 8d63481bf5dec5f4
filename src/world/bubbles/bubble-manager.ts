import { game } from '@engine/game';
import type { Node } from '@engine/node';
import type { IEventHandler } from '@/framework/event-manager';
import { ObserverSystemBase } from '@/framework/observer-system-base';
import { UIManager } from '@/framework/ui/ui-manager';
import type { BubbleSource } from '@/framework/world/bubble-holder';
import { BubbleManager as BubbleStore, BubbleType, popIn } from '@/framework/world/bubble-manager';
import { Entity } from '@/framework/world/entity';
import { I18n } from '@/game/common/i18n';
import { Conversation, isPlayerListening, isStory } from './conversation';

declare module '@engine/node' {
  interface Node {
    /** Marks a bubble that a tutorial looks for. */
    TutorialEatTag?: number;
  }
}

/** What a bubble does after it has appeared. */
export enum BubbleActionType {
  None = 0,
  Breathe = 1,
  Shake = 2,
}

/** The bubbles above characters and furniture. Whoever asks for one gives it back with `remove`. */
export class BubbleManager extends ObserverSystemBase implements BubbleSource {
  readonly conversation = new Conversation();
  private readonly store = new BubbleStore();

  override listEventInterests(): IEventHandler[] {
    return [{ eventType: UIManager.EVENT_OPENING, callback: this.onWindowOpening }];
  }

  override onInitialize() {
    super.onInitialize();
    Entity.bubbles = this;
    BubbleStore.localize = (textKey) => I18n.t(textKey);
  }

  override onDestroy() {
    super.onDestroy();
    Entity.bubbles = null;
    this.store.destroy();
  }

  /** Looked up anew until the game's scene is there. */
  get layer(): Node | undefined {
    if (!this.store.layer?.alive) this.store.layer = game.scene.find('Canvas/BubbleLayer');
    return this.store.layer;
  }

  /** Makes one bubble of most kinds in advance. */
  async setup() {
    if (this.layer) await this.store.init(this.layer);
  }

  async createIcon(icon: string, action = BubbleActionType.None, finished = false) {
    await this.provide(BubbleType.Icon);
    return this.store.createIconBubble(icon, action, finished);
  }

  async createIconRotation(icon: string, action = BubbleActionType.None) {
    await this.provide(BubbleType.IconRotation);
    const bubble = this.store.take(BubbleType.IconRotation, icon);
    if (bubble) popIn(bubble, action);
    return bubble;
  }

  /** `onDone` follows once the text has been read, unless the bubble is removed before. */
  async createText(textKey: string, onDone?: () => void, seconds = 6) {
    await this.provide(BubbleType.Text);
    return this.store.createTextBubble(textKey, onDone, seconds);
  }

  /** Whoever warns waits for the player, and goes on waiting after a story. */
  async createProgress(icon: string, seconds: number, reverse = false, warn = false) {
    await this.provide(BubbleType.Progress);
    return this.store.createProgressBubble(icon, seconds, reverse, warn, warn ? isPlayerListening : undefined);
  }

  async createProgressClick() {
    await this.provide(BubbleType.ProgressClick);
    return this.store.createProgressClickBubble();
  }

  async createWait(seconds: number, reverse = false) {
    await this.provide(BubbleType.Wait);
    return this.store.createWaitBubble(seconds, reverse);
  }

  async createCooldown(seconds: number, action = BubbleActionType.None) {
    await this.provide(BubbleType.Cooldown);
    return this.store.createCooldownBubble(seconds, action);
  }

  async createBoxBubble() {
    await this.provide(BubbleType.Box);
    return this.store.createBoxBubble();
  }

  remove(bubble: Node) {
    this.store.removeBubble(bubble);
  }

  /** The first bubble that is marked for a tutorial. */
  getBubbleOfTutorialEatTag(): Node | null {
    return this.layer?.children.find((bubble) => bubble.TutorialEatTag !== undefined) ?? null;
  }

  private onWindowOpening(name: string) {
    if (isStory(name)) this.conversation.hush();
  }

  /** Without a layer there is nothing to put a bubble on. */
  private async provide(kind: BubbleType) {
    if (this.layer) await this.store.provide(kind);
  }
}
