/*
 * Draws the card of one day. cardOf reduces the day's place in the week and its reward state to
 * one of five cards, the table gives the look of both rewards on that card, and showPrize draws
 * them. The values of Card and Prize are used as page numbers, so their order has to match the
 * pages in the UI package. The buttons send the day's events to the controller, while a click on a
 * reward tells about it.
 */
import type { PageController, UILoader, UIObject, UIPanel, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { GameConfigUtil } from '@/game/common/game-config';
import type { RewardRecord } from '@/game/items/reward-record';
import { rewardIcon, tellAboutReward } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import { type SignInData, SignInState } from '@/models/sign-in/sign-in-data';
import { SignInModel } from '@/models/sign-in/sign-in-model';

enum Card {
  TODAY,
  /** Today, with the video's reward left. */
  SIGNED,
  DONE,
  LATER,
  MISSED,
}

enum Prize {
  LATER,
  READY,
  TAKEN,
}

/** How the day's reward and the video's look on each card. */
const prizes: Readonly<Record<Card, readonly [day: Prize, video: Prize]>> = {
  [Card.TODAY]: [Prize.READY, Prize.LATER],
  [Card.SIGNED]: [Prize.TAKEN, Prize.READY],
  [Card.DONE]: [Prize.TAKEN, Prize.TAKEN],
  [Card.LATER]: [Prize.LATER, Prize.LATER],
  [Card.MISSED]: [Prize.READY, Prize.READY],
};

/**
 * The day is read from the card at the click, not when the handler is made, so a card that has
 * been given another day tells about the right one.
 */
const tellsDetails = (kind: 'rewards' | 'adsRewards') => (card: UISignInItem) => () =>
  tellAboutReward((card.subject as SignInData)[kind]);

/** One day of the week. */
export class UISignInItem extends UIBaseSubView {
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('day') private lbDay!: UIText;
  @uiChild({ name: 'reward', onClick: tellsDetails('rewards') }) private reward!: UIPanel;
  @uiChild({ name: 'adsReward', onClick: tellsDetails('adsRewards') }) private adsReward!: UIPanel;
  @uiChild({ name: 'btnGet', tells: 'get' }) protected btnGet!: UIObject;
  @uiChild({ name: 'btnAdGet', tells: 'get_for_video' }) protected btnAdGet!: UIObject;
  @uiChild({ name: 'btnGemGet', tells: 'make_up' }) private btnGemGet!: UIPanel;

  override onShow(day: SignInData) {
    const card = cardOf(day, this.getSystem(SignInModel).getSignDays());
    const [dayPrize, videoPrize] = prizes[card];
    this.stateCtrl.page = card;
    this.lbDay.fill({ day: day.dayOfWeek });
    // A past day may have its own reward taken but not the video's. Its card is MISSED, for which
    // the table has both ready, so the day's part is set to taken here: day 6 with today at 7 and
    // state Signed shows TAKEN and READY.
    showPrize(this.reward, day.rewards, day.rewardState === SignInState.Nothing ? dayPrize : Prize.TAKEN);
    showPrize(this.adsReward, day.adsRewards, videoPrize);
    const price = GameConfigUtil.gemSignConsume;
    this.btnGemGet.child<UIText>('nums')!.text = String(price);
    // Page 1 marks too few gems. It is a matter of looks, as the controller checks the gems again
    // at the tap.
    this.btnGemGet.controller('EnoughCtrl')!.page = Utils.checkGemEnough(price) ? 0 : 1;
  }
}

/**
 * With today at 3, day 4 is LATER whatever its state, day 2 in state All is DONE, day 1 in state
 * Nothing is MISSED, and day 3 is TODAY, or SIGNED once its own reward is taken.
 */
function cardOf({ dayOfWeek, rewardState }: SignInData, today: number): Card {
  if (dayOfWeek > today) return Card.LATER;
  // Has to come before the check for past days, or a day with both rewards taken would turn into
  // MISSED.
  if (rewardState === SignInState.All) return Card.DONE;
  if (dayOfWeek < today) return Card.MISSED;
  return rewardState === SignInState.Signed ? Card.SIGNED : Card.TODAY;
}

function showPrize(view: UIPanel, reward: RewardRecord, state: Prize) {
  view.controller('rewardState')!.page = state;
  view.child<UILoader>('icon')!.url = rewardIcon(reward);
  view.child<UIText>('nums')!.fill({ nums: reward.nums });
}
