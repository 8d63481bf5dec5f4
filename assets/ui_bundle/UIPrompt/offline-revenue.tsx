/** @jsxImportSource @uikit */
// What the restaurant earned while nobody looked.
import {
  Card,
  font,
  GemButton,
  ground,
  ink,
  lift,
  Popup,
  paper,
  rim,
  SecondaryButton,
  Status,
  VideoButton,
} from '@theme';
import { component, emoji, pages } from '@uikit';

/**
 * Concerns the monthly card below the frame. Offered shows the word 查看, bought the sign 已生效; both
 * stand at x 600 with width 184, so they have to exclude each other. The button around them stays
 * on both pages.
 */
const card = pages('TypeCtrl', 'offered', 'bought');
/** Who doubles for free is not asked for gems. */
const gems = pages('GemCtrl', 'asked', 'spared');
/**
 * With gems the row is exactly full: 240 + 20 + 312 + 20 + 220 = 812. Without them 220 + 20 = 240
 * lies empty at the right, and a shift of half of that, 120, brings the two remaining buttons back
 * to the middle. A change to the gem button's width or to the gap changes this number.
 */
const aside = gems.pick(0, 120);

/**
 * The popup offers three ways to take the coins: as they are, doubled for a video, or doubled for
 * gems. The texts with {time=…} and {minute=…} hold a value to show until the real one is set, and
 * name the variable to set. Two different texts have a variable called time: minutes in
 * lbOfflineTime, hours on the card. The card is at y 84 in a panel of height 0, so it adds nothing
 * to the height by which the column is laid out.
 */
export const OfflineRevenue = component(
  <Popup title="离线收益" titleName="lbTitle" host="ui://Icons/diner_20" pages={[card, gems]}>
    <text name="lbDesc" width={780} height={92} size={font.body} align="center" color={ink.soft} />
    <Card width={812} height={300}>
      <image src="ui://Icons/furniture_11" at={[40, 20, 220, 220]} />
      <image src={emoji('coin')} at={[292, 54, 104, 104]} />
      <text name="lbOfflineRevenue" at={[412, 46, 380, 120]} text="0" size={84} color={ink.white} outline={ink.rim} />
      <text
        name="lbOfflineTime"
        at={[292, 176, 490, 46]}
        text="攒了{time=0}分钟的小费"
        size={font.label}
        color={ink.dark}
      />
      <text
        name="lbMaxRevenue"
        at={[292, 226, 330, 46]}
        text="最多累计{minute=0}分钟"
        size={font.label}
        color={ink.soft}
      />
      <text
        name="zengjiashijian"
        at={[626, 226, 164, 46]}
        text="+{minute=0}分钟"
        size={font.label}
        align="right"
        color={ink.good}
      />
    </Card>
    <row width={812} gap={20} justify="center">
      <SecondaryButton name="btnGet" text="领取" x={aside} width={240} height={116} />
      <VideoButton name="btnAdGet" text="双倍领取" x={aside} width={312} height={116} />
      <panel width={220} height={116} when={gems.is('asked')}>
        <GemButton name="btnGemGet" width={220} height={116} />
        <box at={[132, -22, 96, 52]} radius={26} fill={ground.urgent} border={ink.white} />
        <text at={[140, -22, 80, 50]} text="x2" size={font.label} align="center" color={ink.white} />
      </panel>
    </row>
    {/* Hangs below the frame: it is not always there. */}
    <panel width={812} height={0}>
      <button name="card" at={[0, 84, 812, 164]}>
        <box
          width={812}
          height={164}
          radius={40}
          fill={paper}
          border={ground.violet[0]}
          borderWidth={6}
          shadow={lift}
        />
        <image src="ui://Icons/card_4017" at={[24, 16, 132, 132]} />
        <text at={[176, 22, 400, 60]} text="满月卡" size={font.heading} color={ink.dark} />
        <Status is="used" text="已生效" x={600} y={58} width={184} when={card.is('bought')} />
        <text
          at={[600, 22, 184, 120]}
          text="查看"
          size={font.body}
          align="center"
          color={rim.violet}
          when={card.is('offered')}
        />
        <text name="time" at={[176, 84, 400, 52]} text="离线时间多{time=2}小时" size={font.label} color={ink.soft} />
      </button>
    </panel>
  </Popup>,
);
