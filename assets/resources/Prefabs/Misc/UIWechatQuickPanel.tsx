import { Prefab } from '@engine';
import { Button } from '../../blocks';

/** Which of them show depends on how far the login has come. */
export default new Prefab(
  <node name="UIWechatQuickPanel" y={-560}>
    <Button name="BtnLogin" y={60} width={520} height={140} tone="green" text="登录" />
    <Button name="BtnStartGame" y={60} width={520} height={140} text="开始游戏" />
    <Button name="BtnLogout" y={-90} width={300} height={96} tone="green" text="切换账号" />
  </node>,
);
