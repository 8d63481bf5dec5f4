/*
 * Hands definePackage the name UIPrompt and every .tsx module directly in this folder, loaded at
 * once.
 */
import { definePackage } from '@uikit';

export default definePackage('UIPrompt', import.meta.glob('./*.tsx', { eager: true }));
