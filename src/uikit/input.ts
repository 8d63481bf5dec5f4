/*
 * A field to type in: one node carries a TextInput for the content and its limits, and a Label for
 * size, colour and alignment.
 */
import { Label, TextInput } from '@engine/text';
import type { Align } from './description';
import { UIObject } from './object';

export class UIInput extends UIObject {
  private readonly label = this.node.attach(Label);
  private readonly input = this.node.attach(TextInput);

  constructor() {
    super();
    this._isSolid = true;
  }

  get text(): string {
    return this.input.text;
  }
  set text(value: string) {
    // Null and undefined become an empty text, and a number its digits, whatever the declared type
    // says.
    this.input.text = `${value ?? ''}`;
  }

  // For the kit

  set placeholder(value: string) {
    this.input.placeholder = value;
  }
  set maxLength(value: number) {
    this.input.maxLength = value;
  }
  set size(value: number) {
    this.label.size = value;
  }
  set color(value: string) {
    this.label.color = value;
  }
  set align(value: Align) {
    this.label.align = value;
  }
}
