/*
 * Checks which paper SpeechPaper activates as its text grows, and how the label is laid out when
 * even the largest is too small.
 */
import { game, Label, Prefab, ref } from '@engine';
import { afterEach, expect, test } from 'vitest';
import { SpeechPaper } from './speech-paper';

afterEach(() => game.reset());

test('a text lies on the smallest paper that holds it; too long a text shrinks on the largest', () => {
  const bubble = new Prefab(
    <node>
      <SpeechPaper label={ref('Text', Label)} papers={[ref('Short'), ref('Wide'), ref('Tall')]} />
      <node name="Short" y={30} width={100} height={40} />
      <node name="Wide" y={30} width={260} height={40} />
      <node name="Tall" y={50} width={260} height={80} />
      <node name="Text">
        <Label size={30} />
      </node>
    </node>,
  ).instantiate();
  game.scene.add(bubble);
  const text = bubble.find('Text')!;
  const shown = (words: string) => {
    text.get(Label)!.text = words;
    // The paper is chosen in update, so a frame has to pass before the result can be read.
    game.step();
    return bubble.children.filter((child) => child.active && child !== text).map(({ name }) => name);
  };

  // At size 30 a full-width character takes about 30: six need 180, too wide for a line of Short
  // but not of Wide; eleven need 330 and break into two lines, higher than 40.
  expect(shown('好')).toEqual(['Short']);
  expect(shown('好香啊好香啊')).toEqual(['Wide']);
  expect(shown('好香啊，好香啊，好香啊')).toEqual(['Tall']);
  expect(shown('好香啊，'.repeat(20))).toEqual(['Tall']);
  expect([text.y, text.width, text.height]).toEqual([50, 260, 80]);
});
