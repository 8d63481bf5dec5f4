/** @jsxImportSource @uikit */
// What the player has just received.
import { Arrival, font, Glory, Hero, HeroName, ink, PrimaryButton, QualityFrame, quality } from '@theme';
import { type Children, component, pages } from '@uikit';

export const RewardsCell = component(
  <button width={280} height={366} pages={[quality]}>
    <QualityFrame width={280} height={280} />
    <image name="icon" at={[40, 40, 200, 200]} floor={30} />
    <text name="lbNums" at={[0, 290, 280, 76]} size={font.body} align="center" color={ink.white} outline={ink.dark} />
  </button>,
);

/** How many rows of rewards there are room for; one alone is the hero of a moment. */
const rows = pages('RowsCtrl', 'one', 'two', 'alone');
const isAlone = rows.is('alone');
/** People end at the belt, so they stand behind the counter. */
const stand = pages('StandCtrl', 'podium', 'counter');

const Received = (p: { children: Children }) => (
  <Glory title="恭喜获得" pages={[rows]} height={1260} light={rows.pick(560, 560, 426)}>
    <panel y={rows.pick(180, 0, 0)}>
      {p.children}
      <panel y={rows.pick(640, 1010, 1040)}>
        <PrimaryButton name="BtnClose" x={330} text="收下" width={420} height={130} />
      </panel>
    </panel>
  </Glory>
);

export const Rewards = component(
  <Received>
    <list
      name="list"
      at={[72, 150, 936, rows.pick(430, 830, 830)]}
      item={RewardsCell}
      columns={3}
      center
      gap={30}
      margin={46}
      when={rows.is('one', 'two')}
    />
    <panel name="hero" width={1080} height={980} pages={[quality, stand]} when={isAlone}>
      <Arrival hero={<Hero name="icon" of="thing" />} feet={756} by={quality} when={stand.is('podium')} />
      <Arrival hero={<Hero name="face" of="guest" />} stand="counter" feet={756} when={stand.is('counter')} />
      <HeroName name="lbNums" x={90} y={926} />
    </panel>
  </Received>,
);

export const BlindBoxRewards = component(
  <Received>
    <panel name="ItemBlindBox" x={330} y={150}>
      <image name="icon" width={420} height={380} />
      <text
        name="blNums"
        at={[0, 390, 420, 70]}
        size={font.heading}
        align="center"
        color={ink.white}
        outline={ink.dark}
      />
    </panel>
  </Received>,
);
