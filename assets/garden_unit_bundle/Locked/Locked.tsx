import { emoji, Label, Prefab, Sprite } from '@engine';
import { post } from '../../common_bundle/World/materials';
import { block, group, Piece, shadow, tones } from '../../common_bundle/World/paint';

/** A sign in the middle of a field that cannot be used yet: the level that opens it, and how to have it sooner. The whole field hears taps. */
export default new Prefab(
  <node width={420} height={256}>
    <Piece
      box={[-190, -90, 380, 190]}
      art={group(
        0,
        60,
        1,
        shadow(0, 2, 220, 30) +
          post(-90, 4, 60, 14) +
          post(90, 4, 60, 14) +
          block(-180, -150, 360, 114, 26, tones.wood[2]) +
          block(-180, -156, 360, 114, 26, tones.wood[1]) +
          block(-166, -144, 332, 90, 18, tones.cream[0]),
      )}
    />
    <node name="Icon" x={-176} y={92} width={64} height={64}>
      <Sprite picture={emoji('locked')} />
    </node>
    <node name="UnlockLayout" y={39}>
      <node name="Level" width={308} height={82}>
        <Label size={36} color="#5f3a1e" align="center" />
      </node>
      <node name="Tip" y={-84} width={380} height={44}>
        <Label size={32} color="#fffdf6" outline="#5f3a1e" align="center" />
      </node>
    </node>
  </node>,
);
