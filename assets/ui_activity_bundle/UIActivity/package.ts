/*
 * Makes the package UIActivity from every .tsx module in this folder, imported at once, so a new
 * one joins without being listed.
 */
import { definePackage } from '@uikit';

export default definePackage('UIActivity', import.meta.glob('./*.tsx', { eager: true }));
