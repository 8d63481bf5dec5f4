import { emoji, Label, Prefab, Sprite } from '@engine';
import { post } from '../../common_bundle/World/materials';
import { block, group, Piece, shadow, tones } from '../../common_bundle/World/paint';

/** A sign in the middle of a field that cannot be used yet: the level that opens it, and how to have it sooner. */
export default new Prefab(
  <node width={300} height={150}>
    <Piece
      box={[-160, -90, 320, 170]}
      art={group(
        0,
        60,
        1,
        shadow(0, 2, 220, 30) +
          post(-90, 4, 60, 14) +
          post(90, 4, 60, 14) +
          block(-146, -134, 292, 98, 26, tones.wood[2]) +
          block(-146, -140, 292, 98, 26, tones.wood[1]) +
          block(-132, -128, 264, 74, 18, tones.cream[0]),
      )}
    />
    <node name="Icon" x={-92} y={31} width={56} height={56}>
      <Sprite picture={emoji('locked')} />
    </node>
    <node name="UnlockLayout" y={31}>
      <node name="Level" x={28} width={170} height={56}>
        <Label size={38} color="#5f3a1e" align="center" />
      </node>
      <node name="Tip" y={-72} width={300} height={40}>
        <Label size={30} color="#fffdf6" outline="#5f3a1e" align="center" />
      </node>
    </node>
  </node>,
);
