/** @jsxImportSource @uikit */
// What the restaurant earned while the player was away: a pop-up written with the theme's blocks alone.

import { Card, ink, Popup, PriceButton, ProgressBar, RewardCell, SecondaryButton, type, VideoButton } from '@theme';
import { component, emoji } from '@uikit';

/**
 * `Popup` gets its four blocks without positions and places them itself; only inside the `Card`
 * are they set by hand, where the sum ends at 84 + 84 = 168 and the bar follows at 188. The sum,
 * the bar, the rewards and the buttons carry names for code to reach them by, so a new name here
 * needs the same change there. The texts 0 and 30 are only starting values.
 */
export const OfflineRevenue = component(
  <Popup title="离线收益">
    <text width={780} height={46} text="您离开的时候，餐车还在营业" size={type.body} align="center" color={ink.soft} />
    <Card width={780} height={280}>
      <image src={emoji('money-bag')} x={56} y={44} width={190} height={190} />
      <text x={280} y={44} width={440} height={40} text="收入" size={type.label} color={ink.soft} />
      <text
        name="lbCoins"
        x={280}
        y={84}
        width={440}
        height={84}
        text="0"
        size={68}
        color={ink.white}
        outline={ink.rim}
      />
      <ProgressBar name="barTime" x={280} y={188} width={440} tone="orange" />
    </Card>
    <row gap={36}>
      <RewardCell name="reward0" />
      <RewardCell name="reward1" />
      <RewardCell name="reward2" />
    </row>
    <row gap={24}>
      <SecondaryButton name="btnGet" text="领取" width={220} height={116} />
      <VideoButton name="btnVideo" text="双倍领取" width={312} height={116} />
      <PriceButton name="btnGems" text="30" icon={emoji('gem-stone')} width={212} height={116} dot />
    </row>
  </Popup>,
);
