import type { RechargeRow } from '@/game/common/rows';

/** Decides which buttons a prompt has and what its confirmation does. */
export enum PromptType {
  QUESTION = 0,
  /** Confirmed by watching a video. */
  VIDEO = 1,
  PRICE = 2,
  /** Only tells something. */
  NOTICE = 3,
  /** Offers a card in place of a video. */
  CARD = 4,
}

/** The answer to `PromptType.CARD`. */
export enum PromptChoice {
  VIDEO = 1,
  CARD = 2,
}

export interface UIPromptOptions {
  /** Already translated, like the other texts. */
  content: string;
  promptType: PromptType;
  /** Gets 0, the payment of a video, or a `PromptChoice`. */
  onConfirm?: (code: number) => void;
  onCancel?: () => void;
  /** It is on the screen. While another prompt is, it never gets there. */
  onShow?: () => void;
  /** It has closed without an answer. */
  onDismiss?: () => void;
  adsId?: number;
  recharge?: RechargeRow;
  title?: string;
  confirmText?: string;
  cancelText?: string;
}
