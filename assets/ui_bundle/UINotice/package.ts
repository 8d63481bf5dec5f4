/*
 * Gathers the .tsx modules of this folder, loaded eagerly, into UINotice.
 */
import { definePackage } from '@uikit';

export default definePackage('UINotice', import.meta.glob('./*.tsx', { eager: true }));
