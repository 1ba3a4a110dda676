import type { Sprite } from '#engine';
import { List, listsIn, TabBar, View } from '#engine';

/** Tabs and filters, outer ones first, but not those of lists' cells. With `deep` also those of panels inside it. */
export function barsIn(root: Sprite, deep = false): TabBar[] {
  const bars: TabBar[] = [];
  for (const around = [root]; around.length; )
    for (const child of around.shift()!.children)
      if (child instanceof TabBar) bars.push(child);
      else if (!(child instanceof List || (child instanceof View && !deep))) around.push(child);
  return bars;
}

/** Which tabs the player has chosen in a panel, and how far its lists are scrolled. Gives what brings that back. */
export function placeIn(panel: Sprite): () => void {
  const tabs = barsIn(panel, true).map((bar) => [bar, bar.selectedIndex] as const);
  const lists = listsIn(panel, true).map((list) => [list, list.scrollBar.value] as const);
  return () => {
    for (const [bar, index] of tabs) if (bar.onStage && bar.items[index]?.visible) bar.selectedIndex = index;
    for (const [list, value] of lists) {
      const scroll = (): void => {
        list.scrollBar.value = value;
      };
      scroll();
      // What it shows may come from the server.
      if (list.scrollBar.value < value) list.once('change', list.scrollBar, scroll);
    }
  };
}
