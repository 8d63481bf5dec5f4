/*
 * Darkens the screen around a target, points a hand at it and lets somebody explain, or shows a
 * mere remark while the game goes on. Each bound method answers to one field of the controller.
 * Every target area goes through `pointAt`, whether given once or asked for at every frame: it
 * moves the hole each time, but places the hand anew only when the target has moved far from
 * `pointedAt`. `placeHand` then chooses a side and has the speech box make room for target and
 * hand.
 */
import { scheduler } from '@engine/scheduler';
import { stopTweens } from '@engine/tween';
import {
  type PageController,
  type UILoader,
  type UIObject,
  type UIPanel,
  type UIRect,
  UIRoot,
  type UIText,
} from '@uikit';
import { guardTaps, hearTaps } from '@/framework/tap-guard';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import type { DialogueConfigRow } from '@/game/common/rows';
import { Utils } from '@/game/items/utils';
import { messages } from '@/game/widgets/messages';
import { TweenUtil } from '@/services/tween-util';
import { coveredText } from './lit-area';
import { isAtLeft, narratorOf, speakerOf } from './speaker';
import { GuideMaskType, HandPlace, UIGuideMaskController } from './ui-guide-mask-controller';

/** Distance between hand and target. */
const GAP = 10;
/**
 * A target counts as unmoved while its place and size each differ by less than this.
 */
const SLACK = 20;
/** Around the words, with portrait and name. */
const MARGIN = 100;
/** Pages of `PlaceCtrl`. */
const BELOW = 0;
const ABOVE = 1;

export class UIGuideMaskWindow extends UIBaseWindow {
  @uiChild('rectMask') private rectMask!: UIObject;
  @uiChild('bottomMask') private bottomMask!: UIPanel;
  /** Points down, `hand1` up. */
  @uiChild('hand') private hand!: UIObject;
  @uiChild('hand1') private hand1!: UIObject;
  @uiChild('guideIcon') private guideIcon!: UILoader;
  @uiChild('leftIcon') private leftIcon!: UILoader;
  @uiChild('rightIcon') private rightIcon!: UILoader;
  @uiChild('lbLeftName') private lbLeftName!: UIText;
  @uiChild('lbRightName') private lbRightName!: UIText;
  @uiChild('lbTalk1') private lbTalk1!: UIText;
  @uiChild('lbTalk2') private lbTalk2!: UIText;
  @uiChild('RoleCtrl') private roleCtrl!: PageController;
  @uiChild('GuideCtrl') private guideCtrl!: PageController;
  /** Where the speech box of the first type is. */
  @uiChild('PlaceCtrl') private placeCtrl!: PageController;

  protected override _assetConfig = { pkgName: 'UIGuide', resName: 'GuideMask' };
  /** Where the target was when the hand was placed. */
  private pointedAt: UIRect | null = null;

  override doShowAnimation() {}

  /** Whoever still taps for the talk before would close the hint unseen. Where it points, he is heard at once. */
  override guardTaps() {
    // A remark lets taps through to the game, so there is nothing to guard. The page must be set
    // by then.
    if (this.guideCtrl.page === GuideMaskType.TALK) return;
    hearTaps();
    // The new guard covers all but the hole, and nothing any more once the window is gone. The
    // point comes in stage coordinates and is converted before it is compared.
    guardTaps('talked', {
      covers: (point) => this.isValid && !this.rectMask.covers(UIRoot.current!.fromStage(point)),
    });
  }

  override onShow() {
    super.onShow();
    this.bottomMask.hole = this.rectMask;
    // The pane has a hole over the target, so a tap that it hears was beside the target.
    this.bottomMask.on('tap', this.onDelayClose, this);
  }

  @bindable(UIGuideMaskController, 'globalRect')
  protected onBindableGlobalRect({ globalRect, dir }: UIGuideMaskController) {
    if (globalRect) this.pointAt(globalRect, dir);
  }

  @bindable(UIGuideMaskController, 'follow')
  protected onBindableFollow({ follow, dir }: UIGuideMaskController) {
    if (!follow) return;
    const keepUp = () => {
      const rect = follow();
      if (rect) this.pointAt(rect, dir);
      else this.close();
    };
    // An interval of 0 means every frame. The timer belongs to the view.
    scheduler.every(0, keepUp, this.view);
  }

  @bindable(UIGuideMaskController, 'dialogCfg')
  protected onBindableTalk({ dialogCfg: line, guideType, callback }: UIGuideMaskController) {
    // A silent mask ignores a dialogue that is passed along, and does not call `callback` either.
    if (!line || guideType === GuideMaskType.SILENT) return;
    this.roleCtrl.page = line.RoleType;
    if (guideType === GuideMaskType.TALK) this.remark(line);
    else this.explain(line);
    callback?.();
  }

