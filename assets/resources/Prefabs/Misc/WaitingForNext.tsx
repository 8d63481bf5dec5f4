/*
 * Covers the screen with a picture and a line of text, at the rank for waiting. The text starts
 * empty.
 */
import { emoji, Label, Prefab, Rank, Sprite } from '@engine';
import { Cover, ink } from '../../blocks';

export default new Prefab(
  <node name="WaitingForNext" rank={Rank.waiting}>
    <Cover />
    <node name="Wait" y={60} width={180} height={180}>
      <Sprite picture={emoji('cooking')} />
    </node>
    <node name="Text" y={-100} width={860} height={110}>
      <Label size={42} color={ink.white} outline={ink.dark} align="center" />
    </node>
  </node>,
);
