import type { Turn } from '../turn';

/** Where the player has logged in: "wechat", "douyin", "taptap", "ios" or, in a browser, "visitor". */
export function platformOf({ player }: Turn): string {
  return player.account.slice(0, player.account.indexOf(':'));
}
