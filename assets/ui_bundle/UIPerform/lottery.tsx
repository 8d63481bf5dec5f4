/** @jsxImportSource @uikit */
// New programs come out of a machine with three reels.
import { CloseButton, Counter, dim, font, ground, ink, lift, Mask, paper, rim, shade, TitleSign } from '@theme';
import { component, emoji, pages } from '@uikit';
import { tones } from '../../common_bundle/World/paint';
import { bulbs, frame } from './reels';

/** A reel shows seven programs; the one that counts stands in its middle, 420 below its upper edge. */
const ROW = 120;
/**
 * Seven times ROW, and the number of rows has to stay odd so that one of them is centred: the
 * fourth spans 360 to 480. The band in Lottery is written out as 350 to 490, which leaves 10 above
 * and below that row, so a new ROW or HIGH means new numbers there.
 */
const HIGH = 840;

/**
 * Exactly ROW high, so cells in a list without a gap start at multiples of 120. The paper is 112
 * high with 4 free at both ends, which makes the 8 between neighbours.
 */
export const ReelCell = component(
  <panel width={250} height={ROW}>
    <box at={[6, 4, 238, ROW - 8]} radius={18} fill={paper} />
    <image name="icon" cover at={[12, 10, 226, ROW - 20]} />
  </panel>,
);

/**
 * The clip cuts off rows that slide past the edges. Both shadows come after the list so that they
 * lie over the icons, and they take no touches. Between them 250 to 590 stays clear, which holds
 * the middle row.
 */
export const SlotColumn = component(
  <panel width={250} height={HIGH} clip>
    <box width={250} height={HIGH} radius={30} fill={[tones.twilight[2], tones.twilight[0]]} />
    <list name="list" item={ReelCell} width={250} height={HIGH} />
    <box width={250} height={250} fill={[shade, dim[0]]} touchable={false} />
    <box at={[0, HIGH - 250, 250, 250]} fill={dim} touchable={false} />
  </panel>,
);

/**
 * Picks follow this order: the band is white while turning and gold once stopped, and the running
 * stars show on 'stopped' alone.
 */
const chosen = pages('ChooseCtrl', 'turning', 'stopped');

/**
 * Three columns of 250 at 0, 281 and 562 end at 812, the width of the panel around them. The band
 * is 840 by 140, the same rectangle the stars of frame run along, so the two must change together.
 */
export const Lottery = component(
  <panel width={1080} height={1920}>
    <Mask />
    <panel width={1080} height={1920} pinX="center" pinY="center">
      <panel name="Slot" at={[60, 280, 960, 1090]} pages={[chosen]}>
        <box width={960} height={1090} radius={90} fill={ground.sign} border={rim.sign} borderWidth={8} shadow={lift} />
        <image src={bulbs} at={[60, 60, 840, 40]} />
        <image src={bulbs} at={[60, 1016, 840, 40]} />
        <box at={[48, 112, 864, HIGH + 52]} radius={50} fill={rim.sign} />
        <panel name="Lottery" at={[74, 138, 812, HIGH]}>
          <SlotColumn name="left" />
          <SlotColumn name="mid" x={281} />
          <SlotColumn name="right" x={562} />
          <box
            at={[-14, 350, 840, 140]}
            radius={34}
            border={chosen.pick(ink.white, ground.gold[1])}
            borderWidth={10}
            touchable={false}
          />
          <skeleton
            name="checkedSpine"
            src={frame}
            play="idle"
            at={[-14, 350, 840, 70]}
            when={chosen.is('stopped')}
            touchable={false}
          />
        </panel>
      </panel>
      <TitleSign x={310} y={224} text="节目抽抽乐" />
      <CloseButton x={944} y={246} />
      <panel x={390} y={1400}>
        <Counter name="btnPerformTicket" item="PERFORM_TICKET" />
      </panel>
      <button name="btnLottery" at={[300, 1500, 480, 190]}>
        <box width={480} height={186} radius={56} fill={rim.orange} shadow={lift} />
        <box at={[5, 5, 470, 168]} radius={52} fill={ground.orange} />
        <text
          name="title"
          at={[20, 14, 440, 80]}
          size={font.title}
          align="center"
          color={ink.white}
          outline={rim.orange}
        />
        <box at={[140, 98, 200, 62]} radius={31} fill={rim.orange} />
        <image src={emoji('admission-tickets')} at={[154, 100, 58, 58]} />
        <text name="lbNums" at={[222, 98, 110, 60]} text="1" size={font.heading} color={ink.white} />
      </button>
    </panel>
  </panel>,
);
