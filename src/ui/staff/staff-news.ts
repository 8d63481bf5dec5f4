import type { UIButton } from '@uikit';
import { GameSystem } from '@/framework/game-system';
import type { StaffData } from '@/models/staff/staff-data';
import { StoryModel } from '@/models/stories/story-model';

/** Whether somebody has something new to tell. */
export const hasUnreadStory = ({ id, baseCfg }: StaffData) =>
  GameSystem.get(StoryModel).getStaffStoryRedDot(id, baseCfg.Plot);

/** The buttons for stories and outfits, which call for a tap when something new is behind them. */
export function showNews(staff: StaffData, btnStory: UIButton, btnSkin: UIButton) {
  btnStory.visible = staff.hasStory();
  btnSkin.visible = staff.hasSkin();
  call(btnStory, 'AN_StoryCollectShake', hasUnreadStory(staff));
  call(btnSkin, 'AN_WardrobeCollectShake', staff.hasInactiveSkin());
}

function call(button: UIButton, shake: string, isNew: boolean) {
  button.child('redDot')!.visible = isNew;
  button.transition(shake).loop(isNew);
}
