/*
 * Registers the UIResearch package with the screens found in its folder.
 */
import { definePackage } from '@uikit';

/**
 * Only .tsx files directly in this folder match, and eager loads them at once.
 */
export default definePackage('UIResearch', import.meta.glob('./*.tsx', { eager: true }));
