/** @jsxImportSource @uikit */
import {
  Card,
  edge,
  font,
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
} from '@theme';
import { component, emoji, pages } from '@uikit';

/**
 * Decides what stands in the lower panel, which is 356 high: one button on confirm, nothing on
 * information, the whole selling part on sale. The spare of the popup follows from that. Confirm
 * gives back 232 and keeps 124 for its button, information gives back all 356 and 28 more, and
 * sale needs everything. Whoever changes the height of that panel must change these numbers too.
 */
const kind = pages('TypeCtrl', 'confirm', 'information', 'sale');
/**
 * Without a count the description takes over the room of the card. It then starts at 0 with height
 * 264 instead of 72 with 192, and both end at 264, level with the picture. That card and the sale
 * part both have a text called lbNums, so a search by name has to start from the right parent.
 */
const stock = pages('StockCtrl', 'counted', 'uncounted');

/**
 * Value and max are both 1 at first, so the slider is full until real amounts are set. The green
 * bar lies 4 inside the groove, 552 of 560 wide, and the grip is as high as the slider itself.
 */
const AmountSlider = ({ name }: { name: string }) => (
  <slider name={name} width={560} height={64} value={1} max={1}>
    <box at={[0, 20, 560, 24]} radius={12} fill={groove.fill} border={groove.rim} borderWidth={3} />
    <box name="bar" at={[4, 24, 552, 16]} radius={8} fill={ground.green} />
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
      <image name="icon" at={[34, 34, 196, 196]} floor={24} />
      <Card x={296} y={0} width={394} height={60} when={stock.is('counted')}>
        <text name="lbNums" at={[20, 0, 354, 58]} text="拥有 {nums=0}" size={font.body} color={ink.dark} />
      </Card>
      <text name="lbDesc" at={[296, stock.pick(72, 0), 394, stock.pick(192, 264)]} size={font.body} color={ink.soft} />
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
              size={font.heading}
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
          <image src={emoji('coin')} at={[8, 2, 56, 56]} />
          <text name="lbPrice" at={[72, 0, 172, 58]} text="0" size={font.heading} align="center" color={ink.dark} />
        </panel>
        <SecondaryButton name="btnSell" text="出售" x={145} y={252} height={104} />
      </panel>
    </panel>
  </Popup>,
);

/**
 * A locked way keeps its button, greyed, and gets a padlock over the corner; it does not vanish
 * from the list.
 */
const lock = pages('UnlockCtrl', 'open', 'locked');
/**
 * A recommended way has a thumb at the left, so its title starts at 96 instead of 32 and is
 * narrower by the same 64. Either way it ends at 476, which leaves 20 before the button at 496.
 */
const advice = pages('TypeCtrl', 'recommended', 'usual');

/**
 * The cell is 124 high but its plate only 112, and the button is centred on the plate (12 + 88 +
 * 12). The list of ItemGetWay repeats the 124, so the two have to change together.
 */
export const WayCell = component(
  <panel width={720} height={124} pages={[lock, advice]}>
    <box
      width={720}
      height={112}
      radius={36}
      fill={advice.pick(ground.cream[1], sand)}
      border={advice.pick(rim.ready, edge)}
    />
    <image src={emoji('thumbs-up')} at={[20, 24, 64, 64]} when={advice.is('recommended')} />
    <text name="title" at={[advice.pick(96, 32), 0, advice.pick(380, 444), 110]} size={font.heading} color={ink.dark} />
    <SecondaryButton name="btnGo" text="前往" x={496} y={12} width={204} height={88} greyed={lock.pick(false, true)} />
    <image src={emoji('locked')} at={[660, -6, 56, 56]} when={lock.is('locked')} />
  </panel>,
);

/** Where to get what the player lacks. */
export const ItemGetWay = component(
  <Popup title="获取途径" titleName="lbTitle" width={860} grow>
    <panel width={720} height={210}>
      <Card width={200} height={200}>
        <image name="icon" at={[24, 24, 152, 152]} />
      </Card>
      <text name="lbName" at={[228, 8, 492, 60]} size={font.heading} color={ink.dark} />
      <text name="lbDescription" at={[228, 72, 492, 120]} size={font.body} color={ink.soft} />
    </panel>
    <list name="list" item={WayCell} width={720} height={124} gap={12} margin={4} />
  </Popup>,
);
