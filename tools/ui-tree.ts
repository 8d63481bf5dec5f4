import { UIList, type UIObject, UIPanel, UIText } from '@uikit';

/** What stands in a panel, or in a list at the moment. */
export function childrenOf(object: UIObject): readonly UIObject[] {
  if (!(object instanceof UIList)) return object instanceof UIPanel ? object.children : [];
  const cells = Array.from({ length: object.count }, (_, index) => object.cellAt(index));
  return cells.filter((cell) => cell !== null);
}

/** Visible texts. */
export function textsIn(object: UIObject): UIText[] {
  if (!object.node.active) return [];
  return object instanceof UIText ? [object] : childrenOf(object).flatMap(textsIn);
}
