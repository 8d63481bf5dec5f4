import type { UIList, UILoader, UIPanel, UIText } from '@uikit';
import { I18n } from '@/game/common/i18n';
import type { ShowListLevelRow, ShowTitleRow } from '@/game/common/rows';
import { textOf } from '@/game/common/text-of';
import { Utils } from '@/game/items/utils';
import type { PerformProgramData } from '@/models/stage/perform-program-data';

/** The first level has none. */
const STARS = 5;

/** Picture, name, quality, styles and, where there is a place for them, stars of a program. */
export function showProgram(view: UIPanel, program: PerformProgramData) {
  const { baseCfg, qualityCfg, styleCfgs, level } = program;
  view.child<UILoader>('ProgramPic')!.url = Utils.iconOf(baseCfg.ShowPic, 'Icons');
  view.child<UIText>('lbProgramName')!.text = I18n.t(baseCfg.Name);
  view.child<UIText>('lbProgramQuality')!.text = textOf(qualityCfg?.Text);
  view.controller('QualityCtrl')!.page = baseCfg.Quality - 1;
  showStyles(view.child<UIList<ShowTitleRow>>('styleList')!, styleCfgs);
  showStars(view, 'ItemStarLv', level);
}

export function showStyles(list: UIList<ShowTitleRow>, styles: readonly ShowTitleRow[]) {
  list.renderer = ({ TitleName }, cell: UIPanel) => {
    cell.child<UIText>('title')!.text = I18n.t(TitleName);
  };
  list.items = styles;
}

/** What the program adds to an income, now or at another level. */
export function gainOf(program: PerformProgramData, level?: ShowListLevelRow | null) {
  return I18n.t('ShowListLevelDesc', `${Math.floor(program.getAddition(level) / 100)}%`);
}

/** Levels beyond the last star keep all of them. */
export const starsOf = (level: number) => Math.min(level - 1, STARS);

export function showStars(view: UIPanel, name: string, level: number) {
  const stars = view.controller(`${name}.Lv`);
  if (!stars) return;
  stars.page = starsOf(level);
  showMoreLevels(view.child<UIPanel>(name)!, level);
}

export function showMoreLevels(view: UIPanel, level: number) {
  const more = level - 1 - STARS;
  view.child<UIText>('lbMore')!.text = more > 0 ? `+${more}` : '';
}
