/*
 * Builds the message prefab: Toast gets its label and ground through ref, whose names must match
 * the nodes below.
 */
import { Label, Prefab, ref } from '@engine';
import { Toast } from '@/game/widgets/toast';

export default new Prefab(
  <node name="MsgPrompt">
    <Toast label={ref('Text', Label)} ground={ref('Ground')} />
    <node name="Ground" />
    <node name="Text">
      <Label size={42} color="#fffdf6" grow="both" align="center" />
    </node>
  </node>,
);
