/** @jsxImportSource @uikit */
import { Card, font, ink, PrimaryButton, VideoButton } from '@theme';
import { component, pages } from '@uikit';
import { shutChest } from '../../common_bundle/World/chest';
import { Dialog, TodayNoTip } from './dialog';

/**
 * Confirm and the video button share one place and differ in name, so code that listens has to
 * attach to both.
 */
const way = pages('StateCtrl', 'plain', 'video');
/**
 * For a box the fixed picture of the chest replaces the icon, and the number goes too; setting
 * either changes nothing that can be seen then.
 */
const subject = pages('BoxCtrl', 'item', 'box');

/**
 * Neither page touches the box for not being asked again: unlike in Prompt, it stays on all of
 * them.
 */
export const ResNotEnough = component(
  <Dialog title="资源不足" cross="BtnClose" pages={[way, subject]}>
    <Card width={300} height={260}>
      <image name="icon" at={[65, 24, 170, 170]} when={subject.is('item')} />
      <image src={shutChest} at={[50, 30, 200, 200]} when={subject.is('box')} />
      <text
        name="lbNums"
        at={[0, 196, 300, 52]}
        size={font.heading}
        align="center"
        color={ink.white}
        outline={ink.dark}
        when={subject.is('item')}
      />
    </Card>
    <text name="lbContent" width={740} height={110} size={font.heading} align="center" color={ink.dark} />
    <TodayNoTip name="compTodayNoTip" />
    <panel width={400} height={124}>
      <PrimaryButton name="btnConfirm" text="确定" when={way.is('plain')} />
      <VideoButton name="btnConfirmAd" video="观看视频" when={way.is('video')} />
    </panel>
  </Dialog>,
);
