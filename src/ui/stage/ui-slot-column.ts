import { host } from '@engine/host';
import { Picture } from '@engine/picture';
import { ease, stopTweens, tween } from '@engine/tween';
import type { UIList, UILoader, UIPanel } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { Utils } from '@/game/items/utils';
import type { PerformProgramData } from '@/models/stage/perform-program-data';

const CELLS = 200;
const CELL_HEIGHT = 120;
/** Distance from the top of the reel to the middle of the winning line. */
const LINE = 420;
const SPIN_SECONDS = 2.5;

/** A reel with all programs, in an order of its own. */
export class UISlotColumn extends UIBaseSubView {
  @uiChild('list') private list!: UIList<PerformProgramData>;
  private order: readonly PerformProgramData[] = [];
  /** Preloaded pictures by address: the reel turns too fast to load them on the way. */
  private readonly pictures = new Map<string, Picture>();
  private isSpinning = false;

  override onShow(programs: readonly PerformProgramData[]) {
    this.order = shuffled(programs);
    this.isSpinning = false;
    stopTweens(this.list);
    this.list.scrollable = false;
    this.list.renderer = ({ baseCfg }, cell: UIPanel) => {
      const address = Utils.iconOf(baseCfg.ShowPic, 'Icons');
      cell.child<UILoader>('icon')!.source = this.pictures.get(address) ?? address;
    };
    for (const { baseCfg } of programs) void this.keepPicture(Utils.iconOf(baseCfg.ShowPic, 'Icons'));
    this.list.items = Array.from({ length: CELLS }, (_, cell) => this.order[cell % this.order.length]!);
    this.list.scrolled = 0;
  }

  /** Stops on the program. Without it on the reel there is nothing to wait for. */
  startSpin(delay: number, programId: number, onStop: () => void) {
    if (this.isSpinning) return;
    const cell = this.findStop(programId);
    if (cell < 0) {
      console.error(`未找到目标节目ID ${programId}，无法定位停止位置`);
      onStop();
      return;
    }
    this.isSpinning = true;
    this.list.scrolled = 0;
    tween(this.list)
      .wait(delay)
      .to(SPIN_SECONDS + delay, { scrolled: (cell + 0.5) * CELL_HEIGHT - LINE }, ease.quartOut)
      .call(() => {
        this.isSpinning = false;
        onStop();
      });
  }

  private async keepPicture(address: string) {
    const picture = await Zorv.resourceManager.loadSync(address, Picture);
    if (picture) this.pictures.set(address, picture);
  }

  /** Position of the program in the last round that still fills the reel. */
  private findStop(programId: number) {
    const first = CELLS - Math.ceil(this.list.height / CELL_HEIGHT) - this.order.length;
    return this.list.items.findIndex(({ id }, cell) => cell >= first && id === programId);
  }
}

function shuffled<T>(items: readonly T[]) {
  return items
    .map((item) => ({ item, place: host.random() }))
    .sort((a, b) => a.place - b.place)
    .map(({ item }) => item);
}
