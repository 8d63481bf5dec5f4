/** @jsxImportSource @uikit */

import { component, emoji, type ObjectProps, pages } from '@uikit';
import { ButtonBody } from './buttons';
import { font, ink, rim } from './ink';

const state = pages('StateCtrl', 'video', 'ticket', 'card');
const width = 312;
const height = 116;

/** Plays a rewarded video. A ticket or a card that spares the player the video takes the place of its picture. */
export const AdButton = component(
  <button width={width} height={height} pages={[state]} moves={{ t0: { time: 1.6, scale: [1, 1.04, 1, 1] } }}>
    <ButtonBody width={width} height={height} tone="violet" />
    <panel at={[18, 15, 73, 73]} pinY="center">
      <box width={73} height={73} radius={36} fill={ink.white} />
      <image src={state.pick(emoji('clapper-board'), emoji('ticket'), emoji('crown'))} at={[9, 9, 55, 55]} />
      <text
        name="lbNums"
        at={[6, 44, 68, 36]}
        text="1"
        size={font.small}
        align="right"
        color={ink.white}
        outline={ink.dark}
        when={state.is('ticket')}
      />
    </panel>
    <text
      name="title"
      at={[98, 18, 190, 70]}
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

/** The same among the other buttons. `video`: says that there is one, unless the player is spared it; `text` holds either way. */
export const VideoButton = ({
  text,
  video,
  width = 400,
  height = 124,
  ...place
}: ObjectProps & { name: string; text?: string; video?: string; width?: number; height?: number }) => (
  <AdButton {...place} title={text ?? video} width={width} height={height} data={{ tellsOfVideo: !text }} />
);
