import Item from '../../assets/configs_bundle/Item.json';

type Value = string | number | boolean;

/**
 * What code would write into a component, by the names of its children and controllers: the page of a controller; the text, with
 * keys of texts in it; a key with what its places hold; the values of a template, or of a bar; the picture's name; whether it
 * shows; the contents of a list's cells.
 */
export interface Content {
  readonly [path: string]: Value | readonly Value[] | readonly Content[] | Readonly<Record<string, Value>>;
}

/** Content of a child, for use in its parent's content. */
export const within = (name: string, content: Content): Content =>
  Object.fromEntries(Object.entries(content).map(([path, value]) => [`${name}.${path}`, value]));

export const iconOf = (item: number) => Item.find(({ ID }) => ID === item)!.Icon;
