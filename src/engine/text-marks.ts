import type { Picture } from './picture';
import type { Run } from './text-layout';

type Look = Omit<Run, 'text' | 'picture'>;

/** What the marks [name=value] do to the letters; undefined for a value that makes no sense. */
const looks: Record<string, (value: string) => Look | undefined> = {
  color: (color) => (/^#([\da-f]{6}|[\da-f]{8})$/i.test(color) ? { color } : undefined),
  size: (size) => (Number(size) > 0 ? { size: Number(size) } : undefined),
  u: () => ({ underlined: true }),
  link: (link) => ({ link }),
};
const markPattern = /(\[img\].*?\[\/img\]|\[\/?(?:color|size|u|link)(?:=[^\]]*)?\])/;

/** Turns text with marks into runs. Brackets that are no marks are text; a picture nobody knows leaves no gap. */
export function readMarks(text: string, pictureAt: (address: string) => Picture | undefined): Run[] {
  const runs: Run[] = [];
  const open: { name: string; look: Look }[] = [];
  const add = (content: Pick<Run, 'text' | 'picture'>) =>
    runs.push(Object.assign({}, ...open.map((mark) => mark.look), content));

  /** False when it is no mark after all. */
  const apply = (mark: string): boolean => {
    if (mark.startsWith('[img]')) {
      const picture = pictureAt(mark.slice(5, -6));
      if (picture) add({ text: '', picture });
      return true;
    }
    const [, closes, name = '', value = ''] = mark.match(/^\[(\/?)(\w+)=?(.*)\]$/)!;
    if (closes) {
      const index = open.findLastIndex((other) => other.name === name);
      if (index >= 0) open.splice(index, 1);
      return index >= 0;
    }
    const look = looks[name]!(value);
    if (look) open.push({ name, look });
    return !!look;
  };

  for (const [index, part] of text.split(markPattern).entries()) {
    const isMark = index % 2 === 1;
    if (isMark && apply(part)) continue;
    if (part) add({ text: part });
  }
  return runs;
}
