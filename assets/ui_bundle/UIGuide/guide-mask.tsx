/** @jsxImportSource @uikit */
// What to tap now: the rest of the screen gets dark, a hand points there, and somebody may say why.
import { ground, shade } from '@theme';
import { component, emoji, pages, type Source } from '@uikit';
import { atLeft, atRight, Bubble, NamePlate, role } from './speech';

const guide = pages('GuideCtrl', 'spoken', 'talk', 'silent');
const place = pages('PlaceCtrl', 'below', 'above');

const Hand = (p: { name: string; src: Source }) => (
  <image {...p} width={150} height={150} visible={false} touchable={false} />
);

export const GuideMask = component(
  <panel width={1080} height={1920} pages={[role, guide, place]}>
    <panel
      name="bottomMask"
      width={1080}
      height={1920}
      pinX="stretch"
      pinY="stretch"
      when={guide.is('spoken', 'silent')}
    >
      <box width={1080} height={1920} pinX="stretch" pinY="stretch" fill={shade} />
    </panel>
    <panel name="rectMask" width={200} height={200} visible={false} touchable={false}>
      <box at={[-7, -7, 214, 214]} pinX="stretch" pinY="stretch" radius={61} border={ground.gold[1]} borderWidth={9} />
    </panel>
    {/* Below the middle, where the camera shows what it is about, and above the hand that points at the dock. */}
    <panel width={1080} height={1920} pinX="center" pinY="center" when={guide.is('spoken')} touchable={false}>
      <panel at={[0, place.pick(1132, 432), 1080, 246]}>
        <Bubble text="lbTalk1" x={40} y={58} height={188} size={34} from={role.pick(276, 44, 44)} room={680} />
        <image name="leftIcon" at={[62, 0, 224, 224]} when={atLeft} />
        <image name="rightIcon" at={[794, 0, 224, 224]} when={atRight} />
        <NamePlate name="lbLeftName" x={300} y={18} when={atLeft} />
        <NamePlate name="lbRightName" x={460} y={18} when={atRight} />
      </panel>
    </panel>
    {/* Above the task, since the player goes on meanwhile. */}
    <panel width={1080} height={1920} pinX="center" pinY="end" when={guide.is('talk')} touchable={false}>
      <image name="guideIcon" at={[role.pick(70, 670, 670), 1066, 340, 340]} />
      <Bubble text="lbTalk2" x={40} y={1388} height={176} />
    </panel>
    <Hand name="hand" src={emoji('backhand-index-pointing-down')} />
    <Hand name="hand1" src={emoji('backhand-index-pointing-up')} />
  </panel>,
);
