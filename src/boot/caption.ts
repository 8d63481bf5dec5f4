import { Component } from '@engine/component';
import { Label } from '@engine/text';
import { I18n } from '@/game/common/i18n';

/** A line of the story in each language, by its code: the story begins before any table is loaded. */
export class Caption extends Component {
  texts: Readonly<Record<string, string>> = {};

  override onLoad() {
    this.node.get(Label)!.text = this.texts[I18n.getLanguage()] ?? this.texts.en!;
  }
}
