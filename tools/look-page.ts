// The page behind `npm run look`: shows one component or prefab, alive. Opened by hand it lists all there are.
import {
  emoji,
  Font,
  FullScreen,
  game,
  JsonFile,
  jsx,
  Label,
  loadBundle,
  type Node,
  Prefab,
  Skeleton,
  SkeletonData,
  Sprite,
  viewport,
} from '@engine';
import { startInBrowser } from '@engine/browser';
import { canvas } from '@engine/canvas';
import { createObject, setStrings, UIList, UILoader, type UIObject, UIPackage, UIPanel, UIRoot, UIText } from '@uikit';
import { initFramework } from '@/framework/init-framework';
import { fillExample } from './look-examples';
import { fillSample } from './samples';

const wishes = new URLSearchParams(location.search);
const wish = (name: string) => wishes.get(name) ?? '';

const packageFiles = Object.keys(import.meta.glob('/assets/*/*/package.ts'));
const prefabFiles = Object.keys(import.meta.glob(['/assets/*/**/*.tsx', '!/assets/ui*/**']));

// Components of the game use it.
initFramework();
await startInBrowser(document.querySelector<HTMLElement>('#game')!);
canvas.renderer!.background.color = '#f6e6c6';
Label.font = await (await loadBundle('fonts_bundle')).load('ChillRoundGothic_Bold', Font);
if (wish('language')) await speak(wish('language'));
Object.assign(globalThis, { game });

if (wish('item')) await show(wish('item'));
if (!wish('still')) await offerChoices();
document.body.dataset.ready = 'yes';

async function speak(language: string): Promise<void> {
  const strings = await (await loadBundle('ui_lang_bundle')).load(language, JsonFile);
  setStrings(JSON.stringify(strings.data));
}

/** 'UIEmployee/Roster' is a component of a package, 'employee_bundle/Chef/Chef' a prefab or figure of a bundle. */
async function show(item: string): Promise<void> {
  const [first, ...rest] = item.split('/');
  const bundle = bundleOfPackage(first!);
  if (bundle) await showComponent(bundle, first!, rest.join('/'));
  else await showPrefab(first!, rest.join('/'));
}

function bundleOfPackage(name: string): string | undefined {
  return packageFiles.find((file) => file.split('/')[3] === name)?.split('/')[2];
}

// Components

async function showComponent(bundle: string, packageName: string, name: string): Promise<void> {
  // As the game's scenes do.
  viewport.fit = viewport.aspect <= viewport.designWidth / viewport.designHeight ? 'width' : 'height';
  for (const shared of ['Common', 'Icons']) await UIPackage.load('ui_bundle', shared);
  await UIPackage.load(bundle, packageName);
  const component = createObject(`ui://${packageName}/${name}`);
  if (!component) throw new Error(`The package ${packageName} has no component "${name}"`);
  const screen = game.open(new Prefab(jsx('node', { name: 'Canvas', children: jsx(FullScreen, {}) })));
  const root = new UIRoot(screen);
  root.add(component);
  fitInto(root, component);
  const sample = [`${packageName}/${name}`, wish('sample')].filter(Boolean).join(':');
  const fillers = [fillExample, fillSample];
  if (!fillers.some((fill) => fill(component, sample, wish('language')))) fillWithSamples(component);
  component.transition('arrive').play();
  if (wish('still')) reportSmall(root);
  for (const setting of wishes.getAll('set')) apply(component, setting);
}

/** Letters that had to shrink below what can be read on a phone. */
function reportSmall(object: UIObject): void {
  const label = object instanceof UIText ? object.node.search(Label) : null;
  if (label?.text && object.node.running) {
    const { size } = (label as unknown as { layout(): { size: number } }).layout();
    if (size < 26) console.info(`small: ${size} ${object.name} "${label.text.slice(0, 40)}"`);
  }
  if (object instanceof UIPanel) object.children.forEach(reportSmall);
  if (!(object instanceof UIList)) return;
  for (let index = 0; index < object.count; index++) {
    const cell = object.cellAt(index);
    if (cell) reportSmall(cell);
  }
}

