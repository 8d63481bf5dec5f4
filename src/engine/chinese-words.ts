/** Little words that belong to the one before them. */
const endings = /^[的了着著地得们們吗嗎吧呢啊呀哦嘛上里裡下个個员員人]$/;
const little = /^(?:\p{L}|\d+)$/u;
const mark = /[\p{P}\s]$/u;

/** Words as the platform knows them; a few know none. */
let dictionary: Intl.Segmenter | null | undefined;

function segmentsOf(text: string): string[] {
  dictionary ??= globalThis.Intl?.Segmenter ? new Intl.Segmenter('zh', { granularity: 'word' }) : null;
  return dictionary ? Array.from(dictionary.segment(text), ({ segment }) => segment) : [...text];
}

/** Longer texts are sentences. Shorter ones are labels, often in narrow places: there a name may take two lines. */
const longestLabel = 12;
/** The platform's words would part many, such as 薰衣草 and 塞巴斯蒂安. */
let names: readonly string[] = [];

/** From now on these stay whole within a sentence. */
export function learnNames(learnt: readonly string[]): void {
  names = learnt;
  known.clear();
}

/** Texts are laid out again and again, for one width after the other. */
const known = new Map<string, Set<number>>();

/** Where words of a Chinese text begin, in letters from its beginning. A letter alone counts as part of the word beside it. */
export function wordStarts(text: string): Set<number> {
  let starts = known.get(text);
  if (!starts) {
    if (known.size > 1000) known.clear();
    starts = findStarts(text);
    known.set(text, starts);
  }
  return starts;
}

function findStarts(text: string): Set<number> {
  const segments = segmentsOf(text);
  const starts = new Set([0]);
  let start = 0;
  let at = 0;
  for (const [index, segment] of segments.entries()) {
    const before = text.slice(start, at);
    const isLast = little.test(segment) && mark.test(segments[index + 1] ?? ' ');
    // 湿漉漉, of which the dictionary knows only the letters
    const isDoubled = segments[index + 1] === segment && little.test(segment) && little.test(segments[index - 1] ?? '');
    // 一点点, and with a dictionary 不介意
    const goesOn = before.endsWith(segment[0]!) || (dictionary && (isDoubled || little.test(before)));
    if (mark.test(before) || mark.test(segment) || !(isLast || endings.test(segment) || goesOn)) {
      starts.add(at);
      start = at;
    }
    at += segment.length;
  }
  for (const name of text.length > longestLabel ? names : []) {
    for (let from = text.indexOf(name); from >= 0; from = text.indexOf(name, from + 1))
      for (let inside = 1; inside < name.length; inside++) starts.delete(from + inside);
  }
  return starts;
}
