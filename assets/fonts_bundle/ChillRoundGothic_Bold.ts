import cut from 'virtual:letters';
import { Font, type LetterFile } from '@engine/asset';
import korean from '@fontsource/noto-sans-kr/files/noto-sans-kr-korean-700-normal.woff2?url';
import chinese from '@fontsource/noto-sans-sc/files/noto-sans-sc-chinese-simplified-700-normal.woff2?url';
import { I18n } from '@/game/common/i18n';

const HAN = 'U+2E80-9FFF';
const HANGUL = 'U+1100-11FF, U+3130-318F, U+AC00-D7AF';

/** Players get the letters of the game's texts in their language. Whole fonts come when somebody has typed another letter. */
function files(): LetterFile[] {
  if (!cut) return [{ source: korean, range: HANGUL }, { source: chinese }];
  const { en, ko } = cut.languages;
  const own = cut.languages[I18n.getLanguage()] ?? en;
  return [
    { source: chinese, range: cut.others },
    { source: korean, range: HANGUL },
    // Signs are Chinese for everybody, and "한국어" stands among the languages.
    own === ko ? { source: en, range: HAN } : { source: ko, range: HANGUL },
    { source: own },
  ];
}

export default new Font('ChillRoundGothic_Bold', files);
