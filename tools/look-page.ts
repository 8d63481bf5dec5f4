// The page behind `npm run look`: shows one component of a package, or one thing of a bundle, alive. Opened by hand it lists all.
import { Font, game, Label, loadBundle } from '@engine';
import { startInBrowser } from '@engine/browser';
import { canvas } from '@engine/canvas';
import { isWaiting } from '@engine/under-way';
import { initFramework } from '@/framework/init-framework';
import { assetNames, motions, showAsset } from './look/asset';
import { collection, collectionNames } from './look/collections';
import { componentsOf, packageNames, showComponent, smallLetters, speak } from './look/component';
import type { Box, Wish } from './look/wish';
import { didYouMean } from './nearest.js';

// Components of the game use it.
initFramework();
await startInBrowser(document.querySelector<HTMLElement>('#game')!);
canvas.renderer!.background.color = '#f6e6c6';
Label.font = await (await loadBundle('fonts_bundle')).load('ChillRoundGothic_Bold', Font);
Object.assign(globalThis, { game, look: { at: lookAt, namesIn, collection: collectionAt } });

const asked = new URLSearchParams(location.search);
await speak(asked.get('language') ?? '');
await showAsked();
if (!asked.get('still')) await offerChoices(document.querySelector('#choices')!);
document.body.dataset.ready = 'yes';

/** 'UIEmployee/Roster' is a component of a package, 'customers_bundle/Spines/Diner_20' a prefab or figure of a bundle. */
async function show(item: string, wish: Wish): Promise<Box> {
  const [first = '', ...rest] = item.split('/');
  if (first.startsWith('UI') || packageNames.includes(first)) return showComponent(first, rest.join('/'), wish);
  return showAsset(item, wish);
}

/** For the command: shows it, lets it live for a while, and hands over its picture once all that it loads is there. */
async function lookAt(item: string, wish: Wish, seconds: number) {
  const box = await show(item, wish);
  await game.run(seconds);
  do await nextPicture();
  while (isWaiting());
  await nextPicture();
  return { ...photograph(box), small: smallLetters() };
}

/** What WebGL has drawn can be read only until the frame ends. */
function photograph({ x, y, width, height }: Box) {
  const view = canvas.renderer!.canvas as HTMLCanvasElement;
  const paper = Object.assign(document.createElement('canvas'), {
    width: Math.round(width * view.width),
    height: Math.round(height * view.height),
  });
  paper.getContext('2d')!.drawImage(view, -x * view.width, -y * view.height);
  return { source: paper.toDataURL(), width: paper.width, height: paper.height };
}

/** A package alone stands for all that it holds. */
async function namesIn(item: string): Promise<string[]> {
  if (item.includes('/') || !packageNames.includes(item)) return [item];
  return (await componentsOf(item)).map((component) => `${item}/${component}`);
}

async function collectionAt(name: string, language: string) {
  if (collectionNames.includes(name)) return collection(name, language);
  const names = [...collectionNames, ...(await componentNames()), ...(await assetNames())];
  throw new Error(`There is no "${name}". ${didYouMean(name, names)}`);
}

function nextPicture() {
  return new Promise(requestAnimationFrame);
}

async function showAsked() {
  const { item, ...wish } = Object.fromEntries(asked);
  if (item) await show(item, { ...wish, set: asked.getAll('set') });
}

/** Everything there is, by package and folder, and the motions of what is shown. */
async function offerChoices(choices: Element) {
  const filter = Object.assign(document.createElement('input'), {
    type: 'search',
    placeholder: 'Roster, Table, Diner …',
  });
  const moves = document.createElement('p');
  const names = [...(await componentNames()), ...(await assetNames())];
  const lists = [...new Set(names.map(folderOf))].map((folder) => {
    const links = names
      .filter((name) => folderOf(name) === folder)
      .map((item) => linkTo(item.slice(folder.length + 1), { item }));
    const list = document.createElement('details');
    const title = Object.assign(document.createElement('summary'), { textContent: `${folder} · ${links.length}` });
    list.append(title, ...links);
    return list;
  });
  choices.append(filter, moves, ...lists);
  listMotions();
  filter.addEventListener('input', () => {
    for (const list of lists) {
      const links = [...list.querySelectorAll('a')];
      for (const link of links) link.hidden = !link.title.toLowerCase().includes(filter.value.toLowerCase());
      list.hidden = links.every((link) => link.hidden);
      list.open = filter.value !== '';
    }
  });

  function linkTo(text: string, changes: Record<string, string>) {
    const link = Object.assign(document.createElement('a'), {
      textContent: text,
      title: changes.item ?? text,
      href: '#',
    });
    link.addEventListener('click', async (event) => {
      event.preventDefault();
      if (changes.item) asked.delete('motion');
      for (const [name, value] of Object.entries(changes)) asked.set(name, value);
      history.replaceState(null, '', `?${asked}`);
      await showAsked();
      listMotions();
    });
    return link;
  }

  function listMotions() {
    moves.replaceChildren(...motions().map((motion) => linkTo(`▶ ${motion}`, { motion })));
  }
}

function folderOf(name: string) {
  return name.slice(0, name.lastIndexOf('/'));
}

async function componentNames() {
  const names = packageNames
    .toSorted()
    .map(async (name) => (await componentsOf(name)).map((component) => `${name}/${component}`));
  return (await Promise.all(names)).flat();
}
