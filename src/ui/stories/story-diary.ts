/*
 * Shows a diary page in a list of one cell, at once if it was read before, otherwise letter by
 * letter to the sound of a pen. Timer and tap both go through write, which also ends the writing.
 */
import { scheduler, type Timer } from '@engine/scheduler';
import type { UIList, UIPanel, UIText } from '@uikit';

const SECONDS_A_LETTER = 0.05;
const SECONDS_OF_PEN = 2;

/** A page of a diary, written before the reader's eyes the first time. A tap shows all of it. */
export class StoryDiary {
  private readonly list: UIList;
  private readonly msg: UIText;
  private timers: readonly Timer[] = [];
  private written = 0;

  constructor(
    view: UIPanel,
    private readonly text: string,
    isRead: boolean,
  ) {
    this.list = view.child('diaryList')!;
    // The cell has to exist before cellAt can give its text field.
    this.list.count = 1;
    this.msg = this.list.cellAt(0)!.child('msg')!;
    if (isRead) this.msg.text = text;
    else this.begin(view);
  }

  private begin(view: UIPanel) {
    playPen();
    this.timers = [
      scheduler.every(SECONDS_A_LETTER, () => this.write(this.written + 1), view),
      scheduler.every(SECONDS_OF_PEN, playPen, view),
    ];
    this.list.node.once('touchend', () => this.write(this.text.length), this);
  }

  private write(length: number) {
    this.written = length;
    this.msg.text = this.text.slice(0, length);
    this.list.scrollToEnd(true);
    // Reaching the end by timer or by tap stops both letters and pen.
    if (length >= this.text.length) for (const timer of this.timers) timer.cancel();
  }
}

function playPen() {
  void Zorv.audioManager.playOneShot('Trvel@Write_2');
}
