/*
 * Bundles the eagerly loaded exports of the neighbouring tsx files as UIGarden.
 */
import { definePackage } from '@uikit';

export default definePackage('UIGarden', import.meta.glob('./*.tsx', { eager: true }));
