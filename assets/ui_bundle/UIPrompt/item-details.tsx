/** @jsxImportSource @uikit */
import {
  Card,
  edge,
  groove,
  ground,
  ink,
  Popup,
  PrimaryButton,
  QualityFrame,
  quality,
  rest,
  rim,
  SecondaryButton,
  Step,
  sand,
  type,
} from '@theme';
import { component, emoji, pages } from '@uikit';

const kind = pages('TypeCtrl', 'confirm', 'information', 'sale');
const stock = pages('StockCtrl', 'counted', 'uncounted');

const AmountSlider = ({ name }: { name: string }) => (
  <slider name={name} width={560} height={64} value={1} max={1}>
    <box y={20} width={560} height={24} radius={12} fill={groove.fill} border={groove.rim} borderWidth={3} />
    <box name="bar" x={4} y={24} width={552} height={16} radius={8} fill={ground.green} />
    <panel name="grip" width={64} height={64}>
      <box width={64} height={64} radius={32} fill={ground.cream} border={groove.rim} shadow={rest} />
    </panel>
  </slider>
);

/** What a thing is; where it can be sold, also how many of it. */
export const ItemDetails = component(
  <Popup title="物品" titleName="lbName" width={820} spare={kind.pick(232, 384, 0)} pages={[quality, kind, stock]}>
    <panel width={690} height={264}>
      <QualityFrame width={264} height={264} />
      <image name="icon" x={34} y={34} width={196} height={196} floor={24} />
      <Card x={296} y={0} width={394} height={60} when={stock.is('counted')}>
        <text name="lbNums" x={20} width={354} height={58} text="拥有 {nums=0}" size={type.body} color={ink.dark} />
      </Card>
      <text
        name="lbDesc"
        x={296}
        y={stock.pick(72, 0)}
        width={394}
        height={stock.pick(192, 264)}
        size={type.body}
        color={ink.soft}
      />
    </panel>
    <panel width={690} height={356}>
      <PrimaryButton name="btnConfirm" text="确定" x={145} when={kind.is('confirm')} />
      <panel when={kind.is('sale')}>
        <panel name="operation" x={105}>
          <Step name="sub" x={0} />
          <Card x={110} y={6} width={260} height={72}>
            <text
              name="lbNums"
              width={260}
              height={70}
              text="{nums=1}"
              size={type.heading}
              align="center"
              color={ink.dark}
            />
          </Card>
          <Step name="add" x={396} isMore />
        </panel>
        <panel x={65} y={100}>
          <AmountSlider name="sldPrice" />
        </panel>
        <panel x={215} y={176}>
          <box width={260} height={60} radius={30} fill={sand} />
          <image src={emoji('coin')} x={8} y={2} width={56} height={56} />
          <text
            name="lbPrice"
            x={72}
            width={172}
            height={58}
            text="0"
            size={type.heading}
            align="center"
            color={ink.dark}
          />
        </panel>
        <SecondaryButton name="btnSell" text="出售" x={145} y={252} height={104} />
      </panel>
    </panel>
  </Popup>,
);

const lock = pages('UnlockCtrl', 'open', 'locked');
const advice = pages('TypeCtrl', 'recommended', 'usual');

export const WayCell = component(
  <panel width={720} height={124} pages={[lock, advice]}>
    <box
      width={720}
      height={112}
      radius={36}
      fill={advice.pick(ground.cream[1], sand)}
      border={advice.pick(rim.ready, edge)}
    />
    <image src={emoji('thumbs-up')} x={20} y={24} width={64} height={64} when={advice.is('recommended')} />
    <text
      name="title"
      x={advice.pick(96, 32)}
      width={advice.pick(380, 444)}
      height={110}
      size={type.heading}
      color={ink.dark}
    />
    <SecondaryButton name="btnGo" text="前往" x={496} y={12} width={204} height={88} greyed={lock.pick(false, true)} />
    <image src={emoji('locked')} x={660} y={-6} width={56} height={56} when={lock.is('locked')} />
  </panel>,
);

/** Where to get what the player lacks. */
export const ItemGetWay = component(
  <Popup title="获取途径" titleName="lbTitle" width={860} grow>
    <panel width={720} height={210}>
      <Card width={200} height={200}>
        <image name="icon" x={24} y={24} width={152} height={152} />
      </Card>
      <text name="lbName" x={228} y={8} width={492} height={60} size={type.heading} color={ink.dark} />
      <text name="lbDescription" x={228} y={72} width={492} height={120} size={type.body} color={ink.soft} />
    </panel>
    <list name="list" item={WayCell} width={720} height={124} gap={12} margin={4} />
  </Popup>,
);
