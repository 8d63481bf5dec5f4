// Finds what a tutorial, or a window that only tells something, wants to be tapped.
import { game, type Node } from '@engine';
import type { UIPanel } from '@uikit';
import { GuideKey, UIName } from '@/game/common/vocabulary';
import { TutorialManager } from '@/services/tutorial-manager';
import { TutorialQueue } from '@/services/tutorial-queue';
import { tutorials } from '../src/boot/tutorials';
import { didYouMean } from './nearest.js';

/** Buttons with which windows close that have no cross. */
export const farewells: Partial<Record<UIName, string>> = {
  [UIName.PROMPT]: 'btnConfirm',
  [UIName.RESEARCH_FINISH]: 'BtnConfirm',
  [UIName.NEW_DINER]: 'BtnDetails',
  [UIName.DIALOG]: 'btnNext',
  [UIName.GUIDE_MASK]: 'rectMask',
  [UIName.RESEARCH]: 'BtnClose1',
  [UIName.GAME_CONSOLE_REWARDS]: 'Mask',
};

/** What a player should tap next. Tapping it again and again completes any tutorial. Null while there is nothing to do. */
export function findHint(): Node | null {
  const top = Zorv.uiManager.getTop();
  const view = top?.view as UIPanel | undefined;
  if (view?.touchable) return view.child(farewells[top!.uiname as UIName] ?? 'BtnClose')?.node ?? null;
  return findHand(game.scene)?.parent ?? null;
}

function findHand(node: Node): Node | undefined {
  if (!node.running) return undefined;
  if (node.name === 'HandEffect') return node;
  for (const child of node.children) {
    const hand = findHand(child);
    if (hand) return hand;
  }
  return undefined;
}

/** Begins the tutorial now, whether it is due or was over long ago. Returns what stands in the way, if anything does. */
export function startTutorial(word: string): string | null {
  const key = GuideKey[word as keyof typeof GuideKey];
  if (!key) return `There is no tutorial "${word}". ${didYouMean(word, Object.keys(GuideKey))}`;
  const tutorial = tutorials[key];
  if (!tutorial) return `No tutorials.ts registers ${word} yet`;
  const manager = TutorialManager.getInstance();
  const queue = manager.addTutorial(key, new TutorialQueue());
  for (const [step, load] of tutorial.steps) queue.addStep(step, load);
  manager.onTutorialStart(key);
  return manager.isRunningTutorial() ? null : `${word} did not start: its function is closed`;
}
