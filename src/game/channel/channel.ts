import { GeneralUtility } from '@/framework/general-utility';
import type { GameClubData } from '@/game/common/records';
import type { ChannelParameters } from './app-config';

export type Done = () => void;

export interface PlatformUser {
  avatarUrl3rd: string;
  nick3rd: string;
}

export interface RoleInfo {
  roleId: number;
  roleLevel: number;
  /** Seconds. */
  roleCreateTime: string;
  createRole: boolean;
}

/** An order that the game server has made. */
export interface PaymentOrder {
  orderId: string;
  /** In yuan. */
  amount: number;
  /** The server's own text for the platform. */
  extra: string;
  productId: string;
  goodsName: string;
  onSuccess: (result: string) => void;
  onFail: Done;
  /** The player is back in the game, but it is not known yet whether they have paid. An answer may still follow. */
  onUnclear: Done;
}

export interface SharedMessage {
  title?: string;
  description?: string;
  webUrl?: string;
  imageUrl?: string;
  douyinTemplateId?: string;
  /** 0 a friend, 1 moments. */
  scene?: number;
}

/** Every scene of a feed subscription. */
export const ALL_SCENES = -1;

/**
 * The platform the game runs on. What a platform does not have keeps the behaviour written here. Failures come through the
 * callbacks, never as exceptions.
 */
export abstract class Channel {
  protected params: ChannelParameters | undefined;

  abstract readonly name: string;

  /** `onReady`: for channels that must start something first. */
  initialize(params?: ChannelParameters, _onReady?: Done) {
    this.params = params;
  }

  /** Starts the game again from its launch scene. */
  abstract restart(): void;
  /** Gives the credential that the game server wants. */
  abstract login(onOk: (credential: string) => void, onFail?: (code?: number) => void, kind?: 'apple'): void;
  abstract getUserInfo(): Promise<PlatformUser | null>;
  /** Calls `onSuccess` or `onFail` once, as soon as it is known. */
  abstract requestGamePayment(order: PaymentOrder): void;
  /** `onOk` only for a video watched to its end. */
  abstract showRewardedVideoAd(onOk: (count: number) => void, onFail?: Done): void;
  abstract shareAppMessage(onOk?: Done, onFail?: Done, message?: SharedMessage): void;
  abstract copyClipboard(text: string, onDone?: (copied: boolean) => void): void;
  abstract requestSubscribeMessage(templateIds: string[]): void;
  abstract requestUpdateSubscribeMessage(): void;

  checkForUpdate(_onNoUpdate?: Done) {}
  triggerGC() {}
  /** Logs out. In a mini-game, this leaves the game. */
  logout(_onDone?: Done, _onFail?: Done, _isFullExit?: boolean) {}
  checkLoginStatus(_onOk?: (login: string) => void, _onFail?: Done) {}
  uploadGameRoleInfo(_role: RoleInfo, _onOk?: Done, _onFail?: Done) {}

  /** Whether the platform has a sidebar from which the game can be opened. */
  checkScene(onResult?: (exists: boolean) => void, _onFail?: Done) {
    onResult?.(false);
  }

  isSidebarEntered() {
    return false;
  }

  navigateToScene(onOk?: Done, _onFail?: Done) {
    onOk?.();
  }

  checkShortcut(onResult?: (exists: boolean) => void, _onFail?: Done) {
    onResult?.(true);
  }

  addShortcut(onOk?: Done, _onFail?: Done) {
    onOk?.();
  }

  /** Opens the customer service. */
  kefu(_player?: { gameName: string; roleId: number; level: number }) {}
  openGameClub() {}
  openTapTapLink(_path: string) {}
  getGameClubData(_onOk?: (data: GameClubData) => void, _onFail?: Done) {}
  findPaymentOrder() {}

  checkFeedSubscribeSupport() {
    return false;
  }

  requestFeedSubscribe(_scene: number, _contentIds: string[], _onOk?: Done, onFail?: Done) {
    onFail?.();
  }

  checkFeedSubscribeStatus(_scene: number, _onOk?: (subscribed: boolean) => void, onFail?: Done) {
    onFail?.();
  }

  /** What the feed that started the game says; '' otherwise. */
  getFeedOptions() {
    return '';
  }

  reportFeedScene() {}
  reportAnalytics(_name: string, _data: object) {}

  /** A random whole number, both ends included. */
  getRandomInt(min: number, max: number) {
    return GeneralUtility.getRandomInt(min, max);
  }
}
