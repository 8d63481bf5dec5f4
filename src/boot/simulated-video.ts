import { Component } from '@engine/component';
import type { Node } from '@engine/node';
import { scheduler } from '@engine/scheduler';
import type { Skeleton } from '@engine/skeleton';
import { Label } from '@engine/text';
import { I18n } from '@/game/common/i18n';

const FILM = 'film';

/** Covers the screen for as long as the platform's videos do. Its texts are keys. */
export class SimulatedVideo extends Component {
  film!: Skeleton;
  /** Says what this is, and how long it takes. */
  note!: Label;
  leaveButton!: Node;

  /** Called once, when it is gone. Who leaves early has not watched it. */
  onEnd: (isWatched: boolean) => void = () => {};

  override onLoad() {
    for (const line of this.node.children.map((child) => child.get(Label))) {
      if (line?.text) line.text = I18n.t(line.text);
    }
    this.leaveButton.on('tap', () => this.end(false));
    this.film.onComplete = () => this.end(true);
    this.film.play(FILM, false);
    this.tellSeconds(this.film.data!.motions[FILM]!.seconds);
  }

  private tellSeconds(left: number) {
    this.note.text = I18n.t('KEY_ADVERT_NOTE', left);
    if (left > 1) scheduler.after(1, () => this.tellSeconds(left - 1), this.node);
  }

  private end(isWatched: boolean) {
    this.node.destroy();
    this.onEnd(isWatched);
  }
}
