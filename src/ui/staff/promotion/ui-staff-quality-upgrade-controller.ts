/*
 * Holds what the quality window shows, namely the outfits before and after and the quality
 * reached, and runs the caller's callback once the window closes.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import type { StaffSkinData } from '@/models/staff/staff-skin-data';

/** Somebody has been promoted. */
export class UIStaffQualityUpgradeController extends UIViewModel {
  /** The one that has been reached. */
  prevQuality = 0;
  currentlySkinData: StaffSkinData | null = null;
  activeSkinData: StaffSkinData | null = null;
  private onDone: (() => void) | null = null;

  override onShow(before: StaffSkinData, after: StaffSkinData, quality: number, onDone?: () => void) {
    void Zorv.audioManager.playOneShot('Item@Get');
    this.prevQuality = quality;
    this.currentlySkinData = before;
    this.activeSkinData = after;
    this.onDone = onDone ?? null;
  }

  override onClose() {
    // The field is emptied before the call, so closing again, even from within the callback,
    // cannot run it twice.
    const { onDone } = this;
    this.onDone = null;
    onDone?.();
  }
}
