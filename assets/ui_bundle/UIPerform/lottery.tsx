/** @jsxImportSource @uikit */
// New programs come out of a machine with three reels.
import { CloseButton, Counter, dim, ground, ink, lift, Mask, paper, rim, shade, TitleSign, type } from '@theme';
import { component, emoji, pages } from '@uikit';
import { tones } from '../../common_bundle/World/paint';
import { bulbs, frame } from './reels';

/** A reel shows seven programs; the one that counts stands in its middle, 420 below its upper edge. */
const ROW = 120;
const HIGH = 840;

export const ReelCell = component(
  <panel width={250} height={ROW}>
    <box x={6} y={4} width={238} height={ROW - 8} radius={18} fill={paper} />
    <image name="icon" cover x={12} y={10} width={226} height={ROW - 20} />
  </panel>,
);

export const SlotColumn = component(
  <panel width={250} height={HIGH} clip>
    <box width={250} height={HIGH} radius={30} fill={[tones.twilight[2], tones.twilight[0]]} />
    <list name="list" item={ReelCell} width={250} height={HIGH} />
    <box width={250} height={250} fill={[shade, dim[0]]} touchable={false} />
    <box y={HIGH - 250} width={250} height={250} fill={dim} touchable={false} />
  </panel>,
);

const chosen = pages('ChooseCtrl', 'turning', 'stopped');

export const Lottery = component(
  <panel width={1080} height={1920}>
    <Mask />
    <panel width={1080} height={1920} pinX="center" pinY="center">
      <panel name="Slot" x={60} y={280} width={960} height={1090} pages={[chosen]}>
        <box width={960} height={1090} radius={90} fill={ground.sign} border={rim.sign} borderWidth={8} shadow={lift} />
        <image src={bulbs} x={60} y={60} width={840} height={40} />
        <image src={bulbs} x={60} y={1016} width={840} height={40} />
        <box x={48} y={112} width={864} height={HIGH + 52} radius={50} fill={rim.sign} />
        <panel name="Lottery" x={74} y={138} width={812} height={HIGH}>
          <SlotColumn name="left" />
          <SlotColumn name="mid" x={281} />
          <SlotColumn name="right" x={562} />
          <box
            x={-14}
            y={350}
            width={840}
            height={140}
            radius={34}
            border={chosen.pick(ink.white, ground.gold[1])}
            borderWidth={10}
            touchable={false}
          />
          <skeleton
            name="checkedSpine"
            src={frame}
            play="idle"
            x={-14}
            y={350}
            width={840}
            height={70}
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
      <button name="btnLottery" x={300} y={1500} width={480} height={190}>
        <box width={480} height={186} radius={56} fill={rim.orange} shadow={lift} />
        <box x={5} y={5} width={470} height={168} radius={52} fill={ground.orange} />
        <text
          name="title"
          x={20}
          y={14}
          width={440}
          height={80}
          size={type.title}
          align="center"
          color={ink.white}
          outline={rim.orange}
        />
        <box x={140} y={98} width={200} height={62} radius={31} fill={rim.orange} />
        <image src={emoji('admission-tickets')} x={154} y={100} width={58} height={58} />
        <text name="lbNums" x={222} y={98} width={110} height={60} text="1" size={type.heading} color={ink.white} />
      </button>
    </panel>
  </panel>,
);
