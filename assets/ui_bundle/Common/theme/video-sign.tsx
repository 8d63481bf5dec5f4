/** @jsxImportSource @uikit */

import { component, emoji, pages } from '@uikit';

const means = pages('StateCtrl', 'video', 'ticket', 'card');

/** Stands where a video is asked for. A ticket or a card that spares the player the video takes the place of its picture. */
export const VideoSign = component(
  <panel width={48} height={48} pages={[means]} touchable={false}>
    <image
      src={means.pick(emoji('clapper-board'), emoji('ticket'), emoji('crown'))}
      width={48}
      height={48}
      pinX="stretch"
      pinY="stretch"
    />
  </panel>,
);
