import { UITimeLimitGiftController } from './ui-time-limit-gift-controller';

/** A gift about a flower that no gardening level brings. */
export class UIFlowerTimeLimitGiftController extends UITimeLimitGiftController {}
