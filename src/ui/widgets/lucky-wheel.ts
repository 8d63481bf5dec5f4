import { ease, tween } from '@engine/tween';
import type { UIButton, UIObject, UIPanel, UIText } from '@uikit';
import type { Allowance } from '@/game/common/game-config';
import { showPrice } from './show-price';

/** What the next spin costs: pages of its button. */
enum Payment {
  FREE,
  VIDEO,
  GEMS,
}

/** Turns a wheel to what was drawn and calls back when it stands; -1: nothing was drawn. Every tap is answered once. */
export type SpinToTarget = (index: number, onDone?: () => void) => void;

export const SEGMENTS = 10;
const DEGREES_OF_SEGMENT = 360 / SEGMENTS;
const TURNS = 5;
const SECONDS_OF_SPIN = 3;

/** Each spin starts from the first segment. Whoever leaves before the wheel stands is told what he has won all the same. */
export function turnWheel(wheel: UIPanel, segment: number, onStop: () => void) {
  if (!wheel.alive) {
    onStop();
    return;
  }
  void Zorv.audioManager.playOneShot('Dial@run');
  wheel.angle = 0;
  tween(wheel).to(SECONDS_OF_SPIN, { angle: 360 * TURNS + DEGREES_OF_SEGMENT * (SEGMENTS - segment) }, ease.cubicOut);
  tween({}).wait(SECONDS_OF_SPIN).call(onStop);
}

/** What is left today, and what the next spin costs. */
export function showSpins(button: UIButton, redDot: UIObject, spins: number, { free, ads, total, gems }: Allowance) {
  const payment = spins < free ? Payment.FREE : spins < free + ads ? Payment.VIDEO : Payment.GEMS;
  button.title = `${total - spins}/${total}`;
  showPrice(button.controller('FreeCtrl')!, payment, Payment.GEMS, button);
  button.child<UIText>('nums')!.text = `x${gems}`;
  button.enabled = spins < total;
  redDot.visible = payment === Payment.FREE;
}
