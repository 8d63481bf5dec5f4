/** @jsxImportSource @uikit */
import { font, ink, PrimaryButton, SecondaryButton, VideoButton } from '@theme';
import { component, pages } from '@uikit';
import { staff } from '../../common_bundle/World/cast';
import { portrait } from '../../common_bundle/World/figures';
import { Dialog, TodayNoTip } from './dialog';

/** The butler asks. */
const butler = portrait(staff[9]!.look);

/**
 * Question has cancel and confirm, video has cancel and the video button, price only buy, notice
 * only confirm, card the card offer and the video button. A pair stands at 30 and 410; a single
 * button stands at 220, the middle of 780 for a width of 340. Notice has no cross, so confirm is
 * its one button, and on card the cross has no name and leaves without an answer.
 */
const kind = pages('StateCtrl', 'question', 'video', 'price', 'notice', 'card');
/**
 * Shows the box for not being asked again, whatever the kind of question.
 */
const tip = pages('TypeCtrl', 'no', 'yes');

/** Each kind of question has its own pair of buttons in the same place. */
export const Prompt = component(
  <Dialog
    title="提示"
    host={butler}
    cross="BtnCancel1"
    crossWhen={kind.is('question', 'video', 'price')}
    leaveWhen={kind.is('card')}
    pages={[kind, tip]}
  >
    <text name="lbContent" width={740} height={190} size={font.heading} align="center" color={ink.dark} />
    <TodayNoTip name="compTodayNoTip" when={tip.is('yes')} />
    <panel width={780} height={124}>
      <SecondaryButton name="BtnCancel2" text="取消" width={340} x={30} when={kind.is('question', 'video')} />
      <PrimaryButton
        name="btnConfirm"
        text="确定"
        x={kind.pick(410, 410, 410, 220)}
        width={340}
        when={kind.is('question', 'notice')}
      />
      <VideoButton name="btnConfirmAd" video="观看视频" x={410} width={340} when={kind.is('video', 'card')} />
      <PrimaryButton name="BtnBuy" text="购买" x={220} width={340} when={kind.is('price')} />
      <PrimaryButton name="btnBuyCard" text="免广告卡" x={30} width={340} when={kind.is('card')} />
    </panel>
  </Dialog>,
);
