/** @jsxImportSource @uikit */
// The pass of an event.
import {
  Button,
  Card,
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
  type,
} from '@theme';
import { component, pages } from '@uikit';

const style = pages('StyleCtrl', 'summer', 'sakura');
/** What it is stands beside the paid one; the free track has no room for it. */
const Prize = ({ named, ...p }: { name: string; x?: number; named?: boolean }) => (
  <LadderPrize {...p} count="nums" pages={[style]}>
    <text name="name" x={172} y={26} width={228} height={100} size={type.label} color={ink.dark} visible={named} />
  </LadderPrize>
);

const look = pages('TypeCtrl', 'summer', 'sakura');
export const PassRow = component(
  <LadderRow
    pages={[look]}
    level="level"
    free={<Prize name="freePass" named={false} />}
    paid={<Prize name="moneyPass1" x={-124} named />}
  />,
);

const bought = pages('StateCtrl', 'no', 'yes');

const page = (
  <Page
    pages={[bought]}
    head={
      <Card width={936} height={232}>
        <panel name="compShow" x={24} y={20} width={192} height={192}>
          <box width={192} height={192} radius={34} fill={ground.cream} border={rim.violet} borderWidth={5} />
          <image name="icon" x={16} y={14} width={160} height={160} />
        </panel>
        <text name="level" x={240} y={18} width={180} height={56} size={type.heading} color={ink.dark} />
        <text name="lbDate" x={420} y={18} width={492} height={56} size={type.small} align="right" color={ink.soft} />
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
          <text x={96} width={220} height={76} text="已激活" size={type.heading} color={ink.good} />
        </panel>
      </Card>
    }
    list={
      <panel width={936} height={400}>
        <LadderHead paid="通行证奖励" locked={bought.is('no')} />
        <list name="list" item={PassRow} y={72} width={936} height={328} pinY="stretch" />
      </panel>
    }
  />
);
export const UISummerPassPage = component(page);
export const UISakuraPassPage = component(page);
