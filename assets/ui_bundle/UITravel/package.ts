/*
 * Gathers the folder's tsx modules, loaded at once, into the package UITravel.
 */
import { definePackage } from '@uikit';

export default definePackage('UITravel', import.meta.glob('./*.tsx', { eager: true }));
