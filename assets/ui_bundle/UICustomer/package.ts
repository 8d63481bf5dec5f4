/*
 * Loads the .tsx modules of this folder eagerly and defines the UICustomer package from them.
 */
import { definePackage } from '@uikit';

/**
 * The pattern does not reach into subfolders.
 */
export default definePackage('UICustomer', import.meta.glob('./*.tsx', { eager: true }));
