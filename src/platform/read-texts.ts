/** These members of an object in JSON; undefined unless each is a text that says something. */
export function readTexts<Name extends string>(text: string, ...names: Name[]): Record<Name, string> | undefined {
  const values = readObject(text);
  const areThere = names.every((name) => values[name] && typeof values[name] === 'string');
  return areThere ? (values as Record<Name, string>) : undefined;
}

/** An empty object for anything but the JSON text of an object. */
export function readObject(text?: string): Record<string, unknown> {
  try {
    return Object(JSON.parse(text ?? ''));
  } catch {
    return {};
  }
}
