import type { Tutorials } from '@/services/tutorial-manager';

/*
 * Tutorials register as windows do: a file "tutorials.ts" in a folder of `src/tutorial` lists those whose scripts lie there. A script
 * comes when its turn comes.
 */
const scripts = import.meta.glob<Tutorials>('/src/tutorial/*/tutorials.ts', { import: 'default', eager: true });

export const tutorials: Tutorials = Object.assign({}, ...Object.values(scripts));
