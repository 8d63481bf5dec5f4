/** @jsxImportSource @uikit */
import { game } from '@engine/game';
import { host } from '@engine/host';
import { addBundle, seededRandom } from '@engine/testing';
import {
  component,
  createObject,
  definePackage,
  itemAddress,
  pages,
  UIPackage,
  type UIPanel,
  UIRoot,
  type UIText,
} from '@uikit';
import { beforeEach, expect, test } from 'vitest';
import { initFramework } from '@/framework/init-framework';
import { TextMarquee } from './text-marquee';

/**
 * The order matters: the marquee sets page 0 to show the bar and page 1 to hide it.
 */
const notice = pages('Notice', 'shown', 'hidden');
const Bar = component(
  <panel width={600} height={60} pages={[notice]}>
    <panel name="msg" width={600} height={60} when={notice.is('shown')}>
      <text name="text" size={40} />
    </panel>
  </panel>,
);

let marquee: TextMarquee;

/**
 * Puts a new bar on the current root and hands it to the shared marquee, as a change of screen
 * would. `shown` gives null while the bar is hidden, even if the field still holds an old text.
 */
function bind() {
  const bar = createObject<UIPanel>(itemAddress('News', 'Bar'))!;
  UIRoot.current!.add(bar);
  marquee.init(bar, bar.controller('Notice')!);
  const field = bar.child<UIText>('msg.text')!;
  return { bar, shown: () => (bar.controller('Notice')!.page === 0 ? field.text : null), field };
}

addBundle('news_bundle', { 'News/package': definePackage('News', { './bar.tsx': { Bar } }) });

// The root is built on the scene that exists after the reset, and a new marquee starts with an
// empty queue.
beforeEach(async () => {
  game.reset();
  host.random = seededRandom(1);
  initFramework();
  await UIPackage.load('news_bundle', 'News');
  new UIRoot(game.scene);
  marquee = new TextMarquee();
});

test('texts scroll by one after the other, at an even speed, and late ones wait their turn', async () => {
  // A text of 400 in a bar of 600 travels 1000 pixels, which takes 5 s at 200 pixels a second.
  // After 2.5 s it is at 600 - 500 = 100.
  host.measureText = () => 400;
  const { shown, field } = bind();
  expect(shown()).toBeNull();
  marquee.setMarqueeText([]);
  expect(shown()).toBeNull();

  marquee.setMarqueeText(['one', 'two']);
  const first = shown();
  expect(field.x).toBe(600);
  await game.run(2.5);
  expect(field.x).toBe(100);
  await game.run(2.6);
  const second = shown();
  // Waiting texts are shuffled, so the pair is sorted before it is compared.
  expect([first, second].sort()).toEqual(['one', 'two']);

  marquee.setMarqueeText(['three']);
  await game.run(1);
  expect(shown()).toBe(second);
  await game.run(4);
  expect(shown()).toBe('three');
  await game.run(5);
  expect(shown()).toBeNull();
});

test('a text goes on in the next bar when the screen has changed', async () => {
  const old = bind();
  marquee.setMarqueeText(['news']);
  // Its scroll never reached the end, so the marquee still remembers the text, and `init` puts it
  // back at the front of the queue.
  old.bar.destroy();
  await game.run(1);
  expect(bind().shown()).toBe('news');
});
