const STORED_AS = 'wechat_mini_game_privacy';

/**
 * Whether the player has agreed to the platform's privacy rules. Until then, the game may neither ask who they are nor
 * report what they do.
 */
export const consent = {
  isGiven: false,

  /** The storage is that of the device until a role is known. */
  recall() {
    consent.isGiven = Zorv.storage.get(STORED_AS) === 1;
    return consent.isGiven;
  },

  give() {
    consent.isGiven = true;
    Zorv.storage.set(STORED_AS, 1);
  },
};
