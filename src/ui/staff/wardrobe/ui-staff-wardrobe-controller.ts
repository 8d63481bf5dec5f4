/*
 * Runs the wardrobe of one employee: sorts the outfits, keeps the selected one and changes what is
 * worn. `useOf` decides what the selected outfit allows, both for the window and for the tap on
 * the button. Changes go to the server first; only after a reply are the outfits sorted and the
 * selection set again. Putting on and taking off share one `once`.
 */
import { guardTaps } from '@/framework/tap-guard';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { I18n } from '@/game/common/i18n';
import { EventType, UIName } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import type { StaffData } from '@/models/staff/staff-data';
import { type StaffSkinData, StaffSkinState } from '@/models/staff/staff-skin-data';
import { oneAtATime } from '@/services/one-at-a-time';
import { seekSkin } from '@/ui/staff/skill-skins';

/** What can be done with an outfit. */
export enum Use {
  /**
   * The window uses these values as page numbers, from 0 for `SEEK` to 4 for `LOOK_AT`, so their
   * order must match the pages.
   */
  SEEK,
  /** The outfit brings a promotion. */
  PROMOTION,
  PUT_ON,
  TAKE_OFF,
  /** The player does not have the employee yet. */
  LOOK_AT,
}

/** Every outfit of somebody. */
export class UIStaffWardrobeController extends UIViewModel {
  /** A preview shows somebody whom the player does not have. */
  staffData: StaffData | null = null;
  /** The one worn comes first. */
  skins: readonly StaffSkinData[] = [];
  selectSkinData: StaffSkinData | null = null;
  /** True right after a change of outfit. */
  isDressed = false;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'select', handler: this.select },
      { eventType: 'skin', handler: this.onBtnSkinClicked },
      { eventType: 'active', handler: this.onBtnActiveClicked },
      { eventType: 'unequipped', handler: this.onBtnUnequippedClicked },
    ];
  }

  override onShow(staff: StaffData) {
    this.isDressed = false;
    this.staffData = staff;
    this.showSkins();
    // Comes after `showSkins`, which fills the list that the fallback takes its first outfit from.
    this.select(staff.usedSkin ?? this.skins[0]!);
    this.on(EventType.STAFF_SKIN_NOT_ACTIVE, this.showSkins, this);
  }

  override onClose() {
    this.staffData = null;
    this.selectSkinData = null;
    this.skins = [];
  }

  /**
   * Ownership is asked first, so a preview gives `LOOK_AT` for every outfit. An outfit not yet
   * activated brings a promotion only if it has a skill and a higher quality: 4 does so for
   * somebody of quality 3, but is simply put on by somebody of quality 6.
   */
  useOf({ state, hasSkill, baseCfg }: StaffSkinData): Use {
    const { isUnlock, quality } = this.staffData!;
    if (!isUnlock) return Use.LOOK_AT;
    if (state !== StaffSkinState.Inactive) return useOfState[state];
    return hasSkill && baseCfg.Quality > quality ? Use.PROMOTION : Use.PUT_ON;
  }

  private showSkins() {
    // The state outweighs any quality below 100: state 1 with quality 6 ranks 106, behind state 2
    // with quality 3 at 203.
    const rank = ({ state, baseCfg }: StaffSkinData) => state * 100 + baseCfg.Quality;
    this.skins = [...this.staffData!.skins].sort((a, b) => rank(b) - rank(a));
    if (this.selectSkinData) this.select(this.selectSkinData);
  }

  private select(skin: StaffSkinData) {
    this.selectSkinData = skin;
  }

  private onBtnSkinClicked() {
    const skin = this.selectSkinData!;
    // Other uses are ignored, so a second tap after putting an outfit on does not take it off.
    if (this.useOf(skin) === Use.SEEK) seekSkin(skin);
    else if (this.useOf(skin) === Use.PUT_ON) void this.once(() => this.putOn(this.staffData!, skin));
  }

  private async putOn(staff: StaffData, skin: StaffSkinData) {
    const net = NetRequest.getInstance();
    const isNew = skin.state === StaffSkinState.Inactive;
    // An outfit not yet activated is sent by its id alone; any other is put on for the given
    // employee.
    const reply = await (isNew ? net.reqStaffSkinActive(skin.id) : net.reqStaffSkinEquipped(staff.objectId, skin.id));
    if (!reply) return;
    // It is taken off where it was put on.
    guardTaps('replaced');
    messages.toast(I18n.t('KEY_STAFF_SKIN_ON'));
    // The window may have been closed or opened for somebody else during the request; the toast
    // appears all the same.
    if (this.staffData !== staff) return;
    this.showSkins();
    this.isDressed = true;
  }

  private onBtnActiveClicked() {
    // The employee is passed on before closing, which clears `staffData`.
    void Zorv.uiManager.show(UIName.STAFF_PROMOTION, this.staffData!);
    this.closeUI();
  }

  private onBtnUnequippedClicked() {
    void this.once(() => this.takeOff(this.staffData!));
  }

  private async takeOff({ objectId, defaultSkin }: StaffData) {
    // Taking off means putting on the default outfit.
    if (!(await NetRequest.getInstance().reqStaffSkinEquipped(objectId, defaultSkin!.id))) return;
    guardTaps('replaced');
    messages.toast(I18n.t('KEY_STAFF_SKIN_OFF'));
    if (this.staffData) this.showSkins();
  }
}

/**
 * `Inactive` is left out because `useOf` settles it before looking here.
 */
const useOfState = {
  [StaffSkinState.None]: Use.SEEK,
  [StaffSkinState.Unequipped]: Use.PUT_ON,
  [StaffSkinState.Equipped]: Use.TAKE_OFF,
};
