// The shop's card for gifts. Its package must be defined for the card to have its address.
import '../UIShop/package';

export { Gift } from '../UIShop/gift';
