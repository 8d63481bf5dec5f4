import { stopTweens, tween } from '@engine/tween';
import type { PageController, UIPanel, UIText } from '@uikit';
import { singleton } from '@/framework/singleton';

const PAGE_SHOWN = 0;
const PAGE_HIDDEN = 1;

/** News that scroll through the notice bar of the main screen, one after the other. */
export class TextMarquee {
  static getInstance() {
    return singleton(TextMarquee);
  }

  /** Pixels a second. */
  scrollSpeed = 200;
  queueMsg: string[] = [];
  isMarquee = false;

  private textField: UIText | null = null;
  private containerWidth = 0;
  private noticeCtrl: PageController | null = null;
  private scrolling: string | undefined;

  /** Binds the bar, which is hidden unless there are news. A text that an earlier bar did not finish starts again. */
  init(container: UIPanel, noticeCtrl: PageController) {
    this.noticeCtrl = noticeCtrl;
    this.containerWidth = container.width;
    this.textField = container.child<UIText>('msg.text');
    if (this.scrolling !== undefined) this.queueMsg.unshift(this.scrolling);
    this.showNext();
  }

  /** The waiting texts are shown in any order; the one that scrolls is left alone. */
  setMarqueeText(texts?: readonly string[] | null) {
    if (!texts) return;
    this.queueMsg.push(...texts);
    Zorv.Utility.shuffleArray(this.queueMsg);
    if (!this.isMarquee) this.showNext();
  }

  private showNext() {
    if (!this.textField || !this.noticeCtrl) return;
    this.scrolling = this.queueMsg.shift();
    this.isMarquee = this.scrolling !== undefined;
    this.noticeCtrl.page = this.isMarquee ? PAGE_SHOWN : PAGE_HIDDEN;
    if (this.scrolling !== undefined) this.scroll(this.textField, this.scrolling);
  }

  private scroll(field: UIText, text: string) {
    stopTweens(field);
    field.text = text;
    const { width } = field;
    const way = width + this.containerWidth;
    const place = (progress: number) => {
      field.x = Math.round(this.containerWidth - way * progress);
    };
    place(0);
    tween(field)
      .drive(way / this.scrollSpeed, place)
      .call(() => this.showNext());
  }
}
