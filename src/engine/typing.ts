import { game } from './game';
import type { Point } from './geometry';
import { Label, type TextInput } from './text';
import { cssFont } from './text-painter';

/** Lays a text field of the page over the input, until the player has done typing. */
export function typeInto(
  input: TextInput,
  page: HTMLElement,
  onPage: (stage: Readonly<Point>) => Point & { scale: number },
): void {
  const { node } = input;
  const label = node.get(Label);
  if (!label) return;
  const { x, y, width, height } = node.bounds();
  const corner = onPage({ x, y: y + height });

  const field = document.createElement('input');
  field.value = input.text;
  field.maxLength = input.maxLength;
  field.placeholder = input.placeholder;
  Object.assign(field.style, {
    position: 'fixed',
    left: `${corner.x}px`,
    top: `${corner.y}px`,
    width: `${width * corner.scale}px`,
    height: `${height * corner.scale}px`,
    font: cssFont(label.size * corner.scale, Label.font?.family ?? ''),
    color: label.color,
    textAlign: label.align,
    background: 'none',
    border: 'none',
    outline: 'none',
    padding: '0',
  });
  label.enabled = false;
  field.addEventListener('input', () => {
    input.text = field.value;
  });
  field.addEventListener('keydown', ({ key }) => {
    if (key === 'Enter' || key === 'Escape') field.blur();
  });
  // It would lie over what stops the game, such as the news that the network is gone.
  const look = () => {
    if (game.paused || !node.running) field.blur();
  };
  game.on('beforedraw', look, field);
  field.addEventListener('blur', () => {
    game.off('beforedraw', look, field);
    field.remove();
    label.enabled = true;
  });
  page.append(field);
  field.focus();
}
