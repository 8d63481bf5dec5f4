/*
 * Draws one mail: title, text, days of validity and attachments. `showMail` runs from the
 * controller's `mailInfo` and picks the page through `contentsOf`; the list then calls
 * `showAttachment` for its cells, which read that page back to mark what has been taken. A tap on
 * `btnGet` only tells `get`, and the controller does the claiming.
 */
import type { PageController, UIButton, UIList, UILoader, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import type { Reward } from '@/game/common/records';
import { rewardOf } from '@/game/items/reward-record';
import { isSingle, rewardIcon } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import { daysValid, hasAttachments, type Mail } from './mail';
import { UIMailDetailsController } from './ui-mail-details-controller';

/**
 * Page numbers of the window's `StateCtrl`; keep them in the order of its pages.
 */
enum Contents {
  TEXT,
  GIFT,
  TAKEN,
}

export class UIMailDetailsWindow extends UIBaseWindow {
  @uiChild('lbTitle') private lbTitle!: UIText;
  @uiChild('lbConent') private lbText!: UIText;
  @uiChild('lbLeftTime') private lbLeftTime!: UIText;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild({ name: 'list', onRender: (window: UIMailDetailsWindow) => window.showAttachment })
  private list!: UIList<Reward>;
  @uiChild({ name: 'btnGet', tells: 'get' }) protected btnGet!: UIButton;

  protected override _assetConfig = { pkgName: 'UIMail', resName: 'Details' };

  @bindable(UIMailDetailsController, 'mailInfo')
  protected showMail({ mailInfo }: UIMailDetailsController) {
    const { affix, content } = mailInfo!;
    this.lbTitle.text = content?.title ?? '';
    this.lbText.text = content?.text ?? '';
    this.lbLeftTime.fill({ time: daysValid(mailInfo!) });
    // Set before the list gets its items, because `showAttachment` reads this page.
    this.stateCtrl.page = contentsOf(mailInfo!);
    this.list.items = affix ?? [];
  }

  protected showAttachment({ id, nums, type }: Reward, cell: UIPanel) {
    // `rewardOf` takes the type first, then the id, then the number.
    const reward = rewardOf([type, id, nums]);
    const name = Utils.getItemNameByType(id, type, nums);
    cell.child<UILoader>('icon')!.url = rewardIcon(reward);
    // A reward that counts as single shows its name alone; another with 60 pieces reads as the
    // name followed by "x60".
    cell.child<UIText>('lbNums')!.text = isSingle(reward) ? name : `${name} x${reward.nums}`;
    cell.controller('StateCtrl')!.page = this.stateCtrl.page === Contents.TAKEN ? 1 : 0;
  }
}

function contentsOf(mail: Mail) {
  // Asked first, because a claimed mail still has its attachments and would otherwise show as
  // `GIFT`.
  if (mail.reward_flag) return Contents.TAKEN;
  return hasAttachments(mail) ? Contents.GIFT : Contents.TEXT;
}
