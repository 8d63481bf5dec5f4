/*
 * Shows one jigsaw picture at a time, the one its tab selects, with its covers, progress, reward
 * and story light. New data and a change of tab both end in `showPicture`, which draws everything
 * from the model. A finished picture goes from `showPieces` through `celebrate` and `shine` and
 * back to `showPieces`, while `celebrating` keeps redraws from disturbing the animation. Claiming
 * is left to whoever hears `claim_picture`, and the story opens only after the reward is received.
 */
import type { PageController, UILoader, UIObject, UIPanel, UIProgressBar, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { I18n } from '@/game/common/i18n';
import { UIName } from '@/game/common/vocabulary';
import { rewardIcon } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import { ActivityJigsawInfo } from '@/models/events/activity-jigsaw-info';
import { type ActivityJigsawItemModel, ActivityJigsawStatus } from '@/models/events/activity-jigsaw-item-model';

const { FINISHED, RECEIVED } = ActivityJigsawStatus;
const SECONDS_OF_BAR = 0.5;

/** Remembers that the player has read the story of a picture. */
const storyKey = ({ id }: ActivityJigsawItemModel) => `jigsawId${id}`;

/** Jigsaw pictures. Pieces are covered until the player owns them; the last one completes the picture with an animation. */
export class UIGeneralJigsawPage extends UIBaseSubView {
  @uiChild({ name: 'TabCtrl', onChanged: (page: UIGeneralJigsawPage) => page.onPictureChosen })
  private tabCtrl!: PageController;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('LightCtrl') private lightCtrl!: PageController;
  @uiChild('barCollect') private barCollect!: UIProgressBar;
  @uiChild({ name: 'barRewards', onClick: (page: UIGeneralJigsawPage) => page.onRewardClicked })
  private barRewards!: UIPanel;
  @uiChild({ name: 'btnDetails', onClick: (page: UIGeneralJigsawPage) => page.onStoryClicked })
  protected btnDetails!: UIObject;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('gleam') private gleam!: UIObject;

  private pictures: readonly ActivityJigsawItemModel[] = [];
  /** Whole pictures that the player has seen coming together, the last of them perhaps only now. */
  private readonly celebrated = new Set<ActivityJigsawItemModel>();
  private celebrating: ActivityJigsawItemModel | null = null;

  private get picture(): ActivityJigsawItemModel | undefined {
    // Undefined when no picture stands behind the tab, as with an empty list, so callers check
    // before they use it.
    return this.pictures[this.tabCtrl.page];
  }

  @bindable(ActivityJigsawInfo, 'jigsawItemMap')
  protected showPictures(jigsaw: ActivityJigsawInfo) {
    this.pictures = jigsaw.getJigsawList();
    for (const [index, { status }] of this.pictures.entries()) {
      this.child(`btnPicture${index}.redDot`)!.visible = status === FINISHED;
    }
    this.showPicture();
  }

  private onPictureChosen() {
    playClick();
    this.showPicture();
  }

  private showPicture() {
    const { picture } = this;
    if (!picture) return;
    const { config, rewards, status } = picture;
    const [held, all] = picture.getFragmentNumsAndMax();
    this.showPieces(picture);
    this.barCollect.max = all;
    this.barCollect.moveTo(held, SECONDS_OF_BAR);
    this.barRewards.child<UILoader>('icon')!.url = rewardIcon(rewards);
    this.barRewards.child<UIText>('nums')!.text = `x${rewards.nums}`;
    this.barRewards.child('redDot')!.visible = status === FINISHED;
    this.lbName.text = I18n.t(config.Name);
    this.stateCtrl.page = status;
    // Lit from the moment the reward is received until the story button is tapped, which
    // `onStoryClicked` remembers in storage.
    this.lightCtrl.page = status === RECEIVED && !Zorv.storage.get(storyKey(picture)) ? 1 : 0;
  }

  private showPieces(picture: ActivityJigsawItemModel) {
    const { fragments, status } = picture;
    const isWhole = status === FINISHED;
    // A redraw of the same picture lets its animation go on. Pictures are compared as objects, so
    // a new object for the same picture would count as another one.
    if (isWhole && picture === this.celebrating) return;
    // Another picture, or a reward received midway, ends the running animation, which would
    // otherwise play on over the newly drawn pieces.
    for (const name of ['uncover', 'shine']) this.transition(name).stop();
    // While the page is not running nothing is marked as celebrated, so a picture finished in that
    // time still gets its animation at a later redraw.
    this.celebrating = isWhole && this.node.running && !this.celebrated.has(picture) ? picture : null;
    this.gleam.visible = false;
    for (const [index, { nums }] of fragments.entries()) {
      // For the animation all covers come back, even over owned pieces. Otherwise a piece with
      // `nums` 0 is covered, except once the reward is received: then no cover shows, whatever the
      // numbers say.
      this.child(`fragment${index}`)!.visible = this.celebrating !== null || (status !== RECEIVED && nums === 0);
    }
    if (this.celebrating) this.celebrate(picture);
  }

  private celebrate(picture: ActivityJigsawItemModel) {
    // Marked at the start, so a celebration cut short by a change of tab is not played again.
    this.celebrated.add(picture);
    void Zorv.audioManager.playOneShot('Fly@star');
    this.transition('uncover').play({ onEnd: () => this.shine(picture) });
  }

  private shine(picture: ActivityJigsawItemModel) {
    this.gleam.visible = true;
    void Zorv.audioManager.playOneShot('Revelopment@Success');
    const onEnd = () => {
      // Cleared first, or `showPieces` would return at once and the gleam would stay. The picture
      // is in `celebrated` by now, so the second pass draws it plainly instead of starting over.
      this.celebrating = null;
      this.showPieces(picture);
    };
    this.transition('shine').play({ onEnd });
  }

  private onRewardClicked() {
    const { picture } = this;
    playClick();
    if (picture?.status === FINISHED) this.notify('claim_picture', picture);
    else if (picture) void Utils.showItemDetails(picture.rewards);
  }

  private onStoryClicked() {
    const { picture } = this;
    playClick();
    if (picture?.status !== RECEIVED) return;
    Zorv.storage.set(storyKey(picture), picture.id);
    this.lightCtrl.page = 0;
    void Zorv.uiManager.show(UIName.XMAS_COLLECT_DETAILS, picture.id);
  }
}
