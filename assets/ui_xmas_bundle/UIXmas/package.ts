/*
 * Bundles the `.tsx` modules of this folder, loaded eagerly, as one package.
 */
import { definePackage } from '@uikit';

export default definePackage('UIXmas', import.meta.glob('./*.tsx', { eager: true }));
