/** @jsxImportSource @uikit */
// Whom the newest gem pass brings, and what else is in it.
import { ground, ink, Popup, PrimaryButton, rest, rim, type } from '@theme';
import { component, emoji, pages } from '@uikit';
import { TodayNoTip } from '../UIPrompt/dialog';

const pass = pages('TypeCtrl', 'first', 'second', 'third');
const arrow = pages('Arrow', 'left', 'right');

/** Its tail points at the one it tells of. */
const Bubble = (p: { name: string; x: number; y: number }) => (
  <panel name={p.name} x={p.x} y={p.y} width={280} height={196} pages={[arrow]}>
    <box x={arrow.pick(254, -10)} y={80} width={36} height={36} angle={45} radius={8} fill={ink.white} />
    <box width={280} height={196} radius={44} fill={ink.white} shadow={rest} />
    <image name="icon" x={95} y={14} width={90} height={90} />
    <text name="text" x={12} y={106} width={256} height={78} size={type.label} align="center" color={ink.dark} />
  </panel>
);

export const XingzuanTongxingzhengtishi = component(
  <Popup title="钻石通行证" width={1020} pages={[pass]}>
    <panel width={936} height={860}>
      <box width={936} height={860} radius={40} fill={ground.violet} border={rim.violet} />
      <box x={228} y={690} width={480} height={90} radius={45} fill={rim.violet} />
      <image
        src={pass.pick('ui://Icons/skin_201_full', 'ui://Icons/skin_10601_full', 'ui://Icons/skin_20201_full')}
        x={228}
        y={84}
        width={480}
        height={662}
      />
      <Bubble name="bubble1" x={16} y={110} />
      <Bubble name="bubble2" x={640} y={300} />
      <Bubble name="bubble3" x={16} y={440} />
      <box x={198} y={752} width={540} height={84} radius={42} fill={ground.gold} border={ink.white} shadow={rest} />
      <image src={emoji('bellhop-bell')} x={220} y={764} width={58} height={58} />
      <text
        name="lbAttribute"
        x={290}
        y={752}
        width={424}
        height={82}
        size={type.heading}
        align="center"
        color={ink.dark}
      />
    </panel>
    <PrimaryButton name="btnGo" text="去看看" width={460} height={130} />
    <TodayNoTip name="compTodayNoTip" />
  </Popup>,
);
