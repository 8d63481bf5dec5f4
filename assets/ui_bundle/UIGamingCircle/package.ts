/*
 * Registers every .tsx file beside it, loaded eagerly, as package UIGamingCircle.
 */
import { definePackage } from '@uikit';

export default definePackage('UIGamingCircle', import.meta.glob('./*.tsx', { eager: true }));
