import { scheduler } from '@engine/scheduler';
import type { UIButton, UIList, UIObject, UIPanel, UIText } from '@uikit';
import { I18n } from '@/game/common/i18n';
import type { PlotDialogueRow } from '@/game/common/rows';

/** Empty rows that keep the newest line at the bottom while the talk goes on. */
const reserve = Array.from({ length: 15 }, () => null);
const SECONDS_UNTIL_FIRST = 0.5;
const WIDEST_LINE = 580;
/** Space between a bubble and its text. */
const MARGIN = 36;
const LEFT = 1;

export const isLeft = ({ DialogueLocation }: PlotDialogueRow) => DialogueLocation === LEFT;

/** Two people talk, one line a tap. */
export class StoryChat {
  private readonly list: UIList<PlotDialogueRow | null>;
  private readonly btnClose: UIButton;
  private readonly btnSkip: UIButton;
  private readonly hint: UIObject;
  private dialogIdx = 0;

  /** `onSaid` hears each line once, those that are skipped too. */
  constructor(
    view: UIPanel,
    private readonly dialogs: readonly PlotDialogueRow[],
    private readonly onSaid: (line: PlotDialogueRow) => void,
  ) {
    this.list = view.child('chatList')!;
    this.btnClose = view.child('BtnClose')!;
    this.btnSkip = view.child('BtnSkip')!;
    this.hint = view.child('hint')!;
    this.list.renderer = renderLine;
    this.list.scrollable = false;
    this.btnClose.visible = dialogs.length === 0;
    this.hint.visible = this.btnSkip.visible = false;
    view.node.on('touchend', this.next, this);
    scheduler.after(SECONDS_UNTIL_FIRST, () => this.next(), view);
  }

  skip() {
    for (const line of this.dialogs.slice(this.dialogIdx)) this.onSaid(line);
    this.dialogIdx = this.dialogs.length;
    this.list.items = this.dialogs;
    this.list.scrollToEnd(true);
    this.list.scrollable = true;
    this.btnClose.visible = true;
    this.hint.visible = this.btnSkip.visible = false;
  }

  private next() {
    const line = this.dialogs[this.dialogIdx];
    if (!line) return;
    void Zorv.audioManager.playOneShot('Character@Dialogue_2');
    this.dialogIdx++;
    this.onSaid(line);
    if (this.dialogIdx === this.dialogs.length) this.skip();
    else {
      this.hint.visible = this.btnSkip.visible = true;
      this.list.items = [...reserve, ...this.dialogs.slice(0, this.dialogIdx)];
      this.list.scrollToEnd(true);
    }
  }
}

function renderLine(line: PlotDialogueRow | null, cell: UIPanel) {
  cell.visible = line !== null;
  if (!line) return;
  cell.controller('PosCtrl')!.page = isLeft(line) ? 0 : 1;
  const [side, other] = isLeft(line) ? ['L', 'R'] : ['R', 'L'];
  // A cell is as high as the higher one of its texts.
  write(cell.child(`msg${other}`)!, '');
  const msg = cell.child<UIText>(`msg${side}`)!;
  write(msg, I18n.t(line.DialogueText));
  wrap(cell.child(`bubble${side}`)!, msg, isLeft(line));
}

function write(field: UIText, text: string) {
  field.autoSize();
  field.text = text;
  if (field.width > WIDEST_LINE) field.width = WIDEST_LINE;
}

/** The bubble keeps the side on which its speaker is. Two even lines are shorter than the field that they broke in. */
function wrap(bubble: UIObject, msg: UIText, isLeft: boolean) {
  const { width } = bubble;
  bubble.width = msg.lettersWidth + 2 * MARGIN;
  if (!isLeft) bubble.x += width - bubble.width;
  msg.x = bubble.x + MARGIN;
}
