/** @jsxImportSource @uikit */
// A flower that is on sale for a few hours.
import { edge, ground, ink, Popup, PrimaryButton, QualityFrame, quality, rest, rim, Timer, type } from '@theme';
import { component } from '@uikit';

export const FlowerGiftReward = component(
  <button width={190} height={266} pages={[quality]}>
    <QualityFrame width={190} height={182} />
    <image name="icon" x={35} y={18} width={120} height={120} />
    <text
      name="nums"
      x={10}
      y={132}
      width={168}
      height={46}
      text="x1"
      size={type.body}
      align="right"
      color={ink.white}
      outline={ink.dark}
    />
    <text name="name" x={-8} y={184} width={206} height={80} size={type.label} align="center" color={ink.dark} />
  </button>,
);

export const SpecFlowerGift = component(
  <Popup title="鲜花特惠">
    <panel width={936} height={440}>
      <image name="slogenIcon" src="ui://Icons/gift_ground_5" cover x={12} y={12} width={912} height={416} />
      <box width={936} height={440} radius={40} border={edge} borderWidth={14} touchable={false} />
      <panel name="compFlower" width={936} height={440}>
        <text name="lbName" x={52} y={150} width={440} height={220} size={72} color={ink.white} outline={rim.green} />
        <box x={518} y={30} width={380} height={380} radius={190} fill={ink.white} alpha={0.7} />
        <image name="icon" x={528} y={40} width={360} height={360} />
      </panel>
      <panel x={-16} y={36}>
        <box width={232} height={76} radius={[12, 32]} fill={ground.urgent} border={ink.white} shadow={rest} />
        <text
          name="lbDiscount"
          x={12}
          width={208}
          height={74}
          text="超值 {nums=0}%"
          size={type.body}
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
