import { emoji, Label, Prefab, Sprite } from '@engine';
import { post } from '../../common_bundle/World/materials';
import { block, group, Piece, shadow, tones } from '../../common_bundle/World/paint';

/** A sign in the middle of a field that cannot be used yet: the level that opens it, and how to have it sooner. The whole field hears taps. */
export default new Prefab(
  <node width={420} height={256}>
    <Piece
      box={[-206, -120, 412, 230]}
      art={group(
        0,
        70,
        1,
        shadow(0, 2, 240, 30) +
          post(-100, 4, 60, 14) +
          post(100, 4, 60, 14) +
          block(-200, -176, 400, 146, 28, tones.wood[2]) +
          block(-200, -182, 400, 146, 28, tones.wood[1]) +
          block(-186, -170, 372, 122, 20, tones.cream[0]),
      )}
    />
    <node name="Icon" x={-190} y={108} width={72} height={72}>
      <Sprite picture={emoji('locked')} />
    </node>
    <node name="UnlockLayout" y={39}>
      <node name="Level" width={352} height={116}>
        <Label size={50} color="#5f3a1e" align="center" />
      </node>
      <node name="Tip" y={-96} width={410} height={58}>
        <Label size={46} color="#fffdf6" outline="#5f3a1e" align="center" />
      </node>
    </node>
  </node>,
);
