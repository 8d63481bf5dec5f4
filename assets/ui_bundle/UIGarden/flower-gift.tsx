/** @jsxImportSource @uikit */
// A flower that is on sale for a few hours.
import { edge, font, ground, ink, Popup, PrimaryButton, QualityFrame, quality, rest, rim, Timer } from '@theme';
import { component } from '@uikit';

/**
 * The name is wider than the cell: it runs from -8 to 198 in a width of 190. With the list's gap
 * of 20 the next name starts at 202, so 4 remain between them. A smaller gap makes neighbouring
 * names overlap.
 */
export const FlowerGiftReward = component(
  <button width={190} height={266} pages={[quality]}>
    <QualityFrame width={190} height={182} />
    <image name="icon" at={[35, 18, 120, 120]} />
    <text
      name="nums"
      at={[10, 132, 168, 46]}
      text="x1"
      size={font.body}
      align="right"
      color={ink.white}
      outline={ink.dark}
    />
    <text name="name" at={[-8, 184, 206, 80]} size={font.label} align="center" color={ink.dark} />
  </button>,
);

/**
 * The white disc and the flower share the centre (708, 220): 518 + 190 and 528 + 180 across, 30 +
 * 190 and 40 + 180 down. Change them together. Three rewards take 3 × 190 + 2 × 20 = 610 of the
 * list's 800; a fourth makes 820 and no longer fits. The payment button has no caption here, so
 * one has to be set when the window is filled.
 */
export const SpecFlowerGift = component(
  <Popup title="鲜花特惠">
    <panel width={936} height={440}>
      <image name="slogenIcon" src="ui://Icons/gift_ground_5" cover at={[12, 12, 912, 416]} />
      <box width={936} height={440} radius={40} border={edge} borderWidth={14} touchable={false} />
      <panel name="compFlower" width={936} height={440}>
        <text name="lbName" at={[52, 150, 440, 220]} size={72} color={ink.white} outline={rim.green} />
        <box at={[518, 30, 380, 380]} radius={190} fill={ink.white} alpha={0.7} />
        <image name="icon" at={[528, 40, 360, 360]} />
      </panel>
      <panel x={-16} y={36}>
        <box width={232} height={76} radius={[12, 32]} fill={ground.urgent} border={ink.white} shadow={rest} />
        <text
          name="lbDiscount"
          at={[12, 0, 208, 74]}
          text="超值 {nums=0}%"
          size={font.body}
          align="center"
          color={ink.white}
          outline={rim.urgent}
        />
      </panel>
    </panel>
    <list name="rewardList" item={FlowerGiftReward} horizontal center width={800} height={276} gap={20} margin={10} />
    <Timer name="time" text="剩余时间" />
    <PrimaryButton name="BtnPayment" width={460} height={130} />
  </Popup>,
);
