/** @jsxImportSource @uikit */

import { ink, type, VideoButton } from '@theme';
import { component, emoji, pages } from '@uikit';

const state = pages('StateCtrl', 'video', 'ticket', 'card');

/** Plays a rewarded video. A ticket or a card that spares the player the video takes the place of its picture. */
export const AdButton = component(
  <VideoButton name="" text="观看" width={312} height={116} moves={{ t0: { time: 1.6, scale: [1, 1.04, 1, 1] } }}>
    <panel x={18} y={15} pages={[state]}>
      <panel when={state.is('ticket', 'card')}>
        <box width={73} height={73} radius={36} fill={ink.white} />
        <image src={state.pick(emoji('ticket'), emoji('ticket'), emoji('crown'))} x={9} y={9} width={55} height={55} />
      </panel>
      <text
        name="lbNums"
        x={10}
        y={44}
        width={72}
        height={36}
        text="1"
        size={type.small}
        align="right"
        color={ink.white}
        outline={ink.dark}
        when={state.is('ticket')}
      />
    </panel>
  </VideoButton>,
  'rwhyto',
);
