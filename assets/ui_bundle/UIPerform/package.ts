/*
 * Gathers the .tsx modules beside it, loaded eagerly, into one package.
 */
import { definePackage } from '@uikit';

export default definePackage('UIPerform', import.meta.glob('./*.tsx', { eager: true }));
