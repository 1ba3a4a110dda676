import { List } from '../container/List';
import type { Sprite } from '../display/Sprite';
import { View } from './View';

/** The lists of a view: not those in their cells, nor in views that it shows inside. */
export const listsIn = (view: Sprite): List[] =>
  view.children.flatMap((child) => {
    if (child instanceof List) return child;
    return child instanceof View ? [] : listsIn(child);
  });
