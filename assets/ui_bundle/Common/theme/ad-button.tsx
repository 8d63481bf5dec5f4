/** @jsxImportSource @uikit */

import { component, emoji, type ObjectProps, pages } from '@uikit';
import { ButtonBody } from './buttons';
import { ink, rim, type } from './ink';

const state = pages('StateCtrl', 'video', 'ticket', 'card');
const width = 312;
const height = 116;

/** Plays a rewarded video. A ticket or a card that spares the player the video takes the place of its picture. */
export const AdButton = component(
  <button width={width} height={height} pages={[state]} moves={{ t0: { time: 1.6, scale: [1, 1.04, 1, 1] } }}>
    <ButtonBody width={width} height={height} tone="violet" />
    <panel x={18} y={15} width={73} height={73} pinY="center">
      <box width={73} height={73} radius={36} fill={ink.white} />
      <image
        src={state.pick(emoji('clapper-board'), emoji('ticket'), emoji('crown'))}
        x={9}
        y={9}
        width={55}
        height={55}
      />
      <text
        name="lbNums"
        x={6}
        y={44}
        width={68}
        height={36}
        text="1"
        size={type.small}
        align="right"
        color={ink.white}
        outline={ink.dark}
        when={state.is('ticket')}
      />
    </panel>
    <text
      name="title"
      x={98}
      y={18}
      width={190}
      height={70}
      text="观看"
      size={41}
      align="center"
      color={ink.white}
      outline={rim.violet}
      pinX="stretch"
      pinY="center"
    />
  </button>,
  'rwhyto',
);

/** The same among the other buttons. */
export const VideoButton = ({
  text,
  width = 400,
  height = 124,
  ...place
}: ObjectProps & { name: string; text?: string; width?: number; height?: number }) => (
  <AdButton {...place} title={text} width={width} height={height} />
);
