/*
 * Gathers the .tsx modules of this folder, loaded eagerly, into UIGuide.
 */
import { definePackage } from '@uikit';

export default definePackage('UIGuide', import.meta.glob('./*.tsx', { eager: true }));
