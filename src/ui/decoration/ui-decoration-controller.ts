import { GameSystem } from '@/framework/game-system';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { ChannelManager } from '@/game/channel/channel-manager';
import { Configs } from '@/game/common/configs';
import { GameConfigUtil } from '@/game/common/game-config';
import type { FurnitureRow, FurnitureThemeRow } from '@/game/common/rows';
import { FuncId, RoomType } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { FuncModel } from '@/models/functions/func-model';
import { GardenModel } from '@/models/garden/older-garden/garden-model';
import { AdsUtility } from '@/services/ads-utility';
import { oneAtATime } from '@/services/one-at-a-time';

export enum RoomAccess {
  LOCKED,
  /** The garden is being prepared. */
  OPENING,
  OPEN,
}

const UPGRADABLE = 1;
const RARE = 2;
const SUMMER = 'SummerActivity';

/** The dining car is always open. */
export const roomFunctions: Partial<Record<RoomType, FuncId>> = {
  [RoomType.BBQ]: FuncId.BBQ,
  [RoomType.GARDEN]: FuncId.GARDEN,
};

/** The furniture shop of the three rooms. */
export class UIDecorationController extends UIViewModel {
  furnitureSkinList: readonly FurnitureThemeRow[] = [];
  furnitureList: readonly FurnitureRow[] = [];
  /** The room's number minus one. */
  toggleCtrl = 0;
  unlockState = RoomAccess.LOCKED;
  /** The piece to show first, -1 for none. The window reads it when the level arrives. */
  jumpId = -1;
  jumpLevel = 0;
  /** Videos watched to open the garden early. */
  numberOfAds = 0;
  /** Seconds. */
  unlockLeftTime = 0;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'table_change', handler: this.onTableChanged },
      { eventType: 'unlockAds', handler: this.onBtnAdsUnlockClicked },
    ];
  }

  /** Without a room, the one on the screen. Links may leave out any number, which then comes as NaN. */
  override onShow(room = 0, furnitureId = 0, level = 0) {
    this.jumpId = room > 0 && Number.isInteger(furnitureId) && furnitureId > 0 ? furnitureId : -1;
    this.jumpLevel = room > 0 ? level : 0;
    this.numberOfAds = Zorv.modelManager.getModel(GardenModel)?.numberOfAds ?? 0;
    this.onTableChanged((room > 0 ? room : Utils.getSceneType()) - 1);
  }

  override onClose() {
    this.furnitureSkinList = [];
    this.furnitureList = [];
  }

  private onTableChanged(tab: number) {
    this.toggleCtrl = tab;
    const gate = roomFunctions[(tab + 1) as RoomType];
    const isOpen = gate === undefined || GameSystem.get(FuncModel).isUnlockFunc(gate);
    this.unlockState = isOpen ? RoomAccess.OPEN : RoomAccess.LOCKED;
    if (isOpen) this.fillLists();
  }

  private fillLists() {
    const room = this.toggleCtrl + 1;
    this.furnitureSkinList = themesOf(room);
    this.furnitureList = piecesOf(room);
  }

  /** Shortens the wait for the garden with a video. */
  private onBtnAdsUnlockClicked() {
    if (this.numberOfAds < GameConfigUtil.gardenUnlockAds) void this.once(() => this.unlockGarden());
  }

  private async unlockGarden() {
    const costType = await AdsUtility.watch({ reportName: 'ADUnlockGarden' });
    const reply = costType && (await NetRequest.getInstance().reqGardenUnlock(costType));
    if (!reply) return;
    this.numberOfAds = reply.watchAdCnt;
    this.unlockLeftTime = reply.leftTime;
    // The player may look at another room by now.
    if (this.toggleCtrl + 1 !== RoomType.GARDEN) return;
    this.unlockState = reply.status;
    if (this.unlockState === RoomAccess.OPEN) this.fillLists();
  }
}

/** Unlocked sets first, the rare ones among them later. */
function themesOf(room: RoomType) {
  const hasSummer = !ChannelManager.instance.isChannelEqual('taptap');
  const themes = Configs.list('FurnitureTheme', 'Room', room).filter(({ Jump }) => hasSummer || Jump !== SUMMER);
  const rankOf = ({ LockLevel, Quality }: FurnitureThemeRow) => {
    if (!Utils.checkTargetUnlock(LockLevel)) return LockLevel + 100;
    return Quality === RARE ? LockLevel + 50 : LockLevel;
  };
  return themes.sort((a, b) => rankOf(a) - rankOf(b));
}

/** Locked pieces last. */
function piecesOf(room: RoomType) {
  const pieces = Configs.list('Furniture', 'Room', room).filter(({ CanUpgrade }) => CanUpgrade === UPGRADABLE);
  const rankOf = ({ Sort, Unlockcondition }: FurnitureRow) =>
    Utils.checkTargetUnlock(Unlockcondition) ? Sort : Sort + 100;
  return pieces.sort((a, b) => rankOf(a) - rankOf(b));
}
