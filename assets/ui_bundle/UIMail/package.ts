/*
 * Gathers the .tsx modules of this folder, loaded eagerly, into UIMail.
 */
import { definePackage } from '@uikit';

export default definePackage('UIMail', import.meta.glob('./*.tsx', { eager: true }));
