/**
 * The names that somebody may have meant by the word, best first: those with all of its parts, else those spelled most like it.
 * @param {string} word
 * @param {readonly string[]} names
 */
export function nearest(word, names, most = 6) {
  const parts = word.toLowerCase().split(/[^a-z0-9\u4e00-\u9fff]+/);
  const matches = names.filter((name) => parts.every((part) => name.toLowerCase().includes(part)));
  const steps = Object.fromEntries(names.map((name) => [name, stepsBetween(word.toLowerCase(), name.toLowerCase())]));
  return (matches.length ? matches : [...names]).sort((a, b) => steps[a] - steps[b]).slice(0, most);
}

/** @param {readonly string[]} names */
export const didYouMean = (word, names) => `Did you mean ${nearest(word, names).join(', ')}?`;

/** How many letters must be added, left out or changed to make one of the other. */
export function stepsBetween(a, b) {
  let row = Array.from({ length: b.length + 1 }, (_, index) => index);
  for (let i = 1; i <= a.length; i++) {
    const next = [i];
    for (let j = 1; j <= b.length; j++) {
      next[j] = Math.min(row[j] + 1, next[j - 1] + 1, row[j - 1] + (a[i - 1] === b[j - 1] ? 0 : 1));
    }
    row = next;
  }
  return row[b.length];
}
