/*
 * Builds the dialog box and hands its parts to the MessageBox component, which can fill in the
 * texts and choose picture and buttons. The paths of the two button titles rely on Button naming
 * its label Title.
 */
import { emoji, Label, Prefab, Rank, ref, Sprite } from '@engine';
import { MessageBox } from '@/game/widgets/message-box';
import { Board, Button, Cover, ink, Sign } from '../blocks';

/**
 * As built, it tells of a lost connection, with the plug and one button in the middle. Bell and
 * Plug share one place, so only one may be active. BtnCancel reaches from -376 to -16 and
 * BtnConfirm from -200 to 200: to show both, the latter has to move aside.
 */
export default new Prefab(
  <node name="MessageBox" rank={Rank.dialog}>
    <MessageBox
      panel={ref('Panel')}
      title={ref('Panel/Title', Label)}
      content={ref('Panel/Content', Label)}
      confirmTitle={ref('Panel/BtnConfirm/Title', Label)}
      confirmButton={ref('Panel/BtnConfirm')}
      cancelTitle={ref('Panel/BtnCancel/Title', Label)}
      cancelButton={ref('Panel/BtnCancel')}
      bell={ref('Panel/Bell')}
      plug={ref('Panel/Plug')}
    />
    <Cover />
    <node name="Panel" width={880} height={620}>
      <Board width={880} height={620} />
      <node y={306}>
        <Sign />
      </node>
      <node name="Title" y={310} width={380} height={98}>
        <Label text="断开连接" size={52} color={ink.white} outline="#8e3d12" align="center" />
      </node>
      <node name="Bell" y={146} width={150} height={150} active={false}>
        <Sprite picture={emoji('bellhop-bell')} />
      </node>
      <node name="Plug" y={146} width={150} height={150}>
        <Sprite picture={emoji('electric-plug')} />
      </node>
      <node name="Content" y={-24} width={740} height={170}>
        <Label text="粗心的店员不小心踩到插头了， 请店长大人重新载入。" size={40} color={ink.dark} align="center" />
      </node>
      <Button name="BtnConfirm" y={-186} width={400} height={124} text="重新载入" />
      <Button name="BtnCancel" x={-196} y={-186} width={360} height={124} tone="green" active={false} />
    </node>
  </node>,
);
