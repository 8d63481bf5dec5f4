/** @jsxImportSource @uikit */
// A talk: one line after the other, with who says it.
import { Arrow, dim } from '@theme';
import { component } from '@uikit';
import { atLeft, atRight, Bubble, NamePlate, role } from './speech';

/**
 * The dark ground is itself the button BtnMask, stretched over the whole screen. Pictures, Bubble
 * and plates are not touchable, so a tap on them reaches it. The talk is pinned to the lower end
 * instead, and the plates (y 1512 to 1588) come after the Bubble to overlap its top edge at 1560.
 */
export const Dialog = component(
  <panel width={1080} height={1920} pages={[role]}>
    <button name="BtnMask" width={1080} height={1920} pinX="stretch" pinY="stretch">
      <box width={1080} height={1920} pinX="stretch" pinY="stretch" fill={dim} />
    </button>
    <panel width={1080} height={1920} pinX="center" pinY="end">
      <image name="leftIcon" at={[36, 984, 600, 600]} when={atLeft} touchable={false} />
      <image name="rightIcon" at={[444, 984, 600, 600]} when={atRight} touchable={false} />
      <Bubble text="lbTalk" x={40} y={1560} />
      <NamePlate name="n18" x={92} y={1512} when={atLeft} />
      <NamePlate name="n21" x={668} y={1512} when={atRight} />
      <Arrow name="btnNext" to="right" x={916} y={1728} />
    </panel>
  </panel>,
);
