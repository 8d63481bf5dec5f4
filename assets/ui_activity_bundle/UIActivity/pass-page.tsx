/** @jsxImportSource @uikit */
// The pass of an event.
import {
  Button,
  Card,
  font,
  ground,
  ink,
  LadderHead,
  LadderPrize,
  LadderRow,
  Page,
  ProgressBar,
  rim,
  SecondaryButton,
  Tick,
} from '@theme';
import { component, pages } from '@uikit';

/**
 * Goes on each prize, whereas `look` below, with the same two names, goes on the row and on the
 * button that buys the pass: a prize has a controller of its own to be set.
 */
const style = pages('StyleCtrl', 'summer', 'sakura');
/** What it is stands beside the paid one; the free track has no room for it. */
const Prize = ({ named, ...p }: { name: string; x?: number; named?: boolean }) => (
  <LadderPrize {...p} count="nums" pages={[style]}>
    <text name="name" at={[172, 26, 228, 100]} size={font.label} color={ink.dark} visible={named} />
  </LadderPrize>
);

const look = pages('TypeCtrl', 'summer', 'sakura');
/**
 * The paid prize moves 124 to the left to make room for its name, which begins at 172 and is 228
 * wide. The free one keeps that text too, but hidden, so both prizes have the same children.
 */
export const PassRow = component(
  <LadderRow
    pages={[look]}
    level="level"
    free={<Prize name="freePass" named={false} />}
    paid={<Prize name="moneyPass1" x={-124} named />}
  />,
);

/**
 * On 'no' the button offers to unlock the pass and the head of the paid track is locked; on 'yes'
 * it offers the finer pass.
 */
const bought = pages('StateCtrl', 'no', 'yes');

/**
 * The panel `active` has the same corner as `btnBuyPass1` and starts hidden; whatever shows it has
 * to hide the button, or the two overlap. In the list below, the head takes 72 and the rows the
 * other 328 of 400.
 */
const page = (
  <Page
    pages={[bought]}
    head={
      <Card width={936} height={232}>
        <panel name="compShow" at={[24, 20, 192, 192]}>
          <box width={192} height={192} radius={34} fill={ground.cream} border={rim.violet} borderWidth={5} />
          <image name="icon" at={[16, 14, 160, 160]} />
        </panel>
        <text name="level" at={[240, 18, 180, 56]} size={font.heading} color={ink.dark} />
        <text name="lbDate" at={[420, 18, 492, 56]} size={font.small} align="right" color={ink.soft} />
        <ProgressBar name="expBar" x={240} y={78} width={672} height={44} tone="violet" />
        <SecondaryButton name="btnUpgradePass1" text="购买等级" x={240} y={134} width={320} height={84} />
        <Button
          name="btnBuyPass1"
          pages={[look]}
          tone="orange"
          text={bought.pick('解锁通行证', '升级豪华版')}
          x={592}
          y={134}
          width={320}
          height={84}
        />
        <panel name="active" x={592} y={134} visible={false}>
          <Tick x={20} y={8} size={60} />
          <text at={[96, 0, 220, 76]} text="已激活" size={font.heading} color={ink.good} />
        </panel>
      </Card>
    }
    list={
      <panel width={936} height={400}>
        <LadderHead paid="通行证奖励" locked={bought.is('no')} />
        <list name="list" item={PassRow} at={[0, 72, 936, 328]} pinY="stretch" />
      </panel>
    }
  />
);
/**
 * Both components are made from the one tree above, so a change to it reaches both events.
 */
export const UISummerPassPage = component(page);
export const UISakuraPassPage = component(page);
