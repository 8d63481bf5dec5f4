/*
 * Defines the Common package from its components and theme files, loaded eagerly.
 */
import { definePackage } from '@uikit';

export default definePackage('Common', import.meta.glob(['./*.tsx', './theme/*.tsx'], { eager: true }), '9jbpzbom');