  @bindable(UIGuideMaskController, 'guideType')
  protected onBindableGuideType({ guideType }: UIGuideMaskController) {
    this.guideCtrl.page = guideType;
    const isMask = guideType !== GuideMaskType.TALK;
    // During a remark taps have to reach the windows behind, so the whole view lets them pass.
    this.view.touchable = isMask;
    if (!isMask) this.rectMask.visible = this.hand.visible = this.hand1.visible = false;
  }

  private remark(line: DialogueConfigRow) {
    this.lbTalk2.text = I18n.t(line.Dialogue);
    // An empty icon counts as none, and the narrator's picture is taken.
    this.guideIcon.url = Utils.getIconURL(line.GuideRoleIcon || narratorOf(line).icon, 'UIGuide');
  }

  private explain(line: DialogueConfigRow) {
    const { icon, name } = speakerOf(line);
    const [picture, plate] = isAtLeft(line) ? [this.leftIcon, this.lbLeftName] : [this.rightIcon, this.lbRightName];
    picture.url = icon;
    plate.text = name;
    this.lbTalk1.text = I18n.t(line.Dialogue);
    // It would lie over the words.
    messages.endToast();
  }

  private pointAt(rect: UIRect, dir?: HandPlace) {
    const { width, height } = rect;
    // Done before the check below, so that the hole keeps up with even the smallest movement. Only
    // the position is converted; the size is taken over as it is.
    Object.assign(this.rectMask, { ...this.view.toLocal(rect), width, height, visible: true });
    // A bubble that breathes does not shake the hand.
    if (this.pointedAt && isNear(rect, this.pointedAt)) return;
    this.pointedAt = rect;
    this.placeHand(this.rectMask, dir);
  }

  /** Where it hides least of what can be read. */
  private placeHand(target: UIRect, dir?: HandPlace) {
    const places = this.listHandPlaces(target, dir);
    // The last child is drawn on top, so this is the uppermost visible window under the mask.
    const behind = UIRoot.current!.children.findLast((window) => window !== this.view && window.node.running);
    // Places are local to this view, while texts are measured globally. The converted x and y
    // therefore come last and replace the local ones. With no window behind, every place hides 0.
    const hidden = places.map((place) =>
      behind ? coveredText(behind, { ...place, ...this.view.toGlobal(place) }) : 0,
    );
    // `indexOf` finds the first of equals, so the order of the places decides a tie: with 30, 0, 0
    // hidden it is the second.
    const { hand, x, y } = places[hidden.indexOf(Math.min(...hidden))]!;
    this.hand.visible = this.hand1.visible = false;
    hand.visible = true;
    // The last movement has to end before the hand gets its new place, or it could carry the hand
    // off again.
    stopTweens(hand.node);
    Object.assign(hand, { x, y });
    TweenUtil.guide(hand.node);
    this.makeRoomFor(Math.min(target.y, y), Math.max(target.y + target.height, y + hand.height));
  }

  /** The best first: above or below, in the middle or near an end. */
  private listHandPlaces({ x, y, width, height }: UIRect, dir?: HandPlace) {
    const { width: size } = this.hand;
    // The hand counts as a square of its width. For a hand of 120 and a target from y = 500 to
    // 600, it stands at 370 above or at 610 below.
    const above = { hand: this.hand, y: y - size - GAP };
    const below = { hand: this.hand1, y: y + height + GAP };
    const hasRoom = above.y >= 0;
    const sides = dir === undefined ? [above, below] : [dir === HandPlace.ABOVE ? above : below];
    const free = sides.filter((side) => side.y >= 0 && side.y + size <= this.view.height);
    const middle = x + (width - size) / 2;
    // If no side fits into the view, it is above when there is room at the top, else below,
    // whatever `dir` asks for. Each side gives three places: a target at x = 100, 300 wide, with a
    // hand of 120 gives 190, 100 and 280.
    return (free.length ? free : [hasRoom ? above : below]).flatMap((side) =>
      [middle, x, x + width - size].map((x) => ({ ...side, x, width: size, height: size })),
    );
  }

  /** Nobody's words cover what they are about. */
  private makeRoomFor(top: number, bottom: number) {
    // The box is measured at its lower place, so it has to go back there first; otherwise an
    // earlier move up would falsify the check.
    this.placeCtrl.page = BELOW;
    const { y, height } = this.lbTalk1.area;
    // With the box from 1400 to 1600 the band to keep free is 1300 to 1700. A target with its hand
    // that ends at 1250 leaves it below, one that ends at 1350 sends it up.
    if (top < y + height + MARGIN && bottom > y - MARGIN) this.placeCtrl.page = ABOVE;
  }
}

/**
 * Compared with where the hand was last placed, not with the last frame, so slow movement adds up:
 * at 5 a frame the hand stays for 5, 10 and 15, and is placed anew at 20.
 */
const isNear = (a: UIRect, b: UIRect) =>
  (['x', 'y', 'width', 'height'] as const).every((side) => Math.abs(a[side] - b[side]) < SLACK);
