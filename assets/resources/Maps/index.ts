/*
 * Gathers the JSON files lying directly in this folder, imported eagerly, into one export.
 */
import { jsonFiles } from '@engine/asset';

export default jsonFiles(import.meta.glob('./*.json', { eager: true, import: 'default' }));
