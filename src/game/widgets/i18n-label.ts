import { Component } from '@engine/component';
import { Label, TextInput } from '@engine/text';
import { I18n } from '@/game/common/i18n';

/** Puts a built-in text into the label, plain or rich, of its node; for an input it is what stands there while it is empty. */
export class I18nLabel extends Component {
  key = '';

  override onLoad() {
    this.changeLanguage();
  }

  changeLanguage() {
    const input = this.node.get(TextInput);
    const label = this.node.get(Label);
    if (input) input.placeholder = I18n.it(this.key);
    else if (label) label.text = I18n.it(this.key);
  }
}
