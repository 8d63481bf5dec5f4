/** @jsxImportSource @uikit */
import { font, ground, ink, Popup, PrimaryButton, QualityFrame, quality, SecondaryButton, VideoButton } from '@theme';
import { component, emoji, pages } from '@uikit';

/**
 * Picks the button beside the plain one: a video, gems for double or gems for triple. With none,
 * btnGet stands alone at 250, the middle of 800 for a width of 300. With a partner it moves to 30
 * and ends at 330, 40 before the other at 370. Favour shows no button at all.
 */
const offer = pages('StateCtrl', 'none', 'video', 'double', 'triple', 'favour');

/**
 * The amount lies on the lower edge of the frame, hence its dark outline; the name stands below
 * the frame, from 204 on.
 */
export const MultipleRewardsCell = component(
  <button width={200} height={252} pages={[quality]}>
    <QualityFrame width={200} height={200} />
    <image name="icon" at={[30, 22, 140, 140]} floor={28} />
    <text name="nums" at={[12, 148, 174, 44]} size={font.body} align="right" color={ink.white} outline={ink.dark} />
    <text name="name" at={[0, 204, 200, 46]} size={font.label} align="center" color={ink.dark} />
  </button>,
);

/** On the upper edge of a button: what it costs. */
const Price = () => (
  <panel x={286} y={-26}>
    <box width={120} height={56} radius={28} fill={ground.urgent} border={ink.white} />
    <text name="nums" at={[10, 0, 100, 54]} text="" size={font.body} align="center" color={ink.white} />
  </panel>
);

/**
 * Three cells fill 3 * 200 + 2 * 24 = 648 of the 776, and center puts them in the middle. Both gem
 * buttons carry a Price whose text is called nums, so it must be looked up inside its own button.
 */
export const MultipleRewards = component(
  <Popup title="奖励" pages={[offer]} gap={44}>
    <list name="list" item={MultipleRewardsCell} width={776} height={304} columns={3} gap={24} center />
    <panel width={800} height={124}>
      <SecondaryButton
        name="btnGet"
        text="领取"
        x={offer.pick(250, 30)}
        width={300}
        when={offer.is('none', 'video', 'double', 'triple')}
      />
      <VideoButton name="btnAdDouble" text="双倍领取" x={370} when={offer.is('video')} />
      <PrimaryButton name="btnGemDouble" text="双倍领取" icon={emoji('gem-stone')} x={370} when={offer.is('double')}>
        <Price />
      </PrimaryButton>
      <PrimaryButton name="btnGemThree" text="三倍领取" icon={emoji('gem-stone')} x={370} when={offer.is('triple')}>
        <Price />
      </PrimaryButton>
    </panel>
  </Popup>,
);
