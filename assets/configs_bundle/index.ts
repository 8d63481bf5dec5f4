import { jsonFiles } from '@engine/asset';

// The game reads all tables at once: together they are one download. Its texts lie in `texts/`, and come by language.
export default jsonFiles(import.meta.glob('./*.json', { eager: true, import: 'default' }));
