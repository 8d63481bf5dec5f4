import { Configs } from '@/game/common/configs';
import type { PlotDialogueRow } from '@/game/common/rows';

/** The lines of a story, from its first one. A chain that breaks off or bites its tail is none. */
export function dialogsOf(firstId: number): readonly PlotDialogueRow[] {
  const lines: PlotDialogueRow[] = [];
  for (let id = firstId; id > 0; id = lines.at(-1)!.NextDialogue) {
    const line = Configs.get('PlotDialogue', id);
    if (!line || lines.includes(line)) return [];
    lines.push(line);
  }
  return lines;
}
