/*
 * Gathers the folder's tsx modules, loaded at once, into the package UITask.
 */
import { definePackage } from '@uikit';

export default definePackage('UITask', import.meta.glob('./*.tsx', { eager: true }));
