/*
 * Gathers the .tsx modules of this folder, loaded eagerly, into the package UICollect.
 */
import { definePackage } from '@uikit';

export default definePackage('UICollect', import.meta.glob('./*.tsx', { eager: true }));
