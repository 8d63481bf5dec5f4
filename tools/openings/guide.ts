/*
 * Opens the dialog and the guide mask with fixed dialog ids; the mask's rectangle reaches from 60
 * to 360 across.
 */
import { UIName } from '@/game/common/vocabulary';
import { GuideMaskType } from '@/ui/guide/ui-guide-mask-controller';
import type { Openings } from '../windows';

export default {
  [UIName.DIALOG]: () => [10000],
  [UIName.GUIDE_MASK]: () => [
    { guideType: GuideMaskType.SPOKEN, dialogId: 10010, globalRect: { x: 60, y: 1400, width: 300, height: 120 } },
  ],
} satisfies Openings;
