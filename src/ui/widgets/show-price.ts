import type { PageController, UIObject } from '@uikit';
import { guardTaps } from '@/framework/tap-guard';
import { I18n } from '@/game/common/i18n';
import { messages } from '@/game/widgets/messages';
import { turnButton } from './turn-button';

/** Turns to the page that says what the next use costs. On the paid one, whoever has used the button for less has to pause first. */
export function showPrice(pages: PageController, page: number, paidPage: number, button: UIObject) {
  turnButton(pages, page, button, page === paidPage ? guardPrice : undefined);
}

/** Whoever taps on before he can have read the price hears why nothing happens. */
export function guardPrice() {
  guardTaps('dearer', { onTap: () => messages.toast(I18n.t('请先看一下价格')) });
}
