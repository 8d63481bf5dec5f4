/** The sound of every tap that has none of its own. */
export function playClick() {
  void Zorv.audioManager.playOneShot('dianji');
}
