/** @jsxImportSource @uikit */
// What plays over the main screen.
import { font, ink, lift, paper, rim } from '@theme';
import { component, emoji, pages } from '@uikit';
import { buffBurst, glow } from './figures';

/**
 * Code plays `pop` to bring the strip in from the left: within half a second it overshoots its
 * place by 16 and settles at 0, which is the panel's own x of 170. `icon` and `tip` start empty
 * and are reached by name.
 */
export const BannerPop = component(
  <panel width={1080} height={120} touchable={false}>
    <panel x={170} moves={{ pop: { time: 0.5, x: [-900, 16, 0] } }}>
      <box width={740} height={116} radius={44} fill={paper} border={rim.bronze} borderWidth={6} shadow={lift} />
      <image name="icon" at={[26, 14, 88, 88]} />
      <text name="tip" at={[132, 14, 580, 86]} size={font.body} color={ink.dark} />
    </panel>
  </panel>,
);

/**
 * `pick` takes its values in this order, so the megaphone and its caption belong to `guests`, the
 * rocket to `staff`.
 */
const buffKind = pages('StateCtrl', 'guests', 'staff');

/**
 * Stretched over the whole screen, hence not touchable.
 */
export const ItemBuffEffect = component(
  <panel width={1080} height={1920} pinX="stretch" pinY="stretch" pages={[buffKind]} touchable={false}>
    <panel at={[290, 560, 500, 500]} pinX="center" pinY="center">
      <image src={glow} at={[30, 20, 440, 440]} />
      <skeleton name="effect" src={buffBurst} width={500} height={250} />
      <image src={buffKind.pick(emoji('megaphone'), emoji('rocket'))} at={[140, 130, 220, 220]} />
      <text
        at={[0, 360, 500, 80]}
        text={buffKind.pick('招揽顾客', '员工加速')}
        size={font.title}
        align="center"
        color={ink.white}
        outline={ink.rim}
      />
    </panel>
  </panel>,
);
