// Shows a component of a UI package with its example data.
import { emoji, FullScreen, game, JsonFile, jsx, Label, loadBundle, Prefab, Sprite, viewport } from '@engine';
import { createObject, setStrings, UIList, UILoader, type UIObject, UIPackage, UIPanel, UIRoot, UIText } from '@uikit';
import { didYouMean } from '../nearest.js';
import { textsIn } from '../ui-tree';
import { fillExample, type Texts } from './examples';
import { type Box, inTheMiddle, type Wish, wholeScreen } from './wish';

/** Letters smaller than this cannot be read on a phone. */
const smallest = 26;

const bundles = new Map(
  Object.keys(import.meta.glob('/assets/*/*/package.ts')).map((file) => {
    const [, , bundle, name] = file.split('/');
    return [name!, bundle!];
  }),
);

export const packageNames = [...bundles.keys()];

export async function componentsOf(packageName: string): Promise<string[]> {
  const bundle = bundles.get(packageName);
  if (!bundle) throw new Error(`There is no package "${packageName}". ${didYouMean(packageName, packageNames)}`);
  for (const shared of ['Common', 'Icons']) await UIPackage.load('ui_bundle', shared);
  return (await UIPackage.load(bundle, packageName)).components.map(({ name }) => name);
}

/** Windows fill the screen; smaller things are as large as possible, or with `natural` as large as in a window. */
export async function showComponent(packageName: string, name: string, wish: Wish): Promise<Box> {
  const names = await componentsOf(packageName);
  if (!names.includes(name)) throw new Error(`${packageName} has no component "${name}". ${didYouMean(name, names)}`);
  const texts = await speak(wish.language ?? '');
  // Fits the screen as the game's scenes do.
  viewport.fit = viewport.aspect <= viewport.designWidth / viewport.designHeight ? 'width' : 'height';
  const screen = game.open(new Prefab(jsx('node', { name: 'Canvas', children: jsx(FullScreen, {}) })));
  const root = new UIRoot(screen);
  const component = createObject(`ui://${packageName}/${name}`)!;
  root.add(component);
  const box = fitInto(root, component, wish.natural ? 1 : 3);
  const sample = [`${packageName}/${name}`, wish.sample].filter(Boolean).join(':');
  if (!fillExample(component, sample, texts)) fillWithSamples(component);
  component.transition('arrive').play();
  for (const setting of wish.set ?? []) apply(component, setting);
  return box;
}

/** Gives the game's texts. Also before packages are loaded: what they build fits what they say. */
export async function speak(language: string): Promise<Texts> {
  const bundle = await loadBundle('ui_lang_bundle');
  const load = (name: string) => bundle.load(`${language || 'zh'}/${name}`, JsonFile);
  const [strings, texts] = await Promise.all([load('strings'), load('texts')]);
  setStrings(JSON.stringify(strings.data));
  return texts.data as Texts;
}

function fitInto(root: UIRoot, component: UIPanel, most: number): Box {
  if (component.width >= viewport.designWidth && component.height >= viewport.designHeight) {
    component.width = root.width;
    component.height = root.height;
    return wholeScreen;
  }
  const scale = Math.min(most, (0.9 * root.width) / component.width, (0.9 * root.height) / component.height);
  // It grows around its middle.
  component.scaleX = component.scaleY = scale;
  component.x = (root.width - component.width) / 2;
  component.y = (root.height - component.height) / 2;
  return inTheMiddle(component.width * scale, component.height * scale);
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

/** Everything on the screen whose letters had to shrink too far: '22 lbName "Marshmallow …"'. */
export function smallLetters(): string[] {
  const texts = UIRoot.current?.node.running ? textsIn(UIRoot.current) : [];
  return texts.flatMap(({ node, name }) => {
    const label = node.search(Label);
    if (!label?.text) return [];
    const { size } = (label as unknown as { layout(): { size: number } }).layout();
    return size < smallest ? [`${Math.floor(size)} ${name || '(no name)'} "${label.text.slice(0, 40)}"`] : [];
  });
}
