/*
 * Builds the UIShop package out of the .tsx files in this folder.
 */
import { definePackage } from '@uikit';

/**
 * Eager loads them at once; files in subfolders don't match.
 */
export default definePackage('UIShop', import.meta.glob('./*.tsx', { eager: true }));
