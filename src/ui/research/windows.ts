/*
 * Lists the windows of research by name, each with its controller and a function that imports the
 * window's class when it is called, so that loading can wait until then.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIElemDetailsController } from './ui-elem-details-controller';
import { UIResearchController } from './ui-research-controller';
import { UIResearchFinishController } from './ui-research-finish-controller';

/**
 * Takes the arguments from each `onShow`, so that a changed signature is noticed by the type
 * checker at the callers.
 */
declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.RESEARCH]: Parameters<UIResearchController['onShow']>;
    [UIName.RESEARCH_FINISH]: Parameters<UIResearchFinishController['onShow']>;
    [UIName.ELEM_DETAILS]: Parameters<UIElemDetailsController['onShow']>;
  }
}

export default {
  [UIName.RESEARCH]: [UIResearchController, async () => (await import('./ui-research-window')).UIResearchWindow],
  [UIName.RESEARCH_FINISH]: [
    UIResearchFinishController,
    async () => (await import('./ui-research-finish-window')).UIResearchFinishWindow,
  ],
  [UIName.ELEM_DETAILS]: [
    UIElemDetailsController,
    async () => (await import('./ui-elem-details-window')).UIElemDetailsWindow,
  ],
};
