/*
 * Registers the components of this folder as the package UIPet.
 */
import { definePackage } from '@uikit';

/**
 * The pattern takes .tsx files alone, so pictures.ts stays a plain helper.
 */
export default definePackage('UIPet', import.meta.glob('./*.tsx', { eager: true }));
