/*
 * Checks how `I18n` picks a language and looks up texts, against a small in-memory bundle.
 * Language comes from storage first, then from the device. `t` answers from the map that
 * `initialize` filled, so tests of it must await that first.
 */
import { JsonFile } from '@engine/assets';
import { host } from '@engine/host';
import { addBundle } from '@engine/testing';
import { beforeEach, expect, test } from 'vitest';
import { I18n } from './i18n';

const greetings = { en: 'Hi {0}, {1}. Bye {0}', ja: 'やあ', ko: '안녕', zh: '你好', 'zh-tw': '您好' };
const texts = Object.entries(greetings).map(([language, GREETING]): [string, JsonFile] => [
  `${language}/texts`,
  new JsonFile({ GREETING, EMPTY: '' }),
]);

// Storage outlives a test, and each load ends by removing the bundle, so both are set up anew.
beforeEach(() => {
  host.storage.clear();
  addBundle('ui_lang_bundle', Object.fromEntries(texts));
});

test.each([
  ['zh-HK', 'zh-tw', 'ZH_TW'],
  ['zh_TW', 'zh-tw', 'ZH_TW'],
  ['zh-CN', 'zh', 'ZH_CN'],
  ['ja', 'ja', 'JP'],
  ['ko-KR', 'ko', 'KR'],
  ['fr-FR', 'en', 'EN'],
])('a device in %s plays in %s', (device, language, column) => {
  host.platform = { ...host.platform, language: device };
  expect([I18n.getLanguage(), I18n.getConfigLanguage()]).toEqual([language, column]);
});

test("the player's choice counts before the device, at once for built-in texts, with the next start for the others", async () => {
  host.platform = { ...host.platform, language: 'ja' };
  await I18n.initialize();
  I18n.setLanguage('en');
  // `it` reads the stored choice on each call; `t` still holds the map loaded under "ja".
  expect([I18n.it('reload'), I18n.t('GREETING')]).toEqual(['Reload', 'やあ']);
  await I18n.initialize();
  expect(I18n.t('GREETING')).toMatch('Hi');
});

test('fills the first of each place, with texts that are taken as they are', async () => {
  I18n.setLanguage('en');
  await I18n.initialize();
  // As a plain replacement string, "$&" would put "{0}" back.
  expect(I18n.t('GREETING', '$&', 5)).toBe('Hi $&, 5. Bye {0}');
});

test('a key without a text stands for itself', async () => {
  I18n.setLanguage('fr');
  await I18n.initialize();
  // The stored "fr" makes `t` use English, but `it` has no such fallback, so even "reload" comes
  // back as its key.
  expect([I18n.t('达人顾客未到店', 1), I18n.t('EMPTY'), I18n.it('reload')]).toEqual([
    '达人顾客未到店',
    'EMPTY',
    'reload',
  ]);
});
