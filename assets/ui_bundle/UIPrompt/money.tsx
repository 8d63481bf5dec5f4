/** @jsxImportSource @uikit */
import { Card, font, ink, Popup, QuietButton, rim, VideoButton } from '@theme';
import { component, emoji, pages } from '@uikit';
import { richGuest } from '../../common_bundle/World/cast';
import { fullPicture } from '../../common_bundle/World/figures';

/**
 * The last page drops the line about a further bonus and changes nothing else. The panel has a
 * fixed height of 600, so the popup keeps its size. The card starts at y 60 while the guest starts
 * at 0, which lets the head rise above the card. The +0 and {rate=0} are what is shown before real
 * numbers are set.
 */
const next = pages('StateCtrl', 'more', 'last');

/** A rich guest offers coins. */
export const Money = component(
  <Popup title="贵客来了" width={940} pages={[next]}>
    <panel width={860} height={600}>
      <Card y={60} width={860} height={540} />
      <image src={fullPicture(richGuest)} at={[10, 0, 400, 580]} />
      <text at={[410, 96, 420, 110]} text="味道真好，这是小费！" size={font.heading} color={ink.dark} />
      <image src={emoji('coin')} at={[410, 236, 116, 116]} />
      <text name="lbNums" at={[540, 232, 300, 120]} text="+0" size={80} color={ink.white} outline={rim.orange} />
      <text
        name="lbNextBonus"
        at={[410, 384, 420, 120]}
        text="收下这份，今天下一份再多{rate=0}金币"
        size={font.body}
        color={ink.good}
        when={next.is('more')}
      />
    </panel>
    <row gap={32}>
      <QuietButton name="btnReject" text="下次吧" width={312} height={116} />
      <VideoButton name="btnGetRewards" text="收下小费" width={400} height={116} />
    </row>
  </Popup>,
);
