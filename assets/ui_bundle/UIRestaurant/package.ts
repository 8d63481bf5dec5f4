/*
 * Collects the components of this folder's `.tsx` modules into one package.
 */
import { definePackage } from '@uikit';

export default definePackage('UIRestaurant', import.meta.glob('./*.tsx', { eager: true }), 'iizxe9q1');
