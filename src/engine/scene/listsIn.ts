import { List } from '../container/List';
import type { Sprite } from '../display/Sprite';
import { View } from './View';

/** The lists of a view, not those in their cells. With `deep` also those of views that it shows inside. */
export const listsIn = (view: Sprite, deep = false): List[] =>
  view.children.flatMap((child) => {
    if (child instanceof List) return child;
    return child instanceof View && !deep ? [] : listsIn(child, deep);
  });
