/*
 * Looks up a picture by its id and copies its name, colour, icon and translated story into the
 * fields the window is bound to. With an unknown id they become empty.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';

/** The story that comes with a picture. */
export class UIGeneralCollectDetailsController extends UIViewModel {
  name = '';
  nameColor = '';
  icon = '';
  description = '';

  override onShow(pictureId: number) {
    const picture = Configs.get('NewEventPic', pictureId);
    this.name = picture?.Name ?? '';
    this.nameColor = picture?.NameColor ?? '';
    this.icon = picture?.Icon ?? '';
    this.description = picture ? I18n.t(picture.Story) : '';
  }
}
