/** @jsxImportSource @uikit */
// Rewards for watching videos, step by step along a line.
import { Card, font, groove, ground, ink, Prize, rest, rim, sand, Tick } from '@theme';
import { component, emoji, type Fill, pages } from '@uikit';

/**
 * The picks in AdStep give their values by position, so a page put in between would hand sand and
 * orange to the wrong states. 'start' comes last because it differs from the rest: a clapper
 * board, without prize or number.
 */
const step = pages('StateCtrl', 'ahead', 'ready', 'taken', 'start');

/**
 * The ready light reaches 5 beyond the prize on either side and so beyond the step itself. A taken
 * prize turns grey, while its tick lies outside the grey panel and keeps its colour. The width is
 * tied to AdTrack: with a gap of 20 the dots are 124 + 20 = 144 apart, the bar's 576 spans four
 * such distances, and its start at 72 is the list's margin of 10 plus half a step, 62.
 */
export const AdStep = component(
  <button width={124} height={206} pages={[step]}>
    <panel when={step.is('ahead', 'ready', 'taken')}>
      <box at={[-5, 3, 134, 134]} radius={32} fill={ground.gold} border={rim.gold} when={step.is('ready')} />
      <panel greyed={step.pick(false, false, true)}>
        <Prize size={124} y={8} />
      </panel>
      <Tick x={84} y={0} size={50} when={step.is('taken')} />
    </panel>
    <image src={emoji('clapper-board')} at={[17, 26, 90, 90]} when={step.is('start')} />
    <box
      at={[34, 146, 56, 56]}
      radius={28}
      fill={step.pick<Fill>(sand, ground.orange)}
      border={ink.white}
      shadow={rest}
    />
    <text
      name="lbNum"
      at={[38, 150, 48, 46]}
      size={font.small}
      align="center"
      color={step.pick(ink.dark, ink.white)}
      when={step.is('ahead', 'ready', 'taken')}
    />
  </button>,
);

/** Code makes the bar as long as the steps need, and moves it along with them. */
export const AdTrack = ({ text, width = 936 }: { text: string; width?: number }) => (
  <Card width={width} height={300}>
    <text at={[28, 12, width - 240, 56]} text={text} size={font.body} color={ink.dark} />
    <image src={emoji('clapper-board')} at={[width - 148, 16, 48, 48]} />
    <text
      name="lbTotalNumberOfAds"
      at={[width - 96, 12, 68, 56]}
      text="0"
      size={font.heading}
      align="right"
      color={ink.dark}
    />
    <panel at={[20, 74, width - 40, 216]} clip>
      <panel x={72}>
        <bar name="adsBar" at={[0, 167, 576, 22]}>
          <box width={576} height={22} radius={11} fill={groove.fill} pinX="stretch" />
          <box name="bar" width={576} height={22} radius={11} fill={ground.orange} />
        </bar>
      </panel>
      <list name="adsList" item={AdStep} horizontal center width={width - 40} height={216} gap={20} margin={10} />
    </panel>
  </Card>
);
