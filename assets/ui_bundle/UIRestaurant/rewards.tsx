/** @jsxImportSource @uikit */
// What the player has just received.
import {
  Arrival,
  ButtonBody,
  Counter,
  font,
  Glory,
  Hero,
  HeroName,
  ink,
  lift,
  PrimaryButton,
  paper,
  QualityFrame,
  quality,
  rim,
  Safe,
} from '@theme';
import { component, pages } from '@uikit';

/**
 * Three cells and two gaps take 3 * 280 + 2 * 30 = 900 of the list's 936. Two rows with their gaps
 * take 792, so on `more` the list's 1010 can show only part of a third.
 */
export const RewardsCell = component(
  <button width={280} height={366} pages={[quality]}>
    <QualityFrame width={280} height={280} />
    <image name="icon" at={[40, 40, 200, 200]} floor={30} />
    <text name="lbNums" at={[0, 290, 280, 76]} size={font.body} align="center" color={ink.white} outline={ink.dark} />
  </button>,
);

/** On the card. */
export const EverydayCell = component(
  <button width={280} height={196}>
    <image name="icon" at={[80, 0, 120, 120]} />
    <text name="lbNums" at={[0, 126, 280, 70]} size={font.label} align="center" color={ink.dark} />
  </button>,
);

/**
 * What is new or rare has a great moment: in rows, or alone as its hero. Of a third row one sees the beginning, so that nobody misses
 * what follows. What comes every day lies on a card, where windows have the fewest buttons.
 */
const rows = pages('RowsCtrl', 'one', 'two', 'more', 'alone', 'card1', 'card2', 'card3', 'card6');
/**
 * Together with `isCard` this covers the eight pages of `rows`, each of them once. A new page has
 * to join one of the two and needs a value in every `rows.pick`.
 */
const isGreat = rows.is('one', 'two', 'more', 'alone');
/**
 * On these pages `BtnClose` draws nothing and takes the exact place of the card, so a tap on the
 * card closes the window.
 */
const isCard = rows.is('card1', 'card2', 'card3', 'card6');
/**
 * The zeros belong to pages where the card is hidden. Each width goes with an x that keeps the
 * card centred: 350 + 380 / 2, 200 + 680 / 2 and 50 + 980 / 2 all give 540.
 */
const cardWidth = rows.pick(0, 0, 0, 0, 380, 680, 980, 980);
/**
 * Follows from the height of `EverydayCell` and the list's margin: 196 + 2 * 46 = 288 for one row,
 * 2 * 196 + 30 + 2 * 46 = 514 for two. The list and `BtnClose` repeat these numbers and have to
 * change with them. `card6` starts 226 higher, so its lower edge stays at 1709 like that of the
 * others.
 */
const cardHeight = rows.pick(0, 0, 0, 0, 288, 288, 288, 514);
/** People end at the belt, so they stand behind the counter. */
const stand = pages('StandCtrl', 'podium', 'counter');
/** Shown where the window behind has none. */
const purse = pages('PurseCtrl', 'hidden', 'shown');

/**
 * `arrive` and `leave` sit on the panel around the card and the list, so the hero and `BtnClose`
 * keep still meanwhile. `quality` and `stand` are set on `hero` and not on the window: code has to
 * turn them there, and they matter only on `alone`.
 */
export const Rewards = component(
  <panel width={1080} height={1920} pages={[rows, purse]}>
    <Glory title="恭喜获得" height={1260} light={rows.pick(560, 560, 560, 426, 0, 0, 0, 0)} when={isGreat} />
    <box name="fingerprint" width={180} height={180} alpha={0} fill={paper} when={isCard} />
    <Safe>
      <panel x={212} y={26} width={624} pinX="center" touchable={false} when={purse.is('shown')}>
        <row gap={24}>
          <Counter name="coins" item="COIN" plus />
          <Counter name="gems" item="GEM" plus />
        </row>
      </panel>
    </Safe>
    <panel width={1080} height={1920} pinX="center" pinY="center">
      <panel y={rows.pick(510, 330, 330, 330, 1271, 1271, 1271, 1045)}>
        <panel
          moves={{
            arrive: { time: 0.2, y: [60, -6, 0], alpha: [0, 1, 1] },
            leave: { time: 0.3, y: [0, 60], alpha: [1, 0] },
          }}
        >
          <panel name="card" x={rows.pick(0, 0, 0, 0, 350, 200, 50, 50)} y={150} width={380} when={isCard}>
            <box
              width={cardWidth}
              height={cardHeight}
              radius={44}
              fill={paper}
              border={rim.orange}
              borderWidth={6}
              shadow={lift}
            />
          </panel>
          <list
            name="list"
            at={[72, 150, 936, rows.pick(430, 830, 1010, 830, 288, 288, 288, 514)]}
            item={RewardsCell}
            columns={3}
            center
            gap={30}
            margin={46}
            when={rows.is('one', 'two', 'more', 'card1', 'card2', 'card3', 'card6')}
          />
        </panel>
        <panel name="hero" width={1080} height={980} pages={[quality, stand]} when={rows.is('alone')}>
          <Arrival hero={<Hero name="icon" of="thing" />} feet={756} by={quality} when={stand.is('podium')} />
          <Arrival hero={<Hero name="face" of="guest" />} stand="counter" feet={756} when={stand.is('counter')} />
          <HeroName name="lbNums" x={90} y={926} />
        </panel>
        <button
          name="BtnClose"
          at={[
            rows.pick(330, 330, 330, 330, 350, 200, 50, 50),
            rows.pick(640, 1010, 1190, 1040, 150, 150, 150, 150),
            rows.pick(420, 420, 420, 420, 380, 680, 980, 980),
            rows.pick(130, 130, 130, 130, 288, 288, 288, 514),
          ]}
        >
          <panel when={isGreat}>
            <ButtonBody width={420} height={130} tone="orange" />
            <text at={[24, 22, 372, 76]} text="收下" size={44} align="center" color={ink.white} outline={rim.orange} />
          </panel>
        </button>
      </panel>
    </panel>
  </panel>,
);

/**
 * One fixed layout without pages. The picture and the button share x 330 and width 420, which
 * centres both: 330 + 420 + 330 = 1080. The number ends at 330 + 390 + 70 = 790, 30 above the
 * button.
 */
export const BlindBoxRewards = component(
  <Glory title="恭喜获得" height={1260} light={560}>
    <panel name="ItemBlindBox" x={330} y={330}>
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
    <PrimaryButton name="BtnClose" x={330} y={820} text="收下" width={420} height={130} />
  </Glory>,
);
