// Shows prefabs and figures as the bundles hold them.
import { game, jsx, Label, loadBundle, type Node, Prefab, Skeleton, SkeletonData, viewport } from '@engine';
import { sortFiles } from '@engine/bundle';
import { didYouMean } from '../nearest.js';
import { type Box, inTheMiddle, type Wish, wholeScreen } from './wish';

/**
 * Maps each bundle to its files. The patterns starting with `!` drop the bundles for interface,
 * sounds, fonts and configs, and all tests. Modules are imported only when a file is opened.
 */
const files = sortFiles(
  import.meta.glob(['/assets/*/**/*.{ts,tsx}', '!/assets/{ui*,sounds,fonts,configs}_bundle/**', '!**/*.test.*'], {
    import: 'default',
  }),
);

/** Scenes need the whole game. Bodies get their look, one of the figures, from code. */
const unseen = /\/(Scenes|Staff|Diner|Npc)\//;

/** 'customers_bundle/Spines/Diner_20': all that can be shown, by the names that code and tables use. */
export async function assetNames(): Promise<string[]> {
  // One file can hold several assets or none that can be shown, so each is opened and its contents
  // are judged by type.
  const found = [...files].flatMap(([bundle, list]) =>
    list.map(async (file) => {
      const shown = [...(await file.open())].filter(
        ([, asset]) => asset instanceof Prefab || asset instanceof SkeletonData,
      );
      return shown.map(([path]) => `${bundle}/${path}`);
    }),
  );
  const names = (await Promise.all(found)).flat();
  // Hides names from the list only; find() can still load them when asked by name.
  return names.filter((name) => !unseen.test(name)).sort(inOrder);
}

/** Table_2 before Table_10. */
const inOrder = new Intl.Collator('en', { numeric: true }).compare;

export async function showAsset(item: string, { motion, natural }: Wish): Promise<Box> {
  const prefab = await find(item);
  const node = prefab.instantiate();
  // A prefab with a Canvas is opened as the scene itself and fills the screen. Anything else is
  // put into an empty scene.
  if (node.find('Canvas')) {
    game.open(prefab);
    return wholeScreen;
  }
  game.open(new Prefab(jsx('node', {}))).add(node);
  const label = node.search(Label);
  if (label) label.text ||= '示例文字';
  // motions() reads the current scene, so the node has to be added before this check.
  if (motion && !motions().includes(motion))
    throw new Error(`${item} does not "${motion}". ${didYouMean(motion, motions())}`);
  const skeleton = node.search(Skeleton);
  // Without a wish the first motion plays.
  if (skeleton) skeleton.motion = motion || motions()[0] || '';
  return fitIntoView(node, natural ? 2 : 4);
}

/** Animations of the figure on the screen. */
export const motions = (): string[] => Object.keys(game.scene.search(Skeleton)?.data?.motions ?? {});

/**
 * Tries the path as a figure first and wraps it in a prefab, so that showAsset can treat both
 * kinds alike. A failure there only means that the path is tried as a prefab next.
 */
async function find(item: string): Promise<Prefab> {
  const [name = '', ...path] = item.split('/');
  if (!files.has(name))
    throw new Error(`There is no bundle or package "${name}". ${didYouMean(name, [...files.keys()])}`);
  const bundle = await loadBundle(name);
  const figure = await bundle.load(path.join('/'), SkeletonData).catch(() => null);
  if (figure) return new Prefab(jsx('node', { children: jsx(Skeleton, { data: figure }) }));
  try {
    return await bundle.load(path.join('/'), Prefab);
  } catch (error) {
    // A listed name does exist, so its own loading error is shown; for other names a near one from
    // the same bundle is suggested.
    const names = (await assetNames()).filter((other) => other.startsWith(`${name}/`));
    throw new Error(names.includes(item) ? String(error) : `There is no ${item}. ${didYouMean(item, names)}`);
  }
}

/** What fills the screen keeps its size. */
function fitIntoView(node: Node, most: number): Box {
  const { x, y, width, height } = extentOf(node);
  if (width >= viewport.width || height >= viewport.height) return wholeScreen;
  // Fills at most 80 % of the view on either side: 500 wide in a view of 1000 allows a scale of
  // 1.6.
  const scale = Math.min(most, (0.8 * viewport.width) / width, (0.8 * viewport.height) / height);
  node.scale = scale;
  // Moves the middle of the extent to the origin: x -20 and width 100 have their middle at 30, so
  // at scale 2 the node goes to x -60.
  node.position = { x: -(x + width / 2) * scale, y: -(y + height / 2) * scale };
  return inTheMiddle(width * scale, height * scale);
}

function extentOf(root: Node) {
  // Starting with a box of 1 by 1 keeps width and height above zero for the division in
  // fitIntoView, even when nothing has a size.
  let [left, bottom, right, top] = [0, 0, 1, 1];
  const visit = (node: Node) => {
    const box = node.bounds();
    left = Math.min(left, box.x);
    bottom = Math.min(bottom, box.y);
    right = Math.max(right, box.x + box.width);
    top = Math.max(top, box.y + box.height);
    node.children.forEach(visit);
  };
  visit(root);
  return { x: left, y: bottom, width: right - left, height: top - bottom };
}
