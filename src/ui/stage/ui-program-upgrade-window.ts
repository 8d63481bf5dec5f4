/*
 * Compares a program's present level with the next one and lists what the levels bring. One
 * binding draws everything that depends on the program; the other follows the number of notes and
 * touches only the button. The texts for gains come from gainOf, with or without a level's row.
 */
import type { PageController, UIButton, UIList, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { Configs } from '@/game/common/configs';
import type { ShowListLevelRow } from '@/game/common/rows';
import type { PerformProgramData } from '@/models/stage/perform-program-data';
import { showCost } from '@/ui/widgets/cost-cell';
import { gainOf, showMoreLevels, showProgram, showStars, starsOf } from './show-program';
import { UIProgramUpgradeController } from './ui-program-upgrade-controller';

export class UIProgramUpgradeWindow extends UIBaseWindow {
  @uiChild('LevelCtrl') private levelCtrl!: PageController;
  @uiChild('lbGain') private lbGain!: UIText;
  @uiChild('lbNextGain') private lbNextGain!: UIText;
  @uiChild('compUpgradeRes') private compUpgradeRes!: UIPanel;
  @uiChild('additionList') private additionList!: UIList<ShowListLevelRow>;
  @uiChild({ name: 'BtnUpgrade', tells: 'btnUpgrade_clicked' }) protected btnUpgrade!: UIButton;

  protected override _assetConfig = { pkgName: 'UIPerform', resName: 'ProgramUpgrade' };

  @bindable(UIProgramUpgradeController, 'program')
  protected showProgram({ program }: UIProgramUpgradeController) {
    if (!program) return;
    showProgram(this.view, program);
    showStars(this.view, 'curItemStarLv', program.level);
    showStars(this.view, 'nextItemStarLv', program.level + 1);
    this.lbGain.text = gainOf(program);
    this.lbNextGain.text = gainOf(program, Configs.get('ShowListLevel', program.level + 1));
    // At the highest level there is no next one to compare with, so page 1 replaces the comparison
    // filled in above.
    this.levelCtrl.page = program.isMaxLevel() ? 1 : 0;
    // ItemId means two things here: in baseCfg it is the item to pay with, in levelCfg the amount
    // of it.
    showCost({ id: program.baseCfg.ItemId, nums: program.levelCfg?.ItemId ?? 0 }, this.compUpgradeRes);
    this.additionList.renderer = (row, cell: UIPanel) => showAddition(row, cell, program);
    // The list leaves out the first configured level.
    const levels = (Configs.get('ShowListLevel') ?? []).slice(1);
    this.additionList.items = levels;
    // Finds the first level not yet reached, which needs rows in rising order. With IDs 2, 3, 4
    // and level 2 it is index 1; past the last level it is -1, and the list goes to its end.
    const next = levels.findIndex(({ ID }) => ID > program.level);
    this.additionList.scrollTo(next < 0 ? levels.length - 1 : next);
  }

  @bindable(UIProgramUpgradeController, 'programNums')
  protected showWhetherPayable({ program, programNums }: UIProgramUpgradeController) {
    // Without a program the optional call gives undefined, and the button is grey.
    this.btnUpgrade.greyed = !program?.canUpgrade(programNums);
  }
}

function showAddition(row: ShowListLevelRow, cell: UIPanel, program: PerformProgramData) {
  cell.child<UIText>('lbDesc')!.text = gainOf(program, row);
  // A locked program has reached no level, whatever number it carries, so all its rows get page 1.
  cell.controller('StateCtrl')!.page = program.isUnlock && program.level >= row.ID ? 0 : 1;
  cell.controller('Lv')!.page = starsOf(row.ID);
  showMoreLevels(cell, row.ID);
}
