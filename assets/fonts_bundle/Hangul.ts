import { Font } from '@engine/assets';
import source from '@fontsource/noto-sans-kr/files/noto-sans-kr-korean-700-normal.woff2?url';

/** Korean letters for the game's font, which has none. */
export default new Font('ChillRoundGothic_Bold', source, 'U+1100-11FF, U+3130-318F, U+AC00-D7AF');
