/*
 * Translates one collected entry into the plain fields that the details window is bound to. A dish
 * and an item take different ways, but both set the whole group of fields, so nothing of an
 * earlier entry remains. The sharing base class is started after that, when `shareId` already fits
 * the entry.
 */
import { I18n } from '@/game/common/i18n';
import type { ItemRow } from '@/game/common/rows';
import { ItemType, ShareId } from '@/game/common/vocabulary';
import type { IllustrationInfo } from '@/models/collection-book/illustration-info';
import { DishData } from '@/models/dishes/dish-data';
import { UISharedMomentController } from '@/ui/widgets/ui-shared-moment-controller';

/** Pages of the sheet. */
export enum EntryLook {
  /**
   * The values are pages of the window's `StateCtrl`, so their order is fixed by it.
   */
  POSTCARD,
  SOUVENIR,
  DISH,
  FLOWER,
  /** A treasure with a long story. */
  STORY,
  TREASURE,
}

/**
 * DISH is missing because dishes are told by their class, and STORY because it depends on the text
 * of the item.
 */
const looks: Partial<Record<ItemType, readonly [EntryLook, ShareId]>> = {
  [ItemType.POSTCARD]: [EntryLook.POSTCARD, ShareId.TRAVEL],
  [ItemType.SOUVENIR]: [EntryLook.SOUVENIR, ShareId.TRAVEL],
  [ItemType.FLOWER]: [EntryLook.FLOWER, ShareId.FLOWER],
  [ItemType.TREASURE]: [EntryLook.TREASURE, ShareId.TREASURE],
};

/** One thing that the player has collected. */
export class UIIllustrationDetailsController extends UISharedMomentController {
  override shareId = ShareId.TRAVEL;
  stateCtrl = EntryLook.TREASURE;
  icon = '';
  name = '';
  /** When it was collected, in seconds; 0: nobody knows. */
  time = 0;
  // The window writes it in the way of `stateCtrl`.
  description = '';

  override onShow(entry: IllustrationInfo | DishData, isNew = true) {
    if (isNew) void Zorv.audioManager.playOneShot('Revelopment@Success');
    if (entry instanceof DishData) this.showDish(entry);
    else this.showItem(entry.conf!, entry.getTime);
    super.onShow();
  }

  private showDish({ config }: DishData) {
    this.shareId = ShareId.COOKBOOK;
    this.stateCtrl = EntryLook.DISH;
    this.icon = config.Pic;
    this.name = config.Name;
    this.time = 0;
    this.description = I18n.t(config.Illustrate);
  }

  private showItem({ Type, Icon, Name, Text, Detail }: ItemRow, time: number) {
    const [look, shareId] = looks[Type as ItemType] ?? [EntryLook.TREASURE, ShareId.TREASURE];
    // A type without a row in `looks` counts as a treasure here too. A flower keeps its short text
    // even if it has a `Detail`.
    const hasStory = look === EntryLook.TREASURE && Detail !== '';
    this.shareId = shareId;
    this.stateCtrl = hasStory ? EntryLook.STORY : look;
    this.icon = Icon;
    this.name = Name;
    this.time = time;
    this.description = I18n.t(hasStory ? Detail : Text);
  }
}
