import { Component } from '@engine/component';
import { Label } from '@engine/text';
import { I18n } from './i18n';

/** Puts a built-in text into the label, plain or rich, of its node. */
export class I18nLabel extends Component {
  key = '';

  override onLoad() {
    this.changeLanguage();
  }

  changeLanguage() {
    const label = this.node.get(Label);
    if (label) label.text = I18n.it(this.key);
  }
}
