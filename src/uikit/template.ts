const places = /\{([^{}=]+)=([^{}]*)\}/g;

/** Puts the values into the places `{name=default}` of the template; those without a value show their defaults. */
export function fillTemplate(template: string, values: Readonly<Record<string, string | number>> = {}): string {
  return template.replace(places, (_, name: string, fallback: string) => `${values[name] ?? fallback}`);
}
