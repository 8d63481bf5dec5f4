import { RichText } from '@engine/text';
import { I18n } from '@/game/common/i18n';
import { I18nLabel } from '@/game/widgets/i18n-label';

/** The game's name on its board, one letter a colour. As many letters as there are places dance; others stand in lines. */
export class TitleSign extends I18nLabel {
  colors: readonly string[] = [];

  override changeLanguage() {
    const name = [...I18n.it(this.key)];
    const places = this.node.find('Places')!;
    const lines = this.node.find('Lines')!.get(RichText)!;
    places.active = name.length === places.children.length;
    for (const [index, place] of places.children.entries()) {
      this.paint(place.get(RichText)!, name.slice(index, index + 1), index);
    }
    this.paint(lines, places.active ? [] : name);
  }

  private paint(text: RichText, letters: readonly string[], from = 0) {
    const colorAt = (index: number) => this.colors[(from + index) % this.colors.length];
    text.text = letters.map((letter, index) => `[color=${colorAt(index)}]${letter}[/color]`).join('');
  }
}
