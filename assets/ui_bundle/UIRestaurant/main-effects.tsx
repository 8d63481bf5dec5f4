/** @jsxImportSource @uikit */
// What plays over the main screen.
import { ink, lift, paper, rim, type } from '@theme';
import { component, emoji, pages } from '@uikit';
import { buffBurst, glow } from './figures';

export const BannerPop = component(
  <panel width={1080} height={120} touchable={false}>
    <panel x={170} moves={{ pop: { time: 0.5, x: [-900, 16, 0] } }}>
      <box width={740} height={116} radius={44} fill={paper} border={rim.bronze} borderWidth={6} shadow={lift} />
      <image name="icon" x={26} y={14} width={88} height={88} />
      <text name="tip" x={132} y={14} width={580} height={86} size={type.body} color={ink.dark} />
    </panel>
  </panel>,
);

const buffKind = pages('StateCtrl', 'guests', 'staff');

export const ItemBuffEffect = component(
  <panel width={1080} height={1920} pinX="stretch" pinY="stretch" pages={[buffKind]} touchable={false}>
    <panel x={290} y={560} width={500} height={500} pinX="center" pinY="center">
      <image src={glow} x={30} y={20} width={440} height={440} />
      <skeleton name="effect" src={buffBurst} width={500} height={250} />
      <image src={buffKind.pick(emoji('megaphone'), emoji('rocket'))} x={140} y={130} width={220} height={220} />
      <text
        y={360}
        width={500}
        height={80}
        text={buffKind.pick('招揽顾客', '员工加速')}
        size={type.title}
        align="center"
        color={ink.white}
        outline={ink.rim}
      />
    </panel>
  </panel>,
);
