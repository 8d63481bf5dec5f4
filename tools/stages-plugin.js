import { fileURLToPath } from 'node:url';

/** What a visit loads until the restaurant is open, one after the other. */
const STAGES = {
  'first-picture': ['assets/resources/Scenes/Launch.tsx'],
  login: [
    'assets/fonts_bundle/ChillRoundGothic_Bold.ts',
    'src/boot/scripts.ts',
    'assets/resources/Prompt/MessageBox.tsx',
    'assets/common_bundle/Prompt/MsgPrompt.tsx',
    'assets/resources/Prefabs/Launch/Launch.tsx',
    'assets/resources/Prefabs/Misc/UIDevelopmentPanel.tsx',
    'assets/resources/Prefabs/Misc/Car.tsx',
  ],
  restaurant: [
    'assets/configs_bundle/index.ts',
    'src/boot/app-delegate.ts',
    'assets/ui_bundle/Common/package.ts',
    'assets/ui_bundle/Icons/package.ts',
    'assets/resources/Scenes/Game.tsx',
    'assets/common_bundle/Bubbles/index.tsx',
    'assets/sounds_bundle/bgm.ts',
    'assets/ui_bundle/UIRestaurant/package.ts',
    'src/ui/main-screen/ui-restaurant-window.ts',
    'assets/default_map_bundle/DiningYard/index.tsx',
    'assets/resources/Maps/index.ts',
    'assets/common_bundle/Effects/index.tsx',
  ],
};

const pathOf = (file) => fileURLToPath(new URL(`../${file}`, import.meta.url));

/**
 * Names the file that a module comes in: one for each stage, with all that is imported there for the first time.
 * @returns {(id: string, context: import('vite').Rolldown.ChunkingContext) => string | null}
 */
export function stageNames() {
  let stages;
  return (id, context) => {
    stages ??= sortIntoStages(context);
    return stages.get(id) ?? null;
  };
}

function sortIntoStages(context) {
  const stages = new Map();
  const add = (id, stage) => {
    if (stages.has(id)) return;
    const module = context.getModuleInfo(id);
    if (!module) throw new Error(`Nothing imports ${id}, yet tools/stages-plugin.js names it`);
    stages.set(id, stage);
    for (const imported of [...module.importedIds]) add(imported, stage);
  };
  for (const [stage, files] of Object.entries(STAGES)) for (const file of files) add(pathOf(file), stage);
  return stages;
}

/**
 * The files of the later stages come while the player still looks at the first picture: fetched one by one, each would take a
 * phone's way to the server and back.
 * @returns {import('vite').Plugin}
 */
export function stagesPlugin() {
  return {
    name: 'stages',
    transformIndexHtml: {
      order: 'post',
      handler(_, { bundle }) {
        if (!bundle) return [];
        const chunks = Object.values(bundle).filter((file) => file.type === 'chunk');
        const filesOf = (stage) =>
          chunks
            .filter(({ facadeModuleId }) => STAGES[stage].map(pathOf).includes(facadeModuleId))
            .flatMap(({ fileName, imports }) => [...imports, fileName]);
        const first = filesOf('first-picture');
        const later = [...filesOf('login'), ...filesOf('restaurant')].filter((file) => !first.includes(file));
        return [
          ...first.map((href) => ({
            tag: 'link',
            attrs: { rel: 'modulepreload', href },
            injectTo: /** @type {const} */ ('head'),
          })),
          { tag: 'script', attrs: { type: 'module' }, children: preload([...new Set(later)]), injectTo: 'body' },
        ];
      },
    },
  };
}

/** A module's script runs after that of the game has come, and leaves it the network until then. */
function preload(files) {
  return `for (const href of ${JSON.stringify(files)}) {
  document.head.append(Object.assign(document.createElement('link'), { rel: 'modulepreload', href }));
}`;
}
