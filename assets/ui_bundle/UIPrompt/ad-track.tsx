/** @jsxImportSource @uikit */
// Rewards for watching videos, step by step along a line.
import { Card, groove, ground, ink, Prize, rest, rim, sand, Tick, type } from '@theme';
import { component, emoji, type Fill, pages } from '@uikit';

const step = pages('StateCtrl', 'ahead', 'ready', 'taken', 'start');

export const AdStep = component(
  <button width={124} height={206} pages={[step]}>
    <panel when={step.is('ahead', 'ready', 'taken')}>
      <box
        x={-5}
        y={3}
        width={134}
        height={134}
        radius={32}
        fill={ground.gold}
        border={rim.gold}
        when={step.is('ready')}
      />
      <panel greyed={step.pick(false, false, true)}>
        <Prize size={124} y={8} />
      </panel>
      <Tick x={84} y={0} size={50} when={step.is('taken')} />
    </panel>
    <image src={emoji('clapper-board')} x={17} y={26} width={90} height={90} when={step.is('start')} />
    <box
      x={34}
      y={146}
      width={56}
      height={56}
      radius={28}
      fill={step.pick<Fill>(sand, ground.orange)}
      border={ink.white}
      shadow={rest}
    />
    <text
      name="lbNum"
      x={38}
      y={150}
      width={48}
      height={46}
      size={type.small}
      align="center"
      color={step.pick(ink.dark, ink.white)}
      when={step.is('ahead', 'ready', 'taken')}
    />
  </button>,
);

/** Code makes the bar as long as the steps need, and moves it along with them. */
export const AdTrack = ({ text, width = 936 }: { text: string; width?: number }) => (
  <Card width={width} height={300}>
    <text x={28} y={12} width={width - 240} height={56} text={text} size={type.body} color={ink.dark} />
    <image src={emoji('clapper-board')} x={width - 148} y={16} width={48} height={48} />
    <text
      name="lbTotalNumberOfAds"
      x={width - 96}
      y={12}
      width={68}
      height={56}
      text="0"
      size={type.heading}
      align="right"
      color={ink.dark}
    />
    <panel x={20} y={74} width={width - 40} height={216} clip>
      <panel x={72}>
        <bar name="adsBar" y={167} width={576} height={22}>
          <box width={576} height={22} radius={11} fill={groove.fill} pinX="stretch" />
          <box name="bar" width={576} height={22} radius={11} fill={ground.orange} />
        </bar>
      </panel>
      <list name="adsList" item={AdStep} horizontal center width={width - 40} height={216} gap={20} margin={10} />
    </panel>
  </Card>
);
