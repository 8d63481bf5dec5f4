import { existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { parseAst } from 'vite';

const modulePrefix = 'virtual:emoji/';

/**
 * Puts the drawing in place of the name in `emoji('tent')`. Each drawing is a module of its own, so only the used ones ship,
 * and each of them once.
 * @returns {import('vite').Plugin}
 */
export function emojiPlugin() {
  return {
    name: 'emoji',
    resolveId: (id) => (id.startsWith(modulePrefix) ? `\0${id}` : undefined),
    load(id) {
      if (!id.startsWith(`\0${modulePrefix}`)) return;
      return `export default ${JSON.stringify(drawingOf(id.slice(modulePrefix.length + 1)))};`;
    },
    transform(code, id) {
      if (id.includes('/node_modules/') || !/\.tsx?($|\?)/.test(id) || !/\bemoji\(/.test(code)) return;
      return { code: insertDrawings(code, id), map: null };
    },
  };
}

/** @param {string} code JavaScript */
export function insertDrawings(code, file) {
  const names = new Map();
  let result = '';
  let copied = 0;
  const literals = [...emojiNames(parseAst(code), file)].sort((a, b) => a.start - b.start);
  for (const { start, end, value } of literals) {
    if (!drawingOf(value)) throw new Error(`${file}: the emoji set has no picture named "${value}"`);
    if (!names.has(value)) names.set(value, `emoji_${value.replaceAll('-', '_')}`);
    result += code.slice(copied, start) + names.get(value);
    copied = end;
  }
  // Imports stand at the end, so that the lines keep their numbers.
  const imports = [...names].map(([name, variable]) => `import ${variable} from '${modulePrefix}${name}';`);
  return `${result}${code.slice(copied)}\n${imports.join('')}`;
}

/** The literals that `emoji` is called with. */
function* emojiNames(node, file) {
  if (node.type === 'CallExpression' && node.callee.type === 'Identifier' && node.callee.name === 'emoji') {
    const [name] = node.arguments;
    if (typeof name?.value !== 'string')
      throw new Error(`${file}: emoji() takes the name of a picture as a plain literal`);
    yield name;
    return;
  }
  for (const value of Object.values(node)) {
    for (const child of Array.isArray(value) ? value : [value]) {
      if (typeof child?.type === 'string') yield* emojiNames(child, file);
    }
  }
}

/** @type {ReturnType<typeof readSet> | undefined} */
let set;

/** @returns {{ icons: Record<string, { body: string }>, width: number, height: number }} */
function readSet() {
  const file = createRequire(import.meta.url).resolve('@iconify-json/fluent-emoji-flat/icons.json');
  return JSON.parse(readFileSync(file, 'utf8'));
}

/**
 * Ours if there is one: `assets/emoji/coin.svg` takes the place of the set's coin wherever it is shown.
 * @param {string} name
 */
function drawingOf(name) {
  const own = new URL(`../assets/emoji/${name}.svg`, import.meta.url);
  if (existsSync(own)) return readFileSync(own, 'utf8').trim();
  set ??= readSet();
  const icon = Object.hasOwn(set.icons, name) ? set.icons[name] : undefined;
  return icon && `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${set.width} ${set.height}">${icon.body}</svg>`;
}
