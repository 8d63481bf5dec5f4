/*
 * Bundles every .tsx module beside it into one UI package.
 */
import { definePackage } from '@uikit';

export default definePackage('UIDecoration', import.meta.glob('./*.tsx', { eager: true }), 'w167rszp');
