export interface UIResNotEnoughOptions {
  content: string;
  /** The item that is short. */
  itemId?: number;
  /** The amount needed, as it is to be read. */
  nums?: string;
  title?: string;
  /** Shows, ticked, the box for not being asked again today. */
  isShowDayTisp?: boolean;
  /** If set, even to 0, a video is watched before anything is confirmed. */
  adsId?: number | null;
  reportName?: string;
  openBox?: boolean;
  /** Gets the payment of the video, if there was one. */
  onConfirm?: (costType?: number) => void;
  onCancel?: () => void;
  /** Hears whether the player has agreed to pay without being asked for the rest of the day. */
  onConfirmTisp?: (isTicked: boolean) => void;
}
