/*
 * Fills one entry of a ranking, with place, name, score and picture, and picks the pages that fit
 * the place and the tab.
 */
import type { PageController, UILoader, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import type { RankEntry } from '@/game/common/records';

const DEFAULT_AVATAR = 'ui://Icons/diner_34';
/** The game's own pictures, and what comes over a safe line. */
const SAFE_ADDRESS = /^(ui|https):\/\//;

/**
 * Pages after those of the first three places, which are 0 to 2.
 */
enum RankPage {
  LATER = 3,
  NONE = 4,
}

/** Somebody's place in a ranking. */
export class UISummerMingameRankItem extends UIBaseSubView {
  @uiChild('RankCtrl') private rankCtrl!: PageController;
  @uiChild('TypeCtrl') private typeCtrl!: PageController;
  @uiChild('avatar.head') private head!: UILoader;
  @uiChild('lbRank') private lbRank!: UIText;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbDistance') private lbDistance!: UIText;

  override onShow({ rank, score, nick, roleId, avatarUrl }: RankEntry, tab: number) {
    // Place 1 gives page 0 and place 3 gives page 2; place 4 and place 250 both give page 3. A
    // negative rank means no place and gives page 4.
    this.rankCtrl.page = rank < 0 ? RankPage.NONE : Math.min(rank - 1, RankPage.LATER);
    this.typeCtrl.page = tab;
    this.lbRank.text = String(rank);
    this.lbDistance.text = String(score);
    // A player without a nickname is shown by role id.
    this.lbName.text = nick ? withoutMarks(nick) : String(roleId);
    // An empty address or one with another scheme gives way to the default picture.
    this.head.url = SAFE_ADDRESS.test(avatarUrl) ? avatarUrl : DEFAULT_AVATAR;
  }
}

/** What others call themselves is shown letter by letter. */
const withoutMarks = (name: string) => name.replaceAll('[', '［');
