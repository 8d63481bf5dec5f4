/*
 * Gathers the .tsx modules of this folder, loaded eagerly, into the package UICookbook.
 */
import { definePackage } from '@uikit';

export default definePackage('UICookbook', import.meta.glob('./*.tsx', { eager: true }));
