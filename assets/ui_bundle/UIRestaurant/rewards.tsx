/** @jsxImportSource @uikit */

import { Picture } from '@engine';
import { ground, ink, Mask, PrimaryButton, paper, QualityFrame, quality, rim, TitleSign, type } from '@theme';
import { type Children, component, emoji, pages } from '@uikit';

export const rays = new Picture(
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-500 -500 1000 1000"><defs><radialGradient id="glow" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="500">
<stop offset="0" stop-color="#ffe7a3" stop-opacity=".95"/><stop offset=".55" stop-color="#ffcf66" stop-opacity=".4"/><stop offset="1" stop-color="#ffcf66" stop-opacity="0"/></radialGradient></defs>
${Array.from({ length: 14 }, (_, ray) => `<path d="M0 0L-58 -500H58Z" transform="rotate(${(ray * 360) / 14})" fill="url(#glow)"/>`).join('')}</svg>`,
  1000,
  1000,
);

export const RewardsCell = component(
  <button width={210} height={288} pages={[quality]}>
    <QualityFrame width={210} height={210} />
    <image name="icon" x={28} y={28} width={154} height={154} />
    <text name="lbNums" y={216} width={210} height={72} size={type.body} align="center" color={ink.dark} />
  </button>,
);

/** How many rows of rewards there are room for. */
const rows = pages('RowsCtrl', 'one', 'two');
const byRows = (valueFor: (height: number) => number) => rows.pick(valueFor(430), valueFor(740));

/** What the player got, on a band across the screen before a turning glory. */
const Glory = (p: { children: Children }) => (
  <panel width={1080} height={1920} pages={[rows]}>
    <Mask />
    <panel width={1080} height={1920} pinX="center" pinY="center">
      <image
        src={rays}
        touchable={false}
        x={-260}
        y={160}
        width={1600}
        height={1600}
        moves={{ glory: { time: 40, angle: [0, 180, 360] } }}
      />
      <box
        x={-40}
        y={byRows((height) => 960 - height / 2)}
        width={1160}
        height={byRows((height) => height)}
        fill={ground.wood}
        border={rim.wood}
      />
      <box
        x={-40}
        y={byRows((height) => 974 - height / 2)}
        width={1160}
        height={byRows((height) => height - 28)}
        fill={paper}
        border="#8f5528"
      />
      <panel y={byRows((height) => 960 - height / 2)} width={1080} height={740}>
        {p.children}
        <image src={emoji('party-popper')} x={196} y={-96} width={120} height={120} />
        <image src={emoji('party-popper')} x={764} y={-96} width={120} height={120} />
        <TitleSign x={310} y={-62} text="恭喜获得" />
      </panel>
      <panel y={byRows((height) => 1020 + height / 2)}>
        <PrimaryButton name="BtnClose" x={340} text="收下" />
      </panel>
    </panel>
  </panel>
);

export const Rewards = component(
  <Glory>
    <list name="list" x={60} y={88} width={960} height={rows.pick(312, 624)} item={RewardsCell} columns={4} gap={24} />
  </Glory>,
);

export const BlindBoxRewards = component(
  <Glory>
    <panel name="ItemBlindBox" x={390} y={76}>
      <image name="icon" x={30} width={240} height={240} />
      <text name="blNums" y={256} width={300} height={60} size={type.heading} align="center" color={ink.dark} />
    </panel>
  </Glory>,
);
