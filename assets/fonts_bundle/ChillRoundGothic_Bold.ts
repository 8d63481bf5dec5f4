import { Font } from '@engine/assets';
// Simplified Chinese and Latin in one file; what it lacks comes from the system.
import source from '@fontsource/noto-sans-sc/files/noto-sans-sc-chinese-simplified-700-normal.woff2?url';

export default new Font('ChillRoundGothic_Bold', source);
