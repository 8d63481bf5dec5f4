import type { Tables } from '@/game/common/rows';
import type { Turn } from '../turn';

type Additions = [attribute: number, n: number][];

const PLAIN = 1;
const PERCENT = 2;
const ADDS = 1;

/** A price, a time or a count as the activated collectibles change it through one stat. */
export function throughStat(turn: Turn, stat: number, base: number): number {
  const attribute = turn.tables.get('Attribute', stat);
  if (!attribute) return base;
  const change = collectibleBonus(turn, stat) * (attribute.ModType === ADDS ? 1 : -1);
  return Math.max(0, changed(base, change, attribute));
}

function collectibleBonus(turn: Turn, stat: number) {
  const levels = turn.player.collectibles.map(({ collectionId, quality, level }) =>
    turn.tables.get('CollectionLevel', collectionId, quality, level),
  );
  return levels.reduce((sum, row) => sum + statOf(row?.Addition ?? [], stat), 0);
}

/** Computes in the same steps as the client, so that both round alike. */
function changed(base: number, change: number, { Type }: Tables['Attribute']) {
  if (Type === PLAIN) return base + change;
  return (base * (1000 * (1 + change / (Type === PERCENT ? 100 : 10_000)))) / 1000;
}

function statOf(additions: Additions, stat: number): number {
  return additions.reduce((sum, [id, value]) => (id === stat ? sum + value : sum), 0);
}
