/** @jsxImportSource @uikit */
// All cards of privileges, the gems that everybody gets daily, and more for those who hold both kinds of card.
import { ButtonBody, Card, edge, font, ink, QualityFrame, quality, rim, Screen, SecondaryButton, Tick } from '@theme';
import { component, emoji, pages } from '@uikit';
import { shine } from '../Common/theme/shine';
import { VipCard } from './vip-card';

/**
 * The daily gems: the button on 'ready', a text in the same place on 'taken'.
 */
const free = pages('ReceiveCtrl', 'taken', 'ready');
/**
 * Where the reward for holding both cards stands: a grey button on 'missing', the real one on
 * 'ready', a tick on 'taken'.
 */
const both = pages('RewardCtrl', 'missing', 'ready', 'taken');
/**
 * Put on the panel of each needed card and not on the screen, so the two cards are owned or
 * missing independently of one another.
 */
const lock = pages('LockCtrl', 'owned', 'missing');
/**
 * The same three steps as both, but on the reward's own button, where 'taken' greys the icon.
 * Nothing here ties the two together, so they have to be set alike.
 */
const reward = pages('TypeCtrl', 'missing', 'ready', 'taken');

/** One of the cards that are needed. */
const Needed = (p: { name: string; x: number; icon: string }) => (
  <panel name={p.name} at={[p.x, 72, 112, 112]} pages={[lock]}>
    <box width={112} height={112} radius={26} fill={ink.white} border={edge} />
    <image name="icon" src={p.icon} at={[8, 8, 96, 96]} />
    <Tick x={74} y={-14} size={50} when={lock.is('owned')} />
    <image src={emoji('locked')} at={[72, -16, 54, 54]} when={lock.is('missing')} />
  </panel>
);

/**
 * The wide card reads like a sum: monthly card + ad-free card = reward, with the button for it at
 * the right. With just one card owned, that one has a tick, the other a lock, and RewardCtrl
 * belongs on 'missing'. The grey button of that page is only drawn, from a ButtonBody and a text
 * without names, so btnOperable is there on 'ready' alone. The positions follow each other: the
 * cards at 16 and 170, the reward from 322 to 450, the button from 464 to 656 of 670. Moving one
 * means moving those after it. The glow over the reward isn't touchable, so that taps reach the
 * button below.
 */
export const Privilege = component(
  <Screen
    title="特权"
    pages={[free, both]}
    head={
      <panel width={936} height={214}>
        <Card width={252} height={214}>
          <text at={[10, 10, 232, 44]} text="每日免费钻石" size={font.label} align="center" color={ink.dark} />
          <image src="ui://Icons/gem_pack_2" at={[78, 48, 96, 84]} />
          <SecondaryButton
            name="btnDayReward"
            text="领取"
            x={16}
            y={132}
            width={220}
            height={76}
            when={free.is('ready')}
          />
          <text
            at={[16, 134, 220, 70]}
            text="今日已领取"
            size={font.label}
            align="center"
            color={ink.soft}
            when={free.is('taken')}
          />
        </Card>
        <Card x={266} width={670} height={214}>
          <text at={[20, 10, 630, 44]} text="两卡齐备，每天再得" size={font.label} color={ink.dark} />
          <Needed name="monthlyCard" x={16} icon="ui://Icons/card_4017" />
          <text at={[126, 64, 46, 124]} text="+" size={font.title} align="center" color={ink.soft} />
          <Needed name="adFreeCard" x={170} icon="ui://Icons/card_4016" />
          <text at={[282, 64, 40, 124]} text="=" size={font.title} align="center" color={ink.soft} />
          <button
            name="btnAllActivateReward"
            at={[322, 64, 128, 128]}
            pages={[quality, reward]}
            moves={{ t1: { time: 1.2, scale: [1, 1.07, 1], angle: [0, 3, -3, 0] } }}
          >
            <QualityFrame width={128} height={128} />
            <panel greyed={reward.pick(false, false, true)}>
              <image name="icon" at={[18, 10, 92, 92]} />
            </panel>
            <text
              name="title"
              at={[8, 84, 110, 42]}
              text="x1"
              size={font.label}
              align="right"
              color={ink.white}
              outline={ink.dark}
            />
            <skeleton name="effect" src={shine} play="idle" at={[0, -10, 128, 138]} touchable={false} />
          </button>
          <SecondaryButton
            name="btnOperable"
            text="领取"
            x={464}
            y={84}
            width={192}
            height={88}
            when={both.is('ready')}
          />
          <Tick x={526} y={94} size={68} when={both.is('taken')} />
          <panel x={464} y={84} greyed when={both.is('missing')}>
            <ButtonBody width={192} height={88} tone="green" />
            <text
              width={192}
              height={78}
              text="领取"
              size={font.label}
              align="center"
              color={ink.white}
              outline={rim.green}
            />
          </panel>
        </Card>
      </panel>
    }
    list={<list name="list" item={VipCard} gap={24} margin={14} />}
  />,
);
