/** Ids and keys of a published build come from the environment in which it is built, as `VITE_<name>`; '' without one. */
export const buildSetting = (name: string): string => environment[`VITE_${name}`] ?? '';

const environment: Record<string, string | undefined> = import.meta.env ?? {};
