import { JsonFile, loadBundle, removeBundle } from '@engine/assets';
import { learnNames } from '@engine/chinese-words';
import { host } from '@engine/host';
import { internalLanguages } from './internal-language';
import type { LanguageRow } from './rows';

/** One file for each language: its column of the table `Language`, and the words of the UI packages. */
const BUNDLE = 'ui_lang_bundle';
const STORAGE_KEY = 'language';

/** Language code → its column. What else a new language needs, says the bundle's page. */
const columns = {
  en: 'EN',
  ja: 'JP',
  ko: 'KR',
  zh: 'ZH_CN',
  'zh-tw': 'ZH_TW',
} satisfies Record<string, keyof LanguageRow>;

/** People, animals, plants, dishes and things; longer names may be parted like any text. */
const nameKey = /^KEY_(STAFF|DINER|PET|DISH|ITEM)_NAME_/;
const chineseName = /^\p{Script=Han}{3,5}$/u;

/** The game's texts in the player's language. */
export class I18n {
  private static _texts = new Map<string, string>();
  /** Until the texts are there. */
  static loading: Promise<void> | null = null;

  /** Loads the texts of the current language. Always completes; without them every key stands for itself. */
  static async initialize() {
    const loading = I18n.load();
    I18n.loading = loading;
    await loading;
    if (I18n.loading === loading) I18n.loading = null;
  }

  private static async load() {
    console.log('I18n.initialize ...');
    I18n._texts.clear();
    try {
      const language = textLanguage();
      const { data } = await (await loadBundle(BUNDLE)).load(`${language}/texts`, JsonFile);
      // The player may have chosen another one meanwhile.
      if (language === textLanguage()) I18n._texts = new Map(Object.entries(data as Record<string, string>));
      learnNames([...I18n._texts].flatMap(([key, text]) => (nameKey.test(key) && chineseName.test(text) ? text : [])));
    } catch (error) {
      console.error(error);
    }
    removeBundle(BUNDLE);
    console.log('I18n.initialize ok');
  }

  /** "zh", "zh-tw", "en", "ja" or "ko": the player's choice, else the device's language. */
  static getLanguage(): string {
    return host.storage.getItem(STORAGE_KEY) || systemLanguage();
  }

  /** Not where the builds speak simplified Chinese only. */
  static canChoose() {
    return !['wechat', 'ios', 'android'].includes(host.platform.runtime);
  }

  /** What `setLanguage` can be given. */
  static readonly languages: readonly string[] = Object.keys(columns);

  /** Counts at once for `it`; the texts of `t` follow with the next `initialize`. */
  static setLanguage(code: string) {
    host.storage.setItem(STORAGE_KEY, code);
  }

  static getConfigLanguage() {
    return columns[textLanguage()];
  }

  /** The text of a key, with {0}, {1} … replaced by the arguments; the key itself if it has no text. */
  static t(key: string, ...args: unknown[]): string {
    const text = I18n._texts.get(key);
    if (!text) {
      console.warn(`Language Text not found: ${key}`);
      return key;
    }
    // A function, since a replacement text would have its "$" signs interpreted.
    return args.reduce<string>((filled, arg, index) => filled.replace(`{${index}}`, () => String(arg)), text);
  }

  /** A text that is there before any table is loaded. */
  static it(key: string): string {
    const language = I18n.getLanguage();
    const texts = internalLanguages[language];
    if (!texts) {
      console.warn(`Language not found: ${language}`);
      return key;
    }
    const text = texts[key];
    if (!text) console.warn(`Language Text not found: ${key}`);
    return text || key;
  }
}

/** Falls back to English. */
function textLanguage() {
  const language = I18n.getLanguage();
  return Object.hasOwn(columns, language) ? (language as keyof typeof columns) : 'en';
}

function systemLanguage() {
  const code = host.platform.language.toLowerCase();
  if (code.startsWith('zh')) return /tw|hk|mo/.test(code) ? 'zh-tw' : 'zh';
  return Object.keys(columns).find((language) => code.startsWith(language)) ?? 'en';
}
