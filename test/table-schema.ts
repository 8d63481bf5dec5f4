import type { TableName } from '@/game/common/rows';
import tables from '../tools/data/tables.json';

export type ColumnKind = 'number' | 'text' | 'numbers' | 'texts' | 'tuples' | 'cells';

export interface TableSchema {
  about: string;
  /** The columns that name a row; they stand first. */
  key: string[];
  columns: Record<string, ColumnKind>;
  /** What a column's values mean: a table, `[type, id, n]`, a picture … */
  holds?: Record<string, string>;
  /** Rows that the code asks for by id. */
  ids?: number[];
  /** Values that are fixed. */
  rows?: Record<string, unknown>[];
  needs: string[];
}

export const tableSchemas = tables as unknown as Record<TableName, TableSchema>;

const isNumber = (value: unknown) => typeof value === 'number' && Number.isFinite(value);
const isText = (value: unknown) => typeof value === 'string';
const isListOf = (test: (value: unknown) => boolean) => (value: unknown) => Array.isArray(value) && value.every(test);

const kinds: Record<ColumnKind, (value: unknown) => boolean> = {
  number: isNumber,
  text: isText,
  numbers: isListOf(isNumber),
  texts: isListOf(isText),
  tuples: isListOf(isListOf(isNumber)),
  cells: isListOf(isListOf((value) => isNumber(value) || isText(value))),
};

/** What is wrong with the shape of a row: missing, foreign or misplaced columns, values of a wrong kind. */
export function faultsOfRow(table: TableName, row: Record<string, unknown>): string[] {
  const { columns, holds = {} } = tableSchemas[table];
  const expected = Object.keys(columns);
  const actual = Object.keys(row);
  if (actual.join() !== expected.join()) return [`${table}: columns are ${actual}, should be ${expected}`];
  return expected.flatMap((column) => {
    const value = row[column];
    if (!kinds[columns[column]!](value))
      return [`${table}.${column}: ${JSON.stringify(value)} is not ${columns[column]}`];
    const length = columns[column] === 'tuples' ? tupleLength(holds[column]) : undefined;
    const uneven = length && (value as number[][]).some((tuple) => tuple.length !== length);
    return uneven ? [`${table}.${column}: ${JSON.stringify(value)} is not a list of ${holds[column]}`] : [];
  });
}

function tupleLength(held: string | undefined) {
  return held?.startsWith('[') ? held.split(',').length : undefined;
}
