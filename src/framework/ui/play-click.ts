/** The sound of every tap that has none of its own. */
export function playClick() {
  void Zorv.audioManager.playOneShot('dianji');
}

/** The sound of another tab or page. */
export function playPage() {
  void Zorv.audioManager.playOneShot('Page@Turning');
}
