/** What the device remembers of the role, as text. */
export const stored = (key: string) => String(Zorv.storage.get(key) ?? '');
