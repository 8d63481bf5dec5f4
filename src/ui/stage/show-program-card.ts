/*
 * Fills a card with what programs show everywhere, then with its lock state, an optional special
 * reward and the predicted incomes. The reward and each income go through one helper that writes
 * icon and count.
 */
import type { UIList, UILoader, UIPanel, UIText } from '@uikit';
import { Utils } from '@/game/items/utils';
import type { StatData } from '@/models/skills/stat-data';
import type { PerformProgramData } from '@/models/stage/perform-program-data';
import { showProgram } from './show-program';

/** A program, with what it would bring. */
export function showProgramCard(card: UIPanel, program: PerformProgramData) {
  const { isUnlock, reward, preDictIncome } = program;
  showProgram(card, program);
  card.controller('LockCtrl')!.page = isUnlock ? 0 : 1;
  card.controller('RewardsCtrl')!.page = reward ? 1 : 0;
  if (reward) {
    const icon = Utils.getItemIconByType(reward.id, reward.rewardType) ?? '';
    showCount(card.child<UIPanel>('SpecReward')!, icon, reward.nums);
  }
  const incomes = card.child<UIList<StatData>>('rewardList')!;
  incomes.renderer = ({ baseCfg, value }, cell: UIPanel) => showCount(cell, Utils.iconOf(baseCfg?.IconName), value);
  // Without a forecast the list is emptied, so a reused card does not keep the incomes of another
  // program.
  incomes.items = preDictIncome ?? [];
}

function showCount(view: UIPanel, icon: string, nums: number) {
  view.child<UILoader>('icon')!.url = icon;
  view.child<UIText>('title')!.text = `x${nums}`;
}
