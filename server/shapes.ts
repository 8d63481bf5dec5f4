import { demand, refuse } from './refusal';

/** Reads one value of a request body, or refuses the request. */
export type Shape<T> = (value: unknown) => T;

export const whole: Shape<number> = (value) => {
  demand(typeof value === 'number' && Number.isSafeInteger(value) && value >= 0);
  return value;
};

/** A whole number above 0: how many to buy, to sell, to draw. */
export const amount: Shape<number> = (value) => {
  const number = whole(value);
  demand(number > 0 && number <= 1_000_000);
  return number;
};

export const integer: Shape<number> = (value) => {
  demand(typeof value === 'number' && Number.isSafeInteger(value));
  return value;
};

export const flag: Shape<boolean> = (value) => {
  demand(typeof value === 'boolean');
  return value;
};

export const text: Shape<string> = (value) => {
  demand(typeof value === 'string' && value.length <= 10_000);
  return value;
};

/** A short text that must say something. */
export const name: Shape<string> = (value) => {
  demand(typeof value === 'string' && value.length > 0 && value.length <= 200);
  return value;
};

export function oneOf<const T extends readonly (number | string)[]>(...allowed: T): Shape<T[number]> {
  return (value) => {
    demand(allowed.includes(value as T[number]));
    return value as T[number];
  };
}

/** A value that the client may leave out. */
export function optional<T>(shape: Shape<T>, otherwise: T): Shape<T> {
  return (value) => (value === undefined || value === null ? otherwise : shape(value));
}

export function listOf<T>(shape: Shape<T>, longest = 500): Shape<T[]> {
  return (value) => {
    demand(Array.isArray(value) && value.length <= longest);
    return value.map(shape);
  };
}

type Fields = Record<string, Shape<unknown>>;
export type Values<F extends Fields> = { [Name in keyof F]: F[Name] extends Shape<infer T> ? T : never };

/** An object with these fields; others are left out of the result. */
export function fields<const F extends Fields>(shapes: F): Shape<Values<F>> {
  const entries = Object.entries(shapes);
  return (value) => {
    if (typeof value !== 'object' || value === null || Array.isArray(value)) return refuse();
    const given = value as Record<string, unknown>;
    return Object.fromEntries(entries.map(([name, shape]) => [name, shape(own(given, name))])) as Values<F>;
  };
}

function own(object: Record<string, unknown>, name: string) {
  return Object.hasOwn(object, name) ? object[name] : undefined;
}
