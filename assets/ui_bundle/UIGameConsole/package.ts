/*
 * Registers every .tsx file beside it, loaded eagerly, as package UIGameConsole.
 */
import { definePackage } from '@uikit';

export default definePackage('UIGameConsole', import.meta.glob('./*.tsx', { eager: true }));
