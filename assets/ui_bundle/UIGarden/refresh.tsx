/** @jsxImportSource @uikit */
// Other orders in place of those that nobody can fill.
import { ink } from '@theme';
import { emoji } from '@uikit';

interface Words {
  text: string;
  width: number;
  height: number;
  /** Around the letters: the rim of the button. */
  outline: string;
}

const letters = (height: number) => ({
  y: height * 0.14,
  height: height * 0.62,
  size: height * 0.34,
  color: ink.white,
});

/** On a button that costs gems: what it does, and the price, which code writes. */
export const GemWords = ({ text, width, height, outline }: Words) => (
  <>
    <text {...letters(height)} x={24} width={width * 0.5 - 24} text={text} align="right" outline={outline} />
    <image src={emoji('gem-stone')} at={[width * 0.54, height * 0.2, height * 0.5, height * 0.5]} />
    <text
      {...letters(height)}
      name="title"
      x={width * 0.56 + height * 0.5}
      width={width * 0.42 - height * 0.5}
      text="0"
      outline={outline}
    />
  </>
);
