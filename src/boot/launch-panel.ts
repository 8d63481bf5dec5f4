import { clearDownloads } from '@engine/assets';
import { Component } from '@engine/component';
import { host } from '@engine/host';
import type { Node } from '@engine/node';
import type { Label } from '@engine/text';
import { ease, tween } from '@engine/tween';
import { ChannelManager } from '@/game/channel/channel-manager';
import { GameUtil } from '@/game/channel/game-util';
import { I18n } from '@/game/common/i18n';
import { MsgBoxUtility } from '@/game/widgets/msg-box-utility';
import type { ProgressBar } from './progress-bar';

const CAR_PLACE = { x: 0, y: -208 };
const OFF_SCREEN = -1300;

/** What the player sees until the game has loaded. */
export class LaunchPanel extends Component {
  progress!: ProgressBar;
  versions!: Label;
  /** What is being done now. */
  stateTips!: Label;
  fixtips!: Label;
  fixButton!: Node;
  /** The road that the truck drives on. */
  road!: Node;

  override onLoad() {
    this.fixButton.on('tap', this.onBtnFixGameClicked, this);
  }

  /** The panel does without the truck if it does not load. */
  override async start() {
    const car = await Zorv.resourceManager.instantiateSync('resources://Prefabs/Misc/Car').catch(() => null);
    if (!car) return;
    car.position = { ...CAR_PLACE, x: OFF_SCREEN };
    tween(car).to(1.6, { x: CAR_PLACE.x }, ease.cubicOut);
    this.road.add(car);
  }

  onBtnFixGameClicked() {
    void MsgBoxUtility.show({
      title: I18n.it('修复游戏'),
      message: I18n.t('KEY_REPAIR'),
      confirmTitle: I18n.it('修复游戏'),
      cancelTitle: I18n.t('取消'),
      onConfirm: () => this.repair(),
      isLast: true,
    });
  }

  /** Everything starts as on the first day of this device. */
  private async repair() {
    await GameUtil.awaitNetwork();
    await clearDownloads().catch(console.error);
    host.storage.clear();
    ChannelManager.instance.restart();
  }
}
