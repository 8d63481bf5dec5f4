import { emoji, type Pictures } from '@uikit';

/** Cells of the research board and props of the merge game. */
export const pictures: Pictures = {
  icon_research_1: emoji('sparkles'),
  icon_research_2: emoji('footprints'),
  icon_research_3: emoji('cut-of-meat'),
  icon_research_4: emoji('shrimp'),
  icon_research_5: emoji('broccoli'),
  icon_research_6: emoji('red-apple'),
  icon_research_7: emoji('high-voltage'),
  icon_research_8: emoji('rocket'),
  icon_research_9: emoji('airplane'),
  icon_research_10: emoji('bomb'),
  icon_research_11: emoji('eye'),
  icon_research_12: emoji('hourglass-not-done'),
};
