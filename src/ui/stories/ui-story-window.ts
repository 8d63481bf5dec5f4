/*
 * Plays one story in a window, either as a talk between two speakers or as a diary page. Once the
 * controller's story is there, the bound method picks the page, looks the speakers up in the
 * configs and hands the dialogue to StoryChat or StoryDiary. During a talk, StoryChat calls back
 * with a line, and the portrait on that line's side moves and changes its mood. The chat is kept
 * for a talk alone, and both the skip button and a tap on the mask depend on whether it is set.
 */
import type { PageController, UIButton, UILoader, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import type { PlotDialogueRow } from '@/game/common/rows';
import { Utils } from '@/game/items/utils';
import { TweenUtil } from '@/services/tween-util';
import { isLeft, StoryChat } from './story-chat';
import { StoryDiary } from './story-diary';
import { UIStoryController } from './ui-story-controller';

const CHAT = 1;
/**
 * LeftC and RightC are pairs of kind and id: [2, 5] looks up id 5 in Staff. A kind without an
 * entry here gives no speaker.
 */
const casts = { 1: 'Customer', 2: 'Staff' } as const;

export class UIStoryWindow extends UIBaseWindow {
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('lefticon') private lefticon!: UILoader;
  @uiChild('righticon') private righticon!: UILoader;
  @uiChild('name1') private name1!: UIText;
  @uiChild('name2') private name2!: UIText;
  @uiChild('diaryName') private diaryName!: UIText;
  @uiChild('diaryWeather') private diaryWeather!: UIText;
  @uiChild({ name: 'BtnSkip', onClick: (window: UIStoryWindow) => window.onBtnSkipClicked })
  protected btnSkip!: UIButton;
  private chat: StoryChat | null = null;

  protected override _assetConfig = { pkgName: 'UICustomer', resName: 'Story' };

  @bindable(UIStoryController, 'story')
  protected play({ story, dialogs }: UIStoryController) {
    // Without a story there is no config to read, so the view stays as it is.
    if (!story) return;
    const { DialogueType, LeftC, RightC, Weather } = story.config!;
    const [left, right] = [speakerOf(LeftC), speakerOf(RightC)];
    // Every DialogueType other than CHAT is laid out as a diary.
    this.stateCtrl.page = DialogueType === CHAT ? 0 : 1;
    introduce(left, this.lefticon, this.name1);
    if (DialogueType === CHAT) {
      introduce(right, this.righticon, this.name2);
      this.chat = new StoryChat(this.view, dialogs, (line) => {
        if (isLeft(line)) speak(this.lefticon, left, line);
        else speak(this.righticon, right, line);
      });
    } else {
      // A diary has one writer, taken from the left side, and shows the first dialogue alone.
      this.diaryName.text = I18n.t(left?.Name ?? '');
      this.diaryWeather.text = I18n.t(Weather);
      new StoryDiary(this.view, I18n.t(dialogs[0]?.DialogueText ?? ''), story.isRead);
    }
  }

  /** A tap beside a talk goes on with it. */
  protected override _onBtnMaskAutoCloseClicked(...tap: Parameters<UIBaseWindow['_onBtnMaskAutoCloseClicked']>) {
    // The base handler gets the tap only when no chat is set, that is, for a diary.
    if (!this.chat) super._onBtnMaskAutoCloseClicked(...tap);
  }

  private onBtnSkipClicked() {
    playClick();
    // A diary has no chat, so there the button does no more than click.
    this.chat?.skip();
  }
}

type Speaker = ReturnType<typeof speakerOf>;

function speakerOf([kind, id]: readonly number[]) {
  const cast = casts[kind as keyof typeof casts];
  return cast ? Configs.get(cast, id!) : null;
}

function introduce(speaker: Speaker, icon: UILoader, name: UIText) {
  // A side without a speaker keeps the icon and name it had.
  if (!speaker) return;
  icon.url = Utils.getIconURL(speaker.Icon, 'Icons');
  name.text = I18n.t(speaker.Name);
}

/** Moves the speaker's portrait and shows their mood. */
function speak(icon: UILoader, speaker: Speaker, { Mood }: PlotDialogueRow) {
  TweenUtil.guiEmerge(icon, { x: icon.x, y: 0 });
  // The mood is a suffix of the icon's name: "cat" with mood 2 becomes "cat_2", and without a mood
  // it stays "cat".
  if (speaker) icon.url = Utils.getIconURL(Mood ? `${speaker.Icon}_${Mood}` : speaker.Icon, 'Icons');
}
