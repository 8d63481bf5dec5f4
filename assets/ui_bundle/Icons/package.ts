/*
 * Makes the package Icons from the .tsx files beside it, loaded eagerly.
 */
import { definePackage } from '@uikit';

export default definePackage('Icons', import.meta.glob('./*.tsx', { eager: true }));
