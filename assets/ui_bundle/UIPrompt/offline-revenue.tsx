/** @jsxImportSource @uikit */
// What the restaurant earned while nobody looked.
import {
  Card,
  GemButton,
  ground,
  ink,
  lift,
  Popup,
  paper,
  rim,
  SecondaryButton,
  Status,
  type,
  VideoButton,
} from '@theme';
import { component, emoji, pages } from '@uikit';

const card = pages('TypeCtrl', 'offered', 'bought');

export const OfflineRevenue = component(
  <Popup title="离线收益" titleName="lbTitle" host="ui://Icons/diner_20" pages={[card]}>
    <text name="lbDesc" width={780} height={92} size={type.body} align="center" color={ink.soft} />
    <Card width={812} height={300}>
      <image src="ui://Icons/furniture_11" x={40} y={20} width={220} height={220} />
      <image src={emoji('coin')} x={292} y={54} width={104} height={104} />
      <text
        name="lbOfflineRevenue"
        x={412}
        y={46}
        width={380}
        height={120}
        text="0"
        size={84}
        color={ink.white}
        outline={ink.rim}
      />
      <text
        name="lbOfflineTime"
        x={292}
        y={176}
        width={490}
        height={46}
        text="攒了{time=0}分钟的小费"
        size={type.label}
        color={ink.dark}
      />
      <text
        name="lbMaxRevenue"
        x={292}
        y={226}
        width={330}
        height={46}
        text="最多累计{minute=0}分钟"
        size={type.label}
        color={ink.soft}
      />
      <text
        name="zengjiashijian"
        x={626}
        y={226}
        width={164}
        height={46}
        text="+{minute=0}分钟"
        size={type.label}
        align="right"
        color={ink.good}
      />
    </Card>
    <row width={812} gap={20} justify="center">
      <SecondaryButton name="btnGet" text="领取" width={240} height={116} />
      <VideoButton name="btnAdGet" text="双倍领取" width={312} height={116} />
      <panel width={220} height={116}>
        <GemButton name="btnGemGet" width={220} height={116} />
        <box x={132} y={-22} width={96} height={52} radius={26} fill={ground.urgent} border={ink.white} />
        <text x={140} y={-22} width={80} height={50} text="x2" size={type.label} align="center" color={ink.white} />
      </panel>
    </row>
    {/* Hangs below the frame: it is not always there. */}
    <panel width={812} height={0}>
      <button name="card" y={84} width={812} height={164}>
        <box
          width={812}
          height={164}
          radius={40}
          fill={paper}
          border={ground.violet[0]}
          borderWidth={6}
          shadow={lift}
        />
        <image src="ui://Icons/card_4006" x={24} y={16} width={132} height={132} />
        <text x={176} y={22} width={400} height={60} text="满月卡" size={type.heading} color={ink.dark} />
        <Status is="used" text="已生效" x={600} y={58} width={184} when={card.is('bought')} />
        <text
          x={600}
          y={22}
          width={184}
          height={120}
          text="查看"
          size={type.body}
          align="center"
          color={rim.violet}
          when={card.is('offered')}
        />
        <text
          name="time"
          x={176}
          y={84}
          width={400}
          height={52}
          text="离线时间多{time=2}小时"
          size={type.label}
          color={ink.soft}
        />
      </button>
    </panel>
  </Popup>,
);
