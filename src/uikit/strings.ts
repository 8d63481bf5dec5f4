/** Begins a note for translators, who need it where the same Chinese has two meanings: `已拥有｜员工`. Players never see it. */
const NOTE = '｜';

let strings: Readonly<Record<string, string>> = {};

/** Sets the translations for objects made from now on: JSON, source text → text. Missing ones stay as they are. */
export function setStrings(json: string): void {
  strings = JSON.parse(json || '{}');
}

export function translated(text: string): string {
  return Object.hasOwn(strings, text) ? strings[text]! : text.split(NOTE, 1)[0]!;
}
