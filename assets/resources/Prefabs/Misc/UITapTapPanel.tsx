/*
 * Offers the logins, the start and the change of account. The buttons overlap in two pairs,
 * BtnLogin with BtnStartGame and BtnLoginApple with BtnLogout, so only one of each pair may show.
 */
import { emoji, Prefab, Sprite } from '@engine';
import { Button } from '../../blocks';

/**
 * Lies over the left end of the button's title box, so the text there has to stay short.
 */
const Mark = ({ picture }: { picture: ReturnType<typeof emoji> }) => (
  <node x={-196} y={6} width={64} height={64}>
    <Sprite picture={picture} />
  </node>
);

/** Which of them show depends on how far the login has come. */
export default new Prefab(
  <node name="UITapTapPanel" y={-560}>
    <Button name="BtnLogin" y={80} width={520} height={128} tone="green" text="TapTap 登录">
      <Mark picture={emoji('video-game')} />
    </Button>
    <Button name="BtnLoginApple" y={-76} width={520} height={128} text="Apple 登录">
      <Mark picture={emoji('red-apple')} />
    </Button>
    <Button name="BtnStartGame" y={60} width={520} height={140} text="开始游戏" />
    <Button name="BtnLogout" y={-90} width={300} height={96} tone="green" text="切换账号" />
  </node>,
);
