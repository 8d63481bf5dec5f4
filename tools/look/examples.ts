// Fills components with what the game's code would write there. The contents lie in `tools/examples`.
import { itemAddress, UIList, UILoader, type UIPanel, UIText } from '@uikit';
import type { Content } from './content';

/** The game's texts by their keys, in one language. */
export type Texts = Readonly<Record<string, string>>;

const files = import.meta.glob<Record<string, Record<string, Content>>>('../examples/*.ts', { eager: true });

/** By package and component, and after a colon which of several: 'UIMail/Main:empty'. */
export const examples: Readonly<Record<string, Content>> = Object.assign(
  {},
  ...Object.values(files).flatMap(Object.values),
);

/** False when there is no example of that name. */
export function fillExample(component: UIPanel, name: string, texts: Texts): boolean {
  const example = examples[name];
  if (example) write(component, example, texts);
  return example !== undefined;
}

function write(panel: UIPanel, content: Content, texts: Texts): void {
  const say = (text: unknown) => `${text}`.replace(/\w+/g, (word) => texts[word] ?? word);
  for (const [path, value] of Object.entries(content)) {
    const controller = panel.controller(path);
    const child = panel.child(path);
    if (controller && typeof value === 'number') controller.page = value;
    else if (!child) throw new Error(`${panel.name} has no "${path}"`);
    else if (typeof value === 'boolean') child.visible = value;
    else if (child instanceof UIText) writeText(child, value, say);
    else if (typeof value === 'object' && !Array.isArray(value)) Object.assign(child, value);
    else if (child instanceof UILoader) {
      child.url = `${value}`.includes('://') ? `${value}` : itemAddress('Icons', `${value}`);
    } else if (child instanceof UIList) {
      child.renderer = (item: Content, cell: UIPanel) => write(cell, item, texts);
      child.items = value as readonly Content[];
    } else throw new Error(`${panel.name} cannot show ${value} in "${path}"`);
  }
}

function writeText(child: UIText, value: Content[string], say: (text: unknown) => string): void {
  if (Array.isArray(value)) {
    const [key, ...values] = value;
    child.text = say(key).replace(/\{(\d)\}/g, (_, place) => say(values[place]));
  } else if (typeof value === 'object') {
    child.fill(Object.fromEntries(Object.entries(value).map(([name, held]) => [name, say(held)])));
  } else child.text = say(value);
}
