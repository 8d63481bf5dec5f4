/*
 * Bundles the .tsx modules here; change-skin.ts stays outside the glob.
 */
import { definePackage } from '@uikit';

export default definePackage('UIEmployee', import.meta.glob('./*.tsx', { eager: true }), 'gibx9lnq');
