/** Marks the places between words: nobody sees it. */
const gap = '\u200b';

/** Words as the platform knows them; a few know none. */
const dictionary = globalThis.Intl && 'Segmenter' in Intl ? new Intl.Segmenter('zh', { granularity: 'word' }) : null;

type Bonds = readonly [pattern: RegExp, joined: string][];

/** What readers see as one wherever it stands. */
const bonds: Bonds = [
  // 船长的, 三个, 长点, 账单上, 服务员, 一个人
  [/(?<![\p{P}\s])\u200b(?=[的了着著个個点點们們吗嗎吧呢啊呀哦嘛上里裡员員机機罐板币幣券草人](?:\u200b|$))/gu, ''],
  // 一点点
  [/([^\u200b])\u200b(?=\1)/gu, '$1'],
  // 30秒, 一把, 第二张, 这双
  [/(\d|(?<![^\u200b])(?:第?[一二两兩三四五六七八九十]+|[这這那每]))\u200b/g, '$1'],
  // No line begins with the last letter of a sentence.
  [/(?<![\p{P}\s])\u200b(?=[^\u200b\s\p{P}]\u200b?(?:[，。！？；：、…]|$))/gu, ''],
];

/** Words that dictionaries lack come as single letters. */
const unknownWords: Bonds = [
  // 汤勺, 评分: two at a time, but not 人不
  [/(^|\u200b)([^\u200b\s\p{P}])\u200b(?=[^\u200b\s\p{P}不没沒很太最另](?:\u200b|$))/gu, '$1$2'],
  // 枫婆婆, 不介意: one left over belongs to what follows
  [/(^|\u200b)([^\u200b\s\p{P}])\u200b(?=[^\u200b\s\p{P}]{2})/gu, '$1$2'],
];

/** The places of a Chinese text, in letters from its beginning, at which a word begins. */
export function wordStarts(text: string): Set<number> {
  const words = dictionary ? Array.from(dictionary.segment(text), ({ segment }) => segment) : [...text];
  const rules = dictionary ? [...bonds, ...unknownWords] : bonds;
  const marked = rules.reduce((joined, [pattern, by]) => joined.replace(pattern, by), words.join(gap));
  const starts = new Set<number>();
  let at = 0;
  for (const word of marked.split(gap)) {
    starts.add(at);
    at += word.length;
  }
  return starts;
}
