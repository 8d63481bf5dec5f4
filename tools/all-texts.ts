import type { LanguageRow } from '@/game/common/rows';

const files = import.meta.glob<LanguageRow[]>('/assets/configs_bundle/texts/*.json', {
  eager: true,
  import: 'default',
});

/** Every row of the table `Language`, in all languages. Players load one. */
export const allTexts = Object.values(files).flat();
