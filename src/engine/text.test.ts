/*
 * Checks how text turns into lines, from marked-up strings through runs and words to labels on
 * nodes. The first tests call `layOut` and `readMarks` directly and compare the plain text of each
 * line; the later ones attach labels to nodes and read the sizes or tap on them. Expected breaks
 * follow from fixed letter widths, so widths and texts belong together. Learned names and measured
 * widths outlive a test, which is why those that change them set them back at the end.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { learnNames } from './chinese-words';
import { game } from './game';
import { host } from './host';
import { Node } from './node';
import { emoji } from './picture';
import { tapOn } from './testing';
import { Label, RichText } from './text';
import { type Limits, layOut, measureAnew, type Run } from './text-layout';
import { readMarks } from './text-marks';

afterEach(() => game.reset());

// Without a canvas a Chinese letter is as wide as high and a Latin one 0.55 of that.

const linesOf = (runs: readonly Run[], size: number, limits: Partial<Limits>) =>
  layOut(runs, size, '', { width: 0, height: 0, shrink: false, ...limits }).lines.map((line) =>
    line.pieces.map((piece) => piece.text).join(''),
  );

// At size 10 a Chinese letter takes 10 and a Latin one 5.5. So 今天 and 晚上 need 40 and part at 30,
// while six letters of Marshmallow make 33 and just fit.
test.each<[what: string, text: string, width: number, lines: string[]]>([
  ['Chinese breaks between words', '今天晚上吃什么', 30, ['今天', '晚上', '吃什么']],
  ['little ones stay with their neighbours', '只要一点点耐心，不花哨。', 40, ['只要', '一点点', '耐心，', '不花哨。']],
  ['nor is a doubled letter parted from its word', '歌名给湿漉漉小狗', 50, ['歌名', '给湿漉漉', '小狗']],
  ['but punctuation neither begins nor ends a line', '好，请（坐）下。', 30, ['好，请', '（坐）', '下。']],
  ['katakana words break only at their dot', 'バンブー・ショップ', 80, ['バンブー・', 'ショップ']],
  [
    'or where no small kana follows, if one is too long for a line',
    'スーパーマーケット',
    40,
    ['スーパー', 'マーケッ', 'ト'],
  ],
  ['Japanese words keep numbers, endings and brackets', 'お花は48本入る(倉庫)', 60, ['お花は', '48本入る', '(倉庫)']],
  ['Latin words stay whole, spaces vanish at the break', 'ice cream 很好吃', 50, ['ice cream', '很好吃']],
  ['numbers stay whole, signs included', '花费 1,280 金币', 40, ['花费', '1,280', '金币']],
  ['a word too long for a line is broken', 'Marshmallow', 33, ['Marshm', 'allow']],
  ['line breaks of the text hold', '一\n\n二', 100, ['一', '', '二']],
])('%s', (_, text, width, lines) => {
  expect(linesOf([{ text }], 10, { width })).toEqual(lines);
});

// Evening out starts only when the last line is at most half as long as the longest. The sentence
// end wins although a break after 我呢， would give 80 and 60 instead of 50 and 90, because pauses
// are tried second.
test.each<[what: string, text: string, width: number, lines: string[]]>([
  ['a letter left over gets company', '多邀请几次就能升级', 80, ['多邀请几次', '就能升级']],
  ['so does a word', 'The cat is watching it', 110, ['The cat is', 'watching it']],
  ['more than half a line may stay', '多邀请几次就能升级啦', 60, ['多邀请几次', '就能升级啦']],
  ['a pause is the best place', '你坐，我站着就好', 60, ['你坐，', '我站着就好']],
  ['but for the end of a sentence', '你坐这里。我呢，站着就好啦。', 120, ['你坐这里。', '我呢，站着就好啦。']],
  ['no word is parted for it', 'Marshmallows ok', 70, ['Marshmallows', 'ok']],
])('even lines: %s', (_, text, width, lines) => {
  expect(linesOf([{ text }], 10, { width, even: true })).toEqual(lines);
});

test('names that the game has taught stay whole in a sentence; in a label they may take two lines', () => {
  const linesIn = (width: number, text: string) => linesOf([{ text }], 10, { width });
  const smell = '这里的电话都是薰衣草味的。';
  expect(linesIn(90, smell)).toEqual(['这里的电话都是薰衣', '草味的。']);
  learnNames(['薰衣草', '烧烤服务员']);
  expect(linesIn(90, smell)).toEqual(['这里的电话都是', '薰衣草味的。']);
  // As a single word the name would be 50 wide and be cut after four letters, leaving 员 alone.
  expect(linesIn(40, '烧烤服务员')).toEqual(['烧烤', '服务员']);
  learnNames([]);
});

// Each text is compared with the one that is a letter shorter. At width 50 no punctuation comes
// right after a full line; there it would pull the letter before it down and break the rule.
test('letters that are written one by one stay where they are', () => {
  const text = '原来是你们的灯。我们全爬上了车顶。';
  const shown = Array.from(text, (_, end) => linesOf([{ text: text.slice(0, end) }], 10, { width: 50, growing: true }));
  for (const [index, lines] of shown.slice(1).entries())
    expect(lines.join('\n').startsWith(shown[index]!.join('\n'))).toBe(true);
});

// Words are found in the joined text of all runs, so 30 and its comma are one word of two runs: 10
// + 11 + 10 fills the 31.
test('marks inside a word do not part it', () => {
  const runs = readMarks('得[color=#ff0000]30[/color]，真[u]W[/u]ow', () => undefined);
  expect(linesOf(runs, 10, { width: 31 })).toEqual(['得30，', '真Wow']);
});

// A closing mark ends the latest open one of its name, not the innermost, so z keeps its size
// after the colour has ended.
test('marks nest and end; other brackets and wrong marks are text', () => {
  const coin = emoji('coin');
  const runs = readMarks(
    '[a][color=#ff0000]x[size=9]y[/color]z[/size][img]coin[/img][img]no[/img][color=red]',
    (address) => (address === 'coin' ? coin : undefined),
  );
  expect(runs).toEqual([
    { text: '[a]' },
    { text: 'x', color: '#ff0000' },
    { text: 'y', color: '#ff0000', size: 9 },
    { text: 'z', size: 9 },
    { text: '', picture: coin },
    { text: '[color=red]' },
  ]);
});

test('letters get the largest whole size that fits the box', () => {
  const layOutIn = (width: number, height: number) =>
    layOut([{ text: '四个汉字' }], 40, '', { width, height, shrink: true });
  expect(layOutIn(200, 50)).toMatchObject({ size: 40, width: 160 });
  // Two lines at 40 would be 96 high, too much for 50, so one line must do: 4 × 25 = 100.
  expect(layOutIn(100, 50)).toMatchObject({ size: 25, width: 100 });
  expect(layOutIn(100, 100)).toMatchObject({ size: 40, height: 96 });
  expect(layOutIn(0, 24).size).toBe(20);
});

test('Japanese words shrink a little, or are parted', () => {
  const sizeIn = (width: number) => layOut([{ text: 'ルーレット' }], 40, '', { width, height: 100, shrink: true }).size;
  // The word is 200 wide at full size. Nine tenths of that is exactly 180, so it stays whole and
  // shrinks to 36; at 130 it is parted into two lines instead.
  expect(sizeIn(180)).toBe(36);
  expect(sizeIn(130)).toBe(40);
});

test('a growing label knows its sides whenever they are read', () => {
  const node = new Node();
  const label = node.attach(Label, { grow: 'both', size: 20, text: '四个汉字' });
  expect([node.width, node.height]).toEqual([80, 24]);
  label.grow = 'height';
  node.width = 40;
  expect(node.height).toBe(48);
  label.text = '四个汉字，再来四个';
  // Five lines of 24: the comma may not begin a line, so 字， fills one and 汉 stands alone.
  expect(node.height).toBe(120);
});

test('a label takes the widths of letters that come late', () => {
  const measure = vi.spyOn(host, 'measureText').mockReturnValue(100);
  const label = new Node().attach(Label, { text: '饕', size: 30, grow: 'both' });
  expect(label.node.width).toBe(30);
  measure.mockReturnValue(90);
  measureAnew();
  expect(label.node.width).toBe(27);
  measure.mockRestore();
  // Drops the mocked width of 饕, which would otherwise stay in the shared cache.
  measureAnew();
});

test('a tapped link is heard by its name, other letters are not', () => {
  const node = new Node();
  node.width = 80;
  node.height = 24;
  const heard = vi.fn();
  node.on('link', heard);
  const text = node.attach(RichText, { size: 20, text: '请[link=rules]看这[/link]里' });
  game.scene.add(node);
  game.step();
  // The text fills the node's 80, so the tap at 40 lands within 看这, which reaches from 20 to 60.
  // Later the link covers only 0 to 20.
  tapOn(node);
  expect(heard.mock.calls).toEqual([['rules']]);
  text.text = '[link=rules]请[/link]看这里';
  game.step();
  tapOn(node);
  expect(heard).toHaveBeenCalledOnce();
});

test('what is still to be written keeps its place in the lines', () => {
  const node = new Node();
  const label = node.attach(Label, { grow: 'height', size: 20, text: '四个', unwritten: '汉字' });
  node.width = 40;
  expect(node.height).toBe(48);
  Object.assign(label, { text: '四个汉字', unwritten: '' });
  expect(node.height).toBe(48);
});
