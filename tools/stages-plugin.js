import { fileURLToPath } from 'node:url';

/** What a visit loads until the player sees his yard, one after the other. */
const STAGES = {
  'first-picture': ['assets/resources/Scenes/Launch.tsx'],
  login: [
    'assets/fonts_bundle/ChillRoundGothic_Bold.ts',
    'src/boot/scripts.ts',
    'assets/resources/Prompt/MessageBox.tsx',
    'assets/common_bundle/Prompt/MsgPrompt.tsx',
    // While the network is slow, it could not be fetched.
    'assets/resources/Prefabs/Misc/WaitingForNext.tsx',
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
    'assets/ui_bundle/UIRestaurant/package.ts',
    'src/ui/main-screen/ui-restaurant-window.ts',
    'assets/default_map_bundle/DiningYard/index.tsx',
    'assets/resources/Maps/index.ts',
    'assets/common_bundle/Effects/index.tsx',
  ],
  yard: [
    'assets/main_unit_bundle/Furniture/index.tsx',
    'assets/common_bundle/Textures/Common.ts',
    'assets/employee_bundle/Staff/Chef.tsx',
    'assets/employee_bundle/Staff/Cashier.tsx',
    'assets/employee_bundle/Staff/Waiter.tsx',
    'assets/employee_bundle/Spines.ts',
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

/** Browsers then compile a whole file beside the page, as it comes; otherwise each function when the page first calls it. */
const COMPILE_AHEAD = '//# allFunctionsCalledOnLoad';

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
      handler(page, { bundle }) {
        if (!bundle) return;
        const chunks = Object.values(bundle).filter((file) => file.type === 'chunk');
        const filesOf = (stage) =>
          chunks
            .filter(({ facadeModuleId }) => STAGES[stage].map(pathOf).includes(facadeModuleId))
            .flatMap(({ fileName, imports }) => [...imports, fileName]);
        const first = filesOf('first-picture');
        const later = [...filesOf('login'), ...filesOf('restaurant')].filter((file) => !first.includes(file));
        const start = chunks.find(({ name }) => name === 'start')?.fileName;
        const links = first.map((file) => `<link rel="modulepreload" href="/${file}">`).join('');
        const script = `<script type="module">${preload(start, [...new Set(later)])}</script>`;
        return page.replace('<script type="module"', `${links}${script}$&`);
      },
    },
    generateBundle: {
      // It counts only in front of all code, also that of the build.
      order: 'post',
      handler(_, bundle) {
        for (const file of Object.values(bundle)) {
          // The first picture waits for these, and needs little of them.
          if (file.type !== 'chunk' || ['start', 'first-picture'].includes(file.name)) continue;
          file.code = `${COMPILE_AHEAD}\n${file.code}`;
        }
      },
    },
  };
}

/** Leaves the network to the first picture until its script has come, and runs before it: that takes a phone a while. */
function preload(start, files) {
  return `import '/${start}';
for (const file of ${JSON.stringify(files)}) {
  document.head.append(Object.assign(document.createElement('link'), { rel: 'modulepreload', href: '/' + file }));
}`;
}