/** Windows fill the screen; small things are shown larger, in the middle. */
function fitInto(root: UIRoot, component: UIPanel): void {
  if (component.width >= viewport.designWidth && component.height >= viewport.designHeight) {
    component.width = root.width;
    component.height = root.height;
    return;
  }
  const scale = Math.min(3, (0.9 * root.width) / component.width, (0.9 * root.height) / component.height);
  component.scaleX = component.scaleY = scale;
  component.x = (root.width - component.width) / 2;
  component.y = (root.height - component.height) / 2;
}

/** What the game's code fills in shows something typical. */
function fillWithSamples(object: UIObject): void {
  if (object instanceof UIText) object.text ||= '示例文字';
  else if (object instanceof UILoader) {
    if (!object.node.search(Sprite)?.picture) object.source = emoji('pot-of-food');
  } else if (object instanceof UIList && !object.count) {
    object.renderer = (_, cell) => fillWithSamples(cell);
    object.count = 9;
  } else if (object instanceof UIPanel) object.children.forEach(fillWithSamples);
}

/** 'LockCtrl=1' turns a page, 'lbName=Luna' writes a text. */
function apply(component: UIPanel, setting: string): void {
  const [path = '', value = ''] = setting.split(/=(.*)/);
  const controller = component.controller(path);
  const text = component.child(path);
  if (controller) controller.page = Number(value);
  else if (text instanceof UIText) text.text = value;
  else throw new Error(`${component.name} has neither a controller nor a text "${path}"`);
}

// Prefabs and figures

async function showPrefab(bundleName: string, path: string): Promise<void> {
  const bundle = await loadBundle(bundleName);
  const figure = await bundle.load(path, SkeletonData).catch(() => null);
  const prefab = figure
    ? new Prefab(jsx('node', { children: jsx(Skeleton, { data: figure }) }))
    : await bundle.load(path, Prefab);
  const node = prefab.instantiate();
  if (node.find('Canvas')) {
    game.open(prefab);
    return;
  }
  game.scene.add(node);
  const label = node.search(Label);
  if (label) label.text ||= '示例文字';
  const skeleton = node.search(Skeleton);
  if (skeleton) skeleton.motion = wish('motion') || Object.keys(skeleton.data?.motions ?? {})[0] || '';
  fitIntoView(node);
}

/** What fills the screen keeps its size. */
function fitIntoView(node: Node): void {
  const { x, y, width, height } = extentOf(node);
  if (width >= viewport.width || height >= viewport.height) return;
  const scale = Math.min(4, (0.8 * viewport.width) / width, (0.8 * viewport.height) / height);
  node.scale = scale;
  node.position = { x: -(x + width / 2) * scale, y: -(y + height / 2) * scale };
}

function extentOf(root: Node) {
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

// By hand

/** Links to everything that can be looked at, and to the motions of what is shown. */
async function offerChoices(): Promise<void> {
  const items = prefabFiles.map((file) => file.slice('/assets/'.length, -'.tsx'.length));
  for (const file of packageFiles) {
    const [, , bundle, name] = file.split('/');
    const { components } = await UIPackage.load(bundle!, name!);
    items.push(...components.map((component) => `${name}/${component.name}`));
  }
  const motions = Object.keys(game.scene.search(Skeleton)?.data?.motions ?? {});
  const links = [
    ...motions.map((motion) => ({ text: `▶ ${motion}`, query: { item: wish('item'), motion } })),
    ...items.sort().map((item) => ({ text: item, query: { item } })),
  ];
  for (const { text, query } of links) {
    const link = document.createElement('a');
    link.textContent = text;
    link.href = `?${new URLSearchParams(query)}`;
    document.querySelector('#choices')!.append(link, document.createElement('br'));
  }
}
