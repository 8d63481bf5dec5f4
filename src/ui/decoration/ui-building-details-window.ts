/*
 * Shows one furniture level with its price, attributes and gain over the level in use. Values flow
 * one way, from the controller's fields through bindings into texts, loaders and page controllers.
 * The buttons send 'buy' and 'use' back, and the controller decides what they lead to. A method
 * bound to one field may read others from the same controller, which must be up to date when that
 * field is set.
 */
import type { PageController, UIButton, UIList, UILoader, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { AttributeId, FurnitureGetPlace } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { JumpUtil } from '@/ui/jump-util';
import { type Attribute, UIBuildingDetailsController } from './ui-building-details-controller';

export class UIBuildingDetailsWindow extends UIBaseWindow {
  @bindable(UIBuildingDetailsController, 'buildingId') buildingId = 0;
  @uiChild({ name: 'BtnBuy', tells: 'buy' }) btnBuy!: UIButton;
  @uiChild({ name: 'BtnUse', tells: 'use' }) protected btnUse!: UIButton;
  @uiChild('Icon') private loader!: UILoader;
  @uiChild('n34') private cost!: UIPanel;
  @uiChild('n51') private lbEnvironment!: UIText;
  @uiChild('UnlockRestaurantLv.lbLv') private lbUnlock!: UIText;
  @bindable(UIBuildingDetailsController, 'attriList')
  @uiChild({ name: 'List', onRender: () => renderAttribute })
  protected list!: UIList<Attribute>;

  @bindable(UIBuildingDetailsController, 'buildingName', Utils.bindI18Text)
  @uiChild('lbName')
  protected lbName!: UIText;
  @bindable(UIBuildingDetailsController, 'description', Utils.bindI18Text)
  @uiChild('lbDesc')
  protected lbDesc!: UIText;
  @bindable(UIBuildingDetailsController, 'state') @uiChild('StateCtrl') protected stateCtrl!: PageController;
  @uiChild('QualityCtrl') private qualityCtrl!: PageController;
  @uiChild('WorthCtrl') private worthCtrl!: PageController;

  protected override _assetConfig = { pkgName: 'UIDecoration', resName: 'BuildingDetails' };

  @bindable(UIBuildingDetailsController, 'quality')
  protected showQuality({ quality }: UIBuildingDetailsController) {
    // Quality counts from 1 and pages from 0, so quality 1 shows page 0.
    this.qualityCtrl.page = quality - 1;
  }

  @bindable(UIBuildingDetailsController, 'iconName')
  protected showIcon({ iconName }: UIBuildingDetailsController) {
    this.loader.url = Utils.iconOf(iconName, 'Icons');
  }

  @bindable(UIBuildingDetailsController, 'unlockLv')
  protected showUnlockLevel({ unlockLv }: UIBuildingDetailsController) {
    this.lbUnlock.fill({ lvl: Utils.getRestaurantStarLevelName(unlockLv) });
  }

  /**
   * Runs on opening and again when the bag's items change, since the controller then assigns the
   * price anew.
   */
  @bindable(UIBuildingDetailsController, 'price')
  protected showPrice({ price, costItemId }: UIBuildingDetailsController) {
    this.cost.child<UILoader>('Icon')!.url = Utils.getItemMiniIconById(costItemId);
    Utils.setCostNums(this.cost, price, costItemId);
  }

  @bindable(UIBuildingDetailsController, 'envAttriList')
  protected showEnvironment({ envAttriList, formerValue, worth, formerWorth }: UIBuildingDetailsController) {
    const [first] = envAttriList;
    if (!first) return;
    const [id, value] = first;
    // Page 1 marks a level whose first attribute is lower than that of the level in use. A
    // formerValue of 0 gives page 0 for any value that is not negative.
    this.worthCtrl.page = value < formerValue ? 1 : 0;
    // The former value appears when there is one and it differs. With formerValue 500, value 800,
    // worth 120 and formerWorth 90, the bonus line shows 5% as the former amount, then 8% and
    // (+30).
    const isChange = formerValue > 0 && formerValue !== value;
    const former = (amount: number | string) => (isChange ? I18n.t('KEY_FROM_WORTH', amount) : '');
    const gain = worth > formerWorth ? ` (+${worth - formerWorth})` : '';
    // The bonus is stored in hundredths of a percent, so 250 reads 2.5%. Other attributes show the
    // worth scores instead of the raw value, and leave out the gain.
    if (id === AttributeId.ENVIRONMENT_BONUS)
      this.lbEnvironment.text = `${I18n.t('KEY_PROPERTIES_29')} ${former(`${formerValue / 100}%`)}${value / 100}%${gain}`;
    else this.lbEnvironment.fill({ former: former(formerWorth), score: worth });
  }

  @bindable(UIBuildingDetailsController, 'getPlace')
  protected showWay({ getPlace, jumpPaths }: UIBuildingDetailsController) {
    // The path decides whether the button is there at all, while getPlace decides only its
    // caption.
    this.btnBuy.visible = JumpUtil.isOffered(jumpPaths);
    this.btnBuy.title = I18n.t(getPlace === FurnitureGetPlace.ACTIVITY ? 'KEY_UI_020' : 'KEY_UI_019');
  }
}

/**
 * Draws one cell of the attribute list. It needs nothing from the window, so it is a plain
 * function. An id without a row in the Attribute table leaves the cell as it is.
 */
function renderAttribute([id, value]: Attribute, cell: UIPanel) {
  const attribute = Configs.get('Attribute', id);
  if (!attribute) return;
  cell.child<UILoader>('Icon')!.url = Utils.getIconURL(attribute.IconName);
  cell.child<UIText>('lbName')!.text = I18n.t(attribute.Name);
  cell.child<UIText>('lbValue')!.text = Utils.getBuffValueString(id, value, 0, true);
}
