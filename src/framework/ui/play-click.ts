/** The sound of every tap that has none of its own. */
export function playClick() {
  void Zorv.audioManager.playOneShot('dianji');
}

/** The sound of another tab or page. */
export function playPage() {
  void Zorv.audioManager.playOneShot('Page@Turning');
}

/** Seconds after which a sound no longer stands for what the player sees. */
const LATELY = 0.3;

/** The sound of a window that opens by itself, unless it has one of its own or follows a tap. */
export function playRustle() {
  if (!Zorv.audioManager.hasPlayed(LATELY)) void Zorv.audioManager.playOneShot('Window@Rustle');
}
